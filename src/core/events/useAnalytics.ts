import { budgetTrackerLogs } from './budgetTracker';
import { dovrelPlusLogs, movinChecklistLogs, productReminderLogs } from './homeCards';
import { missedRentLogs } from './missedRent';
import { rentAffordabilityLogs } from './rentAffordability';
import { rentTrackDetailLogs, rentTrackerLogs } from './rentTracking';

const all = {
  ...rentAffordabilityLogs,
  ...budgetTrackerLogs,
  ...missedRentLogs,
  ...movinChecklistLogs,
  ...rentTrackerLogs,
  ...rentTrackDetailLogs,
  ...productReminderLogs,
  ...dovrelPlusLogs,
};

/**
 * Every callback that logs what a renter does, always the same ones. A screen that loads early takes only the callbacks
 * of its own feature, from the file beside this one.
 */
export const useAnalytics = () => all;
