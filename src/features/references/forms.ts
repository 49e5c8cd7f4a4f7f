import { formatDateToISOString, formatISOStringToDate, today } from '@/core/dates';
import { deepEqual } from '@/core/deepEqual';
import { amountMin } from '@/core/domain/statuses';
import { formatPayment } from '@/core/formatters';
import { formName, SubmissionError } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { errors } from '@/core/texts/errors';
import { checkSalary } from '@/core/validation/amountValidation';
import { isInteger } from '@/core/validation/fieldValidators';
import {
  isEmailsEqual,
  isInvalidEmail,
  isInvalidName,
  isJobTitleValid,
  isPhoneValid,
} from '@/core/validation/validators';
import type { Referee } from '@/state/types/referenceRecords';
import type { Employment, NewReference, Reference, Tenancy } from './api';
import type { Kind } from './kind';
import { checkStartDate } from './startDate';
import { kinds } from './texts';

type RefereeValues = Partial<Referee> & { emailConfirm?: string };

/** The values of all the renter's forms; each form has the ones that it asks for. */
export type Values = Omit<Employment & Tenancy, 'annualSalary' | 'startDate' | 'rentAmount'> & {
  incomeId?: string;
  addressId?: string;
  annualSalary?: string | null;
  rentAmount?: string;
  startDate?: { month?: string; year?: string };
  referee?: RefereeValues;
  hasConsented?: boolean;
  /** The reference with the referee whom the request replaces: see `useReplaced`. */
  replaced?: Reference;
};

export const forms = {
  createEmployer: formName<Values>('createEmployerReferences'),
  addEmployer: formName<Values>('AddEmployerReference'),
  requestEmployerAgain: formName<Values>('EditEmployerReference'),
  editEmployerReferee: formName<Values>('editEmployerDetails'),
  editEmployment: formName<Values>('editEmploymentData'),
  createLandlord: formName<Values>('createLandlordReferences'),
  editLandlordReferee: formName<Values>('editLandlordDetails'),
  editTenancy: formName<Values>('editTenancyData'),
};

/** Marks a field as invalid without a message. */
export const EMPTY_ERROR_MESSAGE = ' ';

// Validation

const validateEmails = ({ email, emailConfirm }: RefereeValues = {}, ownEmail = '') => {
  if (!email) return {};
  if (isEmailsEqual(email, ownEmail)) return { email: errors.errorOwnEmail };
  if (isInvalidEmail(email)) return { email: errors.invalidEmail };
  const isMismatch = emailConfirm && !isEmailsEqual(email, emailConfirm);
  return isMismatch ? { email: EMPTY_ERROR_MESSAGE, emailConfirm: EMPTY_ERROR_MESSAGE } : {};
};

export const validateReferee = ({ referee = {} }: Values, ownEmail?: string): FormErrors<Values> => ({
  referee: {
    firstName: isInvalidName(referee.firstName) && errors.invalidFirstName,
    lastName: isInvalidName(referee.lastName) && errors.invalidSurname,
    phoneNumber: !isPhoneValid(referee.phoneNumber) && errors.invalidPhone,
    ...validateEmails(referee, ownEmail),
  },
});

const isZeroHours = ({ employmentType }: Values) => employmentType === 'ZERO_HOUR_CONTRACT';

export const validateEmployment = (values: Values): FormErrors<Values> => ({
  jobTitle: values.jobTitle ? !isJobTitleValid(values.jobTitle) && errors.errorSpecialChar : errors.required,
  annualSalary: checkSalary(values.annualSalary, isZeroHours(values)),
});

const tooLow = `${errors.errorIncomeMin} ${formatPayment(amountMin)}`;

export const validateEmploymentEdit = (values: Values): FormErrors<Values> => ({
  annualSalary: !isZeroHours(values) && Number(values.annualSalary) < amountMin && tooLow,
});

/** A declined request can only be sent again once each of its two steps has changed. */
export const validateChangedEmployment = (values: Values, initial: Values): FormErrors<Values> => {
  const salary = Number(values.annualSalary);
  const isUnpaid = isZeroHours(values) && salary === 0;
  return {
    annualSalary: values.annualSalary
      ? isInteger(values.annualSalary) || (salary < amountMin && !isUnpaid && tooLow)
      : errors.required,
    _error: checkStartDate(values.startDate) ?? deepEqual(toEmployment(values), toEmployment(initial)),
  };
};

export const validateChangedReferee = (values: Values, initial: Values, ownEmail?: string): FormErrors<Values> => ({
  referee: {
    phoneNumber: !values.referee?.phoneNumber && errors.invalidPhone,
    ...validateEmails(values.referee, ownEmail),
  },
  _error: deepEqual(values.referee, initial.referee),
});

/** Throws unless the request goes to another address than before. */
export const requireNewEmail = (kind: Kind, { referee }: Values, reference: Reference) => {
  if (isEmailsEqual(referee?.email ?? '', reference.referee?.email ?? ''))
    throw new SubmissionError<Values>({ referee: { email: kinds[kind].newEmailError } });
};

/** Whether our team has declined what the referee or the renter says. */
export const isDeclined = ({ status }: Reference) => status === 'NOT_VERIFIED';

// From a record to a form

export const refereeValuesOf = ({ referee }: Reference): Values => {
  const { firstName, lastName, jobTitle, email, phoneNumber } = referee ?? {};
  return { referee: { firstName, lastName, jobTitle, email, emailConfirm: email, phoneNumber } };
};

export const employmentValuesOf = (reference: Reference): Values => {
  const { companyName, jobTitle, employmentStatus, employmentType, contractLength, paymentFrequency } = reference;
  const { month, year } = formatISOStringToDate(reference.startDate || today().toISOString());
  return {
    companyName,
    jobTitle,
    employmentStatus,
    employmentType,
    contractLength,
    paymentFrequency,
    annualSalary: reference.annualSalary?.toString(),
    startDate: { month: `${month}`, year: `${year}` },
  };
};

export const tenancyValuesOf = ({ paymentFrequency, rentAmount, rentReceiver }: Reference): Values => ({
  paymentFrequency,
  rentAmount: rentAmount?.toString(),
  rentReceiver,
});

// From a form to a request

export const toReferee = ({ referee }: Values) => {
  const { emailConfirm: _, ...sent } = referee ?? {};
  return sent as Referee;
};

export const toEmployment = (values: Values): Employment => ({
  annualSalary: Number(values.annualSalary),
  companyName: values.companyName,
  contractLength: values.contractLength || undefined,
  employmentStatus: values.employmentStatus,
  employmentType: values.employmentType,
  jobTitle: values.jobTitle,
  paymentFrequency: values.paymentFrequency,
  // The back end expects seconds and a numeric offset.
  startDate: formatDateToISOString(values.startDate ?? {}).replace('.000Z', '+00:00'),
});

export const toTenancy = ({ paymentFrequency, rentAmount, rentReceiver }: Values): Tenancy => ({
  paymentFrequency,
  rentAmount: Number(rentAmount),
  rentReceiver,
});

export const toEmployerRequest = (values: Values, id?: string): NewReference => ({
  ...toEmployment(values),
  contractLength: values.employmentType === 'CONTRACT' ? values.contractLength : undefined,
  incomeId: values.incomeId,
  referee: toReferee(values),
  id: id || null,
});

export const toLandlordRequest = (values: Values, id?: string): NewReference => ({
  ...toTenancy(values),
  addressId: values.addressId,
  referee: toReferee(values),
  id: id || null,
});
