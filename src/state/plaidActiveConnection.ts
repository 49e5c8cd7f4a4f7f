import { createAction, createReducer } from '@reduxjs/toolkit';
import { bareAction } from './helpers/requestCases';

export const selectActiveConnection = bareAction('connections/SELECT_ACTIVE', (connectionId: string) => ({
  connectionId,
}));
export const clearActiveConnection = createAction('connections/CLEAR_ACTIVE');

/** The id of the bank connection that the renter chose last; empty for none. */
export const plaidActiveConnection = createReducer('', (on) => {
  on.addCase(selectActiveConnection, (_state, { connectionId }) => connectionId);
  on.addCase(clearActiveConnection, () => '');
});
