import { formatDateToISOString } from '@/core/dates';
import { formName } from '@/core/forms/forms';
import { getIn, setIn } from '@/core/forms/values';
import type { FormValues } from '@/core/forms/values';
import { errors } from '@/core/texts/errors';
import { checkSalary } from '@/core/validation/amountValidation';
import { getDateError } from '@/core/validation/dateValidation';
import { isInvalidEmail, isInvalidName, isPhoneValid } from '@/core/validation/validators';
import type { DateFieldValue } from '@/ui/forms/DateFieldSelect';
import type { Kind } from '../kind';
import { checkStartDate } from '../startDate';
import type { Answer } from './api';
import { employerErrors, landlordErrors } from './texts';

type Texts<Name extends string> = { [Key in Name]?: string };

/** The values of both referee forms. */
export type AnswerValues = Texts<'isApproved' | 'additionalInfo'> &
  Texts<'companyName' | 'approverFullName' | 'approverJobTitle' | 'approverEmail' | 'approverPhoneNumber'> &
  Texts<'jobTitle' | 'annualSalary' | 'employmentStatus' | 'employmentType' | 'contractLength'> &
  Texts<'fullName' | 'email' | 'phoneNumber' | 'rentAmount' | 'damageDescription'> &
  Texts<'isNoticed' | 'isAnyRentArrears' | 'isPropertyDamaged' | 'isRenterSatisfying'> & {
    startDate?: DateFieldValue;
    endDate?: DateFieldValue;
  };

export const answerForms = {
  employer: formName<AnswerValues>('EmployerSubmit'),
  landlord: formName<AnswerValues>('landlordReference'),
};

/** Messages by field path: for answers that must be given, and for those that are wrong. */
type Rules = { required: Record<string, string | false>; invalid: Record<string, string | false | undefined> };

const isYes = (answer?: string) => answer === 'YES';
const monthOf = (date?: DateFieldValue) => ({ month: date?.month ?? undefined, year: date?.year ?? undefined });
const hasEnd = ({ endDate }: AnswerValues) => Boolean(endDate?.month || endDate?.year);

/** The message for a tenancy that ends before it starts, otherwise ''. */
export const dateOrderError = ({ startDate, endDate }: AnswerValues = {}) =>
  getDateError({ values: { startDate: monthOf(startDate), endDate: monthOf(endDate) }, errors });

const employerRules = (values: AnswerValues, name: string): Rules => {
  const texts = employerErrors(name);
  const { annualSalary, startDate, approverPhoneNumber: phone } = values;
  const isApproved = isYes(values.isApproved);
  return {
    required: {
      companyName: texts.companyName,
      approverFullName: texts.fullName,
      approverJobTitle: texts.approverJobTitle,
      approverEmail: texts.contact,
      approverPhoneNumber: texts.contact,
      isApproved: texts.isApproved,
      ...(isApproved && {
        jobTitle: texts.jobTitle,
        employmentStatus: texts.employmentStatus,
        employmentType: texts.employmentType,
        annualSalary: texts.annualSalary,
        'startDate.day': errors.required,
        'startDate.month': errors.required,
        'startDate.year': errors.required,
      }),
    },
    invalid: {
      approverFullName: isInvalidName(values.approverFullName) && errors.invalidName,
      approverEmail: isInvalidEmail(values.approverEmail) && errors.invalidEmail,
      approverPhoneNumber: !isPhoneValid(phone) && errors.invalidPhone,
      annualSalary: isApproved && checkSalary(annualSalary, values.employmentType === 'ZERO_HOUR_CONTRACT'),
      commonStartDateError: isApproved && Boolean(startDate?.day) && checkStartDate(startDate),
    },
  };
};

const landlordRules = (values: AnswerValues, name: string): Rules => {
  const texts = landlordErrors(name);
  const isApproved = isYes(values.isApproved);
  // The pickers show the message themselves.
  const outOfOrder = isApproved && Boolean(dateOrderError(values)) && ' ';
  return {
    required: {
      fullName: texts.fullName,
      email: texts.contact,
      phoneNumber: texts.contact,
      isApproved: texts.isApproved,
      ...(isApproved && {
        rentAmount: texts.rentAmount,
        isNoticed: errors.required,
        isAnyRentArrears: texts.isAnyRentArrears,
        isPropertyDamaged: texts.isPropertyDamaged,
        damageDescription: isYes(values.isPropertyDamaged) && errors.required,
        isRenterSatisfying: texts.isRenterSatisfying,
        'startDate.month': errors.required,
        'startDate.year': errors.required,
        'endDate.month': hasEnd(values) && errors.required,
        'endDate.year': hasEnd(values) && errors.required,
      }),
    },
    invalid: {
      fullName: isInvalidName(values.fullName) && errors.invalidName,
      email: isInvalidEmail(values.email) && errors.invalidEmail,
      phoneNumber: !isPhoneValid(values.phoneNumber) && errors.invalidPhone,
      // Whoever types "1.100" means thousands, not £1.10.
      rentAmount: isApproved && !/^(\d+(\.\d{0,2})?)?$/.test(values.rentAmount ?? '') && errors.invalidAmount,
      'startDate.month': outOfOrder,
      'endDate.month': outOfOrder,
    },
  };
};

/** Checks a referee's answer; `name` is the renter's first name. `isRequired` says that something is missing. */
export const validateAnswer = (kind: Kind, values: AnswerValues, name: string) => {
  const { required, invalid } = (kind === 'employer' ? employerRules : landlordRules)(values, name);
  const missing = Object.entries(required).filter(([field, message]) => message && !getIn(values, field));
  const found = [...Object.entries(invalid).filter(([, message]) => message), ...missing];
  const messages = found.reduce<FormValues>((all, [field, message]) => setIn(all, field, message), {});
  return { messages, isRequired: missing.length > 0 };
};

const toISO = (date?: DateFieldValue) => formatDateToISOString({ ...monthOf(date), date: date?.day ?? undefined });

const employerAnswer = (values: AnswerValues) => ({
  companyName: values.companyName,
  approverFullName: values.approverFullName,
  approverJobTitle: values.approverJobTitle,
  approverEmail: values.approverEmail,
  approverPhoneNumber: values.approverPhoneNumber,
  ...(isYes(values.isApproved) && {
    jobTitle: values.jobTitle,
    employmentStatus: values.employmentStatus,
    employmentType: values.employmentType,
    contractLength: values.employmentType === 'CONTRACT' ? values.contractLength : undefined,
    startDate: toISO(values.startDate),
    annualSalary: Number(values.annualSalary),
  }),
});

const landlordAnswer = (values: AnswerValues) => ({
  fullName: values.fullName,
  email: values.email,
  phoneNumber: values.phoneNumber,
  ...(isYes(values.isApproved) && {
    rentAmount: Number(values.rentAmount),
    startDate: toISO(values.startDate),
    endDate: hasEnd(values) ? toISO(values.endDate) : undefined,
    isNoticed: isYes(values.isNoticed),
    isAnyRentArrears: isYes(values.isAnyRentArrears),
    isPropertyDamaged: values.isPropertyDamaged,
    damageDescription: isYes(values.isPropertyDamaged) ? values.damageDescription : undefined,
    isRenterSatisfying: isYes(values.isRenterSatisfying),
  }),
});

/** Answers to questions that the form no longer shows are left out. */
export const prepareDataForSubmit = (kind: Kind, values: AnswerValues, documents: string[]): Answer => ({
  isApproved: isYes(values.isApproved),
  additionalInfo: values.additionalInfo ?? '',
  documents,
  ...(kind === 'employer' ? employerAnswer : landlordAnswer)(values),
});
