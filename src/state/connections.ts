import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { AgentConnections, DeletedConnection } from './types/agentConnections';
import { addRequestCases, clearError } from './helpers/requestCases';
import type { PassportStatuses, Status } from './types/passportStatuses';

type Person = { firstName: string; lastName: string; middleName?: string; email: string };

/** The renter's guarantor: a person, or the guarantor service HousingHand. */
export type GuarantorConnection = {
  id: string;
  email: string;
  status: 'ACCEPTED' | 'DECLINED' | 'PENDING';
  guarantorType: 'HOUSING_HAND' | 'PERSON';
  /** Missing until the invitation is answered. */
  guarantor?: Person | null;
  userGuarantorsState?: Status;
  submittedAt?: string;
};

type RenterStates = Partial<
  Pick<
    PassportStatuses,
    | 'creditCheckState'
    | 'employerReferenceState'
    | 'fullReferencingState'
    | 'guaranteedRentersState'
    | 'landlordReferenceState'
    | 'leasecardFullState'
    | 'leasecardGlobalState'
    | 'leasecardInstantState'
    | 'rentalPreferences'
    | 'rentAndIncomeState'
    | 'rightToRent'
    | 'rightToRentVerificationStatus'
  >
>;

/** A renter whom the user guarantees. */
export type GuaranteedRenterConnection = {
  id: string;
  status: 'ACCEPTED' | 'PENDING';
  user: Person;
  submittedAt?: string;
  /** The renter needs references too. */
  fullScreening?: boolean;
  lcStates: RenterStates;
};

/** A record formatted for display: `date` is "DD/MM/YYYY", or empty. */
type Dated<Connection> = Connection & { date: string };
type Counted = { status: string; count: number };

export type ConnectionStatus = {
  leasecardConnections?: { status: string } | null;
  housemates: object;
  guaranteedRenters: Counted;
  guarantors: Counted;
};

export const agentConnections = remoteActions<AgentConnections>('connections/GET_CONNECTIONS');
/** The payload of these two is the removed connection's id. */
export const connectionRefusal = remoteActions<string>('connections/DECLINE_CONNECTION');
export const connectionStop = remoteActions<string>('connections/STOP_CONNECTION');
export const connectionAcceptance = remoteActions<void>('connections/ACCEPT_CONNECTION');
export const connectionRestoration = remoteActions<void>('connections/RESTORE_CONNECTIONS');
export const deletedConnections = remoteActions<DeletedConnection[]>('connections/GET_DELETED_CONNECTIONS');
export const connectionsStatus = remoteActions<ConnectionStatus>('connections/GET_CONNECTIONS_STATUS');
/** Disconnects banks, for testing. */
export const bankDisconnection = remoteActions<void>('connections/DISCONNECT_CONNECTION');

export const guarantorsList = remoteActions<GuarantorConnection[]>('connections/GET_GUARANTORS');
export const oneGuarantor = remoteActions<Dated<GuarantorConnection>>('connections/GET_GUARANTOR');
export const guarantorInvitation = remoteActions<void>('connections/INVITE_GUARANTOR');
/** The payload is the removed guarantor's id. */
export const guarantorRemoval = remoteActions<string>('connections/DELETE_GUARANTOR');
export const housingHandAvailability = remoteActions<boolean>('connections/GET_HOUSING_HAND_AVAILABLE');

export const rentersList = remoteActions<GuaranteedRenterConnection[]>('connections/GET_RENTERS');
export const oneRenter = remoteActions<Dated<GuaranteedRenterConnection>>('connections/GET_RENTER');
export const renterAcceptance = remoteActions<void>('connections/ACCEPT_RENTER');
export const renterRemoval = remoteActions<void>('connections/DELETE_RENTER');

/** Where the income screens go when they finish. */
export const setIncomeRedirect = createAction<string | null>('connections/SET_INCOME_NAVIGATOR_REDIRECT');

type State = {
  data: AgentConnections;
  deletedConnections: DeletedConnection[];
  connectionStatus: ConnectionStatus;
  guarantors: GuarantorConnection[];
  renters: GuaranteedRenterConnection[];
  renterData: Partial<Dated<GuaranteedRenterConnection>> & Pick<GuaranteedRenterConnection, 'lcStates' | 'user'>;
  incomeNavigatorRedirect: string | null;
  isHousingHandAvailable: boolean;
  guarantorData: Partial<Dated<GuarantorConnection>>;
  error: string;
  isLoading: boolean;
  deletionInProgress: boolean;
};

const nobody: Person = { firstName: '', lastName: '', email: '' };

const initialState: State = {
  data: {
    newConnections: [],
    activeConnections: [],
    passportRequirements: {
      extraRequirements: [],
      instantScreening: [],
      optional: [],
      referenceScreening: [],
      extraRequirementsStatus: '',
      instantScreeningStatus: '',
      referenceScreeningStatus: '',
    },
  },
  deletedConnections: [],
  connectionStatus: {
    leasecardConnections: { status: '' },
    housemates: {},
    guaranteedRenters: { status: '', count: 0 },
    guarantors: { status: '', count: 0 },
  },
  guarantors: [],
  renters: [],
  renterData: {
    user: nobody,
    lcStates: {
      rentAndIncomeState: {},
      creditCheckState: {},
      rentalPreferences: {},
      landlordReferenceState: {},
      employerReferenceState: {},
      leasecardFullState: {},
      leasecardGlobalState: {},
      leasecardInstantState: {},
      fullReferencingState: {},
    },
  },
  incomeNavigatorRedirect: null,
  isHousingHandAvailable: false,
  guarantorData: { guarantor: nobody },
  error: '',
  isLoading: false,
  deletionInProgress: false,
};

const updateConnection = ({ data }: State, id: string, list: 'activeConnections' | 'newConnections') => ({
  data: { ...data, [list]: data[list].filter((connection) => connection.id !== id) },
});

export const connections = createReducer(initialState, (on) => {
  addRequestCases(on, agentConnections, { request: clearError, success: (data) => ({ data }) });
  addRequestCases(on, connectionRefusal, {
    request: clearError,
    success: (id, state) => updateConnection(state, id, 'newConnections'),
  });
  addRequestCases(on, connectionStop, {
    request: clearError,
    success: (id, state) => ({
      ...updateConnection(state, id, 'activeConnections'),
      deletedConnections: [...state.deletedConnections, ...state.data.activeConnections.filter((one) => one.id === id)],
    }),
  });
  addRequestCases(on, bankDisconnection, { request: clearError, success: () => clearError });
  addRequestCases(on, guarantorsList, { request: clearError, success: (guarantors) => ({ guarantors }) });
  addRequestCases(on, oneGuarantor, { request: clearError, success: (guarantorData) => ({ guarantorData }) });
  addRequestCases(on, rentersList, { request: clearError, success: (renters) => ({ renters }) });
  addRequestCases(on, oneRenter, { request: clearError, success: (renterData) => ({ renterData }) });
  addRequestCases(on, connectionsStatus, {
    request: clearError,
    success: (connectionStatus) => ({ connectionStatus }),
  });
  addRequestCases(on, deletedConnections, { request: clearError, success: (gone) => ({ deletedConnections: gone }) });
  addRequestCases(on, housingHandAvailability, {
    request: clearError,
    success: (isHousingHandAvailable) => ({ isHousingHandAvailable }),
  });
  for (const change of [connectionAcceptance, guarantorInvitation, renterAcceptance]) {
    addRequestCases(on, change, { request: clearError });
  }
  addRequestCases(on, guarantorRemoval, {
    flag: 'deletionInProgress',
    request: clearError,
    success: (id, state) => ({ guarantors: state.guarantors.filter((one) => one.id !== id) }),
  });
  on.addCase(setIncomeRedirect, (state, { payload }) => ({ ...state, incomeNavigatorRedirect: payload }));
});
