import { checkMoveDate, toDateValues, toDay, validateAboutYou } from './forms';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 13, 18) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-05-13', undefined],
  ['2026-05-12', 'Select future date'],
  ['2027-04-31', 'Invalid date'],
])('the move date %s: %s', (day, error) => {
  expect(checkMoveDate(toDateValues(day))).toBe(error);
});

test('a day survives the selects', () => {
  expect(toDay(toDateValues('2027-03-05'))).toBe('2027-03-05');
});

const valid = {
  tellUsFirstName: 'Mary Ann',
  tellUsLastName: 'Ng',
  tellUsEmail: 'mary@renter.test',
  tellUsMobile: '07400123456',
  ...toDateValues('2010-05-13'),
};

test.each([
  [{}, []],
  [{ calDay: '14' }, ['You should not be under 16 years']],
  [{ tellUsFirstName: ' ', tellUsLastName: 'N9' }, ['First name is required', 'Invalid Last Name']],
  [{ tellUsEmail: 'mary', tellUsMobile: '07400-123456' }, ['Invalid Email', 'Invalid Mobile number']],
])('personal details with %j', (changes, errors) => {
  expect(Object.values(validateAboutYou({ ...valid, ...changes })).filter(Boolean)).toEqual(errors);
});
