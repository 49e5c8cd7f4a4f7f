import { groupDocuments } from './groupDocuments';
import { problemMessage, shortfallOf } from './rules';

const type = (key: string, priority: number) => ({ document_type: key, document_name: `A ${key}`, priority });
const typed = (documentType: string) => ({ categorization: { documentType } });

test('groups documents by priority, with those of no known type last', () => {
  const late = { ...typed('LETTER'), isLoading: true };
  const documents = [{}, typed('LETTER'), typed('constructor'), typed('PAYSLIP'), late, typed('LETTER')];
  expect(groupDocuments(documents, { LETTER: type('LETTER', 2), PAYSLIP: type('PAYSLIP', 1) })).toMatchObject([
    { key: 'PAYSLIP', title: 'A PAYSLIP', amount: 1, isUploading: false },
    { key: 'LETTER', amount: 2, isUploading: true },
    { key: 'UNKNOWN', title: 'Unknown', amount: 2 },
  ]);
});

test.each([
  [{ reason: 'NOT_ENOUGH_EVIDENCE', minMonthOfTransactionsRequired: 3 }, 'Under 3 Months'],
  [{ reason: 'NOT_ENOUGH_EVIDENCE', minMonthOfTransactionsRequired: 0 }, 'Under 1 Month'],
  [{ reason: 'AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE' }, 'transaction amount'],
  [{ reason: 'REQUIREMENTS' }, undefined],
])('the status line of %j', (note, line) => expect(shortfallOf(note)).toBe(line));

test('a refusal mentions a message only if there is one', () => {
  const refused = { id: 'job', status: 'REJECTED' as const };
  const messageHistory = [{ createdAt: '2026-03-07', message: 'Please add a payslip.' }];
  expect([{}, { messageHistory }].map((more) => problemMessage('income', { ...refused, ...more })?.text)).toEqual([
    'There was a problem verifying this income.',
    'There was a problem verifying this income. The admin has sent you a message to help you.',
  ]);
});
