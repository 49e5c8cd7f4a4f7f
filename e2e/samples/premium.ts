/*
 * Samples the premium sign-up steps and the credit report. Three small preparations put the
 * renter's premium data into an earlier or failed state, and samples without one see the finished
 * profile.
 */
import type { Me } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

const as = 'premium@renter.test';

/**
 * Replaces the whole object, so a stored check is gone as well. The void makes the arrow function
 * return nothing instead of the assigned value.
 */
const unchecked = ({ me }: { me: Me }) => void (me.premium = {});
/**
 * Counts the present identity sessions as outdated: with two sessions the value is 2.
 */
const unverified = ({ me }: { me: Me }) => void (me.premium = { outdatedSessions: me.identity.sessions.length });
/**
 * Changes the existing check, so it can't follow either preparation above, which remove it.
 */
const refused = ({ me }: { me: Me }) => void (me.premium.check!.refusal = 'INSIGHT_NOT_FOUND');

/**
 * In the credit history entry, a text's position in the array becomes its tab: 'Score last month'
 * gets '0' and 'Soft searches' gets '3'. Reordering the texts changes which tab expects them.
 */
export const samples: Samples = {
  '/dovrel-prem': [
    { as, prepare: unverified, shows: 'Confirm your identity first' },
    { as, prepare: refused, shows: 'Try again' },
    { as, shows: 'Your profile is ready' },
  ],
  '/dovrel-prem/cc-id': { as, prepare: unverified, shows: 'Residence permit' },
  '/dovrel-prem/cc-id-confirmation': [
    { as, shows: 'Your identity is confirmed' },
    { as, prepare: unverified, shows: 'isn’t finished' },
  ],
  '/dovrel-prem/cc-bank': [
    { as, shows: 'Add another bank' },
    { as, prepare: ({ me }) => void (me.banks = []), shows: 'Connect a bank' },
  ],
  '/dovrel-prem/cc-confirm': { as, prepare: unchecked, shows: 'Your addresses' },
  '/dovrel-prem/cc-reject': { as, prepare: refused, shows: 'You have a thin credit profile.' },
  '/dovrel-prem/cc-details': { as, shows: 'No recent missed payments' },
  '/dovrel-prem/cc-details/dovrel-credit-history/:currentTab': [
    'Score last month',
    'Update these details',
    'Show closed accounts',
    'Soft searches',
  ].map((shows, tab) => ({ as, params: { currentTab: `${tab}` }, shows })),
  '/dovrel-prem/cc-details/faq/:type': { as, params: { type: 'FAQ_CREDIT_REPORT' }, shows: 'FAQs' },
};
