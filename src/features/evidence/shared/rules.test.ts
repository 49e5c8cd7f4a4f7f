import { groupDocuments } from './groupDocuments';
import { shortfallOf } from './rules';

const type = (key: string, priority: number) => ({ document_type: key, document_name: `A ${key}`, priority });
const typed = (documentType: string) => ({ categorization: { documentType } });

test('groups documents by priority, with those of no known type last', () => {
  const documents = [{}, typed('LETTER'), typed('constructor'), typed('PAYSLIP'), typed('LETTER')];
  expect(groupDocuments(documents, { LETTER: type('LETTER', 2), PAYSLIP: type('PAYSLIP', 1) })).toMatchObject([
    { key: 'PAYSLIP', title: 'A PAYSLIP', amount: 1 },
    { key: 'LETTER', amount: 2 },
    { key: 'UNKNOWN', title: 'Unknown', amount: 2 },
  ]);
});

test.each([
  [{ reason: 'NOT_ENOUGH_EVIDENCE', minMonthOfTransactionsRequired: 3 }, 'Under 3 Months'],
  [{ reason: 'NOT_ENOUGH_EVIDENCE', minMonthOfTransactionsRequired: 0 }, 'Under 1 Month'],
  [{ reason: 'AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE' }, 'transaction amount'],
  [{ reason: 'REQUIREMENTS' }, undefined],
])('the status line of %j', (note, line) => expect(shortfallOf(note)).toBe(line));
