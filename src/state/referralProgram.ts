import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { logout } from './auth';
import { addRequestCases, endingInFailed, withError } from './helpers/requestCases';

/** A partner's offer from a link. */
export type PartnerOffer = { partner: string; code: string };

export type Redemption = {
  statusCode:
    | 'code_already_redeemed'
    | 'code_not_found'
    | 'embed_subscription_found'
    | 'subscription_activated'
    | 'subscription_found';
};

export const updatePartnerIDCodeData = createAction<PartnerOffer>('referral_program/UPDATE_CODE_PARTNER_ID');
export const cleanPartnerDataUpdate = createAction('referral_program/CLEAN_CODE_PARTNER_ID');
export const partnerCodeValidation = remoteActions<Redemption, { error: string }>(
  endingInFailed('referral_program/POST_VALIDATE_PARTNER_CODE'),
  withError,
);

type State = {
  error: string | { error: string };
  isLoading: boolean;
  partnerIdAndCode: PartnerOffer | null;
  validateCodePartner: Redemption | null;
};

const initialState: State = { error: '', isLoading: false, partnerIdAndCode: null, validateCodePartner: null };

const clean = (state: State): State => ({ ...state, partnerIdAndCode: null, validateCodePartner: null });

export const referralProgram = createReducer(initialState, (on) => {
  on.addCase(updatePartnerIDCodeData, (state, { payload }) => ({ ...state, partnerIdAndCode: payload }));
  on.addCase(cleanPartnerDataUpdate, clean);
  addRequestCases(on, partnerCodeValidation, { success: (validateCodePartner) => ({ validateCodePartner }) });
  // A pending offer is kept for the next sign-in; a redemption's result is cleared with the session.
  on.addCase(logout.success, (state) => (state.validateCodePartner ? clean(state) : state));
});
