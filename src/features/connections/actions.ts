import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { send } from '@/core/api/requests';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import type { AsyncAction } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { connectionAcceptance, connectionRefusal, connectionRestoration, connectionStop } from '@/state/connections';
import { getUserConnections } from '@/state/shared/connections/agents';
import * as api from '@/state/shared/connections/api';
import { countAnswer, getConnectionStatus } from '@/state/shared/connections/status';
import { getUser } from '@/state/shared/session/actions';
import { successConnected, successStopped } from './texts';

const accept = async (id: string) => {
  await api.editConnection({ id, status: 'ACCEPT' });
};
const decline = async (id: string) => {
  await api.editConnection({ id, status: 'DECLINE' });
  return id;
};
const stop = async (id: string) => {
  await api.stopConnection(id);
  return id;
};
const restore = async (id: string) => {
  await api.restoreConnection(id);
};

/** Lets an agent see the Leasecard. Here and in the last two actions, the caller reloads the lists. */
export const acceptConnection =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(connectionAcceptance, accept, id));
    dispatch(getConnectionStatus()).catch(reportUnexpected);
    void dispatch(getUser(true));
    dispatch(countAnswer);
    ToastController.showSuccess({ subTitle: successConnected });
  };

/** Refuses an agent's request. */
export const declineConnection =
  (id: string): AsyncAction =>
  async (dispatch) => {
    try {
      await dispatch(send(connectionRefusal, decline, id));
    } finally {
      dispatch(getUserConnections()).catch(reportUnexpected);
    }
    dispatch(countAnswer);
  };

/** Accepts an agent's request and navigates to the Leasecard. */
export const connectAgent =
  (id: string, onConnected: () => void): AsyncAction =>
  async (dispatch) => {
    try {
      await dispatch(acceptConnection(id));
    } finally {
      dispatch(getUserConnections()).catch(reportUnexpected);
    }
    onConnected();
    dispatch(push(LEASECARD_TAB));
  };

/** Ends an agent's access. */
export const stopConnection =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(connectionStop, stop, id));
    void dispatch(getUser(true));
    ToastController.showSuccess({ subTitle: successStopped });
  };

/** Gives a disconnected agent access again. */
export const restoreConnections =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(connectionRestoration, restore, id));
    void dispatch(getUser(true));
  };
