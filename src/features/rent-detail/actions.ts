/*
 * Holds the thunks of the rent detail page: one loads its data in parallel, the others lead into
 * the setup flow.
 */
import { reportUnexpected } from '@/core/api/failures';
import { rentTrackDetailLogs } from '@/core/events/rentTracking';
import { push } from '@/core/navigation/actions';
import type { AsyncAction, Thunk } from '@/core/store';
import { getConnections } from '@/state/shared/banks/connections';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import {
  getMissedRentPaymentRequest,
  getTrackingTotal,
  requestTrackerSettings,
} from '@/state/shared/tracking/dashboard';
import { resetFlowData } from '@/state/simplifiedRT';

/** Waits for the plan and the banks too, so that the state doesn't flicker, but the page can do without them. */
export const loadDashboard = (): AsyncAction => async (dispatch) => {
  // A failure in one of the first three rejects the whole load, while the last two catch their own
  // and count as finished.
  await Promise.all([
    dispatch(requestTrackerSettings(true)),
    dispatch(getTrackingTotal()),
    dispatch(getMissedRentPaymentRequest()),
    dispatch(getSubscriptionDetail(true)).catch(reportUnexpected),
    dispatch(getConnections()).catch(reportUnexpected),
  ]);
};

export const openSetup = (): Thunk => (dispatch) => {
  // The reset goes first, so that it is dispatched before the setup route opens.
  dispatch(resetFlowData());
  dispatch(push('/rent-track'));
};

export const startAgain = (): Thunk => (dispatch) => {
  // Logs the move, then shares the path of `openSetup`, so the reset applies here too.
  rentTrackDetailLogs.rtDetailPageMovingHouse();
  dispatch(openSetup());
};
