import { checkBirthDate } from './birthDateValidation';

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-05-20T12:00:00Z') }));
afterAll(() => jest.useRealTimers());

test.each([
  ['20', '5', '2010', undefined],
  ['21', '5', '2010', 'You should not be under 16 years'],
  ['29', '2', '1992', undefined],
  ['29', '2', '2023', 'Invalid date'],
  ['31', '', '2023', undefined],
])('born on %s/%s/%s gives %p', (date, month, year, message) => {
  expect(checkBirthDate({ date, month, year })).toBe(message);
});
