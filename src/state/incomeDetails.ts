import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { employmentStatuses, employmentType } from '@/core/domain/statuses';
import { addRequestCases, addLoadingCases } from './helpers/requestCases';
import type { EmploymentSituation } from './incomeInfo';
import type { Institution } from './plaidConnections';
import type { VerifiableItem } from './types/rentRecords';

export type IncomeSource = 'BENEFITS' | 'EMPLOYED' | 'OTHER' | 'RETIRED' | 'SELF_EMPLOYED' | 'STUDENT';
export type IncomeFrequency = 'MONTHLY' | 'OTHER' | 'TWO_WEEKLY' | 'WEEKLY';

/** An income source's details; the fields depend on the source. Dates are strings. */
export type IncomeEmployment = {
  id: string;
  source: IncomeSource;
  /** Of the company, the school, the pension or the income. */
  name?: string;
  jobTitle?: string;
  description?: string;
  employmentStatus?: keyof typeof employmentStatuses;
  employmentBasis?: keyof typeof employmentType;
  contractLength?: string;
  startDate?: string;
  course?: string;
  qualification?: string;
  courseStart?: string;
  courseEnd?: string;
  grants?: boolean;
  loans?: boolean;
  loanStartDate?: string;
};

/** Amounts are in pounds, `amount` for a year before tax. */
export type IncomeItem = VerifiableItem & {
  source: IncomeSource;
  frequency?: IncomeFrequency;
  /** The amount of one payment, including pence. */
  estimatedPay?: number | null;
  isNeedToSpecifyUnableToUseOBReason?: boolean;
  employment?: IncomeEmployment;
  employmentSituation?: EmploymentSituation | null;
};

/** Payments on a bank account that look like one income; amounts are in pence. */
export type SeedLessIncome = { name: string; transactions: { id: string; amount: number; timestamp: string }[] };

/** Also clears the income's evidence. */
export const clearIncome = createAction('income/CLEAR');
export const incomeItem = remoteActions<IncomeItem>('income/_BY_ID');
export const incomeItemSaved = createAction<IncomeItem>('income/UPDATE_ID');
export const incomeRemoval = remoteActions<void>('income/REMOVE_ID');
export const seedLessIncomes = remoteActions<SeedLessIncome[]>('income/GET_SEED_LESS_TRANSACTIONS');
export const connectionInstitution = remoteActions<Institution>('income/GET_CONNECTION_INSTITUTION');

type State = {
  error: string;
  institution: Institution;
  isIncomeDeleting: boolean;
  isLoading: boolean;
  seedLessTransactions: SeedLessIncome[];
  /** The income on screen; an empty record for none. */
  data: Partial<IncomeItem>;
};

const initialState: State = {
  error: '',
  institution: {},
  isIncomeDeleting: false,
  isLoading: false,
  seedLessTransactions: [],
  data: {},
};

export const incomeDetails = createReducer(initialState, (on) => {
  on.addCase(clearIncome, () => initialState);
  addLoadingCases(on, incomeItem, { success: (data) => ({ data }) });
  on.addCase(incomeItemSaved, (state, { payload }) => ({ ...state, isLoading: false, data: payload }));
  addLoadingCases(on, incomeRemoval, { flag: 'isIncomeDeleting' });
  addRequestCases(on, seedLessIncomes, { success: (seedLessTransactions) => ({ seedLessTransactions }) });
  addLoadingCases(on, connectionInstitution, { success: (institution) => ({ institution }) });
});
