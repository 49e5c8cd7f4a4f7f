import { rejectedStatuses, verifiedStatuses } from '@/core/domain/statuses';
import type { CreditCheckError } from '@/state/creditCheck';
import { resultOf } from '@/state/shared/credit/sentCheck';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { submit, submitErrors } from './texts';

export const MANUAL_REVIEW_PATH = '/success/credit-check?type=MANUAL';
export const RETRY_PATH = '/account-details/confirm?retry=true';

export const retryPath = (isLimitReached: boolean) => (isLimitReached ? '/credit-check/failed/LIMITS' : RETRY_PATH);

/** What the result page shows. `refusal` is the error of the submission that led there, if it failed. */
export const outcomeOf = (
  state: Pick<PassportStatuses['creditCheckState'], 'status' | 'updatedAt'>,
  refusal?: CreditCheckError,
) => {
  const { status = '' } = state;
  // An earlier check's outcome must not pass for that of a submission that failed.
  if (refusal && refusal.earlierResult === resultOf(state)) return 'error';
  if (status === 'MANUAL_REVIEW' || status === 'SUBMITTED') return 'review';
  if (rejectedStatuses.includes(status)) return 'notFound';
  return verifiedStatuses.includes(status) ? 'success' : 'error';
};

/** The texts and code line for the last check's error, overlaid with that of the submission. */
export const describeError = (stored?: CreditCheckError | null, refusal?: CreditCheckError) => {
  if (!stored && !refusal) return undefined;
  if (refusal?.isUnconfirmed) return { ...submit.unconfirmed, code: '' };
  const { experianErrorCode: code, type } = { ...stored, ...refusal };
  const key = code || type;
  if (!key) return { ...submitErrors.default, code: `${submit.errorCodeTitle} ${submit.errorCodeDefault}` };
  const texts = Object.hasOwn(submitErrors, key) ? submitErrors[key as keyof typeof submitErrors] : submitErrors.DSPV;
  return { ...texts, code: code ? `${submit.errorCodeTitle} ${code}` : '' };
};
