import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases } from './helpers/requestCases';

/** The renter's answers about their work; a `jobsAmount` of 3 stands for three or more. */
export type EmploymentSituation = { employed?: boolean; jobsAmount?: 1 | 2 | 3; ukBankAccount?: boolean };

export const employmentSituationOfRenter = remoteActions<EmploymentSituation | null>(
  'income-info/GET_INCOME_EMPLOYMENT_SITUATION',
);
/** Says what kind of document an uploaded one is. */
export const docCategorization = remoteActions<void>('income-info/DOC_CATEGORIZATION');

type State = { employmentSituation: EmploymentSituation | null; error: string; isLoading: boolean };

const initialState: State = { employmentSituation: null, error: '', isLoading: false };

export const incomeInfo = createReducer(initialState, (on) => {
  // The page asks its questions only once it knows that there are no answers, so each load shows.
  addRequestCases(on, employmentSituationOfRenter, {
    request: { isLoading: true },
    success: (employmentSituation) => ({ employmentSituation }),
  });
  addRequestCases(on, docCategorization);
});
