import { DATE_FORMAT, getDateByFormat, INVALID_DATE } from '@/core/dates';
import { dialogText as texts } from './texts';

export const FULL_LENGTH = DATE_FORMAT.length;

/** Keeps digits and slashes, and adds the slash after the day and the month unless the renter is deleting. */
export const maskTypedDate = (typed: string, previous: string) => {
  const text = typed.replace(/[^\d/]/g, '').replace(/\/+/g, '/');
  const isPartComplete = /^(\d+\/)?\d\d$/.test(text);
  return isPartComplete && text.length > previous.length ? `${text}/` : text;
};

const isMisshapen = (text: string) => {
  const parts = text.split('/');
  if (parts.length === 1) return text.length > 2;
  if (parts.length === 2) return text.length > 5;
  return parts.length === 3 && parts[2].length === 4 && text.length < FULL_LENGTH;
};

const refuse = (errorMessage: string) => ({ errorMessage, isError: true });

/** Checks a "DD/MM/YYYY" text. An unfinished one is an error without a message. */
export const validateTypedDate = (typed: string, earliest: Date) => {
  const text = typed.trim();
  if (text === INVALID_DATE) return refuse(texts.invalidDateError);
  if (isMisshapen(text)) return refuse(texts.formatError);
  if (text.length !== FULL_LENGTH) return refuse('');
  const date = /^\d\d\/\d\d\/\d{4}$/.test(text) && getDateByFormat(text, DATE_FORMAT);
  if (!date || Number.isNaN(date.getTime())) return refuse(texts.invalidDateError);
  return date < earliest ? refuse(texts.futureDateError) : { errorMessage: '', isError: false };
};
