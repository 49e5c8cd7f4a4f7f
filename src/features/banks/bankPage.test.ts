import { closePath, refreshOfferDays } from './bankPage';

const now = new Date('2026-05-13T12:00:00Z');
const aged = { renterObRefreshLowerLimit: 60, renterObRefreshWindow: 90, lastRefreshDate: '2026-03-13T13:00:00Z' };
const webhook = { ...aged, actionThroughPlaidWebhook: true, ageOfBankConnection: 80 };

test.each([
  [{ ...webhook, daysLeftToExpire: 7 }, 7],
  [{ ...webhook, daysLeftToExpire: 8 }, undefined],
  [{ ...webhook, daysLeftToExpire: -2 }, 0],
  [{ ...aged, ageOfBankConnection: 60, daysLeftToExpire: 1 }, undefined],
  [{ ...aged, ageOfBankConnection: 61 }, 30],
  [{ ...aged, ageOfBankConnection: 100, lastRefreshDate: '2026-02-02T12:00:00Z' }, 0],
  [{ ...aged, ageOfBankConnection: 61, lastRefreshDate: undefined }, 0],
])('offers a refresh of %j with %s days left', (bank, days) => {
  expect(refreshOfferDays(bank, now)).toBe(days);
});

test.each([
  [{ status: 'ACTIVE', from: '/rent' }, '/rent/bank/7'],
  [{ status: 'EXPIRED', from: '/rent' }, '/rent'],
  [{ status: 'EXPIRED', from: '' }, undefined],
  [{ status: 'ACTIVE', isClearStack: true }, '/simplified-rt/connected-bank'],
])('closes %j to %s', (page, expected) => {
  expect(closePath({ id: '7', isClearStack: false, successUrl: '/rent/bank/[ID]', ...page })).toBe(expected);
});
