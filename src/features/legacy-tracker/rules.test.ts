/*
 * Pins down how a server setting becomes display text, with placeholders for what is missing, and
 * when edited documents count as changed.
 */
import { formatData, haveDocumentsChanged, perPeriod } from './rules';

// The amount of -100,050 pence loses its sign and is divided by 100, which gives £1,000.50.
test('a stopped tracking shows its dates and what was paid', () => {
  const data = formatData({
    id: '7',
    tenancyStartDate: '2021-01-15',
    deletedAt: '2023-05-01T10:00:00.000Z',
    verifiedPayments: [{ frequency: 'TWO_WEEKLY', transactions: [{ name: 'LETTINGS', amount: -100_050 }] }],
  });
  expect(data).toMatchObject({ startDate: '15/01/2021', endDate: '01/05/2023', referenceTitle: 'LETTINGS' });
  expect(perPeriod(data.amount, data.frequency)).toBe('£1,000.50 / two weeks');
});

test('a running tracking without a bank payment claims no amount', () => {
  expect(formatData({ id: '7', deletedAt: null, verifiedPayments: [] })).toMatchObject({ endDate: '...', amount: '' });
});

// Order doesn't matter, so `b, a` is no change. With `a, c` the count is still two, and only the
// comparison of references finds the difference.
test.each([
  [['b', 'a'], false],
  [['a'], true],
  [['a', 'b', 'c'], true],
  [['a', 'c'], true],
])('the documents a and b, edited to %j, have changed: %s', (references, expected) => {
  const saved = ['a', 'b'].map((documentRefId) => ({ documentRefId, decodeFileName: 'lease.pdf' }));
  expect(haveDocumentsChanged(saved, references)).toBe(expected);
});
