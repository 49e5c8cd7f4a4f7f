/*
 * Samples the premium tools: the score simulator, the financial insights and their introductions.
 * Several samples visit one page with different data, such as few transactions, no start time or
 * no banks, to reach each of its texts.
 */
import type { Samples } from '../routes/sample.ts';

/**
 * The default for these tools, not for the whole list: the walkthrough entries use the new
 * account, and one education entry names none.
 */
const as = 'premium@renter.test';

/**
 * The flags are set on the existing premium object, so its other fields stay. That object must
 * therefore already be there for this account.
 */
export const samples: Samples = {
  '/dovrel-prem/cc-details/score-simulator': [
    { as, shows: 'credit card utilisation' },
    { as, prepare: ({ me }) => (me.premium.hasNoSimulator = true), shows: 'Score Simulator is not available' },
  ],
  '/dovrel-prem/cc-details/finance-detail': [
    { as, shows: 'Your financial insights' },
    { as, prepare: ({ me }) => (me.premium.hasFewTransactions = true), shows: 'Connect more accounts' },
    { as, prepare: ({ me }) => (me.premium.financeStartedAt = undefined), shows: 'We’re finding your financial score' },
    { as, prepare: ({ me }) => (me.banks = []), shows: 'Your bank is disconnected' },
  ],
  '/dovrel-prem/cc-details/finance-about': { as, shows: 'Your connected bank accounts' },
  '/dovrel-prem/cc-details/edu-credit/:type': { params: { type: 'NO_PREM' }, shows: 'Upgrade to Premium' },
  '/dovrel-prem/cc-details/edu-finance/:type': { as, params: { type: 'PREM' }, shows: 'Get Started' },
  '/dovrel-prem/cc-details/edu-score-simulator/:type': { as, params: { type: 'PREM' }, shows: 'Takes 1 min' },
  '/dovrel-prem/cc-details/tutorial': { as, shows: 'Let’s dive in.' },
  '/dovrel-prem/cc-details/finance-tutorial': { as, shows: 'Let’s dive in.' },
  '/dovrel-prem/walkthrough/:status': [
    { as: 'new@renter.test', params: { status: 'HW_DEFAULT' }, shows: 'Boost your credit score' },
    { as: 'new@renter.test', params: { status: 'HW_PREM' }, shows: 'Go Premium from' },
  ],
};
