import { getConnectionsStatus } from './api';
import { load } from '@/core/api/requests';
import { connectionsStatus } from '@/state/connections';

/** Loads how the renter stands with agents, housemates and guarantors. */
export const getConnectionStatus = () => load(connectionsStatus, getConnectionsStatus);
