import { combineReducers, createAction } from '@reduxjs/toolkit';
import { formReducer } from '@/core/forms/state';
import { router } from '@/core/navigation/router';
import type { Lifetime } from '@/core/storage';
import { addressHistory } from './addressHistory';
import { addressLookup } from './addressLookup';
import { app } from './app';
import { LOGOUT_SUCCESS, auth } from './auth';
import { bankInfo } from './bankInfo';
import { budgetTracker } from './budgetTracker';
import { connections } from './connections';
import { connectLeasecard } from './connectLeasecard';
import { creditCheck } from './creditCheck';
import { dfiInviteToRent } from './dfiInviteToRent';
import { documents } from './documents';
import { dovrelGrow } from './dovrelGrow';
import { dovrelPlus } from './dovrelPlus';
import { dovrelPremium } from './dovrelPremium';
import { employerReference } from './employerReference';
import { featureToggle } from './featureToggle';
import { fileUpload } from './fileUpload';
import { home } from './home';
import { idnowVerification } from './idnowVerification';
import { incomeDetails } from './incomeDetails';
import { incomeInfo } from './incomeInfo';
import { itemVerification } from './itemVerification';
import { kestrumCredit } from './kestrumCredit';
import { landlordReference } from './landlordReference';
import { livingSituation } from './livingSituation';
import { locale } from './locale';
import { marketing } from './marketing';
import { missingRentPayment } from './missingRentPayment';
import { movingInCheckList } from './movingInCheckList';
import { notifications } from './notifications';
import { partners } from './partners';
import { plaid } from './plaid';
import { plaidActiveConnection } from './plaidActiveConnection';
import { plaidConnections } from './plaidConnections';
import { preQualifiedForRedavavEvad } from './preQualifiedForRedavavEvad';
import { publicLeasecard } from './publicLeasecard';
import { referralProgram } from './referralProgram';
import { rentAffordability } from './rentAffordability';
import { rentalPreferences } from './rentalPreferences';
import { rentDetails } from './rentDetails';
import { rentIncome } from './rentIncome';
import { rentTracking } from './rentTracking';
import { rentTrackV3 } from './rentTrackV3';
import { resetPassword } from './resetPassword';
import { reviewAcceptPaidInvite } from './reviewAcceptPaidInvite';
import { rightToRent } from './rightToRent';
import { savings } from './savings';
import { services } from './services';
import { simplifiedRT } from './simplifiedRT';
import { sky } from './sky';
import { smartPopup } from './smartPopup';
import { statuses } from './statuses';
import { stripe } from './stripe';
import { sprig } from './surveys';
import { systemSettings } from './systemSettings';
import { testSettings } from './testSettings';
import { trackingDetails } from './trackingDetails';

const slices = {
  addressHistory,
  addressLookup,
  app,
  auth,
  bankInfo,
  budgetTracker,
  connections,
  connectLeasecard,
  creditCheck,
  dfiInviteToRent,
  documents,
  dovrelGrow,
  dovrelPlus,
  dovrelPremium,
  employerReference,
  featureToggle,
  fileUpload,
  home,
  idnowVerification,
  incomeDetails,
  incomeInfo,
  itemVerification,
  kestrumCredit,
  landlordReference,
  livingSituation,
  locale,
  marketing,
  missingRentPayment,
  movingInCheckList,
  notifications,
  partners,
  plaid,
  plaidActiveConnection,
  plaidConnections,
  preQualifiedForRedavavEvad,
  publicLeasecard,
  referralProgram,
  rentAffordability,
  rentalPreferences,
  rentDetails,
  rentIncome,
  rentTracking,
  rentTrackV3,
  resetPassword,
  reviewAcceptPaidInvite,
  rightToRent,
  savings,
  services,
  simplifiedRT,
  sky,
  smartPopup,
  sprig,
  statuses,
  stripe,
  systemSettings,
  testSettings,
  trackingDetails,
};

type Slices = typeof slices;

declare module '@/core/store' {
  interface RootState extends StateOf<Slices> {}
}

type StateOf<Reducers extends Record<string, (...args: never[]) => unknown>> = {
  [Key in keyof Reducers]: ReturnType<Reducers[Key]>;
};

/**
 * How long each slice lives. One that isn't named here lives one session, so a new one never shows a renter what
 * another left behind. `auth`, `form` and `router` see to themselves.
 */
const lifetimes: { [Key in keyof Slices | 'form' | 'router']?: Lifetime } = {
  auth: 'device',
  form: 'device',
  router: 'device',
  app: 'device',
  featureToggle: 'device',
  locale: 'device',
  referralProgram: 'device',
  smartPopup: 'device',
  systemSettings: 'device',
  dovrelGrow: 'renter',
  publicLeasecard: 'renter',
  simplifiedRT: 'renter',
  testSettings: 'renter',
  budgetTracker: 'renter',
  plaidActiveConnection: 'renter',
  missingRentPayment: 'renter',
  rentTrackV3: 'renter',
};

/** Another renter uses the device: whatever belongs to the last one goes. */
export const forgetRenter = createAction('session/FORGET_RENTER');

const combined = combineReducers({ ...slices, form: formReducer, router });
type Tree = ReturnType<typeof combined>;

const ends = (type: string, lifetime: Lifetime = 'session') =>
  type === LOGOUT_SUCCESS ? lifetime === 'session' : type === forgetRenter.type && lifetime !== 'device';

/** The whole tree. A slice that has ended is left out, and so starts anew. */
export const rootReducer = (state: Tree | undefined, action: { type: string }): Tree => {
  if (!state || (action.type !== LOGOUT_SUCCESS && action.type !== forgetRenter.type)) return combined(state, action);
  const kept = Object.entries(state).filter(([key]) => !ends(action.type, lifetimes[key as keyof Tree]));
  return combined(Object.fromEntries(kept) as Tree, action);
};
