import { addressHistory } from '../addressHistory';
import { addressLookup } from '../addressLookup';
import { bankInfo } from '../bankInfo';
import { budgetTracker } from '../budgetTracker';
import { connections } from '../connections';
import { connectLeasecard } from '../connectLeasecard';
import { creditCheck } from '../creditCheck';
import { documents } from '../documents';
import { dovrelPlus } from '../dovrelPlus';
import { dovrelPremium } from '../dovrelPremium';
import { employerReference } from '../employerReference';
import { fileUpload } from '../fileUpload';
import { home } from '../home';
import { idnowVerification } from '../idnowVerification';
import { incomeDetails } from '../incomeDetails';
import { incomeInfo } from '../incomeInfo';
import { itemVerification } from '../itemVerification';
import { kestrumCredit } from '../kestrumCredit';
import { landlordReference } from '../landlordReference';
import { livingSituation } from '../livingSituation';
import { marketing } from '../marketing';
import { missingRentPayment } from '../missingRentPayment';
import { movingInCheckList } from '../movingInCheckList';
import { notifications } from '../notifications';
import { partners } from '../partners';
import { plaid } from '../plaid';
import { plaidActiveConnection } from '../plaidActiveConnection';
import { plaidConnections } from '../plaidConnections';
import { preQualifiedForRedavavEvad } from '../preQualifiedForRedavavEvad';
import { publicLeasecard } from '../publicLeasecard';
import { rentAffordability } from '../rentAffordability';
import { rentalPreferences } from '../rentalPreferences';
import { rentDetails } from '../rentDetails';
import { rentIncome } from '../rentIncome';
import { rentTracking } from '../rentTracking';
import { rentTrackV3 } from '../rentTrackV3';
import { reviewAcceptPaidInvite } from '../reviewAcceptPaidInvite';
import { rightToRent } from '../rightToRent';
import { savings } from '../savings';
import { services } from '../services';
import { simplifiedRT } from '../simplifiedRT';
import { sky } from '../sky';
import { statuses } from '../statuses';
import { stripe } from '../stripe';
import { sprig } from '../sprig';
import { systemSettings } from '../systemSettings';
import { testSettings } from '../testSettings';
import { trackingDetails } from '../trackingDetails';

/** The slices that only signed-in renters need, added lazily. */
export const signedInSlices = {
  addressHistory,
  addressLookup,
  bankInfo,
  budgetTracker,
  connections,
  connectLeasecard,
  creditCheck,
  documents,
  dovrelPlus,
  dovrelPremium,
  employerReference,
  fileUpload,
  home,
  idnowVerification,
  incomeDetails,
  incomeInfo,
  itemVerification,
  kestrumCredit,
  landlordReference,
  livingSituation,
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
  rentAffordability,
  rentalPreferences,
  rentDetails,
  rentIncome,
  rentTracking,
  rentTrackV3,
  reviewAcceptPaidInvite,
  rightToRent,
  savings,
  services,
  simplifiedRT,
  sky,
  sprig,
  statuses,
  stripe,
  systemSettings,
  testSettings,
  trackingDetails,
};
