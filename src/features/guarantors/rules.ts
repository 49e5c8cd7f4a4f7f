/*
 * Pure rules behind the guarantor screens: grouping connections, choosing the page for an
 * application, validating an invitation and working out what a guarantor still has to do. Nothing
 * here touches the store or the network; callers pass in what they have. For the requirements,
 * `groupOf` turns a set of checks into one group with a status, and `guarantorRequirements` picks
 * the groups that apply to a renter.
 */
import { DATE_FORMAT, formatDate } from '@/core/dates';
import type { FormErrors } from '@/core/forms/forms';
import { path } from '@/core/navigation/match';
import { errors } from '@/core/texts/errors';
import type { RequirementName } from '@/core/texts/requirements';
import { isEmailsEqual, isInvalidEmail, isInvalidName, isPhoneValid } from '@/core/validation/validators';
import type { GuaranteedRenterConnection, GuarantorConnection } from '@/state/connections';

/**
 * Returns a copy with `date` added; without `submittedAt` it is empty, so the field is always a
 * string.
 */
export const guarantorDateFormatter = <Link extends { submittedAt?: string }>(link: Link) => ({
  ...link,
  date: link.submittedAt ? formatDate(link.submittedAt, DATE_FORMAT) : '',
});

/** The sections of the guarantor list. A person who declined is in none. */
export const groupGuarantors = (guarantors: GuarantorConnection[]) => {
  // Only people are sorted by status. Applications to the service stay in `housingHand` whatever
  // their status, so a declined one can still be opened.
  const people = guarantors.filter(({ guarantorType }) => guarantorType === 'PERSON');
  return {
    requested: people.filter(({ status }) => status === 'PENDING'),
    accepted: people.filter(({ status }) => status === 'ACCEPTED'),
    housingHand: guarantors.filter(({ guarantorType }) => guarantorType === 'HOUSING_HAND'),
  };
};

/** The page that tells how an application to the guarantor service stands. */
export const applicationPath = ({ id, status }: GuarantorConnection) => {
  // The approved page needs no id. Any status other than `ACCEPTED` or `DECLINED`, such as
  // `PENDING`, leads to the last path.
  if (status === 'ACCEPTED') return '/success/housing-hand-approved';
  return status === 'DECLINED'
    ? path('/success/housing-hand-declined/:id', { id })
    : path('/success/housing-hand/:id', { id });
};

export type Invitation = { firstName: string; lastName: string; phone: string; email: string; hasConsent: boolean };

/**
 * A falsy result means valid. A blank name is reported as missing before its form is checked: `'
 * '` is required, `'4'` is invalid.
 */
const checkName = (name: string | undefined, invalid: string) =>
  name?.trim() ? isInvalidName(name) && invalid : errors.required;

const checkEmail = (email: string | undefined, ownEmail: string) => {
  if (!email?.trim()) return errors.required;
  return isEmailsEqual(email, ownEmail) ? errors.errorOwnEmail : isInvalidEmail(email) && errors.invalidEmail;
};

export const validateInvitation = (values: Partial<Invitation>, ownEmail: string): FormErrors<Invitation> => {
  // Trimmed first, so that spaces alone count as missing, while `123` gets the message for an
  // invalid number.
  const phone = values.phone?.trim();
  return {
    firstName: checkName(values.firstName, errors.invalidFirstName),
    lastName: checkName(values.lastName, errors.invalidLastName),
    phone: phone ? !isPhoneValid(phone) && errors.invalidPhoneNumber : 'Phone number is required',
    email: checkEmail(values.email, ownEmail),
    // Part of the form, so that Enter can't send it without consent.
    hasConsent: !values.hasConsent,
  };
};

export type RequirementGroup = {
  name: 'CONNECTIONS' | 'EXTRA_REQUIREMENTS' | 'FULL_SCREENING' | 'INSTANT_SCREENING';
  status: 'COMPLETE' | 'IN_PROGRESS' | 'INCOMPLETE';
  /** The sections still to do. */
  details: RequirementName[];
};

/**
 * `done` lists the statuses that settle the check; `status` is `undefined` when the renter's
 * record has none.
 */
type Check = [name: RequirementName, status: string | undefined, done: string[]];

const groupOf = (name: RequirementGroup['name'], ...checks: Check[]): RequirementGroup => {
  // A missing status is in none of the `done` lists, so its check stays open.
  const details = checks.filter(([, status = '', done]) => !done.includes(status)).map(([detail]) => detail);
  if (details.length === 0) return { name, details, status: 'COMPLETE' };
  // Two of two checks open gives `INCOMPLETE`, one of two gives `IN_PROGRESS`. A group with a
  // single check can therefore never be in progress by this rule.
  return { name, details, status: details.length === checks.length ? 'INCOMPLETE' : 'IN_PROGRESS' };
};

/**
 * Has one check only, so the status in between is set here: `VERIFICATION` becomes `IN_PROGRESS`,
 * `NOT_STARTED` stays `INCOMPLETE`.
 */
const rightToRentGroup = (status?: string): RequirementGroup => {
  const group = groupOf('EXTRA_REQUIREMENTS', ['RIGHT_TO_RENT', status, ['VERIFIED', 'COMPLETE']]);
  return group.status === 'COMPLETE' || status === 'NOT_STARTED' ? group : { ...group, status: 'IN_PROGRESS' };
};

/**
 * Used for both the rent section and the landlord reference: a `HOMEOWNER` has settled both.
 */
const rentDone = ['DONE', 'NOT_RENT', 'HOMEOWNER'];
const employerDone = ['DONE', 'CAN_NOT_PROVIDE', 'SELF_EMPLOYED', 'STUDENT', 'RETIRED', 'UNEMPLOYED'];

/** What the user has to complete to act as this renter's guarantor. */
export const guarantorRequirements = (renter: Pick<GuaranteedRenterConnection, 'fullScreening' | 'lcStates'>) => {
  const { lcStates: states } = renter;
  // Worked out for every renter, but added to the result only if `fullScreening` is set.
  const fullScreening = groupOf(
    'FULL_SCREENING',
    ['EMPLOYER_REFERENCE', states.employerReferenceState?.status, employerDone],
    ['LANDLORD_REFERENCE', states.landlordReferenceState?.status, rentDone],
  );
  return [
    groupOf(
      'INSTANT_SCREENING',
      ['INCOME', states.rentAndIncomeState?.incomeStatus, ['DONE']],
      ['RENT', states.rentAndIncomeState?.rentStatus, rentDone],
      ['CREDIT_CHECK', states.creditCheckState?.status, ['MANUALLY_VERIFIED', 'AUTO_VERIFIED', 'NOT_LIVED_IN_UK']],
    ),
    ...(renter.fullScreening ? [fullScreening] : []),
    groupOf('CONNECTIONS', ['GUARANTEED_RENTER', states.guaranteedRentersState?.status, ['DONE']]),
    ...(states.rightToRent ? [rightToRentGroup(states.rightToRentVerificationStatus)] : []),
  ];
};
