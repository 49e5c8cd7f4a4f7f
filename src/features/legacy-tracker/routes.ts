/*
 * Maps the tracker's paths to its screens and puts all of them under one feature name.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits in a function, so the screens' code isn't requested until that function is
 * called.
 */
const screen = screensOf(() => import('./screens'));

/**
 * The wildcard stands last, so that a matcher that takes the first hit tries the exact paths
 * before it.
 */
const routes: FeatureRoute[] = [
  { path: '/rent-tracking', screen: screen('RentTrackingOverview') },
  { path: '/rent-tracking/education', screen: screen('RentTrackingEducation') },
  { path: '/rent-tracking/add', screen: screen('AddTracking') },
  { path: '/rent-tracking/details', screen: screen('TrackingDetails') },
  { path: '/rent-tracking/payments', screen: screen('Payments') },
  { path: '/rent-tracking/payment-processing/:paymentId', screen: screen('PaymentProcessing') },
  { path: '/rent-tracking/update-tenancy', screen: screen('UpdateTenancyDetails') },
  { path: '/rent-tracking/*', redirect: '/rent-tracking/education' },
];

/**
 * `featureName` follows the spread, so it would win over one set in the table.
 */
export const legacyTracker = routes.map((route): FeatureRoute => ({ ...route, featureName: 'rentTracking' }));
