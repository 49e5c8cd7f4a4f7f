import { errors } from '@/core/texts/errors';
import { answersOf, formatMoveInData, updatePreferenceDataFormatter, validateRentalPreferences } from './form';
import type { Answers } from './form';

const address = { postCode: 'EN5 4EW' };
const moving: Answers = {
  movingDate: '2026-05-27T00:00:00.000Z',
  movingAddress: address,
  movingDetails: {
    knowDate: true,
    knowAddress: true,
    billsIncludedInRent: true,
    bills: { gas: true },
    sharedHousehold: true,
    leadTenant: true,
  },
};
const but = (changes: Answers['movingDetails']) => ({
  ...moving,
  movingDetails: { ...moving.movingDetails, ...changes },
});
const { knowDate: _, billsIncludedInRent: _bills, bills: _which, ...place } = moving.movingDetails!;

test.each<[string, Answers, object]>([
  ['all of it', moving, moving],
  [
    'no date, nor its bills',
    but({ knowDate: false }),
    { movingAddress: address, movingDetails: { ...place, knowDate: false } },
  ],
  ['no address', but({ knowAddress: false }), { ...but({ knowAddress: false }), movingAddress: undefined }],
  ['no bills', but({ billsIncludedInRent: false }), but({ billsIncludedInRent: false, bills: undefined })],
  ['no lead tenant', but({ sharedHousehold: false }), but({ sharedHousehold: false, leadTenant: undefined })],
  ['nothing', {}, { movingDetails: {} }],
])('the move is sent with %s', (_name, answers, sent) => {
  expect(JSON.parse(JSON.stringify(formatMoveInData(answers)))).toEqual(JSON.parse(JSON.stringify(sent)));
});

test.each([
  ['2026-05-27T00:00:00.000Z', true],
  // The back end's value when no date was given.
  ['DATE_NOT_PROVIDED', false],
  ['2026-05-12T00:00:00.000Z', true],
  ['2026-04-11T00:00:00.000Z', undefined],
])('the form opens with a move on %s: %s', (movingDate, knowDate) => {
  jest.useFakeTimers({ now: new Date('2026-05-13T09:00:00Z') });
  const kept = { smoking: null, pets: null, children: { have: null, amount: 0 }, movingAddress: null, movingDate };
  const unsaid = { sharedHousehold: null, leadTenant: null, knowDate: false, knowAddress: null };
  expect(answersOf({ ...kept, movingDetails: unsaid })).toMatchObject({
    movingDate: knowDate ? movingDate : undefined,
    movingDetails: { knowDate },
  });
});

test('follow-up answers to a "Yes" are not sent after a "No"', () => {
  const answers: Answers = {
    smoking: false,
    pets: false,
    describeYourPets: '1 cat',
    children: { have: false, amount: '3' },
    bedrooms: '6',
    accessibilityRequirements: { have: false, comment: 'No steps' },
  };
  expect(updatePreferenceDataFormatter(answers)).toEqual({
    smoking: false,
    pets: false,
    describeYourPets: '',
    children: { have: false, amount: 0 },
    bedrooms: 6,
    furnish: undefined,
    accessibilityRequirements: { have: false, comment: '' },
  });
});

test.each([
  ['', errors.needAccessibilityRequirements],
  [null, errors.needAccessibilityRequirements],
  ['x'.repeat(500), false],
  ['x'.repeat(501), errors.tooLong],
])('a comment is required and limited in length (%#)', (comment, error) => {
  const { accessibilityRequirements } = validateRentalPreferences({
    accessibilityRequirements: { have: true, comment: comment! },
  });
  expect(accessibilityRequirements).toEqual({ comment: error });
});
