import { DD_MM_YYYY, formatDateDashToMonthYear, formatDateDashToSlash, getDateByFormat } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { path } from '@/core/navigation/match';
import type { MissedRentPayment } from '@/state/missingRentPayment';
import type { ManualTrack } from '@/state/shared/tracking/missedApi';
import { details as texts } from './texts';

/** Where the flow was entered. */
export type Origin = 'dovrel-grow' | 'payment-list';

export const originOf = (pattern: string): Origin => (pattern.includes('dovrel-grow') ? 'dovrel-grow' : 'payment-list');

export const detailsPath = (origin: Origin, id: string) => path('/missing-rt/details/:origin/:id', { origin, id }); // not a route

export const listPath = (isSplit: boolean, origin: Origin, id: string, month: number | string) => {
  const list = isSplit ? 'multi-payment-list' : 'single-payment-list';
  return path('/missing-rt/:list/:origin/:id/:month', { list, origin, id, month }); // not a route
};

/** What the details route says about its month. All but the id are empty in the short routes. */
export type MonthParams = { paymentId: string; rentFlag: string; amount: string; date: string; fullDate: string };

export const needsMissedPayment = (rentFlag: string) => rentFlag === '' || rentFlag === 'MISSED';

const dueDateOf = (fullDate: string) => {
  const date = getDateByFormat(fullDate, DD_MM_YYYY);
  return date && !Number.isNaN(date.getTime()) ? date : undefined;
};

const WITH_PENCE = ['PAID', 'SEARCHING', 'MISSED', 'READY_TO_TRACK', 'UNTRACKABLE'];

const amountLineOf = ({ rentFlag, amount, fullDate }: MonthParams) => {
  if (rentFlag === 'LATE') {
    const due = dueDateOf(fullDate);
    return due ? texts.lateDue + formatDateDashToSlash(due) : '';
  }
  if (WITH_PENCE.includes(rentFlag)) return formatValue(amount);
  return amount && `${formatValue(amount, true)} - ${texts.paymentNotDueYet}`;
};

/** The lines above the headline: from the route if it has a status, else from the missed payment. */
export const describeMonth = (params: MonthParams, missed?: MissedRentPayment | null) => {
  if (params.rentFlag || !missed) return { dateLine: params.date, amountLine: amountLineOf(params) };
  const pounds = Math.floor(Math.abs(missed.amount) / 100);
  return {
    dateLine: formatDateDashToMonthYear(missed.dateMissed),
    amountLine: `${formatValue(pounds, true)} - ${texts.paymentNotTracked}`,
  };
};

/** The transactions among which the renter looks for the rent. Without a missed payment, those of the route's month. */
export const candidatesPath = ({ paymentId, fullDate }: MonthParams, missed?: MissedRentPayment | null) => {
  const due = missed ? new Date(missed.dateMissed) : dueDateOf(fullDate);
  return listPath(missed?.frequency !== 'MONTHLY', 'payment-list', paymentId, due ? due.getUTCMonth() + 1 : 0);
};

export const manualTrack = (
  missingRentLogId: string,
  transactionIds: string[],
  savePreference = false,
): ManualTrack => ({
  transactionIds,
  paymentType: transactionIds.length > 1 ? 'SPLIT_PAYMENT' : 'SINGLE_PAYMENT',
  missingRentLogId,
  savePreference,
});
