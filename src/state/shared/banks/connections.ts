import { deleteBankConnection, disconnectBanks, getBankConnections, getSavingsConnections } from './api';
import { failureMessage, isSilent, reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { wait } from '@/core/wait';
import { bankDisconnection } from '@/state/connections';
import { bankAccounts, removeBankAccount, savingsBankAccounts } from '@/state/plaidConnections';
import type { BankConnection, ListedConnection } from '@/state/plaidConnections';

/** Connections as lists show them; one whose bank isn't known yet is left out. */
const withInstitution = (connections: BankConnection[]): ListedConnection[] =>
  connections.flatMap(({ institution, ...connection }) => {
    if (!institution) return [];
    // Not spread: a bank's own `id` or `status` would replace the connection's.
    const { name, logo, sortCode, bic } = institution;
    return [{ ...connection, name, logo, sortCode, bic }];
  });

const listConnections = async (savingsType?: string) =>
  withInstitution(await (savingsType ? getSavingsConnections(savingsType) : getBankConnections()));

/** Loads the renter's bank connections into `data`, or those that can prove one kind of savings into `forSavings`. */
export const getConnections = (savingsType?: string) =>
  load(savingsType ? savingsBankAccounts : bankAccounts, listConnections, savingsType);

/** Deletes a connection. A refusal is returned for the caller to show; only a silent failure rejects. */
export const deleteConnection =
  (id: string): AsyncAction<{ error: { message: string } | null }> =>
  async (dispatch) => {
    try {
      await deleteBankConnection(id);
    } catch (failure) {
      if (isSilent(failure)) throw failure;
      reportUnexpected(failure);
      return { error: { message: failureMessage(failure) } };
    }
    dispatch(removeBankAccount(id));
    return { error: null };
  };

/** The disconnection takes a moment to reach the bank. */
const disconnect = async (connectionIds: string[]) => {
  await disconnectBanks({ connectionIds });
  await wait(1000);
};

/** Simulates the bank ending connections, for staff testing. */
export const disconnectConnection =
  (connectionIds: string[]): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(bankDisconnection, disconnect, connectionIds));
    await dispatch(getConnections());
  };
