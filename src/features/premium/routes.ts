/*
 * Maps the paths of the credit profile and its set-up to their screens. Each entry names its
 * screen by a string, which `screen` resolves against the `./screens` module, so the names here
 * and the exports there have to change together.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/**
 * `:currentTab` and `:type` reach `CreditHistory` and `FaqPage` through `useMatch().params`, so
 * renaming one here means renaming it there too.
 */
export const premium: FeatureRoute[] = [
  // The set-up
  { path: '/dovrel-prem', screen: screen('CreditTool') },
  { path: '/dovrel-prem/cc-id', screen: screen('DocumentGuide') },
  { path: '/dovrel-prem/cc-id-confirmation', screen: screen('IDConfirmationPopup') },
  { path: '/dovrel-prem/cc-bank', screen: screen('BankStep') },
  { path: '/dovrel-prem/cc-confirm', screen: screen('ConfirmAndCheck') },
  { path: '/dovrel-prem/cc-reject', screen: screen('Reject') },

  // The credit profile
  { path: '/dovrel-prem/cc-details', screen: screen('CreditDashBoard') },
  { path: '/dovrel-prem/cc-details/dovrel-credit-history/:currentTab', screen: screen('CreditHistory') },
  { path: '/dovrel-prem/cc-details/faq/:type', screen: screen('FaqPage') },
];
