/*
 * Keeps the renter's answers about their living situation, next to the answers from before the
 * last save. Loading and saving both write `data`, but only loading touches `isLoading`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases, noAction } from './helpers/requestCases';
import { clearRent } from './rentDetails';
import type { LivingSituation } from './types/rentRecords';

export const situation = remoteActions<LivingSituation>('living-situation/GET');
export const situationSubmission = {
  request: noAction,
  success: createAction<LivingSituation>('living-situation/SUBMIT_SUCCESS'),
  /** No reducer handles this one. */
  failure: createAction<string>('living-situation/SUBMIT_FAILURE'),
};
/** The value before the last save. The trailing space in the action type is intentional. */
export const setPreviousSituation = createAction<LivingSituation>('living-situation/SET_PREVIOUS_SITUATION ');

type State = { data: LivingSituation; previousSituation: LivingSituation; isLoading: boolean };

const unanswered: LivingSituation = { homeowner: null, renter: null };
/**
 * Starts as loading, so that the null answers are not taken for a loaded result. Clearing returns
 * here too, and the flag then stays up until a load settles.
 */
const initialState: State = { data: unanswered, previousSituation: unanswered, isLoading: true };

export const livingSituation = createReducer(initialState, (on) => {
  on.addCase(clearRent, () => initialState);
  addLoadingCases(on, situation, { success: (data) => ({ data }) });
  on.addCase(situationSubmission.success, (state, { payload }) => ({ ...state, data: payload }));
  // Saving overwrites `data` without copying it, so the old value has to come in this action.
  on.addCase(setPreviousSituation, (state, { payload }) => ({ ...state, previousSituation: payload }));
});
