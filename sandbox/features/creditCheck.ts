import type { CreditCheckBody } from '@/state/shared/credit/api';
import type { CreditFigures, PassportStatuses } from '@/state/types/passportStatuses';
import type { Call, Control, Controls, Me, Routes, Stage } from '../api.ts';
import { DAY, daysFrom, Refusal } from '../api.ts';

const MAX_ATTEMPTS = 3;

type Result = PassportStatuses<CreditFigures>['creditCheckState'];
type Outcome = 'good' | 'poor' | 'review' | 'notFound' | 'outage';

type State = { result: Result; attempts: number; next: Outcome; retryReason: string };

export const start = (): State => ({ result: { status: 'NO' }, attempts: 0, next: 'good', retryReason: '' });

const goodFile = (checkedAt: Date): CreditFigures => ({
  lastCheck: checkedAt.toISOString(),
  nextCheck: daysFrom(checkedAt, 30),
  bankruptcy: false,
  insolvency: false,
  activeCCJ: 0,
  satisfiedCCJ: 0,
  activeCCJValue: 0,
  satisfiedCCJValue: 0,
  creditScoreRate: 'GOOD',
  creditScoreCompleteness: 64,
});

const judgments = { activeCCJ: 2, activeCCJValue: 1500, satisfiedCCJ: 1, satisfiedCCJValue: 320 };

const results = {
  good: (now) => ({ status: 'AUTO_VERIFIED', creditScore: goodFile(now) }),
  poor: (now) => ({
    status: 'AUTO_VERIFIED',
    creditScore: { ...goodFile(now), ...judgments, creditScoreRate: 'POOR', creditScoreCompleteness: 24 },
  }),
  review: () => ({ status: 'MANUAL_REVIEW' }),
  notFound: () => ({ status: 'AUTO_REJECTED', creditScore: { creditScoreCompleteness: 0 } }),
} satisfies Record<string, (now: Date) => Result>;

const record = (me: Me, now: Date, result: Result) => {
  me.creditCheck.result = { ...result, updatedAt: now.toISOString() };
};

export const finished: Stage = (me, now) => {
  const checkedAt = new Date(daysFrom(now, -12));
  record(me, checkedAt, results.good(checkedAt));
  me.creditCheck.attempts = 1;
  me.account.adverseCredit = { isAdverseCreditDetails: false };
};

/** The back end sends `null` for what the agency has left out. */
export const premium: Stage = ({ creditCheck }) => {
  const unknown = { lastCheck: null, nextCheck: null, insolvency: null, activeCCJ: null, activeCCJValue: null };
  creditCheck.result.creditScore = { ...creditCheck.result.creditScore, ...unknown };
};

export const status = (me: Me): { creditCheckState: Result } => ({ creditCheckState: me.creditCheck.result });

const isInReview = (me: Me): boolean => me.creditCheck.result.status === 'MANUAL_REVIEW';
const isLimitReached = (me: Me): boolean => me.creditCheck.attempts >= MAX_ATTEMPTS;

/** Call it when a detail that the check used has changed. */
export const expireCreditCheck = (me: Me) => {
  if (isInReview(me) || me.creditCheck.result.status?.endsWith('_VERIFIED')) {
    me.creditCheck.result = { status: 'EXPIRED' };
  }
};

/** The agency's error code for a check that it can't run. Such a check costs no attempt. */
const agencyErrorOf = ({ addresses }: Me, now: Date) => {
  if (!addresses.some(({ countryCode }) => countryCode === 'GB')) return 'DSAV19';
  const coversAYear = addresses.some(({ startDate }) => now.getTime() - Date.parse(startDate) >= 365 * DAY);
  return coversAYear ? undefined : 'DSAV08';
};

export const routes: Routes = {
  'GET /credit-check/details': ({ me: { creditCheck } }) => ({
    status: creditCheck.result.status,
    details: creditCheck.result.creditScore ?? {},
  }),
  'GET /renter/credit-check/attempts-limit': ({ me }) => ({ isLimitReached: isLimitReached(me) }),
  'POST /user/credit-check': ({ me, now, body }: Call<CreditCheckBody>) => {
    if (isLimitReached(me)) throw new Refusal(429, 'No attempts left.', { type: 'ResourceExhaustedError' });
    const { next } = me.creditCheck;
    Object.assign(me.creditCheck, { next: 'good', retryReason: body.retryReason });
    const code = agencyErrorOf(me, now);
    if (code || next === 'outage') {
      const error = { experianErrorCode: code ?? 'DSPV99' };
      record(me, now, { status: 'ERROR', error });
      throw new Refusal(422, 'The agency could not run the check.', error);
    }
    me.creditCheck.attempts += 1;
    record(me, now, results[next](now));
  },
  'POST /user/credit-check/no-credit-history': ({ me, now }) => record(me, now, { status: 'NOT_LIVED_IN_UK' }),
};

const nextCheck = (next: Outcome, label: string): Control => ({
  label,
  appliesTo: (me) => me.creditCheck.next !== next,
  run: (me) => void (me.creditCheck.next = next),
});

export const controls = {
  nextIsPoor: nextCheck('poor', 'Experian will find a poor file at the next credit check'),
  nextIsReviewed: nextCheck('review', 'Experian will refer the next check to our team'),
  nextIsNotFound: nextCheck('notFound', 'Experian will find no file at the next credit check'),
  nextFails: nextCheck('outage', 'Experian will be down for the next credit check'),
  pass: {
    label: 'Our team passes the credit check in review',
    appliesTo: isInReview,
    run: (me, now) => record(me, now, { status: 'MANUALLY_VERIFIED', creditScore: goodFile(now) }),
  },
  reject: {
    label: 'Our team rejects the credit check in review',
    appliesTo: isInReview,
    run: (me, now) => record(me, now, { status: 'REJECTED' }),
  },
  useUpAttempts: {
    label: 'Support marks all credit check attempts as used',
    appliesTo: (me) => !isLimitReached(me),
    run: (me) => void (me.creditCheck.attempts = MAX_ATTEMPTS),
  },
  resetAttempts: {
    label: 'Support grants new credit check attempts',
    appliesTo: isLimitReached,
    run: (me) => void (me.creditCheck.attempts = 0),
  },
} satisfies Controls;
