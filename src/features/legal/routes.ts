import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const legal: FeatureRoute[] = [
  { path: '/account/settings/legal', screen: screen('LegalDocumentsPage') },
  { path: ['/account/settings/legal/privacy', '/account/settings/legal/terms'], screen: screen('LegalDocScreen') },
];
