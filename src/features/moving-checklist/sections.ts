/*
 * Defines the checklist's sections in the order in which the screen shows them, and helps with the
 * titles and events of single offers.
 */
import { Analytics } from '@/core/services/analytics';
import { texts } from './texts';

/**
 * as const keeps each list name as a literal type, so OfferSection can index the store's state
 * with it and have the result typed.
 */
export const SECTIONS = [
  {
    priority: 'HIGH_PRIORITY',
    title: texts.highPriority,
    list: 'highPriorityOffers',
    startsOpen: true,
    completeEvent: 'checklist_hipriority_complete',
  },
  {
    priority: 'MEDIUM_PRIORITY',
    title: texts.mediumPriority,
    list: 'mediumPriorityOffers',
    startsOpen: true,
    completeEvent: 'checklist_medpriority_complete',
  },
  {
    priority: 'ALSO_IMPORTANT',
    title: texts.alsoImportant,
    list: 'alsoImportantOffers',
    startsOpen: false,
    completeEvent: 'checklist_alsoimp_complete',
  },
] as const;

export type Section = (typeof SECTIONS)[number];

/**
 * A missing or unknown priority falls back to texts.alsoImportant, so the offer page has a heading
 * in any case.
 */
export const sectionTitleOf = (priority?: string) =>
  SECTIONS.find((section) => section.priority === priority)?.title ?? texts.alsoImportant;

/** Logs an event that an offer names itself, if it does. */
export const logOfferEvent = (name?: string | null, parameters?: Record<string, unknown>) => {
  if (name) void Analytics.logEvent(name, parameters);
};
