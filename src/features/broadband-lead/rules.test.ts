import { validateDetails } from './rules';

const valid = { skyFirstName: 'Zoë', skyLastName: "O'Neil", skyEmail: 'ZOE@RENTER.TEST', skyPhone: '00447700900123' };

test.each([
  [{}, []],
  [{ skyFirstName: '  ' }, ['First name is required']],
  [{ skyLastName: 'R2' }, ['Last name is required']],
  [{ skyEmail: '', skyPhone: '' }, ['Email is required', 'Phone number is required']],
  [{ skyEmail: 'zoe', skyPhone: '0770' }, ['Email is not valid', 'Please enter a valid phone number']],
])('details with %j give %j', (change, messages) => {
  expect(Object.values(validateDetails({ ...valid, ...change })).filter(Boolean)).toEqual(messages);
});
