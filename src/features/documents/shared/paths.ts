/*
 * Builds the paths of the document screens, which share a prefix made from the four parts of a
 * `DocumentsArea`.
 */
import { path } from '@/core/navigation/match';

/** `section` is "income", "savings" or "right-to-rent"; `frequency` is "OTHER" for the last two. */
export type DocumentsArea = { source: string; frequency: string; section: string; sectionItemId: string };

export const categorizationPath = (area: DocumentsArea) =>
  path('/documents/:source/:frequency/:section/:sectionItemId/categorization', area);

/**
 * The added property has to carry the same name as its placeholder, here `:category`, since the
 * values are given by name.
 */
export const uploadPath = (area: DocumentsArea, category: string) =>
  path('/documents/:source/:frequency/:section/:sectionItemId/upload/:category', { ...area, category });

export const previewPath = (area: DocumentsArea, docRefId: string) =>
  path('/documents/:source/:frequency/:section/:sectionItemId/preview/:docRefId', { ...area, docRefId });
