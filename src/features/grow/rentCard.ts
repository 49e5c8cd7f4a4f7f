/*
 * Works out what the rent card shows. A handful of facts is reduced to one state key, which picks
 * the card's appearance and, through its type, the button text. Separately, the payment history
 * gives the last and next pay dates and the progress between them. Nothing here reads the store,
 * and the current day can be passed in, so the results depend on the arguments.
 */
import { addMonths, daysBetween, formatDateDashToSlash, today } from '@/core/dates';
import type { DateValue } from '@/core/dates';
import { appCardStates } from '@/core/domain/rentTracking';
import type { AppCardState, Frequency } from '@/core/domain/rentTracking';
import { counted } from '@/core/formatters';
import { dueDateOf, getProcessingPayment } from '@/state/shared/tracking/format';
import { hasTracking } from '@/state/shared/tracking/selectors';
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import type { RentTrackingSettings, TrackedMonthRow } from '@/state/types/trackedRent';
import { buttons, rentCard as texts } from './tabTexts';

/**
 * A missing or unreadable date becomes 0, which sorts that setting as the oldest instead of
 * upsetting the order with NaN.
 */
const changedAt = ({ updatedAt }: RentTrackerSetting) => Date.parse(updatedAt ?? '') || 0;

/** The running tracking, or else the one that was changed last. */
export const shownSetting = ({ active, previous }: RentTrackingSettings) =>
  active ?? [...previous].sort((one, other) => changedAt(other) - changedAt(one)).at(0);

/**
 * The settings pick the tracking to show; the three flags override or refine its state.
 */
export type RentFacts = {
  settings: RentTrackingSettings;
  hasReminders: boolean;
  hasOpenMissedPayment: boolean;
  hasBanks: boolean;
};

/**
 * The order of the checks is the order of precedence. A reminder outranks a stopped tracking and a
 * missed payment, but not the absence of any setting.
 */
const stateKeyOf = ({ settings, hasReminders, hasOpenMissedPayment, hasBanks }: RentFacts) => {
  const setting = shownSetting(settings);
  if (!setting) return 'DEFAULT';
  if (hasReminders) return 'REMINDER';
  const isDisconnected = setting.connectionStatus === 'DISCONNECTED';
  if (!settings.active) return isDisconnected ? 'DISCONNECTED' : 'STOPPED';
  if (hasOpenMissedPayment) return 'MISSED';
  // A disconnected bank is overlooked while others are connected: the card then shows the
  // setting's own status, such as ACCEPTED. With no bank left it shows DISCONNECTED.
  return setting.connectionStatus === 'CONNECTED' || (isDisconnected && hasBanks)
    ? setting.status
    : setting.connectionStatus;
};

export const rentCardState = (facts: RentFacts): AppCardState =>
  appCardStates[stateKeyOf(facts) ?? 'DEFAULT'] ?? appCardStates.DEFAULT;

/** Empty where the card has only an arrow. */
export const rentButtonText = (facts: RentFacts, hasAcceptedTerms: boolean) => {
  const { type } = rentCardState(facts);
  if (type === 'disconnected' || type === 'success' || type === 'missed') return buttons.view;
  if (type === 'error') return buttons.resolveIssue;
  // Reached by types such as info: a pending proof gets no text. With a reminder the setup isn't
  // finished, so the button returns.
  if (hasTracking(facts.settings) && !facts.hasReminders) return '';
  return hasAcceptedTerms ? buttons.continueSetUp : buttons.getSetup;
};

export const trackedText = (count: number, frequency: Frequency = 'OTHER') => {
  const unit = texts.unit[frequency];
  if (!unit) return `${count}`;
  // The two-weekly unit is already plural, so it bypasses counted: 3 gives "3 two weeks", where
  // WEEKLY gives "3 weeks".
  return frequency === 'TWO_WEEKLY' ? `${count} ${unit}` : counted(count, unit);
};

/**
 * Tries this month, then the next, and takes the first due date that hasn't passed. For day 15, 10
 * May gives 15 May, 15 May gives the same day, and 20 May gives 15 June.
 */
const nextDueDay = (paymentDay: number, now: Date) =>
  [now, addMonths(now, 1)]
    .map((day) => dueDateOf({ year: day.getUTCFullYear(), month: day.getUTCMonth() + 1, paymentDay }))
    .find((due) => due && due >= now);

/**
 * Cuts off the time, so 2024-05-14T23:30:00Z stays 14 May in every time zone.
 */
const paidOn = ({ paymentDate }: TrackedMonthRow) => paymentDate?.slice(0, 10);
const format = (day?: DateValue) => formatDateDashToSlash(day) || '-';

/** `total` and `progress` are days since the last payment: until the next one, and until today. */
type PayDates = { lastPaymentDate: string; nextPaymentDate: string; total?: number; progress?: number };

/** `payments` is newest first; `paymentDay` is that of the running tracking. */
export const getRentPayDates = (payments: readonly TrackedMonthRow[], paymentDay?: number, now = today()): PayDates => {
  const { currentPayments, restPayments } = getProcessingPayment(payments);
  // The oldest payment still in progress, as the list is newest first. With June pending and May
  // searching, May's due date is the next one.
  const current = currentPayments.at(-1);
  const settled = restPayments.at(0);
  // A settled month without a payment date, such as a missed one, counts from its due date.
  const settledOn = settled && (paidOn(settled) || dueDateOf(settled));

  if (current?.status === 'READY_TO_TRACK') {
    // A rent that has been found but not yet tracked. If it is the first, it stands as the last
    // payment and the next is a month later: 14 May gives 14 June. After an earlier settled month,
    // the next date stays empty.
    const foundOn = paidOn(current) || now;
    return {
      lastPaymentDate: format(settledOn ?? foundOn),
      nextPaymentDate: settled ? '' : format(addMonths(foundOn, 1)),
    };
  }

  const due = current ? dueDateOf(current) : nextDueDay(paymentDay ?? 0, now);
  // Both ends are needed to count days, so total and progress are left out here.
  if (!settledOn || !due) return { lastPaymentDate: format(settledOn), nextPaymentDate: format(due) };
  return {
    lastPaymentDate: ['MISSED', 'UNTRACKABLE'].includes(settled.status) ? texts.couldNotFind : format(settledOn),
    nextPaymentDate: format(due),
    total: daysBetween(settledOn, due),
    progress: daysBetween(settledOn, now),
  };
};
