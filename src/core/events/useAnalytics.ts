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
 * All analytics callbacks, with stable identities. Screens in an early chunk should import only their feature's file
 * from this folder.
 */
export const useAnalytics = () => all;
