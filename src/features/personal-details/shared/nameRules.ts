import type { FormErrors } from '@/core/forms/forms';
import { isInvalidName } from '@/core/validation/validators';

export type FullName = { firstName?: string; middleName?: string; lastName?: string };

const texts = {
  firstNameIsRequired: 'First name is required',
  lastNameIsRequired: 'Last name is required',
  invalidFirstName: 'Invalid first Name',
  invalidMiddleName: 'Invalid middle Name',
  invalidLastName: 'Invalid last Name',
};

/** The account's rule: a first and a last name. Middle names are free. */
export const validateFullName = ({ firstName, lastName }: FullName): FormErrors<FullName> => ({
  firstName: (!firstName || isInvalidName(firstName)) && texts.firstNameIsRequired,
  lastName: (!lastName || isInvalidName(lastName)) && texts.lastNameIsRequired,
});

/** For credit reporting: checks the middle names too, and tells a missing name from an invalid one. */
export const validateEveryName = ({ firstName, middleName, lastName }: FullName): FormErrors<FullName> => ({
  firstName: firstName ? isInvalidName(firstName) && texts.invalidFirstName : texts.firstNameIsRequired,
  middleName: isInvalidName(middleName) && texts.invalidMiddleName,
  lastName: lastName ? isInvalidName(lastName) && texts.invalidLastName : texts.lastNameIsRequired,
});
