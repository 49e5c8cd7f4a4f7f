import { today } from '@/core/dates';
import { errors } from '@/core/texts/errors';
import { formatStartDate, toEmployment, toSourceValues, validateSource } from './sourceForm';
import type { SourceValues } from './sourceForm';

const now = today();
/** This month, some years on. */
const inYears = (years: number) => ({ month: `${now.getUTCMonth() + 1}`, year: `${now.getUTCFullYear() + years}` });

test.each<[string, SourceValues, object]>([
  ['a pension from next year', { source: 'RETIRED', startDate: inYears(1) }, { _error: errors.errorFutureDate }],
  ['a pension from this month', { source: 'RETIRED', startDate: inYears(0) }, { _error: false }],
  [
    'a course without its start month',
    { source: 'STUDENT', courseStart: { year: '2020' } },
    { courseStart: { month: errors.required, year: false }, courseEnd: { month: errors.required } },
  ],
  [
    'a course that ends as it starts',
    { source: 'STUDENT', courseStart: inYears(1), courseEnd: inYears(1) },
    {
      courseStartInFuture: errors.errorStartDateLessEndDate,
      courseEndInPast: errors.errorEndDateRangeGreaterStartDate,
    },
  ],
  [
    'a course that ends this month',
    { source: 'STUDENT', courseStart: inYears(-1), courseEnd: inYears(0) },
    { courseEnd: { month: true }, courseEndInPast: errors.errorEndDateRangeGreaterCurrentDate },
  ],
])('validates %s', (_, values, expected) => expect(validateSource(values)).toMatchObject(expected));

test('a job may start in the future', () =>
  expect(validateSource({ source: 'EMPLOYED', startDate: inYears(1) })).toEqual({}));

const everything: SourceValues = {
  name: 'Acme',
  jobTitle: 'Clerk',
  description: 'Lodger',
  employmentStatus: 'FULL_TIME',
  employmentBasis: 'PERMANENT',
  contractLength: 'MONTHS_6',
  course: 'Law',
  startDate: { month: '3', year: '2020' },
  loanStartDate: { month: '9', year: '2021' },
  grants: 'NO',
  loans: 'YES',
};
const startDate = '2020-03-01';

test.each([
  ['EMPLOYED', { jobTitle: 'Clerk', employmentStatus: 'FULL_TIME', employmentBasis: 'PERMANENT', startDate }],
  ['SELF_EMPLOYED', { jobTitle: 'Clerk', startDate }],
  ['BENEFITS', { description: 'Lodger', startDate }],
  ['STUDENT', { course: 'Law', grants: false, loans: true, loanStartDate: '2021-09-01' }],
] as const)('%s sends only its own fields', (source, fields) =>
  expect(toEmployment({ ...everything, source })).toEqual({ source, name: 'Acme', ...fields }),
);

test('an edit keeps the stored day, as far as the month has it', () => {
  const { startDate: picked } = toSourceValues({ id: 'e', source: 'OTHER', startDate: '2020-01-31T00:00:00.000Z' });
  expect(formatStartDate(picked)).toBe('2020-01-31');
  expect(formatStartDate({ ...picked, month: '2' })).toBe('2020-02-29');
});
