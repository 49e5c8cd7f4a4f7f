import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';
import { account } from '@/features/account/routes';
import { addressChanger } from '@/features/address-changer/routes';
import { addressHistory } from '@/features/address-history/routes';
import { affordability } from '@/features/affordability/routes';
import { banks } from '@/features/banks/routes';
import { broadbandLead } from '@/features/broadband-lead/routes';
import { budgetTracker } from '@/features/budget-tracker/routes';
import { connections } from '@/features/connections/routes';
import { creditCheck } from '@/features/credit-check/routes';
import { depositFree } from '@/features/deposit-free/routes';
import { documents } from '@/features/documents/routes';
import { education } from '@/features/education/routes';
import { grow } from '@/features/grow/routes';
import { guarantors } from '@/features/guarantors/routes';
import { help } from '@/features/help/routes';
import { identityVerification } from '@/features/identity/routes';
import { income } from '@/features/income/routes';
import { joinDovrel } from '@/features/join-dovrel/routes';
import { kestrumCredit } from '@/features/kestrum-credit/routes';
import { leasecard } from '@/features/leasecard/routes';
import { legacyTracker } from '@/features/legacy-tracker/routes';
import { legal } from '@/features/legal/routes';
import { marketplace } from '@/features/marketplace/routes';
import { missedRent } from '@/features/missed-rent/routes';
import { moveIn } from '@/features/move-in/routes';
import { movingChecklist } from '@/features/moving-checklist/routes';
import { partnerQuotes } from '@/features/partner-quotes/routes';
import { partners } from '@/features/partners/routes';
import { plans } from '@/features/plans/routes';
import { rentDetail } from '@/features/rent-detail/routes';
import { personalDetails } from '@/features/personal-details/routes';
import { rent } from '@/features/rent/routes';
import { premium } from '@/features/premium/routes';
import { premiumTools } from '@/features/premium/toolRoutes';
import { references } from '@/features/references/routes';
import { rentSetup } from '@/features/rent-setup/routes';
import { rentalPreferences } from '@/features/rental-preferences/routes';
import { savings } from '@/features/savings/routes';
import { rightToRent } from '@/features/right-to-rent/routes';
import { success } from '@/features/success/routes';

const screen = screensOf(() => import('./screens'));

/** The pages beyond the tabs. One line for each feature, sorted by name: the order has no effect on matching. */
export const signedInRoutes: FeatureRoute[] = [
  ...account,
  ...addressChanger,
  ...addressHistory,
  ...affordability,
  ...banks,
  ...broadbandLead,
  ...budgetTracker,
  ...connections,
  ...creditCheck,
  ...depositFree,
  ...documents,
  ...education,
  ...grow,
  ...guarantors,
  ...help,
  ...identityVerification,
  ...income,
  ...joinDovrel,
  ...kestrumCredit,
  ...leasecard,
  ...legacyTracker,
  ...legal,
  ...marketplace,
  ...missedRent,
  ...moveIn,
  ...movingChecklist,
  ...partnerQuotes,
  ...partners,
  ...personalDetails,
  ...plans,
  ...premium,
  ...premiumTools,
  ...references,
  ...rent,
  ...rentDetail,
  ...rentSetup,
  ...rentalPreferences,
  ...rightToRent,
  ...savings,
  ...success,

  { path: '/test-settings', screen: screen('TestSettings') },
  { screen: screen('NotFound') },
];
