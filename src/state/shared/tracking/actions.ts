import { getTotalTrackedAmount, getTrackingSettings } from './api';
import { formatSettings } from './format';
import { load } from '@/core/api/requests';
import { trackingOverview } from '@/state/rentTrackV3';

const getOverview = async () => {
  const { settings, hasReminders = false, moveInDate } = await getTrackingSettings();
  const total = settings.length ? await getTotalTrackedAmount() : { amount: 0, count: 0 };
  return {
    settings: formatSettings(settings),
    totalAmount: total.amount / 100,
    totalCount: total.count,
    hasReminders,
    moveInDate: moveInDate?.date ?? null,
  };
};

/** Loads the tracked tenancies, their total and the move-in reminder. A failure shows no toast and keeps the data. */
export const requestRentTracking = () => load(trackingOverview, getOverview);
