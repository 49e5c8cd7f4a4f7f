/*
 * Maps the identity paths to their screens, sending the bare path on to the overview.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import runs on demand and keeps the screens out of the initial load. The names passed below
 * must match the exports of the screens module.
 */
const screen = screensOf(() => import('./screens'));

/**
 * The return path stands outside the common prefix. The start action navigates to exactly this
 * path, so the two have to change together.
 */
export const identityVerification: FeatureRoute[] = [
  { path: '/identity-verification', redirect: '/identity-verification/overview' },
  { path: '/identity-verification/choose-id-verification', screen: screen('ChooseIdVerification') },
  { path: '/identity-verification/introduction', screen: screen('IdentityIntroduction') },
  { path: '/identity-verification/manual', screen: screen('ManualIdentityVerification') },
  { path: '/identity-verification/manual/success', screen: screen('IdentityManualSuccess') },
  { path: '/identity-verification/overview', screen: screen('IdentityOverview') },
  { path: '/redirect-from-idnow', screen: screen('RedirectFromIdnow') },
];
