/*
 * Collects the errors of an address from separate checks; an empty object means that none failed.
 * A later check overwrites an earlier message for the same field.
 */
import { getDate } from '@/core/dates';
import type { FormErrors } from '@/core/forms/forms';
import { ukPostalCode } from '@/core/validation/patterns';
import { addressErrors } from '@/core/texts/addresses';
import { errors as sharedErrors } from '@/core/texts/errors';
import type { WholeAddress } from '@/state/shared/addresses/format';
import { addressDetails as texts } from '../texts';

const required = ['countryCode', 'postCode', 'street', 'town'] as const;

/**
 * A missing day counts as the first, so the current month passes: on 15 March, March gives 1 March
 * and April gives 1 April, which is in the future. Without a month or year the answer is false.
 */
const isInFuture = ({ date, month, year }: NonNullable<WholeAddress['startDate']>) =>
  Boolean(month && year) && getDate(date || 1, Number(month) - 1, Number(year)).getTime() > Date.now();

/** Validates an address. The start date is only required if the form has that field. */
export const validateAddressDetailsForm = (values: Partial<WholeAddress>) => {
  const errors: FormErrors<WholeAddress> = {};
  if (values.countryCode === 'GB' && !ukPostalCode.test((values.postCode ?? '').trim())) {
    errors.postCode = sharedErrors.errorPostCode;
  }
  if (values.startDate && isInFuture(values.startDate)) {
    const { notInFuture } = texts.validationErrors;
    errors.startDate = { month: notInFuture, year: notInFuture };
  }
  // Runs after the format check, so an empty GB postcode is reported as required.
  for (const field of required) {
    if (!values[field]) errors[field] = `${texts.fields[field]} ${texts.validationErrors.isRequired}`;
  }
  // Either one is enough; with both empty, both fields get the message.
  if (!values.houseName && !values.houseNumber) {
    errors.houseName = addressErrors.errorHouse;
    errors.houseNumber = addressErrors.errorHouse;
  }
  return errors;
};
