import type { FormErrors } from '@/core/forms/forms';
import { validateMoveInDate } from '@/core/validation/dateValidation';
import { ukPostalCode } from '@/core/validation/patterns';
import { addressErrors } from '@/core/texts/addresses';
import { errors as sharedErrors } from '@/core/texts/errors';
import type { WholeAddress } from '@/state/shared/addresses/format';
import { addressDetails as texts, addressFields } from './texts';

const required = ['countryCode', 'postCode', 'street', 'town'] as const;

/** Validates an address. The start date is only required if the form has that field. */
export const validateAddressDetailsForm = (values: Partial<WholeAddress>) => {
  const errors: FormErrors<WholeAddress> = validateMoveInDate(values);
  if (values.countryCode === 'GB' && !ukPostalCode.test((values.postCode ?? '').trim())) {
    errors.postCode = sharedErrors.errorPostCode;
  }
  for (const field of required) {
    if (!values[field]) errors[field] = `${addressFields.labels[field]} ${texts.isRequired}`;
  }
  if (!values.houseName && !values.houseNumber) {
    errors.houseName = addressErrors.errorHouse;
    errors.houseNumber = addressErrors.errorHouse;
  }
  return errors;
};
