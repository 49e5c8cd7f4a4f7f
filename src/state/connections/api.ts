import { get } from '@/core/http';
import type { AgentConnectionsAnswer } from '../agentConnections';

/** The renter's agents: those who ask, and those who may see the Leasecard. */
export const getConnections = () => get<Partial<AgentConnectionsAnswer>>('/connections');

/** Whether somebody counts on this renter as a guarantor. */
export const getGuarantorConnections = () => get<{ result: boolean }>('/guarantors/has-connections');
