import type { DayMonthYear } from '../dates';
import { isDateValid, isYoungerThan } from './dateValidation';

const MINIMUM_AGE = 16;

const texts = { invalidDate: 'Invalid date', tooYoung: `You should not be under ${MINIMUM_AGE} years` };

/** Requires a real date and the minimum age. An incomplete date passes: its selects say what is missing. */
export const checkBirthDate = ({ date, month, year }: DayMonthYear) => {
  if (!date || !month || !year) return undefined;
  const text = `${date}/${month}/${year}`;
  if (!isDateValid(text)) return texts.invalidDate;
  return isYoungerThan(MINIMUM_AGE, text) ? texts.tooYoung : undefined;
};
