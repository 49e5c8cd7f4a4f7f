import { createAction, createReducer } from '@reduxjs/toolkit';
import { unnoticed, withError } from './course';

/** The renter invites an agent to their Leasecard. */
export const agentInvitation = {
  request: unnoticed,
  success: createAction('connect-leasecard/SEND_INVITE_SUCCESSED', (answer: object | void) => ({
    payload: { ...answer, success: true },
  })),
  failure: createAction('connect-leasecard/SEND_INVITE_FAILED', (error: string) => ({ payload: withError(error) })),
};
export const removePageData = createAction('connect-leasecard/REMOVE_PAGE_DATA');

type State = {
  /** The back end's answer; `success` opens the dialog that says so. */
  pageData: { success?: boolean };
  error: string | { error: string };
};

const initialState: State = { pageData: {}, error: '' };

export const connectLeasecard = createReducer(initialState, (on) => {
  on.addCase(agentInvitation.success, (state, { payload }) => ({ ...state, pageData: payload }));
  on.addCase(agentInvitation.failure, (state, { payload }) => ({ ...state, error: payload }));
  on.addCase(removePageData, (state) => ({ ...state, pageData: {} }));
});
