import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const marketplace: FeatureRoute[] = [
  { path: '/dovrel-grow/pillar-edu/:offerIdentifier', screen: screen('PillarEdu') },
  { path: '/services/common-service/:offerIdentifier', screen: screen('DynamicService') },
  { path: '/services/bicycle_insurance', screen: screen('LakaHome') },
  { path: '/services/charity', screen: screen('Charity') },
  { path: '/services/community', screen: screen('Community') },
  { path: '/services/commuter_club', screen: screen('CommuterClubHome') },
  { path: '/services/custom_service', screen: screen('CustomService') },
  { path: '/services/energy', screen: screen('EnergyHome') },
  { path: '/services/pet_insurance', screen: screen('BoughtHome') },
  // The back end's tiles link to it with the trailing underscore.
  { path: '/services/short_term_car_insurance_', screen: screen('CuvvaHome') },
  { path: '/services/travel_insurance', screen: screen('PlutoHome') },
  { path: '/services/*', redirect: '/home/services' },
];
