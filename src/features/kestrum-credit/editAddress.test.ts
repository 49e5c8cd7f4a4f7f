import { toEditedAddress, toEditValues, validateEdit } from './editAddress';

const entry = {
  houseNumber: '1',
  street: 'Mill Lane',
  town: 'Bath',
  district: 'Somerset',
  postCode: 'BA1',
  startDate: { date: 15, month: 3, year: 2021 },
};

test.each([
  [{ houseNumber: '2' }, entry.startDate],
  [{ startMonth: '4' }, { month: '4', year: '2021' }],
  [{ startYear: '2020' }, { month: '3', year: '2020' }],
])('after the edit %j the renter moved in on %j', (change, startDate) => {
  const edited = toEditedAddress(entry, { ...toEditValues(entry), ...change });
  expect(edited.startDate).toEqual(startDate);
  expect(edited.county).toBe('Somerset');
});

test('an edit needs a postcode, of any pattern', () => {
  expect(validateEdit(toEditValues(entry))).toEqual({});
  expect(validateEdit(toEditValues({ ...entry, postCode: '' }))).toEqual({ postCode: 'Postcode is not correct' });
});
