import { get } from '@/core/api/http';
import type { RentTrackerSetting } from '@/state/types/rentRecords';

/** Amounts are in pence. */
export type TrackingSettingsReply = {
  settings: RentTrackerSetting[];
  hasReminders?: boolean;
  moveInDate?: { date?: string | null } | null;
};

export const getTrackingSettings = () => get<TrackingSettingsReply>('/rent-tracker/v2/settings');
export const getTotalTrackedAmount = () => get<{ amount: number; count: number }>('/rent-tracker/history/total-amount');
