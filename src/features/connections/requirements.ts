/*
 * Works out which sections of a renter's file an agency still needs, and sums them up as one
 * progress state. `filterPassportRequirements` applies a separate rule to each of three groups and
 * maps the labels to requirement names. `getProgressState` then compares that result with the
 * number of sections the agency demands, so both must be given the same demands.
 */
import type { RequirementName } from '@/core/texts/requirements';
import type { ActiveConnection, PassportRequirements, Requirement } from '@/state/types/agentConnections';

/** What an agency asks for besides the instant screening. */
type Demands = Pick<ActiveConnection, 'fullReferencing' | 'guarantorRequired' | 'idVerification' | 'rightToRent'>;
type OpenRequirement = { name: RequirementName; status?: string };
export type ProgressState = 'COMPLETE' | 'IN_PROGRESS' | 'NOT_STARTED' | 'RENT_READY';

/**
 * Keyed by the labels in the file. An open section whose label is absent here would come out with
 * an undefined name.
 */
const names: Record<string, RequirementName> = {
  creditCheck: 'CREDIT_CHECK',
  employerReference: 'EMPLOYER_REFERENCE',
  guarantors: 'GUARANTOR',
  idVerification: 'ID_VERIFICATION',
  income: 'INCOME',
  landlordReference: 'LANDLORD_REFERENCE',
  rent: 'RENT',
  rentalPreferences: 'RENTAL_PROFILE',
  rightToRent: 'RIGHT_TO_RENT',
};

/**
 * Statuses that close an instant section other than the credit check. Anything else, including a
 * missing status, leaves it open.
 */
const instantDone = ['NOT_LIVED_IN_UK', 'DONE', 'NOT_RENT', 'AUTO_VERIFIED', 'MANUALLY_VERIFIED'];
/** Once a credit check is submitted the renter has nothing left to do, whatever its outcome. */
const creditCheckToDo = ['', 'NO', 'DRAFT', 'EXPIRED'];
const referenceDone = [
  'DONE',
  'NOT_RENT',
  'CAN_NOT_PROVIDE',
  'HOMEOWNER',
  'SELF_EMPLOYED',
  'STUDENT',
  'RETIRED',
  'UNEMPLOYED',
];
/**
 * Each extra has its own finishing status and counts only if the agency's `askedBy` flag is set.
 * The filter reads this table by label without a check, so a label absent here throws.
 */
const extras: Record<string, { askedBy: keyof Demands; done: string }> = {
  guarantors: { askedBy: 'guarantorRequired', done: 'DONE' },
  idVerification: { askedBy: 'idVerification', done: 'COMPLETE' },
  rightToRent: { askedBy: 'rightToRent', done: 'VERIFIED' },
};

/**
 * A group marked "COMPLETE" has nothing open, whatever its single statuses say. A missing status
 * reaches the rule as an empty string, but the returned requirement keeps it undefined.
 */
const openIn = (group: Requirement[], groupStatus: string, isOpen: (label: string, status: string) => boolean) =>
  groupStatus === 'COMPLETE' ? [] : group.filter(({ label, status }) => isOpen(label, status ?? ''));

/** The sections that this agency still needs from the renter. */
export const filterPassportRequirements = (demands: Demands, file: PassportRequirements): OpenRequirement[] =>
  [
    ...openIn(file.instantScreening, file.instantScreeningStatus, (label, status) =>
      label === 'creditCheck' ? creditCheckToDo.includes(status) : !instantDone.includes(status),
    ),
    ...openIn(
      file.referenceScreening,
      file.referenceScreeningStatus,
      (_, status) => Boolean(demands.fullReferencing) && !referenceDone.includes(status),
    ),
    // For an extra, "NO" means that it doesn't apply.
    ...openIn(
      file.extraRequirements,
      file.extraRequirementsStatus,
      (label, status) => Boolean(demands[extras[label].askedBy]) && status !== 'NO' && status !== extras[label].done,
    ),
  ].map(({ label, status }) => ({ name: names[label], status }));

/** How many sections this agency asks for. A self-certified renter doesn't verify their rent. */
const countSections = (demands: Demands, selfCertified: boolean) =>
  (selfCertified ? 3 : 4) +
  (demands.fullReferencing ? 2 : 0) +
  Object.values(extras).filter(({ askedBy }) => demands[askedBy]).length;

/**
 * Statuses that show no progress yet. "DRAFT" is among them, so a drafted credit check alone
 * doesn't move a file to "IN_PROGRESS".
 */
const untouched = ['NO', 'REQUESTED', 'REQUIRED', 'NOT_STARTED', 'DRAFT'];

export const getProgressState = (demands: Demands, open: OpenRequirement[], selfCertified: boolean): ProgressState => {
  if (open.length === 0) return selfCertified ? 'RENT_READY' : 'COMPLETE';
  // With full referencing and a guarantor the count is 4 + 2 + 1 = 7, or 6 if self-certified.
  // Fewer open sections mean that something is already finished.
  const isAllOpen = open.length === countSections(demands, selfCertified);
  // A missing status counts as untouched. One open section with another status, such as "EXPIRED",
  // is enough for "IN_PROGRESS".
  return isAllOpen && open.every(({ status }) => !status || untouched.includes(status)) ? 'NOT_STARTED' : 'IN_PROGRESS';
};
