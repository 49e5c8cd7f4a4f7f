import type { DatePart, DayMonthYear } from '../dates';
import { COUNTRIES_LIST } from './countries';
import { makeFullName } from './fullName';

const twoDigits = (part?: DatePart) => (part ? `${part}`.padStart(2, '0') : '-');

/** "05 / 03 / 1990", with "-" for a missing part. */
export const getDateOfBirth = ({ date, month, year }: DayMonthYear) => ({
  value: [twoDigits(date), twoDigits(month), year || '-'].join(' / '),
  isValidValue: Boolean(date && month),
});

/** "Yes" or "No"; empty while the question is unanswered. */
export const formatCCHistoryAnswer = (answer: unknown) => {
  if (typeof answer !== 'boolean') return '';
  return answer ? 'Yes' : 'No';
};

type User = Parameters<typeof makeFullName>[0] & { dateOfBirth: DayMonthYear; phone?: string; nationality?: string };

/** The details that a credit check uses, as text. */
export const describeUser = (user: User) => ({
  fullName: makeFullName(user),
  dateOfBirth: getDateOfBirth(user.dateOfBirth),
  phone: user.phone ?? '',
  nationality: COUNTRIES_LIST.find(({ value }) => value === user.nationality)?.label ?? '',
});

export const detailLabels = {
  name: 'Name',
  dateOfBirth: 'Date of birth',
  phone: 'Phone',
  nationality: 'Nationality',
  adverse: 'Adverse credit history',
};
