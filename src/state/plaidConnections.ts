import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';

/** A bank; its logo is a Base64 PNG and may be empty. */
export type Institution = { name?: string; logo?: string; bic?: string; sortCode?: string };

/** All but INITIAL are final. */
export type BankConnectionStatus = 'ACTIVE' | 'ERROR' | 'EXPIRED' | 'INITIAL';

/** A bank connection as the back end sends it; dates are strings. */
export type BankConnection = {
  id: string;
  institutionId?: string;
  status: BankConnectionStatus;
  institution: Institution | null;
  /** Days until it expires. */
  warning?: 'WARNING_1' | 'WARNING_7' | null;
  createdAt?: string;
  usedByRentTracker?: boolean;
  actionThroughPlaidWebhook?: boolean;
  ageOfBankConnection?: number;
  lastRefreshDate?: string;
  daysLeftToExpire?: number;
  renterObRefreshLowerLimit?: number;
  renterObRefreshWindow?: number;
  accounts?: { name: string; bic?: string; sortCode?: string }[];
  /** The account holder's names, according to the bank. */
  namesStrings?: string[];
  phonesStrings?: string[];
  emailsStrings?: string[];
  addresses?: Address[];
};

/** A connection merged with its bank's fields. */
export type ListedConnection = Institution & Omit<BankConnection, 'institution'>;

const requestBankAccounts = createAction('connections/REQUEST');
const saveBankAccounts = createAction<ListedConnection[]>('connections/SAVE');

const bankAccountsFailed = createAction('connections/FAILURE');

export const bankAccounts = {
  request: requestBankAccounts,
  success: (list: ListedConnection[]) => saveBankAccounts(list),
  failure: () => bankAccountsFailed(),
};

export const savingsBankAccounts = remoteActions<ListedConnection[]>('connections/FOR_SAVINGS');
export const removeBankAccount = createAction<string>('connections/REMOVE');

type State = {
  isLoading: boolean;
  /** Until then an empty list doesn't mean that there are no banks. */
  isLoaded?: boolean;
  data: ListedConnection[];
  /** Those that can prove one kind of savings, apart from the full list that other features read. */
  forSavings?: ListedConnection[];
};

const initialState: State = { isLoading: false, data: [] };

export const plaidConnections = createReducer(initialState, (on) => {
  on.addCase(requestBankAccounts, (state) => ({ ...state, isLoading: true }));
  on.addCase(saveBankAccounts, (state, { payload }) => ({ ...state, isLoading: false, isLoaded: true, data: payload }));
  on.addCase(bankAccountsFailed, (state) => ({ ...state, isLoading: false }));
  on.addCase(savingsBankAccounts.success, (state, { payload }) => ({ ...state, forSavings: payload }));
  on.addCase(removeBankAccount, (state, { payload }) => {
    const isKept = ({ id }: ListedConnection) => id !== payload;
    return { ...state, data: state.data.filter(isKept), forSavings: state.forSavings?.filter(isKept) };
  });
});
