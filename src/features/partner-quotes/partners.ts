/*
 * Gathers the pictures, wording and paths that tell two partner flows apart. useThemeData picks
 * one by the open path: a pathname containing 'income_protection' gives anorak, and any other
 * gives urbanJungle, which is therefore the default too.
 */
import anorakLogo from '@/assets/pictures/services/anorak-main.png';
import anorakIcon from '@/assets/pictures/services/icon_anorak.png';
import urbanJungleIcon from '@/assets/pictures/services/icon_uj.png';
import urbanJungleLogo from '@/assets/pictures/services/urban-jungle-main.png';
import { useLocation } from '@/core/navigation/query';
import { CTA } from '@/core/texts/CTA';
import { serviceAnorak, serviceUrbanJungle } from './texts';

/**
 * All three paths contain 'income_protection', the part that useThemeData looks for. Changing it
 * here alone would make these pages show the other partner's content.
 */
export const anorak = {
  name: 'Anorak',
  partnerLogo: anorakLogo,
  partnerIcon: anorakIcon,
  buttonText: CTA.getStarted,
  dataContent: serviceAnorak.tacSectionAnorak,
  landingPath: '/services/income_protection',
  infoPagePath: '/services/income_protection/service-info',
  detailPagePath: '/services/income_protection/anorak-detail',
  permissionList: serviceAnorak.permissionAnorak,
  detailPageContent: serviceAnorak.byContinuingYouGiveDovrelPermission,
};

/**
 * Taken from anorak, so a field added there is required of urbanJungle as well. Its plain strings
 * widen to string, which lets the values differ.
 */
export type ThemeData = typeof anorak;

/**
 * These paths must not contain 'income_protection', or useThemeData would choose anorak for them.
 */
export const urbanJungle: ThemeData = {
  name: 'Urban Jungle',
  partnerLogo: urbanJungleLogo,
  partnerIcon: urbanJungleIcon,
  buttonText: CTA.getCoveredNow,
  dataContent: serviceUrbanJungle.tacSectionUrbanJungle,
  landingPath: '/services/contents_insurance',
  infoPagePath: '/services/contents_insurance/service-info',
  detailPagePath: '/services/contents_insurance/service-ujdetail',
  permissionList: serviceUrbanJungle.permissionUrbanJungle,
  detailPageContent: serviceUrbanJungle.byContinuingYouGiveDovrelPermissionUj,
};

/** The partner whose flow is open. */
export const useThemeData = () => (useLocation().pathname.includes('income_protection') ? anorak : urbanJungle);

/** The navigation state with which the consent page opens a form. */
export type Consent = { hasConsented: boolean };
