import type { TrackingSettingsReply } from '@/state/shared/tracking/api';
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import type { Routes } from '../api.ts';

export const start = () => ({ settings: [] as RentTrackerSetting[] });

export const routes: Routes = {
  'GET /rent-tracker/v2/settings': ({ me }): TrackingSettingsReply => ({
    settings: me.tracking.settings,
    hasReminders: false,
  }),
  'GET /rent-tracker/history/total-amount': ({ me }) => ({
    amount: me.tracking.settings.reduce((sum, { totalAmount = 0 }) => sum + totalAmount, 0),
    count: me.tracking.settings.reduce((sum, { transactionsCount = 0 }) => sum + transactionsCount, 0),
  }),
};
