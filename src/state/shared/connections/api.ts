import { del, get, getOrEmpty, post, postRead, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import type { types } from '@/core/domain/guarantors';
import { path } from '@/core/navigation/match';
import { isEmailsEqual } from '@/core/validation/validators';
import type { ConnectionStatus, GuarantorConnection } from '@/state/connections';
import type { AgentConnectionsResponse } from '@/state/types/agentConnections';

/** The renter's agents: those who ask, and those who may see the Leasecard. */
export const getConnections = () => getOrEmpty<AgentConnectionsResponse>('/connections');

export const getDeletedConnections = () =>
  getOrEmpty<{ deleted?: AgentConnectionsResponse['active'] }>('/connections/deleted');

export type ConnectionAnswer = { id: string; status: 'ACCEPT' | 'DECLINE' };
/** Answers an agent who asks to see the Leasecard. */
export const editConnection = (answer: ConnectionAnswer) => post('/connections/connection', answer);

export const stopConnection = (id: string) => post('/connections/stop-connection', { id });
export const restoreConnection = (id: string) => post('/connections/restore-connection', { id });

export type AgentInvite = { agentName: string; agentCompany: string; agentPhone: string; agentEmail: string };
export const sendRenterInvite = (invite: AgentInvite) => post<object>('/connections/send-renter-invite', invite);

/** Whether somebody counts on this renter as a guarantor. */
export const getGuarantorConnections = () => get<{ result: boolean }>('/guarantors/has-connections');

export type GuarantorInvitation = {
  email: string;
  firstName?: string;
  lastName?: string;
  validPhone?: string;
  phoneType?: string;
  countryCode?: string;
  /** Left out for a person. */
  guarantorType?: keyof typeof types;
};

export const getGuarantorsList = () => get<GuarantorConnection[]>('/guarantors/outcome');
/** Asks somebody to vouch for the renter. */
export const inviteGuarantor = (invitation: GuarantorInvitation) =>
  once({
    key: ['guarantor', invitation],
    send: () => post<{ id: string }>('/guarantors', invitation).then(requireData),
    check: async () => {
      const guarantors = await getGuarantorsList();
      return guarantors.find(({ status, email }) => status === 'PENDING' && isEmailsEqual(email, invitation.email));
    },
  });
export const deleteGuarantor = (id: string) => del<void>(path('/guarantors/:id', { id }));

export const getConnectionsStatus = () => get<ConnectionStatus>('/connections/global-status');

export const getIsLinkedWithDiz = () => getOrEmpty<{ isLinked?: boolean }>('/connections/is-linked-with-diz');

type Referrals = { referrals: { refKey: string; refType: string }[] };

/** Reports the links by which the renter came. They ask for nothing, so a lost response is no doubt of theirs. */
export const postReferrals = (body: Referrals) => postRead('/connections/referred-by', body);
