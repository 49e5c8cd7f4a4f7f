import { disconnectBanks, getBankConnections, getSavingsConnections } from './api';
import { load, send } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { wait } from '@/core/wait';
import { bankDisconnection } from '@/state/connections';
import { bankAccounts } from '@/state/plaidConnections';
import type { BankConnection, ListedConnection } from '@/state/plaidConnections';

/** Connections as lists show them; one whose bank isn't known yet is left out. */
const withInstitution = (connections: BankConnection[]): ListedConnection[] =>
  connections.flatMap(({ institution, ...connection }) => (institution ? [{ ...connection, ...institution }] : []));

const listConnections = async (savingsType?: string) =>
  withInstitution(await (savingsType ? getSavingsConnections(savingsType) : getBankConnections()));

/** Loads the renter's bank connections, or those that can prove one kind of savings. */
export const getConnections = (savingsType?: string) => load(bankAccounts, listConnections, savingsType);

/** The bank needs a moment until its end of the connection is gone too. */
const disconnect = async (connectionIds: string[]) => {
  await disconnectBanks({ connectionIds });
  await wait(1000);
};

/** Cuts connections as if the bank had done so, for staff who test what follows. */
export const disconnectConnection =
  (connectionIds: string[]): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(bankDisconnection, disconnect, connectionIds));
    await dispatch(getConnections());
  };
