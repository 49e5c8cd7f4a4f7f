import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';
import { addRequestCases, withSlashes } from './helpers/requestCases';

export type SkyPersonalDetail = { firstName: string; lastName: string; email: string; phone: string };

export const updatePersonalDetail = createAction<SkyPersonalDetail>('SKY_PERSONAL/REQUEST/SKY_PERSONAL');
export const updateAddress = createAction<Address>('SKY_ADDRESS/REQUEST/SKY_ADDRESS');
export const updateAddressId = createAction<string>('SKY_ADDRESS_ID/REQUEST/SKY_ADDRESS_ID');
/** "DD/MM/YYYY" */
export const updateDate = createAction<string>('SKY_DATE/REQUEST/SKY_DATE');
export const skyLead = remoteActions<{ status?: unknown }>(withSlashes('SKY_DATE_DATA/PUT'));
export const resetSky = createAction('SKY_RESET/REQUEST/RESET');

type State = {
  isLoading: boolean;
  rirIdeduduId: string | null;
  /** Where the package is for. */
  rirIdedudu: Address | null;
  /** The best date to call. */
  skyDate: string | null;
  skyPersonalDetail: SkyPersonalDetail | null;
  /** Truthy once the partner has accepted the renter's details. */
  successSkyRegister: unknown;
  error?: string;
};

const initialState: State = {
  isLoading: false,
  rirIdeduduId: null,
  rirIdedudu: null,
  skyDate: null,
  skyPersonalDetail: null,
  successSkyRegister: false,
};

export const sky = createReducer(initialState, (on) => {
  on.addCase(updatePersonalDetail, (state, { payload }) => ({ ...state, skyPersonalDetail: payload }));
  on.addCase(updateAddress, (state, { payload }) => ({ ...state, rirIdedudu: payload }));
  on.addCase(updateAddressId, (state, { payload }) => ({ ...state, rirIdeduduId: payload }));
  on.addCase(updateDate, (state, { payload }) => ({ ...state, skyDate: payload }));
  addRequestCases(on, skyLead, {
    request: { successSkyRegister: false },
    success: ({ status }) => ({ successSkyRegister: status }),
  });
  // A lead that is being sent keeps its flag, so that no second one follows it.
  on.addCase(resetSky, ({ error, isLoading }) => ({ ...initialState, error, isLoading }));
});
