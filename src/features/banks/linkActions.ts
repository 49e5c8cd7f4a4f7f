import { reportUnexpected } from '@/core/api/failures';
import { backTo } from '@/core/navigation/actions';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { cleanPlaidData, clearPlaidAuthError, clearPlaidTransactionsError } from '@/state/plaid';
import { selectActiveConnection } from '@/state/plaidActiveConnection';
import { readInitialUrl } from '@/state/shared/banks/flowData';
import { isInterruption } from '@/state/shared/session/interruption';
import { getConnectionsStatuses, sendPlaidTokenWithPoll } from './exchange';
import { fillSuccessUrl } from './shared/handOff';

/** Runs or retries the link that the connector handed over. */
export const runExchange = (): AsyncAction => (dispatch, getState) => {
  dispatch(clearPlaidAuthError());
  const { token, connection } = getState().plaid;
  return dispatch(sendPlaidTokenWithPoll(token, connection));
};

export const restartTransactions = (): AsyncAction => (dispatch) => {
  dispatch(clearPlaidTransactionsError());
  return dispatch(getConnectionsStatuses());
};

/** Forgets the link, unless an outage or an expired session took its page away: the bank has been authorised. */
export const leaveLink = (): Thunk => (dispatch, getState) => {
  if (isInterruption(getState())) return;
  dispatch(cleanPlaidData());
  LocalStorage.removeItem('OBflow').catch(reportUnexpected);
};

/** Returns to the page where the link started. */
export const returnToStart = (): AsyncAction => async (dispatch) => {
  const initialUrl = await readInitialUrl();
  await LocalStorage.removeItem('initialUrl').catch(reportUnexpected);
  dispatch(backTo(initialUrl));
};

/** Opens the success path. Without one it opens `otherwise`, or else returns to the start. */
export const successRedirect =
  (otherwise?: string): AsyncAction =>
  async (dispatch, getState) => {
    const { successUrl, shouldSetActiveConnection, institutionId: id = '' } = getState().plaid;
    if (successUrl) {
      if (shouldSetActiveConnection) dispatch(selectActiveConnection(id));
      dispatch(backTo(fillSuccessUrl(successUrl, id)));
    } else if (otherwise) dispatch(backTo(otherwise));
    else await dispatch(returnToStart());
  };
