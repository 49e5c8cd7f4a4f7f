import type { FeatureRoute } from '@/core/navigation/match';

/** Where the flows of the Leasecard's sections end. */
export const success: FeatureRoute[] = [
  { path: '/success/rent', screen: () => import('./screens/RentSuccessScreen') },
  { path: '/success/rental-preferences', screen: () => import('./screens/RentalPreferencesSuccessScreen') },
  { path: '/success/credit-check', screen: () => import('./screens/CreditCheckSuccessScreen') },
  { path: '/success/non-uk', screen: () => import('./screens/NonUkSuccessScreen') },
  { path: ['/success/income', '/success/savings'], screen: () => import('./screens/IncomeSuccessScreen') },
  { path: '/success/confirm', screen: () => import('./screens/ConfirmSuccessScreen') },
  { path: '/success/landlord', screen: () => import('./screens/LandlordReferencesSuccessScreen') },
  { path: '/success/employer', screen: () => import('./screens/EmployerReferencesSuccessScreen') },
  { path: '/success/housing-hand/:guarantorId', screen: () => import('./screens/HousingHandSuccessScreen') },
  { path: '/success/housing-hand-declined/:guarantorId', screen: () => import('./screens/ApplicationDeclined') },
  { path: '/success/housing-hand-approved', screen: () => import('./screens/ApplicationApproved') },
];
