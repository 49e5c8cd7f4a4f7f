import { weakMapMemoize } from '@reduxjs/toolkit';
import { formatDate, M } from '../dates';

export type BankTransaction = { id: string; name: string; amount: number; timestamp: string; currency?: string };

/** Helpers for the bank transactions that a renter confirms, and the number of months they span. */
export const formatTransactions = weakMapMemoize((transactions: BankTransaction[]) => ({
  transactionsForConfirm: transactions.map(({ id, name, amount, timestamp, currency }) => ({
    id,
    reference: name,
    value: name,
    amount,
    currency,
    paymentDate: timestamp,
  })),
  numberOfMonths: new Set(transactions.map(({ timestamp }) => formatDate(timestamp, M))).size,
}));
