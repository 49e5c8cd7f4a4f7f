/*
 * Works out what a renter still owes the letting agents and shapes the connections for display.
 * `setStatuses` has `requirementsOf` sort the Leasecard's sections into groups, each reduced to
 * `COMPLETE` or `REQUIRED`, and then derives every active agent's theme from the first two groups.
 * The requirements are the renter's, not the agent's: they are computed once and shared by all
 * connections.
 */
import { DATE_FORMAT, formatDate } from '@/core/dates';
import type { PassportStatuses } from './passportStatuses';

/** A letting agent who may see the renter's Leasecard, or asks to. */
type Connection<AgentName> = {
  id: string;
  agentName: AgentName;
  agentEmail?: string;
  companyName?: string;
  companyStatus?: 'ACTIVE' | 'INACTIVE';
  branch?: { name?: string; address?: string; phone?: string };
  /** What the agency asks for besides the instant screening. */
  fullReferencing?: boolean;
  /**
   * This flag and the two below are passed on to the screens but don't influence `themeStatus`.
   */
  guarantorRequired?: boolean;
  idVerification?: boolean;
  rightToRent?: boolean;
};
type Name = { firstName: string; lastName: string };

/**
 * Here the agent's name is already one string, while active connections keep first and last name
 * apart.
 */
export type ConnectionRequest = Connection<string> & { invitedAt?: string };
/** `acceptanceDate` is written as "DD/MM/YYYY"; empty where the back end gives none. */
export type DeletedConnection = Connection<Name> & { acceptanceDate: string };
export type ActiveConnection = DeletedConnection & { themeStatus: 'required' | 'success' };

/** The back end's response: `new` holds the requests. */
export type AgentConnectionsResponse = {
  new: (Connection<Name> & { invitedAt?: string })[];
  active: (Connection<Name> & { acceptanceDate?: string })[];
  leasecardStatus: Pick<
    PassportStatuses,
    | 'creditCheckState'
    | 'employerReferenceState'
    | 'guarantorsState'
    | 'identityVerificationStatus'
    | 'landlordReferenceState'
    | 'rentAndIncomeState'
    | 'rentalPreferences'
    | 'rightToRentVerificationStatus'
    | 'savingsState'
  >;
};

export type Requirement = { label: string; status?: string };
type GroupStatus = '' | 'COMPLETE' | 'REQUIRED';

/** What the agents need from the renter, in groups. */
export type PassportRequirements = {
  instantScreening: Requirement[];
  referenceScreening: Requirement[];
  extraRequirements: Requirement[];
  optional: Requirement[];
  instantScreeningStatus: GroupStatus;
  referenceScreeningStatus: GroupStatus;
  extraRequirementsStatus: GroupStatus;
};

export type AgentConnections = {
  newConnections: ConnectionRequest[];
  activeConnections: ActiveConnection[];
  passportRequirements: PassportRequirements;
};

/**
 * A status that isn't listed, such as `PENDING`, counts as outstanding, so a new final status has
 * to be added here.
 */
const finished = [
  'DONE',
  'NOT_LIVED_IN_UK',
  'NOT_RENT',
  'HOMEOWNER',
  'AUTO_VERIFIED',
  'MANUALLY_VERIFIED',
  'CAN_NOT_PROVIDE',
  'UNEMPLOYED',
  'SELF_EMPLOYED',
  'STUDENT',
  'RETIRED',
  'VERIFIED',
];
/** A submitted credit check counts, whatever its outcome. */
const creditCheckToDo = ['NO', 'DRAFT', 'EXPIRED'];

/**
 * The credit check is tested against what is still to do, the rest against what is finished. A
 * missing status therefore reads differently: `''` completes a credit check but leaves any other
 * requirement open.
 */
const isFinished = ({ label, status = '' }: Requirement) =>
  label === 'creditCheck' ? !creditCheckToDo.includes(status) : finished.includes(status);
/** An extra that wasn't requested has the status "NO". */
const isExtraFinished = (requirement: Requirement) => requirement.status === 'NO' || isFinished(requirement);

/**
 * One unfinished requirement makes the whole group `REQUIRED`. An empty group would be `COMPLETE`,
 * since `every` is true for an empty list.
 */
const statusOf = (group: Requirement[], isDone = isFinished): GroupStatus =>
  group.every((requirement) => isDone(requirement)) ? 'COMPLETE' : 'REQUIRED';

const done = (isDone: boolean) => ({ status: isDone ? 'DONE' : 'NO' });

const requirementsOf = (
  { rentAndIncomeState, ...state }: AgentConnectionsResponse['leasecardStatus'],
  selfCertified: boolean,
): PassportRequirements => {
  const { incomeStatus = '', rentStatus = '' } = rentAndIncomeState;
  // A self-certified renter only has to hand the income in. Income `PENDING` with rent `NO` gives
  // done and done for such a renter, but neither for others.
  const isIncomeDone = incomeStatus === 'DONE' || (selfCertified && ['SUBMITTED', 'PENDING'].includes(incomeStatus));
  // Self-certification settles the rent whatever its status, even a missing one.
  const isRentDone = selfCertified || ['DONE', 'NOT_RENT', 'HOMEOWNER'].includes(rentStatus);

  // Income and rent are reduced to `DONE` or `NO` first, because the shared check knows nothing of
  // self-certification. The other sections are spread whole, so their further fields travel along
  // with the status.
  const instantScreening = [
    { label: 'income', ...done(isIncomeDone) },
    { label: 'rent', ...done(isRentDone) },
    { label: 'creditCheck', ...state.creditCheckState },
    { label: 'rentalPreferences', ...state.rentalPreferences },
  ];
  const referenceScreening = [
    { label: 'employerReference', ...state.employerReferenceState },
    { label: 'landlordReference', ...state.landlordReferenceState },
  ];
  // `NO` means not requested and passes, but a missing status doesn't: it makes this group
  // `REQUIRED`.
  const extraRequirements = [
    { label: 'guarantors', ...state.guarantorsState },
    { label: 'idVerification', status: state.identityVerificationStatus },
    { label: 'rightToRent', status: state.rightToRentVerificationStatus },
  ];
  // `optional` has no status of its own, so savings never make a renter look unfinished.
  return {
    instantScreening,
    referenceScreening,
    extraRequirements,
    optional: [{ label: 'savings', ...state.savingsState }],
    instantScreeningStatus: statusOf(instantScreening),
    referenceScreeningStatus: statusOf(referenceScreening),
    extraRequirementsStatus: statusOf(extraRequirements, isExtraFinished),
  };
};

/** Shapes the agent connections for the screens, with what each active agent still needs from the renter. */
export const setStatuses = (response: AgentConnectionsResponse, selfCertified: boolean): AgentConnections => {
  const passportRequirements = requirementsOf(response.leasecardStatus, selfCertified);
  const { instantScreeningStatus, referenceScreeningStatus } = passportRequirements;
  // The instant screening holds back every agent, the references only those who ask for full
  // referencing. With instant `COMPLETE` and references `REQUIRED`, an agent without the flag is
  // not waiting. Unfinished extras are left out.
  const isWaiting = ({ fullReferencing }: { fullReferencing?: boolean }) =>
    instantScreeningStatus === 'REQUIRED' || (fullReferencing && referenceScreeningStatus === 'REQUIRED');

  return {
    activeConnections: response.active.map((connection) => ({
      ...connection,
      acceptanceDate: connection.acceptanceDate ? formatDate(connection.acceptanceDate, DATE_FORMAT) : '',
      themeStatus: isWaiting(connection) ? 'required' : 'success',
    })),
    newConnections: response.new.map(({ agentName, ...connection }) => ({
      ...connection,
      agentName: `${agentName.firstName} ${agentName.lastName}`,
    })),
    passportRequirements,
  };
};
