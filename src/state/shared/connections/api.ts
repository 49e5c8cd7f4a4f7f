import { get, getOrEmpty, post } from '@/core/api/http';
import type { AgentConnectionsAnswer } from '@/state/types/agentConnections';

/** The renter's agents: those who ask, and those who may see the Leasecard. */
export const getConnections = () => getOrEmpty<AgentConnectionsAnswer>('/connections');

export const getDeletedConnections = () =>
  getOrEmpty<{ deleted?: AgentConnectionsAnswer['active'] }>('/connections/deleted');

/** Answers an agent who asks to see the Leasecard. */
export const editConnection = (answer: { id: string; status: 'ACCEPT' | 'DECLINE' }) =>
  post('/connections/connection', answer);

/** Whether somebody counts on this renter as a guarantor. */
export const getGuarantorConnections = () => get<{ result: boolean }>('/guarantors/has-connections');
