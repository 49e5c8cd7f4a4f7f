/*
 * Maps the checklist and its offers to screens, whose module is named in a dynamic import instead
 * of a static one.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const movingChecklist: FeatureRoute[] = [
  { path: '/moving-in-checklist', screen: screen('CheckListScreen') },
  { path: '/moving-in-checklist/:offerKey', screen: screen('ChecklistOfferDetails') },
];
