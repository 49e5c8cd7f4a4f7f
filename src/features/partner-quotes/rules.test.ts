/*
 * Pins down the conversions in rules: an address to form fields, form values to a request, and a
 * policy to cover rows. They are pure functions, so plain objects are enough.
 */
import { coverRowsOf, prefillOf, toUrbanJungleRequest } from './rules';
import type { UrbanJungleValues } from './rules';

// In the first row the lines already contain the street, so it is not added twice; in the second
// it is missing and gets appended.
test.each([
  [{ line1: 'Flat 2', line2: '14 Elm Road', line3: '', street: 'Elm Road' }, 'Flat 2 14 Elm Road'],
  [{ line1: 'Rose Cottage', street: 'Elm Road' }, 'Rose Cottage Elm Road'],
  // Blanks would lock the field with nothing in it.
  [{ line1: '', line2: '', line3: '' }, ''],
  [undefined, ''],
])('the street of %j is %j', (address, street) => {
  expect(prefillOf(address).streetName).toBe(street);
});

// Both relations are filled in for each row, so the count and the cover choice alone decide how
// many are sent.
test.each([
  ['everyone', '2', ['WorkFriend', 'Spouse']],
  ['everyone', '1', ['WorkFriend']],
  ['everyone', '0', []],
  ['justMe', '2', []],
])('covering %s with %s other adults names %j', (adultToCover, noAdultStatus, relationships) => {
  const values = { adultToCover, noAdultStatus, relationAdultStatus1: 'workFriend', relationAdultStatus2: 'spouse' };
  const { housemateInfo } = toUrbanJungleRequest(values as UrbanJungleValues);
  expect(housemateInfo.map(({ relationship }) => relationship)).toEqual(relationships);
});

// The third amount stays £0, while a zero in the fourth turns into the default.
test('cover is shown in whole pounds, and a missing excess as £100', () => {
  const coverAmount = {
    contents_cover_level: '10000.00',
    tli_cover_level: '-5000',
    out_of_home_cover: '0',
    legal_expenses_cover: '0.00',
  };
  expect(coverRowsOf({ coverAmount }).map(({ value }) => value)).toEqual(['£10,000', '£5,000', '£0', '£100']);
});
