import { configureStore } from '@reduxjs/toolkit';
import { clearAddress } from '../addressHistory';
import { premiumCreditCheck } from '../dovrelPremium';
import { employerReferenceByToken } from '../employerReference';
import {
  clearUploadedFiles,
  setInitialDocuments,
  updateProgressValue,
  uploadFailure,
  uploadRequest,
  uploadSuccess,
} from '../fileUpload';
import { cleanPlaidData, setPlaidAuthSuccess, setPlaidToken, setPlaidTransactionsSuccess } from '../plaid';
import { bankAccounts } from '../plaidConnections';
import { billsSave, affordabilityUpdate } from '../rentAffordability';
import {
  getSessionClear,
  setupSession,
  subscriptionDescription,
  subscriptionProducts,
  termsStatus,
} from '../rentTrackV3';
import { renterPreferences } from '../rentalPreferences';
import { rootReducer } from '../rootReducer';

type State = ReturnType<typeof rootReducer>;
type Action = { type: string };

const after = (...actions: Action[]) => actions.reduce<State | undefined>(rootReducer, undefined) as State;

const plan = { product: { id: 'p', type: 'PLAN', code: 'PLUS' as const }, price: {} };
const session = { id: 's', state: 'REVIEW' as const, rentAmount: 950, connectionId: 'c', selectedPlanData: plan };
const reply = { nextStep: 'REVIEW' as const, session };

test.each<[string, Action[], Partial<State['rentTrackV3']>]>([
  [
    'an answer is kept whole, and its session stands at the top',
    [setupSession.success(reply)],
    { nextStep: 'REVIEW', rentAmount: 950, connectionId: 'c', id: 's', rtSubscriptionData: plan, rtSessionData: reply },
  ],
  [
    'no answer copies nothing',
    [setupSession.success(reply), setupSession.success(null)],
    { nextStep: null, rentAmount: 950, rtSubscriptionData: null, rtSessionData: null, isLoading: false },
  ],
  [
    'a session without a plan forgets the plan',
    [setupSession.success(reply), setupSession.success({ session: { connectionId: null, selectedPlanData: null } })],
    { nextStep: null, rentAmount: 950, connectionId: null, rtSubscriptionData: null },
  ],
  [
    'the end of a session empties the steps alone',
    [termsStatus.success({ status: true }), setupSession.success(reply), getSessionClear()],
    { nextStep: null, rentAmount: null, rtSessionData: null, rtSubscriptionData: plan, tAndCStatus: true },
  ],
  [
    'the texts of the plans raise no wait that nothing would end',
    [
      subscriptionProducts.success([{ ...plan.product, prices: [] }]),
      subscriptionDescription.request(),
      subscriptionDescription.success({}),
    ],
    { isLoadingSubscriptionList: false },
  ],
])('setup of rent tracking: %s', (_name, actions, expected) => {
  expect(after(...actions).rentTrackV3).toMatchObject(expected);
});

const bills = { energy: 40, gas: 1, water: 1, councilTax: 1, tvMedia: 1, internet: 1, other: 1, total: 46 };
const run = setPlaidToken('token', '/home');

test.each<[string, Action[], (tree: State) => unknown, unknown]>([
  [
    'an affordability record without bills means that there are none',
    [billsSave.success({ billInfo: bills }), affordabilityUpdate.success({ isTrackerInitiated: true })],
    ({ rentAffordability: { billInfo, isTrackerInitiated } }) => [billInfo.energy, isTrackerInitiated],
    [-1, true],
  ],
  [
    'preferences without moving details keep the empty ones',
    [renterPreferences.success({ bedrooms: 2, movingDetails: null })],
    ({ rentalPreferences: { bedrooms, movingDetails } }) => [bedrooms, movingDetails.knowDate],
    [2, null],
  ],
  [
    'what the back end says of a bank after its page has closed is not in the next run',
    [run, cleanPlaidData(), setPlaidAuthSuccess('', 'Bank', 'old'), setPlaidTransactionsSuccess(), run],
    ({ plaid }) => [plaid.authComplete, plaid.transactionsComplete, plaid.institutionId],
    [false, false, undefined],
  ],
  [
    "a referee's new link doesn't show the error of the old one",
    [employerReferenceByToken.failure('Expired'), employerReferenceByToken.request()],
    ({ employerReference }) => employerReference.error,
    '',
  ],
  [
    'a refused credit check can be tried again',
    [premiumCreditCheck.failure('Refused'), premiumCreditCheck.request()],
    ({ dovrelPremium }) => dovrelPremium.creditScoreFail,
    false,
  ],
])('%s', (_name, actions, read, expected) => {
  expect(read(after(...actions))).toEqual(expected);
});

test('uploads with the same file name are tracked separately', () => {
  const [old, current] = [uploadRequest({ name: 'rent.may.pdf' }), uploadRequest({ name: 'rent.may.pdf' }, 'LEASE')];
  const [gone, { uploadId }] = [old.payload, current.payload];
  const listed = [old, setInitialDocuments([]), current, updateProgressValue({ uploadId, progress: 30 })];
  const late = [uploadSuccess(gone.uploadId, { id: 'x', itemId: 'x' }), uploadFailure({ ...gone, message: 'Lost' })];

  expect(after(...listed, ...late).fileUpload).toMatchObject({
    error: 'Lost',
    data: [{ file: { id: 'rentmaypdf', categorization: { documentType: 'LEASE' } }, isLoading: true, progress: 30 }],
  });
  expect(after(...listed, uploadSuccess(uploadId, { id: 'ref', itemId: 'item' })).fileUpload.data).toMatchObject([
    { file: { id: 'item', documentRefId: 'ref' }, responseData: 'ref', isLoading: false, progress: 100 },
  ]);
});

test('attached documents are listed as uploaded', () => {
  const documents = [{ decodeFileName: 'a.pdf', documentRefId: 'r', updatedAt: '2024-03-07T12:00:00.000Z' }];
  expect(after(setInitialDocuments(documents)).fileUpload.data).toMatchObject([
    { file: { name: 'a.pdf' }, date: '07 Mar 2024', responseData: 'r', withoutProgressBar: true },
  ]);
});

test('an attached document without a date is not dated today, unless it was just uploaded', () => {
  const upload = uploadRequest({ name: 'new.pdf' });
  const uploaded = uploadSuccess(upload.payload.uploadId, { id: 'new', itemId: 'item' });
  const reloaded = setInitialDocuments(['old', 'new'].map((id) => ({ decodeFileName: id, documentRefId: id })));
  const dates = after(upload, uploaded, clearUploadedFiles(), reloaded).fileUpload.data.map(({ date }) => date);
  expect(dates).toEqual([undefined, uploaded.payload.date]);
});

test('a failed load of bank connections clears the flag and keeps the list', () => {
  const store = configureStore({ reducer: rootReducer });
  const listed = [{ id: 'b', status: 'ACTIVE' as const }];
  store.dispatch(bankAccounts.success(listed));
  store.dispatch(bankAccounts.request());
  void store.dispatch(bankAccounts.failure());
  expect(store.getState().plaidConnections).toEqual({ isLoading: false, isLoaded: true, data: listed });
});

// Some action types have a trailing space or a typo. Correcting one would break its reducer case.
test.each([
  'living-situation/SET_PREVIOUS_SITUATION ',
  'MISSING_PAYMENT_RESOLVE_TIMEOUTGET/FAILURE ',
  'RENT_TRACKING_V2GET/RECENT_TRANSACTION_UPDATE ',
  'RENT_TRACKING_V2POST/SUBSCRIPTION_SUCCESS ',
  'DP_FIANCIAL_FITNESS/REQUEST/FIANCIAL_FITNESS',
  'DOVREL_PREMIUM_UPDATE/UPDATE/UDPATE_CC_DETAIL_NAME',
  'connect-leasecard/SEND_INVITE_SUCCESSED',
])('the action type "%s" is handled verbatim', (type) => {
  const tree = after(clearAddress());
  const action = { type, payload: [] };
  expect(rootReducer(tree, action)).not.toBe(tree);
});
