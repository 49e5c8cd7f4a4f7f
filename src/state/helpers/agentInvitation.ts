import { createAction, createReducer } from '@reduxjs/toolkit';
import { noAction, withError } from './requestCases';

type State = {
  /** The response; `success` opens the confirmation dialog. */
  pageData: { success?: boolean };
  error: string | { error: string };
};

const initialState: State = { pageData: {}, error: '' };

/** The actions and the reducer of a page on which the renter invites an agent. */
export const invitationPage = (prefix: string) => {
  const agentInvitation = {
    request: noAction,
    success: createAction(`${prefix}/SEND_INVITE_SUCCESSED`, (response: object | void) => ({
      payload: { ...response, success: true },
    })),
    failure: createAction(`${prefix}/SEND_INVITE_FAILED`, (error: string) => ({ payload: withError(error) })),
  };
  const removePageData = createAction(`${prefix}/REMOVE_PAGE_DATA`);
  const reducer = createReducer(initialState, (on) => {
    on.addCase(agentInvitation.success, (state, { payload }) => ({ ...state, pageData: payload }));
    on.addCase(agentInvitation.failure, (state, { payload }) => ({ ...state, error: payload }));
    on.addCase(removePageData, (state) => ({ ...state, pageData: {} }));
  });
  return { agentInvitation, removePageData, reducer };
};
