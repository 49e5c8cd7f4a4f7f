import type { IconName } from '@/assets/icons/glyphs';
import type { RentTrackerSetting, RentTrackingHistoryMonth } from './rentRecords';

/** Rent tracking in the form that the screens show. Amounts are in pounds. */

/** The tenancy that is being tracked, if there is one, and those that no longer are. */
export type RentTrackingSettings = { active?: RentTrackerSetting; previous: RentTrackerSetting[] };

type Month = Pick<RentTrackingHistoryMonth, 'month' | 'paymentDay' | 'status' | 'year'>;
/** A month with its payment, or without one and with what was expected. */
export type TrackedMonthRow = Month & {
  id?: string;
  paymentDate?: string;
  amount?: number;
  rentAmount?: number;
  missingRentLog?: RentTrackingHistoryMonth['missingRentLog'];
};

/** One of the last six months: its short name and payment status. */
export type ScreeningPaymentCell = { id?: number | string; status: string; month: string; subtext?: string };

export type TrackedPaymentView = {
  status: string;
  icon: { iconType: IconName; iconColor: string };
  comment?: string;
  /** As in "March 2024". */
  date?: string;
  institution?: { name?: string; bic?: string; logo?: string };
  details?: {
    amount: string;
    name?: string;
    frequency?: string;
    frequencyUser?: string;
    paymentToName?: string;
    accountNumber?: string;
    sortCode?: string;
    paid: string;
  };
};
