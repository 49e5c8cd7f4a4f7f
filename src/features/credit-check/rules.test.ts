import { describeError, outcomeOf } from './rules';

test.each([
  ['SUBMITTED', undefined, 'review'],
  ['MANUALLY_VERIFIED', undefined, 'success'],
  ['REJECTED', undefined, 'notFound'],
  ['EXPIRED', undefined, 'error'],
  // The response was lost, but the check ran.
  ['AUTO_VERIFIED', { previousStatus: 'NO' }, 'success'],
  ['AUTO_VERIFIED', { previousStatus: 'AUTO_VERIFIED' }, 'error'],
])('status %s with refusal %j shows %s', (status, refusal, outcome) => {
  expect(outcomeOf(status, refusal)).toBe(outcome);
});

test.each([
  [{ experianErrorCode: 'DSAV19' }, { experianErrorCode: 'DSAV08' }, 'More addresses needed', 'Code: DSAV08'],
  [{ experianErrorCode: 'X1' }, undefined, 'Cannot complete credit check', 'Code: X1'],
  [undefined, { type: 'ResourceExhaustedError' }, 'Cannot complete credit check', ''],
  [undefined, { message: 'Offline' }, 'Oops, can’t connect to Experian', 'Code: Experian Unavailable'],
])('stored error %j and refusal %j read "%s"', (stored, refusal, primaryMessage, code) => {
  expect(describeError(stored, refusal)).toMatchObject({ primaryMessage, code });
});
