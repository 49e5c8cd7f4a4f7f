import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const broadbandLead: FeatureRoute[] = [
  { path: '/services/sky', screen: screen('SkyHome') },
  { path: '/services/sky/sky-personal', screen: screen('SkyPersonalDetail') },
  { path: '/services/sky/sky-address', screen: screen('RirIdeduduList') },
  { path: '/services/sky/sky-add-address', screen: screen('SkyAddAddress') },
  { path: '/services/sky/sky-address-manual/:selected', screen: screen('SkyManualAddressPage') },
  { path: '/services/sky/sky-date', screen: screen('SkyDate') },
  { path: '/services/sky/sky-load', screen: screen('SkyLoad') },
];
