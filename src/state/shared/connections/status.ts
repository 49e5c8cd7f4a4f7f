import { get } from '@/core/api/http';
import { load } from '@/core/api/requests';
import { connectionsStatus } from '@/state/connections';
import type { ConnectionStatus } from '@/state/connections';

const getConnectionsStatus = () => get<ConnectionStatus>('/connections/global-status');

/** Loads how the renter stands with agents, housemates and guarantors. */
export const getConnectionStatus = () => load(connectionsStatus, getConnectionsStatus);
