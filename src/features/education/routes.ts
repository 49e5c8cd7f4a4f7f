/*
 * Maps each walkthrough's path to its screen and sends the remaining `/education` paths to
 * `/home`.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits in a function, so the screens are loaded when `screensOf` calls it and not with
 * this table. Names passed to `screen` must match the exports of `./screens`.
 */
const screen = screensOf(() => import('./screens'));

/**
 * The wildcard at the end also covers the paths above it, so a new screen goes before it.
 */
export const education: FeatureRoute[] = [
  { path: '/education/credit-check', screen: screen('CreditCheckEducation') },
  { path: '/education/employer-references', screen: screen('EmployerReferencesEducation') },
  { path: '/education/identity-verification', screen: screen('IdentityVerificationEducation') },
  { path: '/education/income', screen: screen('IncomeEducation') },
  { path: '/education/landlord-references', screen: screen('LandlordReferencesEducation') },
  { path: '/education/rent', screen: screen('RentEducation') },
  { path: '/education/leasecard', screen: screen('LeasecardEducation') },
  { path: '/education/rental-preferences', screen: screen('RentalPreferencesEducation') },
  { path: '/education/right-to-rent', screen: screen('RightToRentEducation') },
  { path: '/education/savings', screen: screen('SavingsEducation') },
  { path: ['/education', '/education/*'], redirect: '/home' },
];
