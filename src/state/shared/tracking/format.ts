import { addMonths, DATE_FORMAT_WITH_SPACES, formatDate, getDate, MMMM_YYYY, today } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { colors } from '@/core/theme';
import type { RentTrackerSetting, RentTrackingHistoryMonth, TrackedPaymentDetail } from '@/state/types/rentRecords';
import type {
  RentTrackingSettings,
  ScreeningPaymentCell,
  TrackedMonthRow,
  TrackedPaymentView,
} from '@/state/types/trackedRent';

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

/** A month with its payment, or without one and with the rent that is due; in pounds. */
export const formatPayments = (months: readonly RentTrackingHistoryMonth[]): TrackedMonthRow[] =>
  months.map(({ status, month, year, paymentDay, history, rentAmount = 0, missingRentLog }) => ({
    status,
    month,
    year,
    paymentDay,
    ...(history
      ? { id: history.id, paymentDate: history.paymentDate, amount: history.amount / 100 }
      : { rentAmount: rentAmount / 100, missingRentLog }),
  }));

/** The day on which a month's rent is due: rent for the 31st is due on a shorter month's last day. */
export const dueDateOf = ({ year, month, paymentDay }: Pick<TrackedMonthRow, 'month' | 'paymentDay' | 'year'>) =>
  paymentDay ? getDate(Math.min(paymentDay, getDate(0, month, year).getUTCDate()), month - 1, year) : undefined;

const ordinal = (day: number) => `${day}${(Math.floor(day / 10) !== 1 && ['th', 'st', 'nd', 'rd'][day % 10]) || 'th'}`;

const subtextOf = (row: TrackedMonthRow, amount: number) => {
  if (row.status === 'PAID' || row.status === 'MISSED') return formatValue(amount, true);
  if (row.status === 'LATE') return 'Late';
  const due = row.status === 'PENDING' ? dueDateOf(row) : undefined;
  return due && `Due ${ordinal(due.getUTCDate())}`;
};

/** The last six months, oldest first. The payments of one month are summed. */
export const formatScreeningPayments = (rows: readonly TrackedMonthRow[]): ScreeningPaymentCell[] =>
  [5, 4, 3, 2, 1, 0].map((monthsAgo) => {
    const date = addMonths(today(), -monthsAgo);
    const month = formatDate(date, 'MMM');
    const ofMonth = rows.filter((row) => row.month === date.getUTCMonth() + 1);
    const [first] = ofMonth;
    if (!first) return { id: `NONE${monthsAgo}`, status: 'NONE', month };
    const amount = ofMonth.reduce((sum, row) => sum + (row.amount ?? 0), 0);
    return { id: first.id ? monthsAgo : undefined, status: first.status, month, subtext: subtextOf(first, amount) };
  });

const isOpen = ({ status }: TrackedMonthRow) => ['SEARCHING', 'READY_TO_TRACK', 'PENDING'].includes(status);

/** Splits the months into those that are still open and the past ones. */
export const getProcessingPayment = (rows: readonly TrackedMonthRow[]) => ({
  currentPayments: rows.filter(isOpen),
  restPayments: rows.filter((row) => !isOpen(row)),
});

export const formatDetails = ({
  amount,
  paymentDate,
  frequency,
  payment,
}: TrackedPaymentDetail): TrackedPaymentView => ({
  comment: formatValue(amount / 100, true),
  icon: { iconType: 'rt-tick', iconColor: colors.success },
  status: 'PAID',
  date: formatDate(paymentDate, MMMM_YYYY),
  institution: payment.institution,
  details: {
    amount: formatValue(amount / 100),
    name: payment.verifiedPayment?.name,
    frequency: payment.verifiedPayment?.frequency,
    frequencyUser: frequency,
    paymentToName: payment.transactionName,
    accountNumber: payment.accountNumber,
    sortCode: payment.sortCode,
    paid: formatDate(paymentDate, DATE_FORMAT_WITH_SPACES),
  },
});
