/*
 * Samples two rent setup flows, the longer one under '/rent-track' and the short one under
 * '/simplified-rt'. Most steps of the longer flow go through one builder, which opens a nearly
 * complete session so that a step can be visited directly. The short flow has no such session, so
 * its later steps are expected to finish on an earlier page, described by two shared objects.
 */
import type { Me } from '../../sandbox/api.ts';
import type { Sample, Samples } from '../routes/sample.ts';

/** An open session with every answer but the proof of tenancy. */
const openSession = ({ me }: { me: Me }) => {
  // Splits the first address in three: its id goes to addressId, the start date is dropped, and
  // the rest becomes the session's address. It throws if the account has no address.
  const { id: addressId, startDate: _startDate, ...address } = me.addresses[0];
  // This flag lives outside the session, so replacing the session alone would leave it as it was.
  me.tracking.hasAcceptedTerms = true;
  // Replaces a session that is already there, so no earlier answers survive. The connection is the
  // first bank's id, or null when the account has no bank, which lets the same preparation serve
  // accounts without one. The transaction and documents stay null because the proof is still to
  // come.
  me.rentSetup.session = {
    id: 'session-1',
    state: 'UPLOAD_TENANCY_PROOF',
    address,
    addressId,
    rentAmount: 895,
    paymentFrequency: 'MONTHLY',
    paymentDate: 1,
    payeeName: 'Marlow Lettings',
    connectionId: me.banks.at(0)?.id ?? null,
    transactionId: null,
    documentRefs: null,
    questions: null,
    firstMonth: null,
  };
};

/**
 * The second argument is spread last, so it can replace a default or add fields such as the
 * account or end path. The replacement is whole, not merged: params given there must repeat
 * status. Routes without a status segment are given the default one too.
 */
const step = (shows: string, more: Partial<Sample> = {}): Sample => ({
  prepare: openSession,
  params: { status: 'EDIT' },
  shows,
  ...more,
});

// The later steps of the short setup need answers that a link doesn't bring. The journeys visit them.
const toAddress = { shows: 'Current Address', endsAt: '/simplified-rt/select-address' };
/**
 * Two entries use this object as it is, and the transactions list spreads it to add its account
 * id.
 */
const toStart = { as: 'halfway@renter.test', shows: 'How does it work?', endsAt: '/simplified-rt' };

/**
 * Entries that call step start from the open session; the plain objects use the account's data
 * unchanged. That is why the two samples of '/rent-track' expect different pages.
 */
export const samples: Samples = {
  '/rent-track': [
    { as: 'standard@renter.test', shows: 'Unlock more tools' },
    step('Upload proof of tenancy', { endsAt: '/rent-track/rt-upload-doc/INITIAL' }),
  ],
  '/rent-track/rt-education/:startNav/:flowType': {
    params: { startNav: 'RENT_TRACKING', flowType: 'NORMAL' },
    shows: 'Why it’s useful',
  },
  '/rent-track/rt-tac': { shows: 'TransUnion Terms & Conditions' },
  '/rent-track/rt-address-list': [
    step('Current Address'),
    { as: 'new@renter.test', shows: 'Why it’s useful', endsAt: '/rent-track' },
  ],
  '/rent-track/rt-whereis-property/:status': step('Search for your postcode'),
  '/rent-track/rt-mannual-address/:status': step('Search by postcode instead'),
  '/rent-track/rt-movein-property/:status': step('Save'),
  '/rent-track/rt-tell-rent/:status': step('If you pay weekly or biweekly'),
  '/rent-track/rt-add-bank/:status': step('Why do I need to connect', { as: 'halfway@renter.test' }),
  '/rent-track/rt-connected-bank/:status': step('Add another bank account'),
  '/rent-track/rt-transaction-list/:accountId/:status': step('01 MAY 2026', {
    // Replaces the default params entirely, so status is given again, here as 'INITIAL'. The
    // account id is that of the first bank, which is also the session's connection.
    params: ({ me }) => ({ accountId: me.banks[0].id, status: 'INITIAL' }),
  }),
  '/rent-track/rt-deposit-screen': step('01 MAY 2026', { endsAt: /rt-transaction-list/ }),
  '/rent-track/rt-upload-doc/:status': step('Upload proof of tenancy'),
  '/rent-track/rt-review': step('£895 / per month to Marlow Lettings'),
  '/rent-track/rt-edit-dob/:status': step('Date of birth'),
  '/rent-track/rt-edit-phone/:status': step('Don’t worry, this is just to find you'),
  '/rent-track/rt-tips/:screenName': [
    { as: 'standard@renter.test', params: { screenName: 'RT_SETUP' }, shows: 'Unlock more tools' },
    { params: { screenName: 'SETTINGS' }, shows: 'Go to Rent Tracking Overview' },
  ],
  '/rent-track/success-screen/:subscriptionCode/:isRtStart': [
    { params: { subscriptionCode: 'PLUS', isRtStart: 'NOT_STARTED' }, shows: 'Dovrel Plus' },
    { params: { subscriptionCode: 'PREM', isRtStart: 'NOT_STARTED' }, shows: 'Set-up KestrumCredit' },
  ],
  '/rent-track/learn-more': { shows: 'Learn more', only: 'android', keepsLoading: true },
  '/rent-track/faq': { shows: 'Rent Tracking FAQ', only: 'android', keepsLoading: true },

  '/simplified-rt': { shows: 'How does it work?' },
  '/simplified-rt/terms-condition': { shows: 'One last thing...' },
  '/simplified-rt/select-address': [
    { shows: 'Current Address' },
    { as: 'new@renter.test', shows: 'One last thing...', endsAt: '/simplified-rt/terms-condition' },
  ],
  '/simplified-rt/property-list': { shows: 'Current Address' },
  '/simplified-rt/where-property': { shows: 'Search for your address' },
  '/simplified-rt/manual-address': { shows: 'Search by postcode instead' },
  '/simplified-rt/move-in-property': { shows: 'Search for your address', endsAt: '/simplified-rt/where-property' },
  '/simplified-rt/unused-rent-list': toAddress,
  '/simplified-rt/tell-payment': toAddress,
  '/simplified-rt/connected-bank': toStart,
  '/simplified-rt/transactions-list/:selectedAccountId': { ...toStart, params: { selectedAccountId: 'bank-1' } },
  '/simplified-rt/selected-transactions': toStart,
  '/simplified-rt/success-popup': { shows: 'So what next?' },
};
