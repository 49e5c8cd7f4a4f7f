/*
 * Finds the single most urgent thing a renter has to do, and gives it a subtitle and a route.
 * `getCurrentStep` takes the first due entry of an ordered list, and its result is the input of
 * both `generateSubTitle` and `pageOfStep`. The status travels with the step because the same step
 * reads and leads differently depending on it. Nothing here keeps state; the answer follows from
 * the passport record and two optional facts around it.
 */
import type { steps } from '@/core/domain/statuses';
import { isOneOf } from '@/state/types/passportStatuses';
import type { AnyStatus, PassportStatuses } from '@/state/types/passportStatuses';
import { subTitleTexts } from '../nextStepTexts';
import { redirectByStatus, rightToRentRoute } from '../sectionRoutes';

export type StepName = keyof typeof steps;

/** The one thing to do next; empty when nothing is open. */
type CurrentStep = {
  /**
   * Absent when nothing is due; `pageOfStep` then returns undefined.
   */
  step?: StepName;
  /** The status of the section that made it the next step. */
  status?: AnyStatus;
  /** How many agents wait for an answer. */
  quantity?: number;
};

/**
 * Facts that aren't in the passport record. Leaving one out is the same as false.
 */
type Around = { hasPartnersRequest?: boolean; selfCertified?: boolean };

/**
 * Doesn't cover `DRAFT`, which is why the credit check lists its own statuses below.
 */
const isOpen = (status: AnyStatus) => isOneOf(status, 'IN_PROGRESS', 'NO');
const isFailed = (status: AnyStatus) => isOneOf(status, 'AUTO_REJECTED', 'REJECTED', 'FAIL', 'ERROR', 'EXPIRED');

/** The statuses of the sections that everybody has; a guarantor has no rental profile. */
const coreOf = ({ rentAndIncomeState: rent, creditCheckState, isGuarantor, rentalPreferences }: PassportStatuses) => {
  // These three count for renters and guarantors alike.
  const core = [rent.incomeStatus, rent.rentStatus, creditCheckState.status];
  return isGuarantor ? core : [...core, rentalPreferences.status];
};

/** All possible steps by urgency: pending requests, never started, failed, then the rest. */
const stepsOf = (record: PassportStatuses, around: Around): [isDue: boolean, step: StepName, status?: AnyStatus][] => {
  // The local `rightToRent` holds the verification status. The flag of the same name, which says
  // whether the check applies, is read as `record.rightToRent`.
  const { isGuarantor, fullReferencing, rightToRentVerificationStatus: rightToRent } = record;
  const { incomeStatus: income, rentStatus: rent } = record.rentAndIncomeState;
  const credit = record.creditCheckState.status;
  const employer = record.employerReferenceState.status;
  const landlord = record.landlordReferenceState.status;
  const guarantor = record.guarantorsState.status;
  const identity = record.identityVerificationStatus;
  const profile = record.rentalPreferences.status;
  // Self-certified renters are never sent to the rent section, neither while it is open nor after
  // it failed.
  const needsRent = !around.selfCertified;
  // One core status other than `NO` is enough to end this. With income `IN_PROGRESS` and the rest
  // `NO`, the step is `CONTINUE_VERIFY_INCOME` with status `IN_PROGRESS`, and no longer `NEW`.
  const isNew = coreOf(record).every((status) => status === 'NO');
  // `NOT_STARTED` and `CANCELLED` count as open here, but they matter only if the record's flag
  // asks for the check.
  const isRightToRentOpen = isOneOf(
    rightToRent,
    'BLOCKED',
    'CANCELLED',
    'ERROR',
    'IN_PROGRESS',
    'NOT_STARTED',
    'READY_TO_VERIFY',
  );
  // The order is the priority, so moving a row changes which step users see. `NEW` has to precede
  // income, whose `NO` would otherwise match first. Income, rent and the references appear twice:
  // open ones rank above failed ones. The credit check appears once, with `EXPIRED` among its
  // statuses, so a rejected check isn't offered as a step. The third element goes on to the
  // subtitle and the route; rows without it get the `PENDING` route if their step is looked up by
  // section.
  return [
    [record.pendingConnections > 0, 'PENDING_INVITE_CONNECTION'],
    [around.hasPartnersRequest ?? false, 'PARTNERS_REQUEST'],
    [guarantor === 'REQUIRED', 'CONTINUE_GUARANTOR', guarantor],
    [isNew, 'NEW', 'NO'],
    [isOpen(income), 'CONTINUE_VERIFY_INCOME', income],
    [needsRent && isOpen(rent), 'CONTINUE_VERIFY_RENT', rent],
    [isOneOf(credit, 'EXPIRED', 'DRAFT', 'NO'), 'CONTINUE_CREDIT_CHECK', credit],
    [fullReferencing && employer === 'NO', 'CONTINUE_EMPLOYER_REFERENCE', employer],
    [fullReferencing && landlord === 'NO', 'CONTINUE_LANDLORD_REFERENCE', landlord],
    [isFailed(income), 'CONTINUE_VERIFY_INCOME', income],
    [needsRent && isFailed(rent), 'CONTINUE_VERIFY_RENT', rent],
    [fullReferencing && isFailed(employer), 'CONTINUE_EMPLOYER_REFERENCE', employer],
    [fullReferencing && isFailed(landlord), 'CONTINUE_LANDLORD_REFERENCE', landlord],
    [isGuarantor && record.guaranteedRentersState.status === 'PENDING', 'NEW_WITH_GUARANTEED_RENTER_INVITE'],
    [!isGuarantor && guarantor === 'PENDING', 'NEW_WITH_GUARANTOR_INVITE'],
    [guarantor === 'LC_IN_PROGRESS', 'GUARANTOR_LC_IN_PROGRESS'],
    [record.rightToRent && isRightToRentOpen, 'CONTINUE_RIGHT_TO_RENT', rightToRent],
    [isOneOf(identity, 'BLOCKED', 'ERROR', 'IN_PROGRESS', 'REQUIRED'), 'CONTINUE_IDENTITY_VERIFICATION', identity],
    [!isGuarantor && isOpen(profile), 'CONTINUE_RENTAL_PREFERENCES', profile],
  ];
};

/** The most urgent step. The home card passes only the statuses. */
export const getCurrentStep = (record: PassportStatuses, around: Around = {}): CurrentStep => {
  // Takes the first due row only. For income `DONE`, rent `NO` and credit check `NO` this is rent,
  // and for a self-certified renter the credit check.
  const found = stepsOf(record, around).find(([isDue]) => isDue);
  if (!found) return {};
  const [, step, status] = found;
  // Pending connections carry a count in place of a status, because their subtitle shows the
  // number.
  return step === 'PENDING_INVITE_CONNECTION' ? { step, quantity: record.pendingConnections } : { step, status };
};

/**
 * Looked up last in `generateSubTitle`. `stepsOf` gives these steps no status, so the check for
 * `NO` doesn't catch them before.
 */
const ownSubTitles: { [Step in StepName]?: string } = {
  PARTNERS_REQUEST: subTitleTexts.request,
  NEW_WITH_GUARANTEED_RENTER_INVITE: subTitleTexts.guarantorScreening,
  NEW_WITH_GUARANTOR_INVITE: subTitleTexts.almostThere,
  GUARANTOR_LC_IN_PROGRESS: subTitleTexts.almostThere,
};

/** The text above a step's title. The home card has no title, so there it may name the step. */
export const generateSubTitle = ({ step, status, quantity = 0 }: CurrentStep, withImage: boolean) => {
  if (step === 'PENDING_INVITE_CONNECTION') {
    // The plural starts at two: 3 gives "3 Requests Pending", 1 gives "1 Request Pending".
    return `${quantity} ${quantity > 1 ? subTitleTexts.requests : subTitleTexts.request}`;
  }
  // Decided before the status checks, since its status is `REQUIRED` and would end up as
  // "Continue".
  if (step === 'CONTINUE_GUARANTOR') return withImage ? subTitleTexts.nextStep : subTitleTexts.requestGuarantor;
  // `NO` means the section was never begun, so "Continue" would be the wrong word for it.
  if (status === 'NO') return subTitleTexts.nextStep;
  // The remaining open statuses, `IN_PROGRESS` and `NOT_STARTED`, fall through to "Continue".
  if (step === 'CONTINUE_RIGHT_TO_RENT' && isOneOf(status, 'BLOCKED', 'CANCELLED', 'ERROR', 'READY_TO_VERIFY')) {
    return subTitleTexts.attentionNeeded;
  }
  // An empty step also ends here and yields "Continue", so callers have to check first whether
  // there is a step.
  return (step && ownSubTitles[step]) ?? subTitleTexts.continue;
};

type Section = keyof typeof redirectByStatus;

/**
 * `NEW` starts with income and shares its routes. The two guarantor steps share a section as well
 * and differ by status, `REQUIRED` against `PENDING`. Steps that `pageOfStep` handles by itself
 * aren't listed; any other step missing here has no route.
 */
const sectionOf: { [Step in StepName]?: Section } = {
  PARTNERS_REQUEST: 'partners',
  CONTINUE_GUARANTOR: 'guarantorRequest',
  NEW: 'income',
  CONTINUE_VERIFY_INCOME: 'income',
  CONTINUE_VERIFY_RENT: 'rent',
  CONTINUE_CREDIT_CHECK: 'creditCheck',
  CONTINUE_EMPLOYER_REFERENCE: 'employerReference',
  CONTINUE_LANDLORD_REFERENCE: 'landlordReference',
  NEW_WITH_GUARANTEED_RENTER_INVITE: 'guaranteedRenters',
  NEW_WITH_GUARANTOR_INVITE: 'guarantorRequest',
  CONTINUE_IDENTITY_VERIFICATION: 'identityVerification',
  CONTINUE_RENTAL_PREFERENCES: 'rentalPreferences',
};

/** A step's route. */
export const pageOfStep = (record: PassportStatuses, { step, status }: CurrentStep): string | undefined => {
  if (step === 'PENDING_INVITE_CONNECTION') return '/connections/list';
  // Needs the whole record, as the route isn't decided by the status alone.
  if (step === 'CONTINUE_RIGHT_TO_RENT') return rightToRentRoute(record);
  // While the guarantor's part is pending, the renter can only fill in the profile.
  if (step === 'GUARANTOR_LC_IN_PROGRESS') {
    // A profile with status `NO` opens the rental preferences; with any other status the guarantor
    // list is shown.
    const isProfileNew = record.rentalPreferences.status === 'NO';
    return isProfileNew ? redirectByStatus.rentalPreferences.NO : '/connections/guarantor/list';
  }
  const section = step && sectionOf[step];
  if (!section) return undefined;
  // Widened to plain string keys, since each section knows different statuses. A status without a
  // route then gives undefined.
  const routes: { [status: string]: string | undefined } = redirectByStatus[section];
  // Steps without a status are looked up as `PENDING`: `PARTNERS_REQUEST` arrives at
  // `/partners/list` this way.
  return routes[status ?? 'PENDING'];
};
