import { fromRequest, isComplete } from './request';

const home = {
  street: 'Mill Lane',
  town: 'Leeds',
  countryCode: 'GB',
  countryName: 'United Kingdom',
  postcode: 'LS1 4AB',
};
const request = {
  slotMoveServices: ['HMRC'],
  slotMoveSourceAddress: home,
  slotMoveDestinationAddress: home,
  slotMoveUserData: { firstName: 'Fay', lastName: 'Ng', dob: '1990-03-05', email: 'fay@renter.test', mobile: '0740' },
  slotMoveMoveInDate: '2026-05-13',
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 13, 18) }));
afterEach(() => jest.useRealTimers());

test.each<[string, boolean, Parameters<typeof fromRequest>[0]]>([
  ['for today', true, request],
  ['whose day has passed', false, { ...request, slotMoveMoveInDate: '2026-05-12' }],
  ['of another shape', false, {}],
])('a stored request %s can be ordered: %s', (_, isReady, stored) => {
  expect(isComplete(fromRequest(stored))).toBe(isReady);
});
