import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, withSlashes } from './helpers/requestCases';

/** What the renter would pay for each service a month, as typed. */
export const rentTrackAmountSet = createAction<string>('DP_RENT_TRACKING/REQUEST/RENT_TRACKING');
export const financialFitnessAmountSet = createAction<string>('DP_FIANCIAL_FITNESS/REQUEST/FIANCIAL_FITNESS');
export const lockKeyAmountSet = createAction<string>('DP_LOCK_KEY/REQUEST/LOCK_KEY');
export const tenantLiabilityAmountSet = createAction<string>(
  'DP_TENANT_LIABILITY_COVER/REQUEST/TENANT_LIABILITY_COVER',
);
export const wholePackageAmountSet = createAction<string>('DP_WHOLE_PACKAGE/REQUEST/WHOLE_PACKAGE');

export const plusInterest = remoteActions<{ success: boolean }>(withSlashes('DP_INTEREST/PUT'));
export const plusInterestReset = createAction('DP_RENT_TRACKING/REQUEST/RESET');

const amounts = {
  rentTrackAmount: '',
  financialFitnessAmount: '',
  lockKeyAmount: '',
  tenantLiabilityAmount: '',
  wholePackageAmount: '',
};

type State = typeof amounts & { isLoading: boolean; successRegister: boolean; error?: string };

const initialState: State = { isLoading: false, ...amounts, successRegister: false };

export const dovrelPlus = createReducer(initialState, (on) => {
  on.addCase(rentTrackAmountSet, (state, { payload }) => ({ ...state, rentTrackAmount: payload }));
  on.addCase(financialFitnessAmountSet, (state, { payload }) => ({ ...state, financialFitnessAmount: payload }));
  on.addCase(lockKeyAmountSet, (state, { payload }) => ({ ...state, lockKeyAmount: payload }));
  on.addCase(tenantLiabilityAmountSet, (state, { payload }) => ({ ...state, tenantLiabilityAmount: payload }));
  on.addCase(wholePackageAmountSet, (state, { payload }) => ({ ...state, wholePackageAmount: payload }));
  addRequestCases(on, plusInterest, { success: ({ success }) => ({ successRegister: success }) });
  on.addCase(plusInterestReset, (state) => ({ ...state, ...initialState }));
});
