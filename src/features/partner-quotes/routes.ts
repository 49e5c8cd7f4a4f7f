/*
 * Maps the paths of the two quote flows to their screens. Each flow has a wildcard route whose
 * screen encloses the nested ones, and a redirect to its landing page for paths that none of them
 * match. ServiceTAC and ServiceInfo appear in both flows and take their content from the partner's
 * theme data.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * Screens are looked up by their export name in ./screens, so renaming an export there means
 * changing it here.
 */
const screen = screensOf(() => import('./screens'));

export const partnerQuotes: FeatureRoute[] = [
  {
    path: '/services/income_protection/*',
    screen: screen('AnorakNavigator'),
    routes: [
      { path: '/services/income_protection', screen: screen('AnorakHome') },
      { path: '/services/income_protection/service-tc', screen: screen('ServiceTAC') },
      { path: '/services/income_protection/service-info', screen: screen('ServiceInfo') },
      { path: '/services/income_protection/anorak-detail', screen: screen('AnorakDetail') },
      { redirect: '/services/income_protection' },
    ],
  },
  {
    path: '/services/contents_insurance/*',
    screen: screen('UrbanJungleNavigation'),
    routes: [
      { path: '/services/contents_insurance', screen: screen('ServiceUrbanJungleHome') },
      { path: '/services/contents_insurance/service-tc', screen: screen('ServiceTAC') },
      { path: '/services/contents_insurance/service-info', screen: screen('ServiceInfo') },
      { path: '/services/contents_insurance/service-ujdetail', screen: screen('UrbanJungleDetail') },
      { path: '/services/contents_insurance/service-policies', screen: screen('ServicePolicies') },
      { redirect: '/services/contents_insurance' },
    ],
  },
];
