import { weakMapMemoize } from '@reduxjs/toolkit';
import { formatDate, M } from '../dates';

type BankTransaction = { id: string; name: string; amount: number; timestamp: string; currency?: string };

/** Bank transactions as the renter confirms them, and over how many months of the year they spread. */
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
