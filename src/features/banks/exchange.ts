import { isObject } from '@/core/api/failureMarks';
import { failureMessage, isSilent, reportUnexpected, silentError, statusOf } from '@/core/api/failures';
import { poll } from '@/core/api/poll';
import { navigationCount } from '@/core/navigation/router';
import { reportCrash } from '@/core/services/reportCrash';
import type { AsyncAction, RootState } from '@/core/store';
import { errors } from '@/core/texts/errors';
import {
  setConnectionToRefresh,
  setPlaidAuthError,
  setPlaidAuthSuccess,
  setPlaidTransactionsError,
  setPlaidTransactionsSuccess,
  setProviderCredential,
} from '@/state/plaid';
import type { BankConnection } from '@/state/plaidConnections';
import * as api from '@/state/shared/banks/api';
import { getConnections } from '@/state/shared/banks/connections';
import { logOpenBankingEvent } from '@/state/shared/banks/eventLog';
import { connecting as texts } from './linkTexts';

const CHECKUP_INTERVAL_MS = 10_000;
const STATUS_INTERVAL_MS = 5000;
// Renters wait here for minutes, often on a mobile network.
const POLL_OPTIONS = { toleratedFailures: 3 };

/**
 * A link is identified by its public token, which the connecting screen clears when it closes. After an outage the
 * screen opens again and starts a new run, so a run that has failed silently must leave the link as it is.
 */
const isCurrent = (state: RootState, token: string) => state.plaid.token === token;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The provider's own message if there is one, and the same as the renter reads it. */
const describeFailure = (failure: unknown) => {
  const error = isObject(failure) ? failure.error : undefined;
  const details = isObject(error) && isObject(error.details) ? error.details : {};
  const message =
    textOf(details.display_message) || textOf(details.error_message) || textOf(error) || failureMessage(failure);
  return { message, shown: typeof details.error_code === 'string' ? texts.providerFailure + message : message };
};

const hasFinalStatus = ({ status }: BankConnection) => ['ACTIVE', 'ERROR', 'EXPIRED'].includes(status);

/** Stage two: waits until the connection's data is ready, then reloads the list of banks. */
export const getConnectionsStatuses = (): AsyncAction => async (dispatch, getState) => {
  const { token, institutionId: id = '' } = getState().plaid;
  let connection: BankConnection | undefined;
  try {
    connection = await poll(() => api.getConnection(id), STATUS_INTERVAL_MS, POLL_OPTIONS).until(hasFinalStatus);
  } catch (failure) {
    if (isSilent(failure)) return;
    reportUnexpected(failure);
  }
  if (connection?.status === 'ACTIVE') await dispatch(getConnections()).catch(reportUnexpected);
  if (!isCurrent(getState(), token)) return;

  if (connection?.status === 'ACTIVE') dispatch(setPlaidTransactionsSuccess());
  else if (connection?.status === 'EXPIRED') dispatch(setConnectionToRefresh(id, texts.expired));
  else dispatch(setPlaidTransactionsError(errors.errorGettingPlaidData));
};

type CreateConnection = (token: string) => AsyncAction<BankConnection>;

/** Stage one, then stage two. Failures end in the slice, where the connecting screen shows them. */
const exchange =
  (createConnection: CreateConnection) =>
  (token: string, connection = ''): AsyncAction =>
  async (dispatch, getState) => {
    const userId = getState().auth.user.id;
    const page = navigationCount();
    const eventName = connection ? 'REFRESH_CONNECTION_STARTED' : 'CREATE_CONNECTION_STARTED';
    void logOpenBankingEvent({ eventName, metadata: { connection } });

    let linked: BankConnection;
    try {
      linked = await (connection ? api.refreshConnection(connection) : dispatch(createConnection(token)));
    } catch (failure) {
      // No error page opens for a 503 that comes after the renter is back from the outage, so this page must show it.
      const isLate = statusOf(failure) === 503 && page === navigationCount();
      if ((isSilent(failure) && !isLate) || !isCurrent(getState(), token)) return;
      const { message, shown } = describeFailure(failure);
      void reportCrash({ error: failure, errorInfo: '[sendPlaidToken]: Failed to sendPlaidToken', userId });
      void logOpenBankingEvent({ eventName: 'EXCHANGE_ERROR', metadata: { error_message: message, connection } });
      dispatch(setPlaidAuthError(shown, statusOf(failure) === 400));
      return;
    }
    if (!isCurrent(getState(), token)) return;

    const { id, status, institution } = linked;
    if (status === 'EXPIRED') {
      dispatch(setConnectionToRefresh(id, texts.expired));
      return;
    }
    dispatch(setPlaidAuthSuccess(institution?.logo ?? '', institution?.name ?? '', id));
    await dispatch(getConnectionsStatuses());
  };

/** The public token works once, so a retry after it was accepted only resumes the poll. */
const createAndPoll: CreateConnection = (token) => async (dispatch, getState) => {
  const known = getState().plaid.providerCredentialId;
  const exchanged = known ? { providerCredentialId: known } : await api.sendAsyncPublicToken(token);
  // After a lost response, the new connection itself was found.
  if (!('providerCredentialId' in exchanged)) return exchanged;
  const credentialId = exchanged.providerCredentialId;
  if (!isCurrent(getState(), token)) throw silentError('The link was abandoned');
  dispatch(setProviderCredential(credentialId));
  return (await poll(() => api.checkupAuthorize(credentialId), CHECKUP_INTERVAL_MS, POLL_OPTIONS).until(Boolean))!;
};

/** Turns the widget's public token into a usable connection, or reauthorises `connection`. */
export const sendPlaidTokenWithPoll = exchange(createAndPoll);

/** The same, with the connection created by a single request. */
export const sendPlaidToken = exchange((token) => () => api.sendPublicToken(token));
