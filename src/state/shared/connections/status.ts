import { getConnectionsStatus } from './api';
import { load } from '@/core/api/requests';
import { connectionsStatus } from '@/state/connections';

/** Loads the status of the renter's agents, housemates and guarantors. */
export const getConnectionStatus = () => load(connectionsStatus, getConnectionsStatus);
