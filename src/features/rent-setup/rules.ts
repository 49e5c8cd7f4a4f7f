import { getDateMoment, today } from '@/core/dates';
import { MAX_AMOUNT, MIN_AMOUNT } from '@/core/domain/rentTracking';
import { stepPath } from '@/state/shared/tracking/session';
import type { DepositAnswers } from '@/state/shared/tracking/sessionApi';
import type { MovingDay, RentTrackingSessionReply, SetupStep } from '@/state/types/setupSession';
import { moveIn } from './guidedTexts';
import { tellUsRent } from './texts';

/** Where a session continues. The deposit questions are about a picked payment, so that is picked again. */
export const resumePath = (step: SetupStep | null, connectionId: string | null, isEdit = false) =>
  stepPath(step === 'DEPOSIT_PAGE' ? 'TRANSACTION_SELECT' : step, isEdit, connectionId);

export type RentValues<Frequency extends string = string> = {
  tellRentAmount: string;
  tellRentFrequency: Frequency;
  tellRentPaymentDate: string;
  tellRentName: string;
};

const { errors } = tellUsRent;

const amountError = (amount = '') => {
  if (!amount) return errors.amountRequired;
  if (!/^\d+$/.test(amount)) return errors.amountFraction;
  return Number(amount) < MIN_AMOUNT || Number(amount) > MAX_AMOUNT ? errors.amountInvalid : undefined;
};

export const validateRentPayment = (values: Partial<RentValues>) => ({
  tellRentAmount: amountError(values.tellRentAmount),
  tellRentFrequency: values.tellRentFrequency ? undefined : errors.frequency,
  tellRentPaymentDate: values.tellRentPaymentDate ? undefined : errors.date,
  tellRentName: values.tellRentName?.trim() ? undefined : errors.name,
});

/** A move-in day has to exist and to have begun. An incomplete one is left to its selects. */
export const validateRtMoveInDate = ({ day, month, year }: Partial<MovingDay>) => {
  if (!day || !month || !year) return {};
  const date = getDateMoment(day, Number(month) - 1, year);
  if (Number.isNaN(date.getTime())) return { _error: moveIn.invalidDateError };
  return date > today() ? { _error: moveIn.dateCanNotBeInFuture } : {};
};

/** What the back end's verdict on a payment asks about. Without a verdict, amount and date count as wrong. */
export const depositQuestions = (verdict: RentTrackingSessionReply['depositPageDetails']) => {
  const months = verdict?.verifyRentMonth?.status ? verdict.verifyRentMonth.months.slice(0, 2) : [];
  return {
    asks: {
      amount: !verdict?.doesTransactionAmountMatch,
      month: months.length > 0,
      date: !verdict?.doesTransactionDateMatch,
    },
    months,
  };
};

export type DepositQuestions = ReturnType<typeof depositQuestions>;
export type DepositValues = { deposit?: 'YES' | 'NO'; month?: string; day?: string | null };

/** The step's body; undefined while a question has no answer. Answers to an earlier verdict's questions are left out. */
export const depositAnswers = (
  { asks, months }: DepositQuestions,
  values: DepositValues,
): DepositAnswers | undefined => {
  const { deposit, month = '', day } = values;
  if ((asks.amount && !deposit) || (asks.month && !months.includes(month)) || (asks.date && !day)) return undefined;
  return {
    ...(asks.amount && { depositIncluded: deposit === 'YES' }),
    ...(asks.date && { paymentDate: Number(day) }),
    ...(asks.month && { initialRentTrackingMonth: month }),
  };
};
