/*
 * Runs a credit check against a fake back end, from two simultaneous submissions to the state and
 * analytics event they leave. The test answers each call by hand, first the submission and then
 * the reload of the statuses.
 */
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { watchServiceCalls } from '@/core/testing/outside';
import { setRetryReason } from '@/state/creditCheck';
import { inStore } from '@/ui/testing/inStore';
import { requestCreditCheckSubmit } from './actions';

const services = watchServiceCalls();
const withScore = (creditScore: object) => ok({ creditCheckState: { status: 'AUTO_VERIFIED', creditScore } });
const refusal = { success: false, data: null, error: { experianErrorCode: 'DSAV08' } };

// The refused check logs noMatch without a score, although the reloaded statuses hold GOOD.
test.each([
  ['a file', 200, withScore({ creditScoreRate: 'FAIR', creditScoreCompleteness: 45 }), 'fileFound', 'Fair'],
  ['no file', 200, withScore({ creditScoreCompleteness: 0 }), 'noMatch', 'Action Required'],
  ['a failed reload', 200, undefined, 'fileFound', undefined],
  ['a refusal', 422, withScore({ creditScoreRate: 'GOOD' }), 'noMatch', undefined],
])('a check that ends in %s is sent once and logged', async (_, status, statuses, result, creditScore) => {
  const calls = fakeBackEnd();
  const { dispatch, getState } = inStore();
  services.clear();
  dispatch(setRetryReason('Moved'));
  // The first dispatch sets isSubmitting before it awaits anything, so the second returns without
  // sending.
  const checks = [dispatch(requestCreditCheckSubmit()), dispatch(requestCreditCheckSubmit())];
  await settle();
  expect(calls.map(({ body }) => body)).toEqual([{ retryReason: 'Moved' }]);
  await calls[0].answer(status, status === 200 ? ok({}) : refusal);
  // This call exists only once the submission is answered.
  await calls[1].answer(statuses ? 200 : 500, statuses);
  await Promise.all(checks);

  expect(getState().creditCheck).toMatchObject({ isSubmitting: false, isSuccessful: status === 200 });
  expect(services.told('analytics')).toContainEqual(['logEvent', 'psptCreditCheckComplete', { result, creditScore }]);
});
