import { failureWith } from '@/core/api/failures';
import { load } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { noAction } from '../../helpers/requestCases';
import { saveRecentTransactions, saveTransactionsForConfirm } from '../../rentIncome';
import { getRecentTransactions, getTransactionsToConfirm, getVerifyIncomeConfig } from '../banks/api';
import type { TransactionType } from '../banks/api';

const candidates = {
  // The slice may hold another account's payments.
  request: () => saveRecentTransactions([]),
  success: saveRecentTransactions,
  failure: noAction,
  isQuiet: true,
};

/** Loads the payments from which the renter picks the latest. */
export const loadRecentTransactions = (connectionId: string, verificationType: TransactionType, frequency?: string) =>
  load(candidates, getRecentTransactions, { connectionId, frequency, verificationType });

const findMatches = async (connectionId: string, type: TransactionType, candidateId: string) => {
  const config = await getVerifyIncomeConfig();
  const found = await getTransactionsToConfirm(connectionId, candidateId, type);
  if (found.length === 0) throw failureWith(errors.noTransactionsForConfirm);
  return { config, transactions: found.map((transaction) => ({ ...transaction, excluded: false })) };
};

const matches = {
  request: noAction,
  success: ({ transactions, config }: Awaited<ReturnType<typeof findMatches>>) =>
    saveTransactionsForConfirm(transactions, config),
  failure: noAction,
  isQuiet: true,
};

/** Loads the payments that match the picked one, and resolves to their ids. Finding none is a failure. */
export const loadTransactionsForConfirm =
  (connectionId: string, type: TransactionType, candidateId: string): AsyncAction<string[]> =>
  async (dispatch) => {
    const { transactions } = await dispatch(load(matches, findMatches, connectionId, type, candidateId));
    return transactions.map(({ id }) => id);
  };
