import { get } from '@/core/http';
import { load } from '@/core/requests';
import { connectionsStatus } from '../connections';
import type { ConnectionStatus } from '../connections';

const getConnectionsStatus = () => get<ConnectionStatus>('/connections/global-status');

/** Loads how the renter stands with agents, housemates and guarantors. */
export const getConnectionStatus = () => load(connectionsStatus, getConnectionsStatus);
