import { addMonths, getDate, today } from '@/core/dates';
import type { DatePart } from '@/core/dates';
import { errors } from '@/core/texts/errors';

/** A job may start up to six months from today. */
export const latestStart = () => addMonths(today(), 6);

type Parts = { day?: DatePart | null; month?: DatePart | null; year?: DatePart | null };

/** Without a day, the first of the month counts. */
export const checkStartDate = ({ day, month, year }: Parts = {}) =>
  month && year && getDate(day || 1, Number(month) - 1, year) > latestStart() ? errors.errorTooFarDate : undefined;
