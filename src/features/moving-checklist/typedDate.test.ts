/*
 * Checks the date mask and the date validation through tables of inputs and expected results.
 */
import { maskTypedDate, validateTypedDate } from './typedDate';

// The second and third rows show the role of the previous text: "12/05" gains a slash when it grew
// from "12/0", but not when it shrank from "12/05/".
test.each([
  ['12', '1', '12/'],
  ['12/05', '12/0', '12/05/'],
  ['12/05', '12/05/', '12/05'],
  ['12//', '12/', '12/'],
  ['1/4/2', '1/4/', '1/4/2'],
  ['1/12', '1/1', '1/12/'],
  ['1a', '1', '1'],
])('%p typed after %p becomes %p', (typed, previous, text) => {
  expect(maskTypedDate(typed, previous)).toBe(text);
});

// The last two rows fix the boundary: the day before the earliest date is refused, and the
// earliest date itself is accepted.
test.each([
  ['12/05/20', true, ''],
  ['123', true, 'Please enter date as per format'],
  ['12/345', true, 'Please enter date as per format'],
  ['1/2/2027', true, 'Please enter date as per format'],
  ['31/02/2027', true, 'Please enter valid date'],
  ['12/13/2027', true, 'Please enter valid date'],
  ['12/05/2026', true, 'Please enter future date'],
  ['13/05/2026', false, ''],
])('on 13 May 2026, %p is an error: %p %p', (text, isError, errorMessage) => {
  // Months count from 0 in Date, so 4 is May.
  expect(validateTypedDate(text, new Date(2026, 4, 13))).toEqual({ isError, errorMessage });
});
