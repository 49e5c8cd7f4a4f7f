import { DD_MM_YYYY, formatDate, getDate, MMM_YYYY, MMMM_YYYY, today, YYYY_MM_DD } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { path } from '@/core/navigation/match';
import { BANK_LIST_PATH, bankPagePath } from '@/features/banks/shared/paths';
import { dueDateOf } from '@/state/shared/tracking/format';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import type { TrackedMonthRow } from '@/state/types/trackedRent';
import { periods, texts } from './texts';

/** The first and last day of the month strip: a year back and 90 days ahead. */
export const historyWindow = (day = today()) => {
  const after = (days: number) =>
    formatDate(getDate(day.getUTCDate() + days, day.getUTCMonth(), day.getUTCFullYear()), YYYY_MM_DD);
  return [after(-365), after(90)] as const;
};

export const splitPence = (amount: number) => ({
  pounds: formatValue(Math.trunc(amount / 100), true),
  pence: `.${`${amount % 100}`.padStart(2, '0')}`,
});

/** The tenancy panel's lines. What the back end left out stays empty. */
export const describeTenancy = (detail: Partial<RentTrackerSetting>) => {
  const { address, tenancyStartDate, verifiedPayments, totalAmount = 0 } = detail;
  const payment = verifiedPayments?.[0];
  const transaction = payment?.transactions?.[0];
  const street = [address?.line1, address?.line2, address?.line3].filter(Boolean).join(' ');
  const rent = transaction && formatValue(transaction.amount / 100, true);
  return {
    currentAddress: [street, address?.town, address?.postCode].filter(Boolean).join(', '),
    addressDuration: tenancyStartDate ? formatDate(tenancyStartDate, MMM_YYYY) + texts.present : '',
    bankLogo: payment?.connection?.institution?.logo,
    rent: [rent, periods[payment?.frequency ?? '']].filter(Boolean).join(' / '),
    owner: transaction?.name ?? '',
    total: `${formatValue(totalAmount / 100, true)} ${texts.totalTrackedSuffix}`,
  };
};

/** The bank's own page, which leads back here; the list of banks if the tracked one is gone. */
export const reconnectPath = (id?: string) =>
  id ? bankPagePath(id, { successUrl: DASHBOARD, from: DASHBOARD }) : BANK_LIST_PATH;

export const monthName = ({ month, year }: Pick<TrackedMonthRow, 'month' | 'year'>, pattern = MMMM_YYYY) =>
  formatDate(getDate(1, month - 1, year), pattern);

/** The date and the amount of a row of the payments list: the payment's once there is one, else the rent due. */
export const describeRow = (row: TrackedMonthRow) => {
  const isMatched = row.status === 'PAID' || row.status === 'READY_TO_TRACK';
  const amount = isMatched || row.status === 'SEARCHING' ? row.amount : row.rentAmount;
  return { date: isMatched ? row.paymentDate : dueDateOf(row), amount: amount ?? 0 };
};

/** Stands in for a value that a month lacks, since an empty segment would match no route. */
const NONE = '0';

export const monthPath = (row: TrackedMonthRow) => {
  const { date, amount } = describeRow(row);
  return path('/missing-rt/details/payment-list/:id/:status/:amount/:month/:fullDate', {
    id: (row.status === 'MISSED' ? row.missingRentLog?.id : row.id) ?? NONE,
    status: row.status,
    amount: `${amount}`,
    month: monthName(row),
    fullDate: date ? formatDate(date, DD_MM_YYYY) : NONE,
  });
};

/** A tip's dot brightens over the `lead` cards before it, and fades over the two after it. */
export const dotOpacity = (index: number, position: number, lead: number) => {
  const distance = position < index ? (index - position) / lead : (position - index) / 2;
  return Math.max(0.3, 1 - 0.7 * distance);
};
