import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, withSlashes } from './helpers/requestCases';

// Amounts are in pounds a month.

export type FinancialInfo = {
  monthlyRentAffordability?: number;
  monthlyRentAmount?: number;
  grossMonthlyIncome?: number;
};

export type AffordabilityTracker = {
  incomeMonthly: number;
  /** The rent's share of the income in per cent, with two decimals. */
  trackerPc: number;
  trackerRentAmount: number;
  isIndustryStandards: boolean;
};

/** -1 for none. */
export type AffordabilityBills = Record<
  'councilTax' | 'energy' | 'gas' | 'internet' | 'other' | 'total' | 'tvMedia' | 'water',
  number
>;

export type AffordabilityRecord = {
  isTrackerInitiated: boolean;
  isBillInitiated: boolean;
  trackerInfo: AffordabilityTracker;
  billInfo: AffordabilityBills;
};

export type AffordabilityQuestion = {
  category: string;
  questionText: string;
  order: number | string;
  id: string;
  options: { id: string; optionText: string; customId: string }[];
};
export type Questions = { isInitiated: boolean; isComplete: boolean; nextQuestion: AffordabilityQuestion };

export const financialInfo = remoteActions<FinancialInfo>(withSlashes('VI/GET'));
export const affordabilityUpdate = remoteActions<Partial<AffordabilityRecord>>(withSlashes('RA/GET'));
export const affordabilityStart = remoteActions<Partial<AffordabilityRecord>>(withSlashes('RA/POST'));
export const billsSave = remoteActions<Partial<AffordabilityRecord>>(withSlashes('AB/POST'));
export const affordabilityQuestions = remoteActions<Partial<Questions>>(withSlashes('QUESTION/GET'));

type State = FinancialInfo & AffordabilityRecord & Questions & { error: string; isLoading: boolean };

const initialState: State = {
  isInitiated: false,
  isComplete: true,
  nextQuestion: { category: '', questionText: '', order: '', id: '', options: [] },
  isTrackerInitiated: false,
  isBillInitiated: false,
  trackerInfo: { incomeMonthly: 0, trackerPc: 0, trackerRentAmount: 0, isIndustryStandards: true },
  billInfo: {
    energy: -1,
    gas: -1,
    water: -1,
    councilTax: -1,
    tvMedia: -1,
    internet: -1,
    other: -1,
    total: -1,
  },
  error: '',
  isLoading: false,
};

/** A record without bills means that there are none. */
const merge = (record: Partial<AffordabilityRecord>) => ({
  ...record,
  billInfo: record.billInfo ?? initialState.billInfo,
});

export const rentAffordability = createReducer(initialState, (on) => {
  addRequestCases(on, financialInfo, { request: clearError, success: (info) => info });
  addRequestCases(on, affordabilityUpdate, { request: clearError, success: merge });
  addRequestCases(on, affordabilityStart, { success: merge });
  addRequestCases(on, billsSave, { success: merge });
  addRequestCases(on, affordabilityQuestions, { request: clearError, success: (questions) => questions });
});
