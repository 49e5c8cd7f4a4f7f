import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { send } from '@/core/api/requests';
import type { AsyncAction, Thunk } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { connectionAcceptance, connectionRefusal } from '@/state/connections';
import { getUserConnections } from '@/state/shared/connections/agents';
import { editConnection } from '@/state/shared/connections/api';
import { getConnectionStatus } from '@/state/shared/connections/status';
import { getUser } from '@/state/shared/session/actions';
import { updatePassportState } from '@/state/statuses';
import { successConnected } from './texts';

/** Decrements the pending count without reloading the statuses. */
const countAnswer: Thunk = (dispatch, getState) => {
  const { passport } = getState().statuses;
  dispatch(updatePassportState({ ...passport, pendingConnections: Math.max(0, passport.pendingConnections - 1) }));
};

const accept = async (id: string) => {
  await editConnection({ id, status: 'ACCEPT' });
};
const decline = async (id: string) => {
  await editConnection({ id, status: 'DECLINE' });
  return id;
};

/** Lets an agent see the Leasecard. */
export const acceptConnection =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(connectionAcceptance, accept, id));
    dispatch(getUserConnections()).catch(reportUnexpected);
    dispatch(getConnectionStatus()).catch(reportUnexpected);
    void dispatch(getUser(true));
    dispatch(countAnswer);
    ToastController.showSuccess({ subTitle: successConnected });
  };

/** Refuses an agent's request. */
export const declineConnection =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(connectionRefusal, decline, id));
    dispatch(getUserConnections()).catch(reportUnexpected);
    dispatch(countAnswer);
  };

/** Accepts an agent's request and navigates to the Leasecard. */
export const connectAgent =
  (id: string, onConnected: () => void): AsyncAction =>
  async (dispatch) => {
    await dispatch(acceptConnection(id));
    onConnected();
    dispatch(push('/home/my-passport'));
  };
