import { formName } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { errors } from '@/core/texts/errors';
import { MOVE_IN_DATE_VALUES, nextMoveDate } from '@/core/domain/whyJoined';
import type { RenterMovingDetails, RenterRentalPreferences } from '@/state/rentalPreferences';

/** The form's values; numbers are their options' strings. */
export type Answers = {
  smoking?: boolean;
  pets?: boolean;
  describeYourPets?: string;
  children?: { have?: boolean; amount?: string };
  bedrooms?: string;
  furnish?: RenterRentalPreferences['furnish'];
  accessibilityRequirements?: { have?: boolean; comment?: string };
  movingDate?: string;
  movingAddress?: NonNullable<RenterMovingDetails['movingAddress']>;
  movingDetails?: {
    knowDate?: boolean;
    knowAddress?: boolean;
    billsIncludedInRent?: boolean;
    bills?: RenterMovingDetails['movingDetails']['bills'];
    sharedHousehold?: boolean;
    leadTenant?: boolean;
  };
};

export const rentalPreferencesForm = formName<Answers>('RentalPreferencesForm');

type Kept = RenterRentalPreferences & RenterMovingDetails;

const optionOf = (number?: number) => (number ? `${number}` : undefined);

/** The form's initial values. A saved date or address counts as "known". */
export const answersOf = ({ children, bedrooms, movingAddress, movingDetails, ...kept }: Kept): Answers => {
  const address = movingAddress?.postCode ? movingAddress : undefined;
  const isDateTold = kept.movingDate && kept.movingDate !== MOVE_IN_DATE_VALUES.DATE_NOT_PROVIDED;
  const movingDate = nextMoveDate(kept.movingDate);
  return {
    smoking: kept.smoking ?? undefined,
    pets: kept.pets ?? undefined,
    describeYourPets: kept.describeYourPets,
    children: { have: children?.have ?? undefined, amount: optionOf(children?.amount) },
    bedrooms: optionOf(bedrooms),
    furnish: kept.furnish,
    accessibilityRequirements: kept.accessibilityRequirements,
    movingDate,
    movingAddress: address,
    movingDetails: {
      // Some time after the move, the question is open again.
      knowDate: isDateTold ? Boolean(movingDate) || undefined : (movingDetails?.knowDate ?? undefined),
      knowAddress: address ? true : (movingDetails?.knowAddress ?? undefined),
      billsIncludedInRent: movingDetails?.billsIncludedInRent,
      bills: movingDetails?.bills,
      sharedHousehold: movingDetails?.sharedHousehold ?? undefined,
      leadTenant: movingDetails?.leadTenant ?? undefined,
    },
  };
};

/** Preferences are asked for when neither the address nor the date is known. */
export const isLooking = ({ movingDetails }: Answers) =>
  movingDetails?.knowDate === false && movingDetails.knowAddress === false;

const longest = 500;

export const validateRentalPreferences = ({ bedrooms, accessibilityRequirements }: Answers): FormErrors<Answers> => {
  // The back end may send null for an empty comment.
  const comment = accessibilityRequirements?.comment ?? '';
  const isMissing = accessibilityRequirements?.have === true && !comment.trim();
  return {
    bedrooms: bedrooms ? undefined : errors.required,
    accessibilityRequirements: {
      comment: (isMissing && errors.needAccessibilityRequirements) || (comment.length > longest && errors.tooLong),
    },
  };
};

/** The preferences request body. Follow-up answers to a "No" are cleared. */
export const updatePreferenceDataFormatter = (answers: Answers) => {
  const { smoking, pets, describeYourPets, children, bedrooms, furnish, accessibilityRequirements } = answers;
  return {
    smoking,
    pets,
    describeYourPets: pets ? describeYourPets : describeYourPets && '',
    children: { have: children?.have, amount: children?.have ? Number(children.amount) : 0 },
    bedrooms: Number(bedrooms) || undefined,
    furnish,
    accessibilityRequirements: accessibilityRequirements && {
      ...accessibilityRequirements,
      comment: accessibilityRequirements.have ? accessibilityRequirements.comment : '',
    },
  };
};

type SentMovingDetails = Pick<Answers, 'movingDate' | 'movingAddress'> & {
  movingDetails: NonNullable<Answers['movingDetails']>;
};

/** The move request body, limited to what the visible answers allow. It replaces the saved move. */
export const formatMoveInData = ({ movingDate, movingAddress, movingDetails = {} }: Answers): SentMovingDetails => {
  const { knowDate, knowAddress, billsIncludedInRent, bills, sharedHousehold, leadTenant } = movingDetails;
  return {
    movingDate: knowDate ? movingDate : undefined,
    movingAddress: knowAddress ? movingAddress : undefined,
    movingDetails: {
      knowDate,
      knowAddress,
      billsIncludedInRent: knowDate ? billsIncludedInRent : undefined,
      bills: knowDate && billsIncludedInRent ? bills : undefined,
      sharedHousehold,
      leadTenant: sharedHousehold ? leadTenant : undefined,
    },
  };
};

/** The move's analytics parameters: never the date or the address. */
export const mapFireBaseEventsNamesOfMoveInData = ({
  movingDate,
  movingAddress,
  movingDetails,
}: SentMovingDetails) => ({
  hasMoveInDate: movingDetails.knowDate ? 'exact_date_known' : 'exact_date_unknown',
  moveInDate: movingDate ? 'move_date_entered' : 'move_date_not_entered',
  hasMoveInAddress: movingDetails.knowAddress ? 'address_known' : 'address_unknown',
  movingAddress: movingAddress ? 'move_address_entered' : 'move_address_not_entered',
  sharedHousehold: movingDetails.sharedHousehold ? 'shared_household' : 'non_shared_household',
  leadTenant: movingDetails.leadTenant ? 'is_lead_tenant' : 'not_lead_tenant',
});
