import { getConnectionsStatus } from './api';
import { load } from '@/core/api/requests';
import type { Thunk } from '@/core/store';
import { connectionsStatus } from '@/state/connections';
import { updatePassportState } from '@/state/statuses';

/** Loads the status of the renter's agents, housemates and guarantors. */
export const getConnectionStatus = () => load(connectionsStatus, getConnectionsStatus);

/** Decrements the count of pending requests without reloading the statuses. */
export const countAnswer: Thunk = (dispatch, getState) => {
  const { passport } = getState().statuses;
  dispatch(updatePassportState({ ...passport, pendingConnections: Math.max(0, passport.pendingConnections - 1) }));
};
