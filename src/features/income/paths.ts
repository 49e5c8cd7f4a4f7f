import { path } from '@/core/navigation/match';

export const detailsPath = (incomeId: string) => path('/income/:incomeId', { incomeId });

export const bankPath = (incomeId: string) => path('/income/:incomeId/bank', { incomeId });

export const paymentsPath = (incomeId: string, connection: string) =>
  path('/income/:incomeId/bank/:connection', { incomeId, connection });

export const detectedPath = (incomeId: string, connectionId: string) =>
  path('/income-info/:incomeId/seed-less-transactions/:connectionId', { incomeId, connectionId });

/** Where a newly linked bank leads. The link fills in "[ID]". */
export const linkedBankPath = (incomeId: string) =>
  path('/income-info/:incomeId/seed-less-transactions/[ID]', { incomeId });

/** The success page of an income that has nothing to verify, with its navigation state. */
export const confirmed = ['/success/confirm', { currentStep: 'INCOME', section: 'income' }] as const;
