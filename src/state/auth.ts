import { createAction, createReducer } from '@reduxjs/toolkit';
import type { DayMonthYear } from '@/core/dates';
import { remoteActions } from '@/core/api/requests';
import { endingInFailed, withError } from './helpers/requestCases';

export type UserProfile = {
  id: string;
  email: string;
  dateOfBirth: DayMonthYear;
  firstName: string;
  middleName: string;
  lastName: string;
  phone: string;
  nationality: string;
  selfCertified: boolean;
};

type Signed = { ghostId?: string; user: UserProfile };

export type PartnerErrorCode = `SIGNUP_PARTNER_${200 | 400 | 403 | 404}`;

const failed = <Result, Failed = string>(name: string, makeFailure?: (error: string) => Failed) =>
  remoteActions<Result, Failed>(endingInFailed(`auth/${name}`), makeFailure);

export const login = failed<Signed, { error: string }>('LOGIN', withError);
export const loginCheck = failed<Signed>('LOGIN_CHECK');
export const logout = failed<void>('LOGOUT');
export const signUp = failed<{ email?: string }>('SIGN_UP');
export const verifyEmailSend = failed<object>('VERIFY_EMAIL_SEND');
export const verifyUserEmail = failed<{ isVerified: boolean }>('VERIFY_USER_EMAIL');
export const checkUserEmailAvailable = failed<{ isAvailable?: boolean }>('CHECK_USER_EMAIL_AVAILABLE');
export const editedUser = failed<UserProfile>('EDIT_USER');
export const fetchedUser = failed<UserProfile>('GET_USER');
export const stripeLogin = remoteActions<void, { error: string }>(
  ['auth/STRIPE_LOGIN', 'auth/STRIPE_LOGIN_SUCCESS', 'auth/STRIPE_LOGIN_FAILED'],
  withError,
);

/** Resets every session-scoped slice: see `lifetimes` in root/makeRootReducer. */
export const LOGOUT_SUCCESS = logout.success.type;
export const logoutSuccess = () => logout.success();

/** Dispatched on the sign-in page: return paths are remembered again from here on. */
export const clearLoggedOut = createAction('auth/LOGOUT_CLEAR');
export const signUpResponseCode = createAction<PartnerErrorCode>('auth/SIGN_UP_RESPONSE_CODE');
export const signUpResponseClean = createAction('auth/SIGN_UP_RESPONSE_CODE_CLEAN');
const isSubmittedHandler = createAction<boolean>('auth/IS_SUBMITTED_HANDLER');

type State = {
  error: string;
  /** Set while a member of staff acts in a renter's name. */
  ghostId: string;
  /** Whether the stored session has been checked. */
  isAuthChecked: boolean;
  isAuthenticated: boolean;
  isEmailVerificationLoading: boolean;
  isLoading: boolean;
  /** Just signed out: the next sign-in ignores the return path. */
  isLoggedOut: boolean;
  isVerified: boolean;
  /** Who was signed in last in this tab. The store may still hold their data. */
  lastUserId: string;
  signUpData: { email?: string };
  user: UserProfile;
  userEmailData: { isAvailable?: boolean };
  verificationError: string;
  verifyEmailData: object;
  signUpPartnerErrorCode: PartnerErrorCode | null;
  isSubmitted?: boolean;
};

const initialState: State = {
  error: '',
  ghostId: '',
  isAuthChecked: false,
  isAuthenticated: false,
  isEmailVerificationLoading: false,
  isLoading: false,
  isLoggedOut: false,
  isVerified: false,
  lastUserId: '',
  signUpData: {},
  user: {
    dateOfBirth: { date: '', month: '', year: '' },
    email: '',
    firstName: '',
    id: '',
    lastName: '',
    middleName: '',
    nationality: '',
    phone: '',
    selfCertified: false,
  },
  userEmailData: {},
  verificationError: '',
  verifyEmailData: {},
  signUpPartnerErrorCode: null,
};

const begin = (state: State): State => ({ ...state, isLoading: true });
const beginAfresh = (state: State): State => ({ ...state, error: '', isLoading: true });
const fail = (state: State, { payload }: { payload: string }): State => ({
  ...state,
  error: payload,
  isLoading: false,
});
const signedIn = (state: State, { ghostId, user }: Signed): State => ({
  ...state,
  ghostId: ghostId ?? '',
  user,
  lastUserId: '',
  isAuthChecked: true,
  isAuthenticated: true,
  isLoading: false,
});

export const auth = createReducer(initialState, (on) =>
  on
    .addCase(login.request, begin)
    .addCase(login.success, (state, { payload }) => ({ ...signedIn(state, payload), isSubmitted: false }))
    .addCase(login.failure, (state, { payload }) => fail(state, { payload: payload.error }))

    .addCase(loginCheck.request, begin)
    .addCase(loginCheck.success, (state, { payload }) => signedIn(state, payload))
    .addCase(loginCheck.failure, (state, action) => ({
      ...fail(state, action),
      isAuthChecked: true,
      isAuthenticated: false,
    }))

    .addCase(logout.request, begin)
    .addCase(logout.success, ({ user, lastUserId }) => ({
      ...initialState,
      isAuthChecked: true,
      isLoggedOut: true,
      lastUserId: user.id || lastUserId,
    }))
    .addCase(logout.failure, (state) => ({ ...state, isAuthChecked: true, isLoading: false }))
    .addCase(clearLoggedOut, (state) => ({ ...state, isLoggedOut: false }))

    // Clear an old sign-in error, so that it isn't shown beside the registration notice.
    .addCase(signUp.request, beginAfresh)
    .addCase(signUp.success, (state, { payload }) => ({
      ...state,
      signUpData: payload,
      isSubmitted: true,
      isLoading: false,
    }))
    .addCase(signUp.failure, fail)
    .addCase(signUpResponseCode, (state, { payload }) => ({ ...state, signUpPartnerErrorCode: payload }))
    .addCase(signUpResponseClean, (state) => ({ ...state, signUpPartnerErrorCode: null }))
    .addCase(isSubmittedHandler, (state, { payload }) => ({ ...state, isSubmitted: payload }))

    .addCase(verifyEmailSend.request, beginAfresh)
    .addCase(verifyEmailSend.success, (state, { payload }) => ({
      ...state,
      verifyEmailData: payload,
      isLoading: false,
    }))
    .addCase(verifyEmailSend.failure, fail)

    .addCase(verifyUserEmail.request, (state) => ({
      ...state,
      error: '',
      isEmailVerificationLoading: true,
      isVerified: false,
    }))
    .addCase(verifyUserEmail.success, (state, { payload }) => ({
      ...state,
      isEmailVerificationLoading: false,
      isVerified: payload.isVerified,
    }))
    .addCase(verifyUserEmail.failure, (state, { payload }) => ({
      ...state,
      isEmailVerificationLoading: false,
      isVerified: false,
      verificationError: payload,
    }))

    .addCase(checkUserEmailAvailable.request, beginAfresh)
    .addCase(checkUserEmailAvailable.success, (state, { payload }) => ({
      ...state,
      userEmailData: payload,
      isLoading: false,
    }))
    .addCase(checkUserEmailAvailable.failure, fail)

    .addCase(stripeLogin.request, begin)
    .addCase(stripeLogin.success, (state) => ({
      ...state,
      ghostId: '',
      lastUserId: '',
      user: initialState.user,
      isAuthenticated: true,
      isLoading: false,
    }))
    .addCase(stripeLogin.failure, (state, { payload }) => fail(state, { payload: payload.error }))

    .addCase(editedUser.request, beginAfresh)
    .addCase(editedUser.success, (state, { payload }) => ({ ...state, user: payload, isLoading: false }))
    .addCase(editedUser.failure, fail)

    .addCase(fetchedUser.request, (state, { payload }) => ({ ...state, isLoading: !payload?.isBackground }))
    .addCase(fetchedUser.success, (state, { payload }) => ({
      ...state,
      user: payload,
      isLoading: false,
      isLoggedOut: false,
    }))
    .addCase(fetchedUser.failure, fail),
);
