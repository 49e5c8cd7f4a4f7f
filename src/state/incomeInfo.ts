import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases } from './helpers/requestCases';

/** The renter's answers about their work; a `jobsAmount` of 3 stands for three or more. */
export type EmploymentSituation = { employed?: boolean; jobsAmount?: 1 | 2 | 3; ukBankAccount?: boolean };

export const employmentSituationOfRenter = remoteActions<EmploymentSituation | null>(
  'income-info/GET_INCOME_EMPLOYMENT_SITUATION',
);

type State = { employmentSituation: EmploymentSituation | null; error: string; isLoading: boolean };

const initialState: State = { employmentSituation: null, error: '', isLoading: false };

export const incomeInfo = createReducer(initialState, (on) => {
  // Every load sets the flag: the page must know that there are no answers before asking its questions.
  addRequestCases(on, employmentSituationOfRenter, {
    request: { isLoading: true },
    success: (employmentSituation) => ({ employmentSituation }),
  });
});
