/*
 * Keeps the state of a Stripe checkout: its session, a copy of the stored token, the payment being
 * made and the last error. Starting a checkout clears the error and a failure stores its payload
 * there; the remaining actions each merge or replace their own part and leave `error` as it is,
 * unless a session payload carries one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { endingInFailed } from './helpers/requestCases';
import type { TenantUserPayment } from './types/tenancyRecords';

type StoredSession = { token: string | null; expires: number | null; success: boolean };

export const stripeCheckoutStart = remoteActions<void>(endingInFailed('stripe/STRIPE_CHECKOUT'));
/**
 * Whichever fields the payload carries overwrite those of the state; the others stay.
 */
const getSessionIdSuccess = createAction<Partial<State>>('stripe/GET_SESSIONID_SUCCESSED');
/** A copy of the stored session, for the payment page of the web app. */
export const setTokenToStore = createAction<StoredSession>('stripe/SET_TOKEN_TO_STORE');
export const setPaymentData = createAction<TenantUserPayment | null>('stripe/SET_PAYMENT_DATA');

/**
 * The stored session lies flat in the state, so `setTokenToStore` can spread its payload without
 * touching `sessionId` or `paymentData`.
 */
type State = StoredSession & {
  sessionId: string | null;
  paymentData: TenantUserPayment | null;
  error: string;
};

const initialState: State = {
  sessionId: null,
  token: null,
  expires: null,
  success: false,
  paymentData: null,
  error: '',
};

export const stripe = createReducer(initialState, (on) =>
  on
    .addCase(stripeCheckoutStart.request, (state) => ({ ...state, error: '' }))
    .addCase(stripeCheckoutStart.failure, (state, { payload }) => ({ ...state, error: payload }))
    .addCase(getSessionIdSuccess, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setTokenToStore, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setPaymentData, (state, { payload }) => ({ ...state, paymentData: payload })),
);
