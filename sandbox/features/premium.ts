import type { AddressesBody, CreditCheckBody } from '@/features/premium/api';
import type { ErrorReason } from '@/state/shared/premium/constants';
import type { MonthlyRoundupEntry } from '@/state/types/growRecords';
import type { AddressMatches, FinanceScoreData, PremiumStatus, PremiumToolStatus } from '@/state/types/premiumRecords';
import type { Call, Control, Controls, Me, Routes, Stage } from '../api.ts';
import { DAY, externalUrl, Refusal, SECOND } from '../api.ts';
import { addressesOf, insightsOf, reportOf, scoresOf, slidersOf } from '../creditFile.ts';
import { planOf } from '../subscriptions.ts';
import { historyOf, monthOf, totalOf } from '../trackings.ts';
import type { World } from '../world.ts';
import { linkedBanks } from './banks.ts';
import { sessionsOf } from './identity.ts';
import { reportedPayments } from './kestrum.ts';

const FINANCE_SCORE_TAKES = 8 * SECOND;

type State = {
  /** The last credit check, with the details that it used. */
  check?: { address: string; person: string; refusal?: ErrorReason };
  /** When a check first passed. The scores start there. */
  passedAt?: number;
  /** How many of the first vendor sessions no longer count. */
  outdatedSessions?: number;
  nextRefusal?: ErrorReason;
  hasJudgment?: boolean;
  hasNoSimulator?: boolean;
  financeStartedAt?: number;
  hasFewTransactions?: boolean;
};

export const start = (): State => ({});

const detailsOf = (me: Me) => {
  const [current] = addressesOf(me);
  return { address: `${current?.line1} ${current?.postCode}`, person: `${me.account.lastName} ${me.account.dob}` };
};

export const premium: Stage = (me, now) => {
  const passedAt = now.getTime() - 348 * DAY;
  me.premium = { check: detailsOf(me), passedAt, financeStartedAt: now.getTime() - 16 * DAY };
};

const isPremium = (me: Me, world: World): boolean => planOf(me, world)?.code === 'PREM';

const identityStatuses = {
  BLOCKED: 'FRAUD',
  ERROR: 'ERROR',
  IN_PROGRESS: 'CONTINUE',
  VERIFICATION: 'BEING_VERIFIED',
  VERIFIED: 'COMPLETE',
} as const;

const identityOf = (me: Me, world: World): PremiumToolStatus => {
  const sessions = sessionsOf(me, world).slice(me.premium.outdatedSessions);
  // Stopping half-way doesn't undo an earlier result.
  const last = sessions.findLast(({ status }) => status !== 'IN_PROGRESS') ?? sessions.at(-1);
  return last ? identityStatuses[last.status] : 'BEGIN';
};

const errorReasonOf = (me: Me): ErrorReason | undefined => {
  const { check } = me.premium;
  if (!check || check.refusal) return check?.refusal;
  const { address, person } = detailsOf(me);
  if (address !== check.address) return 'ADDRESS_CHANGE';
  return person === check.person ? undefined : 'SURNAME_OR_DOB_CHANGE';
};

export const hasCreditProfile = (me: Me, world: World): boolean =>
  isPremium(me, world) && me.premium.check !== undefined && !errorReasonOf(me);

const bankStatusOf = (me: Me, now: Date): PremiumToolStatus => {
  const statuses = linkedBanks(me, now).map(({ status }) => status);
  if (!statuses.length) return 'BEGIN';
  if (statuses.includes('EXPIRED')) return 'ERROR';
  if (statuses.includes('ACTIVE')) return 'COMPLETE';
  return statuses.includes('INITIAL') ? 'BEING_VERIFIED' : 'ERROR';
};

const countOf = (me: Me, letter: string) => {
  // The court judgments count as one insight.
  const { PSC46: _, ...insights } = insightsOf(me);
  return Object.values(insights).filter((grade) => grade === letter).length;
};

const statusOf = ({ me, now, world }: Call): PremiumStatus => {
  if (!isPremium(me, world)) return { idVerification: 'BEGIN', bankConnection: 'BEGIN', creditCheck: 'BEGIN' };
  const steps = { idVerification: identityOf(me, world), bankConnection: bankStatusOf(me, now) };
  const errorReason = errorReasonOf(me);
  if (errorReason) return { ...steps, creditCheck: 'ERROR', errorReason };
  if (!me.premium.passedAt) return { ...steps, creditCheck: 'BEGIN' };
  const { current, difference } = reportOf(me, me.premium.passedAt, now).creditScore;
  return {
    ...steps,
    creditCheck: 'COMPLETE',
    creditScore: current,
    creditScoreDifference: difference,
    insightsData: { doingGreat: countOf(me, 'G'), couldImprove: countOf(me, 'A'), needsAttention: countOf(me, 'R') },
  };
};

export const financeScoreOf = (me: Me, now: Date, world: World): FinanceScoreData => {
  const { financeStartedAt, hasFewTransactions } = me.premium;
  if (!isPremium(me, world) || !financeStartedAt) return { status: 'no_customer' };
  const age = now.getTime() - financeStartedAt;
  if (age < FINANCE_SCORE_TAKES) return { status: 'in_progress' };
  if (hasFewTransactions || !me.banks.length) return { status: 'no_score' };
  return {
    status: 'success',
    score: 7,
    difference: age < 7 * DAY ? 0 : 2,
    previouslyFetchedSince: Math.floor(age / DAY) % 7,
    flags: [2, 6, 11, 12, 17, 30, 24, 26].map((flag) => ({
      flag: `flag${flag}`,
      level: flag > 20 && flag < 30 ? 'Negative' : 'Positive',
    })),
  };
};

const item = (isOn: unknown, value = 0) => ({ state: isOn ? ('POSITIVE' as const) : ('DISABLED' as const), value });

const roundupOf = ({ me, now, world }: Call): MonthlyRoundupEntry[] => {
  const { passedAt, check } = me.premium;
  if (!isPremium(me, world)) return [];
  const scores = passedAt ? scoresOf(me, passedAt, now) : [0];
  const hasFinanceScore = financeScoreOf(me, now, world).status === 'success';
  return scores.map((score, index) => {
    const monthsAgo = scores.length - 1 - index;
    const month = `${monthOf(now, -monthsAgo)}-01`;
    const rent = totalOf(historyOf(me, now).filter(({ due }) => due.slice(0, 7) <= month.slice(0, 7)));
    const reported = reportedPayments(me, world).filter(({ date }) => date.slice(0, 7) <= month.slice(0, 7)).length;
    const needsAttention = monthsAgo === 0 && check && errorReasonOf(me);
    return {
      month,
      score,
      detail: {
        creditCheck: needsAttention
          ? { state: 'NEEDS_ATTENTION', value: 0 }
          : { ...item(passedAt, score - scores[0]), ...(score < scores[0] && { state: 'NEGATIVE' }) },
        rentTracking: item(rent.count, rent.count),
        rentTrackingAmount: item(rent.count, rent.amount),
        kestrumCredit: item(reported, reported),
        insightsPositive: item(passedAt, countOf(me, 'G')),
        insightsNegative: { state: passedAt ? 'NEGATIVE' : 'DISABLED', value: passedAt ? countOf(me, 'A') : 0 },
        scoreSimulator: item(passedAt),
        fhi: item(hasFinanceScore && monthsAgo === 0),
      },
    };
  });
};

const requirePremium = ({ me, world }: Call) => {
  if (!isPremium(me, world)) throw new Refusal(403, 'This is part of Dovrel Grow Premium.');
};

/** Returns when the renter's scores start. */
const requireProfile = (call: Call): number => {
  requirePremium(call);
  const { passedAt } = call.me.premium;
  if (!passedAt || errorReasonOf(call.me)) throw new Refusal(404, 'Finish setting up your credit profile to see this.');
  return passedAt;
};

/** Postcodes that start with ZZ have no match; those that start with EH have a flat on each floor. */
const matchesOf = ({ currentAddress, previousAddresses }: AddressesBody): AddressMatches => {
  const { startDate: _, ...found } = currentAddress;
  const postCode = found.postCode?.toUpperCase() ?? '';
  const flats = ['Flat 1', 'Flat 2', 'Flat 3'].map((flat) => ({ ...found, flat, line1: flat, line2: found.line1 }));
  if (postCode.startsWith('ZZ')) return { currentAddress: [], previousAddresses };
  return { currentAddress: postCode.startsWith('EH') && !found.flat ? flats : [found], previousAddresses };
};

export const routes: Routes = {
  'GET /premium/status': statusOf,
  'GET /premium/dashboard': (call) => reportOf(call.me, requireProfile(call), call.now),
  'GET /premium/insights': (call) => {
    requireProfile(call);
    return insightsOf(call.me);
  },
  'GET /premium/simulator': (call) => {
    requireProfile(call);
    if (call.me.premium.hasNoSimulator) return { type: 'N', data: [] };
    return {
      type: 'A',
      data: slidersOf(externalUrl(call.headers, '/sandbox/site/hc/en-gb/articles/FAQs-Credit-profile')),
    };
  },
  'GET /premium/monthly-roundup': roundupOf,
  'GET /premium/fhi': ({ me, now, world }) => financeScoreOf(me, now, world),
  'POST /premium/fhi': (call) => {
    requirePremium(call);
    call.me.premium.financeStartedAt ??= call.now.getTime();
  },
  'POST /premium/addresses': (call: Call<AddressesBody>) => {
    requirePremium(call);
    return matchesOf(call.body);
  },
  'POST /premium/credit-check': (call: Call<CreditCheckBody>) => {
    const { me, now, world } = call;
    requirePremium(call);
    if (identityOf(me, world) !== 'COMPLETE') throw new Refusal(403, 'Please confirm your identity first.');
    const { nextRefusal: refusal } = me.premium;
    Object.assign(me.premium, { check: { ...detailsOf(me), refusal }, nextRefusal: undefined });
    if (refusal) throw new Refusal(400, 'Equifax could not complete the check.');
    me.premium.passedAt ??= now.getTime();
    return { creditScore: scoresOf(me, me.premium.passedAt, now).at(-1) };
  },
};

const change = (label: string, changes: State): Control => ({
  label,
  appliesTo: (me, _now, world) =>
    isPremium(me, world) && Object.entries(changes).some(([key, value]) => me.premium[key as keyof State] !== value),
  run: (me) => void Object.assign(me.premium, changes),
});

export const controls = {
  forget: change('Equifax forgets the credit profile', { check: undefined, passedAt: undefined }),
  forgetPhotoId: {
    label: 'The credit profile needs a new photo ID',
    appliesTo: (me, _now, world) => isPremium(me, world) && identityOf(me, world) !== 'BEGIN',
    run: (me) => void (me.premium.outdatedSessions = me.identity.sessions.length),
  },
  refuseDetails: change('Equifax will refuse the next check: personal details', {
    nextRefusal: 'SURNAME_OR_DOB_CHANGE',
  }),
  refuseThinFile: change('Equifax will refuse the next check: a thin file', { nextRefusal: 'INSIGHT_NOT_FOUND' }),
  judgment: change('A county court judgment reaches the Equifax report', { hasJudgment: true }),
  noSimulator: change('Equifax has no data for the score simulator', { hasNoSimulator: true }),
  fewTransactions: change('Equifax finds too few transactions for a finance score', { hasFewTransactions: true }),
  forgetFinanceScore: change('Equifax forgets the finance score', {
    financeStartedAt: undefined,
    hasFewTransactions: undefined,
  }),
} satisfies Controls;
