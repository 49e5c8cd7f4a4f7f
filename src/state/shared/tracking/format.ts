import type { RentTrackerSetting } from '@/state/types/rentRecords';
import type { RentTrackingSettings } from '@/state/types/trackedRent';

const inPounds = (setting: RentTrackerSetting): RentTrackerSetting =>
  setting.payment ? { ...setting, payment: { ...setting.payment, amount: setting.payment.amount / 100 } } : setting;

/** Splits the settings into the first running one and the ended ones, in reverse order, with amounts in pounds. */
export const formatSettings = (settings: readonly RentTrackerSetting[]): RentTrackingSettings => {
  const all = settings.map(inPounds);
  return {
    active: all.find(({ deletedAt }) => !deletedAt),
    previous: all.filter(({ deletedAt }) => deletedAt).reverse(),
  };
};
