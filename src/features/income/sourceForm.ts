import { formatDayMonthYearToDash, formatISOStringToDate, getDate, today } from '@/core/dates';
import type { DayMonthYear } from '@/core/dates';
import { fieldOf } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { errors } from '@/core/texts/errors';
import type { IncomeEmployment } from '@/state/incomeDetails';
import type { EmploymentFields } from '@/state/shared/income/api';

type DateName = 'startDate' | 'loanStartDate' | 'courseStart' | 'courseEnd';
type Answer = 'YES' | 'NO';

/** The fields of a source that was chosen before stay among the values. */
export type SourceValues = Partial<Omit<EmploymentFields, DateName | 'grants' | 'loans'>> &
  Partial<Record<DateName, DayMonthYear>> & { grants?: Answer; loans?: Answer };

/** The messages under the course's two pickers. */
type CourseErrors = { courseStartInFuture: string; courseEndInPast: string };

export const sourceForm = formName<SourceValues, CourseErrors>('AddEmploymentDetails');
export const SourceField = fieldOf<SourceValues>();

/** Counts months, so that they can be compared. NaN while a part is missing, which compares false with everything. */
const monthIndex = ({ month, year }: DayMonthYear = {}) => (month && year ? Number(year) * 12 + Number(month) : NaN);

const missingParts = ({ month, year }: DayMonthYear = {}) => ({
  month: !month && errors.required,
  year: !year && errors.required,
});

const bothMarked = { month: true, year: true } as const;

type SourceErrors = FormErrors<SourceValues> & Partial<CourseErrors>;

export const validateSource = ({ source, startDate, courseStart, courseEnd }: SourceValues): SourceErrors => {
  const now = monthIndex(formatISOStringToDate(today().toISOString()));
  if (!source || source === 'EMPLOYED') return {};
  if (source !== 'STUDENT') return { _error: monthIndex(startDate) > now && errors.errorFutureDate };
  return {
    courseStart: missingParts(courseStart),
    courseEnd: missingParts(courseEnd),
    ...(monthIndex(courseStart) >= monthIndex(courseEnd) && {
      courseStart: bothMarked,
      courseEnd: bothMarked,
      courseStartInFuture: errors.errorStartDateLessEndDate,
      courseEndInPast: errors.errorEndDateRangeGreaterStartDate,
    }),
    ...(monthIndex(courseEnd) <= now && {
      courseEnd: bothMarked,
      courseEndInPast: errors.errorEndDateRangeGreaterCurrentDate,
    }),
  };
};

/** "YYYY-MM-DD". A stored day is kept, as far as the chosen month has it. */
export const formatStartDate = ({ date = 1, month, year }: DayMonthYear = {}) => {
  if (!month || !year) return undefined;
  const lastDay = getDate(0, month, year).getUTCDate();
  return formatDayMonthYearToDash(Math.min(Number(date), lastDay), Number(month) - 1, year);
};

/** The request's body: only the fields that belong to the chosen source. */
export const toEmployment = (values: SourceValues): EmploymentFields => {
  const { source = 'OTHER', name, jobTitle, employmentStatus, employmentBasis } = values;
  const startDate = formatStartDate(values.startDate);
  if (source === 'SELF_EMPLOYED') return { source, name, jobTitle, startDate };
  if (source === 'EMPLOYED') {
    const contractLength = employmentBasis === 'CONTRACT' ? values.contractLength : undefined;
    return { source, name, jobTitle, startDate, employmentStatus, employmentBasis, contractLength };
  }
  if (source !== 'STUDENT') return { source, name, description: values.description, startDate };
  const [grants, loans] = [values.grants === 'YES', values.loans === 'YES'];
  return {
    source,
    name,
    course: values.course,
    qualification: values.qualification,
    courseStart: formatStartDate(values.courseStart),
    courseEnd: formatStartDate(values.courseEnd),
    grants,
    loans,
    startDate: grants ? startDate : undefined,
    loanStartDate: loans ? formatStartDate(values.loanStartDate) : undefined,
  };
};

/** As text, like a picked month and year, so that picking the same again counts as unchanged. */
const toPicked = (text?: string) => {
  if (!text) return undefined;
  const { date, month, year } = formatISOStringToDate(text);
  return { date, month: `${month}`, year: `${year}` };
};

const toAnswer = (flag?: boolean | null) => (typeof flag === 'boolean' ? (flag ? 'YES' : 'NO') : undefined);

export const toSourceValues = ({ id: _id, ...employment }: IncomeEmployment): SourceValues => ({
  ...employment,
  contractLength: employment.employmentBasis === 'CONTRACT' ? employment.contractLength : undefined,
  startDate: toPicked(employment.startDate),
  loanStartDate: toPicked(employment.loanStartDate),
  courseStart: toPicked(employment.courseStart),
  courseEnd: toPicked(employment.courseEnd),
  grants: toAnswer(employment.grants),
  loans: toAnswer(employment.loans),
});
