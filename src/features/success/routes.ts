import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** Where the flows of the Leasecard's sections end. */
export const success: FeatureRoute[] = [
  { path: '/success/rent', screen: screen('RentSuccessScreen') },
  { path: '/success/rental-preferences', screen: screen('RentalPreferencesSuccessScreen') },
  { path: '/success/credit-check', screen: screen('CreditCheckSuccessScreen') },
  { path: '/success/non-uk', screen: screen('NonUkSuccessScreen') },
  { path: ['/success/income', '/success/savings'], screen: screen('IncomeSuccessScreen') },
  { path: '/success/confirm', screen: screen('ConfirmSuccessScreen') },
  { path: '/success/landlord', screen: screen('LandlordReferencesSuccessScreen') },
  { path: '/success/employer', screen: screen('EmployerReferencesSuccessScreen') },
  { path: '/success/housing-hand/:guarantorId', screen: screen('HousingHandSuccessScreen') },
  { path: '/success/housing-hand-declined/:guarantorId', screen: screen('ApplicationDeclined') },
  { path: '/success/housing-hand-approved', screen: screen('ApplicationApproved') },
];
