import { describeError, outcomeOf } from './rules';

test.each([
  ['SUBMITTED', undefined, 'review'],
  ['MANUALLY_VERIFIED', undefined, 'success'],
  ['REJECTED', undefined, 'notFound'],
  ['EXPIRED', undefined, 'error'],
  // A failure was reported, but the check ran.
  ['AUTO_VERIFIED', { earlierResult: 'AUTO_VERIFIED Monday' }, 'success'],
  ['AUTO_VERIFIED', { earlierResult: 'AUTO_VERIFIED Tuesday' }, 'error'],
] as const)('status %s of Tuesday with refusal %j shows %s', (status, refusal, outcome) => {
  expect(outcomeOf({ status, updatedAt: 'Tuesday' }, refusal)).toBe(outcome);
});

test.each([
  [{ experianErrorCode: 'DSAV19' }, { experianErrorCode: 'DSAV08' }, 'More addresses needed', 'Code: DSAV08'],
  [{ experianErrorCode: 'X1' }, undefined, 'Cannot complete credit check', 'Code: X1'],
  [undefined, { type: 'ResourceExhaustedError' }, 'Cannot complete credit check', ''],
  [{ experianErrorCode: 'DSAV19' }, { isUnconfirmed: true }, 'We don’t have your result yet', ''],
  [undefined, { message: 'Offline' }, 'Oops, can’t connect to Experian', 'Code: Experian Unavailable'],
])('stored error %j and refusal %j read "%s"', (stored, refusal, primaryMessage, code) => {
  expect(describeError(stored, refusal)).toMatchObject({ primaryMessage, code });
});
