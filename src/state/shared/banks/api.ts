import { get, post } from '@/core/api/http';
import type { BankConnection } from '@/state/plaidConnections';

export const getBankConnections = () => get<BankConnection[]>('/open-bank/connections');
/** The connections that can prove one kind of savings. */
export const getSavingsConnections = (savingsType: string) =>
  get<BankConnection[]>('/savings/verification-item/automatic/banks', { savingsType });

export type BankDisconnection = { connectionIds: string[] };

export const disconnectBanks = (body: BankDisconnection) => post('/open-bank/connections/disconnect', body);
