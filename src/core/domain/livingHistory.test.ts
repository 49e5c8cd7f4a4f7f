import { calculateLivingDuration, extractPreviousAddresses, formDate, isCompleteLivingHistory } from './livingHistory';

const period = (since: string, to = '') => {
  const [livedSinceYear, livedSinceMonth] = since.split('-');
  const [livedToYear, livedToMonth] = to.split('-');
  return { livedSinceMonth, livedSinceYear, livedToMonth, livedToYear };
};

test('formats months and years as dates', () => {
  expect([formDate(3, 2020), formDate('11', '2021', ' / ', false), formDate(undefined, 2020)]).toEqual([
    '01-03-2020',
    '11 / 2021',
    '',
  ]);
});

test.each([
  ['2021-3', '2024-3', 3],
  ['2023-1', '2023-7', 0.5],
  ['2023-1', undefined, 1],
  ['2023-', '2024-1', NaN],
])('from %s to %s are %d years', (since, to, years) => {
  jest.useFakeTimers({ now: new Date('2024-01-01T12:00:00') });
  expect(calculateLivingDuration(period(since, to))).toBe(years);
  jest.useRealTimers();
});

test('a history is complete at three years, allowing for rounding', () => {
  // 365 + 365 + 365 days, and one month less.
  expect(isCompleteLivingHistory([period('2021-1', '2022-1'), period('2021-1', '2023-1')])).toBe(true);
  expect(isCompleteLivingHistory([period('2021-2', '2022-1'), period('2021-1', '2023-1')])).toBe(false);
  expect(isCompleteLivingHistory([])).toBe(false);
  expect(isCompleteLivingHistory([period('2000-', '2020-1')])).toBe(false);
});

test("previous addresses are the form's own, or those of the Leasecard", () => {
  const residence = { ...period('2021-3', '2024-3'), town: 'Ely', status: 'DONE', messages: [], residenceType: 'RENT' };
  const leasecard = { whereYouLived: { residenceInfo: [residence] } };
  expect(extractPreviousAddresses({ partialForm: { values: { addresses: [] } }, leasecard })).toEqual([
    {
      address: { ...period('2021-3', '2024-3'), town: 'Ely', residenceType: 'RENT' },
      durationAtAddress: 3,
      landlordEmail: '',
      landlordFirstName: '',
      landlordLastName: '',
      livedHereSince: '01-03-2021',
      livedHereTo: '01-03-2024',
      residenceType: 'RENT',
    },
  ]);
  const addresses = [{ address: {} }];
  expect(extractPreviousAddresses({ partialForm: { values: { addresses } }, leasecard })).toBe(addresses);
  expect(extractPreviousAddresses({})).toEqual([]);
});
