import { validateAddressDetailsForm } from './validateAddressDetailsForm';

const postcode = 'Postcode is not correct. Postcode example: EN5 4EW';
const house = 'At least one house name or house number should be specified.';
const future = 'Date can not be in future.';
const now = new Date('2026-05-13T09:00:00Z');

test.each([
  [{}, {}],
  [{ postCode: ' en5 4ew ' }, {}],
  [{ postCode: 'EN54EW' }, { postCode: postcode }],
  [{ postCode: '' }, { postCode: 'Postcode is required.' }],
  [{ postCode: '75001', countryCode: 'FR' }, {}],
  [{ houseNumber: '', houseName: 'Rose Court' }, {}],
  [{ houseNumber: '' }, { houseNumber: house, houseName: house }],
  [
    { street: '', town: '' },
    { street: 'Street is required.', town: 'Town / City is required.' },
  ],
  [{ startDate: { month: '5', year: 2026 } }, {}],
  [{ startDate: { month: '6', year: 2026 } }, { startDate: { month: future, year: future } }],
  [{ startDate: { date: 14, month: 5, year: 2026 } }, { startDate: { month: future, year: future } }],
])('an address with %j lacks %j', (change, errors) => {
  jest.useFakeTimers({ now });
  const address = { countryCode: 'GB', postCode: 'EN5 4EW', street: 'High St', town: 'Barnet', houseNumber: '1' };
  expect(validateAddressDetailsForm({ ...address, ...change })).toEqual(errors);
  jest.useRealTimers();
});
