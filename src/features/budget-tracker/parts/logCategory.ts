import { BUDGET_CATEGORY_EVENTS, budgetTrackerLogs } from '@/core/events/budgetTracker';

type Callback = keyof NonNullable<(typeof BUDGET_CATEGORY_EVENTS)[string]>;

/** Logs a category's event. Not every category has one. */
export const logCategory = (callback: Callback, category: string) => {
  const event = BUDGET_CATEGORY_EVENTS[category]?.[callback];
  if (event) budgetTrackerLogs[callback](event);
};
