import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The evidence documents of an income, a savings item or a right-to-rent request. */
export const documents: FeatureRoute[] = [
  { path: '/documents/:source/:frequency/:section/:sectionItemId/categorization', screen: screen('Categorization') },
  { path: '/documents/:source/:frequency/:section/:sectionItemId/preview/:docRefId', screen: screen('Preview') },
  { path: '/documents/:source/:frequency/:section/:sectionItemId/upload/:category', screen: screen('Upload') },
];
