import type { IconName } from '@/assets/icons/glyphs';
import { named } from '../named';
import type { ColorName, StatusName } from '../theme';

// Income, rent and savings

/** States of the screening parts of the status record. */
export const SCREENING_STATE_STATUSES = named('DONE', 'FAIL', 'IN_PROGRESS', 'NO', 'PENDING', 'SUBMITTED');

/** An income, rent or savings item. */
export const incomeStatuses = named(
  'DRAFT',
  'VERIFICATION',
  'AUTO_VERIFIED',
  'MANUALLY_VERIFIED',
  'REJECTED',
  'FEEDBACK_REQUESTED',
  'SUBMITTED',
  'SELF_CERTIFIED',
  'SELF_CERTIFIED_COMPLETE',
);
export type IncomeStatus = keyof typeof incomeStatuses;

export const incomeStatusesStrings = Object.values(incomeStatuses);
/** Items that need the renter's attention again. */
export const rejectStatuses: string[] = ['FEEDBACK_REQUESTED', 'REJECTED'];
/** Items counted as verified. */
export const approveStatuses: string[] = ['AUTO_VERIFIED', 'MANUALLY_VERIFIED'];

type CardConfig = {
  status: StatusName;
  /** Among the messages of the income details. */
  messageKey: 'needsAttention' | 'needsSubmit' | 'pendingVerification' | null;
  /** Whether the card shows the icon of its status. */
  icon: boolean;
};

const verified: CardConfig = { status: 'success', messageKey: null, icon: true };
const refused: CardConfig = { status: 'declined', messageKey: 'needsAttention', icon: true };

/** The card style for each item status that has one. */
export const verificationCardConfig: Record<IncomeStatus, CardConfig> & { [other: string]: CardConfig | undefined } = {
  DRAFT: { status: 'pending', messageKey: 'needsSubmit', icon: false },
  AUTO_VERIFIED: verified,
  MANUALLY_VERIFIED: verified,
  SUBMITTED: verified,
  SELF_CERTIFIED: { status: 'self_certified', messageKey: null, icon: true },
  SELF_CERTIFIED_COMPLETE: { status: 'self_certified_complete', messageKey: null, icon: true },
  VERIFICATION: { status: 'pending', messageKey: 'pendingVerification', icon: true },
  REJECTED: refused,
  FEEDBACK_REQUESTED: refused,
};

type IconConfig = { iconName: IconName; colorKey: ColorName; textColorKey?: ColorName };

/** The icon in the header of an item's details; other statuses have none. */
export const verifyIconConfig: { [status: string]: IconConfig | undefined } = {
  AUTO_VERIFIED: { iconName: 'rt-tick', colorKey: 'success' },
  MANUALLY_VERIFIED: { iconName: 'rt-tick', colorKey: 'success' },
  VERIFICATION: { iconName: 'rt-clock', colorKey: 'primary' },
  SELF_CERTIFIED: { iconName: 'rt-tick', colorKey: 'greyLight', textColorKey: 'black' },
  SELF_CERTIFIED_COMPLETE: { iconName: 'rt-tick', colorKey: 'success', textColorKey: 'black' },
};

// Credit check

export const creditCheckStatuses = named(
  'AUTO_REJECTED',
  'AUTO_VERIFIED',
  'DRAFT',
  'ERROR',
  'EXPIRED',
  'MANUAL_REVIEW',
  'MANUALLY_VERIFIED',
  'NO',
  'NOT_LIVED_IN_UK',
  'REJECTED',
  'SUBMITTED',
);
/** A credit check that was passed. */
export const verifiedStatuses: string[] = ['AUTO_VERIFIED', 'MANUALLY_VERIFIED', 'SUBMITTED'];
/** A credit check that was failed. */
export const rejectedStatuses: string[] = ['AUTO_REJECTED', 'REJECTED'];

// Right to rent

/** A letting agent's request. */
export const REQUEST_STATUSES = named(
  'PENDING',
  'ACCEPTED',
  'DECLINED',
  'CANCELLED',
  'BLOCKED',
  'READY_TO_COMPLETE',
  'COMPLETED',
  'EXPIRED',
);
/** The renter's own verification. */
export const rightToRentStatuses = named(
  'BLOCKED',
  'CANCELLED',
  'ERROR',
  'IN_PROGRESS',
  'NO',
  'NOT_STARTED',
  'READY_TO_VERIFY',
  'VERIFICATION',
  'VERIFIED',
);
/** How the verification was done. */
export const TYPES = named('AUTO', 'MANUAL');
export const SUPPORTING_EVIDENCE_TYPES = named(
  'RESIDENCE_CARD',
  'RTR_NO_TIME_LIMITED',
  'RTR_TIME_LIMITED',
  'SHARE_CODE',
);

/** A partner's request to see the renter's data. */
export const PERMISSION_REQUEST_STATUSES = named('ACCEPTED', 'DECLINED', 'REQUIRED', 'STOPPED');

// Identity

/** The identity section: "NO" hides it, and "REQUIRED" is not started. */
export const SECTION_STATUSES = named('BLOCKED', 'COMPLETE', 'ERROR', 'IN_PROGRESS', 'NO', 'REQUIRED');
/** The status of the renter's check at the identity provider. */
export const VERIFICATION_STATUSES = named(
  'BLOCKED',
  'ERROR',
  'IN_PROGRESS',
  'NO_PHOTO_ID',
  'VERIFICATION',
  'VERIFIED',
);

// Shared

/** Every status that several features share. */
export const statuses = {
  ...named(
    'CONSIDER',
    'NO',
    'DONE',
    'DECLINED',
    'DISABLED',
    'HOMEOWNER',
    'IN_PROGRESS',
    'PENDING',
    'FAIL',
    'ERROR',
    'COMPLETE',
    'REQUIRED',
    'REQUESTED',
    'NOT_RENT',
    'NOT_FOUND',
    'EXPIRED',
    'OPTIONAL',
    'COMING_SOON',
    'INVITED',
    'PASS',
    'NOT_STARTED',
    'CAN_NOT_PROVIDE',
    'SELF_CERTIFIED',
    'SELF_CERTIFIED_COMPLETE',
    // A guarantor whose own Leasecard is still in progress.
    'LC_IN_PROGRESS',
  ),
  ...SCREENING_STATE_STATUSES,
  ...creditCheckStatuses,
  ...rightToRentStatuses,
  ...PERMISSION_REQUEST_STATUSES,
};

/** A bank connection whose consent has run out. */
export const bankAccountStatus = named('EXPIRED');

/** The status labels of the Leasecard's sections. */
export const sectionStatuses = {
  NOT_STARTED: 'Not Started',
  REQUIRED: 'Required',
  COMPLETE: 'Complete',
  IN_PROGRESS: 'In progress',
  OPTIONAL: 'OPTIONAL',
  SELF_CERTIFIED: 'Rent ready',
} as const;

/** The next step that the Leasecard's banner offers. */
export const steps = named(
  'CONTINUE_CREDIT_CHECK',
  'CONTINUE_EMPLOYER_REFERENCE',
  'CONTINUE_GUARANTOR',
  'CONTINUE_LANDLORD_REFERENCE',
  'CONTINUE_RENTAL_PREFERENCES',
  'CONTINUE_RIGHT_TO_RENT',
  'CONTINUE_IDENTITY_VERIFICATION',
  'CONTINUE_VERIFY_INCOME',
  'CONTINUE_VERIFY_RENT',
  'GUARANTOR_LC_IN_PROGRESS',
  'NEW_WITH_GUARANTEED_RENTER_INVITE',
  'NEW_WITH_GUARANTOR_INVITE',
  'NEW',
  'PARTNERS_REQUEST',
  'PENDING_INVITE_CONNECTION',
);

// Employment, pay and references

export const employmentStatuses = named('FULL_TIME', 'PART_TIME', 'SELF_EMPLOYED', 'STUDENT', 'RETIRED', 'UNEMPLOYED');
/** Without an employer to ask for a reference. */
export const noQualifiedEmploymentStatuses = named('SELF_EMPLOYED', 'STUDENT', 'RETIRED', 'UNEMPLOYED');
export const employmentType = named('CONTRACT', 'PERMANENT', 'ZERO_HOUR_CONTRACT');
export const paymentFrequency = named('MONTHLY', 'TWO_WEEKLY', 'WEEKLY');
/** Payments a year. */
export const divider = { MONTHLY: 12, TWO_WEEKLY: 26, WEEKLY: 52 };

export const referenceStatus = named('PENDING', 'ACCEPTED', 'DECLINED');
/** Kinds of entry in a reference's history. */
export const historySteps = named('USER', 'REFEREE', 'VERIFICATION', 'HISTORY');
/** Who declined a reference. */
export const declineType = named('USER', 'REFEREE', 'BOTH');

/** The smallest annual salary that forms accept, in pounds; a zero-hour contract has its own. */
export const amountMin = 100;
export const zeroHourContractAmountMin = 0;
