import { daysBetween, getDate } from '../dates';
import type { DatePart } from '../dates';

type Part = DatePart | null | undefined;

/** Formats a month and year as "01-03-2020" or "03-2020"; empty if either is missing. */
export const formDate = (month: Part, year: Part, separator = '-', withDay = true) =>
  month && year ? [...(withDay ? ['01'] : []), `${month}`.padStart(2, '0'), year].join(separator) : '';

/** A period at one address. No end date means it is the current address. */
export type Period = { livedSinceMonth?: Part; livedSinceYear?: Part; livedToMonth?: Part; livedToYear?: Part };

const firstOf = (month: Part, year: Part) => getDate(1, Number(month || NaN) - 1, year || NaN);

const daysOf = ({ livedSinceMonth, livedSinceYear, livedToMonth, livedToYear }: Period) =>
  daysBetween(
    firstOf(livedSinceMonth, livedSinceYear),
    livedToMonth && livedToYear ? firstOf(livedToMonth, livedToYear) : undefined,
  );

const inYears = (days: number) => Math.round((days / 365) * 100) / 100;

/** In years, to two decimals. */
export const calculateLivingDuration = (period: Period) => inYears(daysOf(period));

/** Whether the periods add up to three years. */
export const isCompleteLivingHistory = (periods: readonly Period[]) =>
  inYears(periods.reduce((days, period) => days + daysOf(period), 0)) >= 3;

type Residence = { readonly [field: string]: unknown } & Period & {
    residenceType?: string;
    reference?: {
      contactEmailAddress?: string;
      contactFirstName?: string;
      contactLastName?: string;
    } | null;
    messages?: unknown;
    status?: unknown;
  };

type Sources = {
  partialForm?: { values?: { addresses?: unknown } } | null;
  leasecard?: { whereYouLived?: { residenceInfo?: readonly Residence[] | null } | null } | null;
};

const toPrevious = (residence: Residence) => {
  const { messages: _messages, status: _status, ...address } = residence;
  const { reference, residenceType, livedSinceMonth, livedSinceYear, livedToMonth, livedToYear } = residence;
  return {
    address,
    durationAtAddress: calculateLivingDuration(residence),
    landlordEmail: reference?.contactEmailAddress ?? '',
    landlordFirstName: reference?.contactFirstName ?? '',
    landlordLastName: reference?.contactLastName ?? '',
    livedHereSince: formDate(livedSinceMonth, livedSinceYear),
    livedHereTo: formDate(livedToMonth, livedToYear),
    residenceType,
  };
};

type PreviousAddress = ReturnType<typeof toPrevious>;

/** The previous addresses for a form: its own if it has any, otherwise the Leasecard's. */
export const extractPreviousAddresses = ({ partialForm, leasecard }: Sources): readonly PreviousAddress[] => {
  const own = partialForm?.values?.addresses;
  if (Array.isArray(own) && own.length) return own as PreviousAddress[];
  return (leasecard?.whereYouLived?.residenceInfo ?? []).map(toPrevious);
};
