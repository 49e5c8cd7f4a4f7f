import { extractError, isSilent, reportUnexpected, showFailure, silentError, statusOf } from '@/core/api/failures';
import { SubmissionError, keepDrafts } from '@/core/forms/forms';
import {
  currentSession,
  detachSession,
  endOpenCalls,
  setGhostId,
  setToken,
  unsetGhostId,
  unsetToken,
} from '@/core/api/http';
import { Analytics } from '@/core/services/analytics';
import { CIO } from '@/core/services/customerMessaging';
import { attempt } from '@/core/services/reported';
import { reportCrash } from '@/core/services/reportCrash';
import { sprigLogout, sprigSetUser } from '@/core/services/surveys';
import { LocalStorage, keysOf } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import { checkIsDeviceConnected } from '@/platform/network';
import * as slice from '@/state/auth';
import * as api from './api';
import { readLoginData, removeLoginData, updateStoredUser, writeLoginData } from './loginData';
import type { AccountRecord, LoginData } from './loginData';
import { notifySignOut } from './notifySignOut';
import { SignInRefusal, USER_GROUPS, formatAccountDetails, setError } from './profile';
import { claimDevice, claimTab, clearRenterState, readDeviceOwner, restorePageOwner } from './renterData';

/**
 * Identifies the user to third-party services. In ghost mode the staff id is used and customer messaging is skipped.
 */
const identifyUser = ({ ghostId, user }: LoginData) => {
  const id = ghostId || user.id || '';
  void Analytics.setUserId(id);
  void Analytics.setUserProperty('userType', ghostId ? USER_GROUPS.ADMIN : USER_GROUPS.RENTER);
  void attempt('[Session]: Failed to set the survey user', () => sprigSetUser(id));
  // A ghost link may open over the renter's own session.
  void (ghostId ? CIO.reset() : CIO.identify({ email: user.email, id: user.id }));
};

/** Stores a new session. If the renter differs from the last one, clears the previous data and the return path. */
const adoptSession =
  (data: LoginData): AsyncAction =>
  async (dispatch) => {
    // No late response of whoever was here before, signed in or not, must land in the new session.
    unsetToken();
    endOpenCalls();
    await dispatch(claimDevice(data.user?.id));
    await writeLoginData(data);
    setToken(data.token);
    setGhostId(data.ghostId);
  };

/** Extracts the session from any sign-in response. A rejected sign-in has status 200 and throws here. */
export const parseSession = (reply: api.SignInReply): LoginData => {
  if (!reply.success) throw new SignInRefusal(reply.code ?? '', reply);
  if (!reply.token || !reply.expires) throw new SignInRefusal('response-error');
  return { ...reply, user: reply.user ?? {} } as LoginData;
};

/** Stores the session, identifies the user and marks them as signed in. */
export const completeSignIn =
  (data: LoginData): AsyncAction =>
  async (dispatch) => {
    await dispatch(adoptSession(data));
    identifyUser(data);
    void Analytics.logEvent('accountLoginSuccess');
    dispatch(slice.login.success({ ghostId: data.ghostId, user: formatAccountDetails(data.user) }));
  };

type Credentials = { email?: string; password?: string; token?: string };

let newestSignIn: object | undefined;

/**
 * Signs in with e-mail and password, or in ghost mode with a token. Resolves to whether it succeeded; a failed password
 * sign-in throws a `SubmissionError`.
 */
export const authenticate =
  ({ email = '', password = '', token }: Credentials): AsyncAction<boolean> =>
  async (dispatch) => {
    const [own, session] = [{}, currentSession()];
    newestSignIn = own;
    try {
      if (!(await checkIsDeviceConnected())) throw new SignInRefusal('no-connection');
      dispatch(slice.login.request());
      const reply = await (token ? api.loginGhost(token) : api.login(email, password));
      // The renter has gone back and entered other credentials, or somebody has signed in on another tab.
      if (own !== newestSignIn || session !== currentSession()) throw silentError('Another sign-in has begun');
      await dispatch(completeSignIn(parseSession(reply)));
      return true;
    } catch (failure) {
      reportUnexpected(failure);
      const isUnexpected = extractError(failure) === errors.somethingWentWrong || statusOf(failure) === 504;
      void Analytics.logEvent(isUnexpected ? 'loginFailedUnexpectedError' : 'accountLoginFailure');
      const message = isSilent(failure) ? '' : setError(failure, errors);
      dispatch(slice.login.failure(message));
      if (!token) throw new SubmissionError({ _error: message });
      // Only staff sign in by token, and the underlying reason helps them.
      const subTitle = failure instanceof Error ? failure.message : undefined;
      if (message) ToastController.showError({ title: message, subTitle });
      return false;
    }
  };

/** Adopts the session passed in a payment page's URL. */
export const stripeAuth =
  ({ token, expires, success }: Pick<LoginData, 'token' | 'expires' | 'success'>): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.stripeLogin.request());
    try {
      await dispatch(adoptSession({ user: {}, token, expires, success }));
      dispatch(slice.stripeLogin.success());
    } catch (failure) {
      dispatch(slice.stripeLogin.failure(showFailure(failure)));
    }
  };

/** Whether another tab has signed out, or signed in as someone else. An expiry is neither. */
export const isSessionReplaced = (): AsyncAction<boolean> => async (_dispatch, getState) => {
  const owner = await readDeviceOwner(await readLoginData());
  const { isAuthenticated, user } = getState().auth;
  return isAuthenticated && !isSigningOut() && owner !== user.id;
};

/** Restores the stored session: at start, on each return to the foreground, and when another tab changes it. */
export const checkAuthentication = (): AsyncAction => async (dispatch, getState) => {
  if (isSigningOut()) return;
  dispatch(slice.loginCheck.request());
  try {
    const data = await readLoginData();
    if (!data?.token || !(Number(data.expires) > Date.now() / 1000)) {
      await restorePageOwner();
      const { isAuthenticated } = getState().auth;
      if (isAuthenticated) dispatch(keepDrafts());
      // The session expired by itself, so the return path is kept.
      if (data || isAuthenticated)
        void dispatch(requestLogout({ isExpired: true })).then(() => dispatch(slice.clearLoggedOut()));
      dispatch(slice.loginCheck.failure(''));
      return;
    }
    const { id = '' } = data.user ?? {};
    dispatch(claimTab(id));
    setToken(data.token);
    setGhostId(data.ghostId);
    identifyUser(data);
    await LocalStorage.removeItem('initialEmail');
    if (id) await LocalStorage.setItem('lastRenter', id);
    dispatch(slice.loginCheck.success({ ghostId: data.ghostId, user: formatAccountDetails(data.user) }));
  } catch (error) {
    ToastController.showError({ subTitle: getState().locale.translations.loginProblemRecoveringLastSession });
    void reportCrash({ error, errorInfo: '[Session]: Failed to restore the last session' });
    dispatch(slice.loginCheck.failure(extractError(error)));
  }
};

/** Reloads the account. Signs out if it no longer exists. */
export const getUser =
  (isBackground = false): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.fetchedUser.request({ isBackground }));
    try {
      const user = await api.getPersonalInfo();
      await updateStoredUser(user);
      dispatch(slice.fetchedUser.success(formatAccountDetails(user)));
    } catch (failure) {
      dispatch(slice.fetchedUser.failure(extractError(failure)));
      reportUnexpected(failure);
      if (statusOf(failure) !== 404) return;
      await dispatch(requestLogout());
      // Explain the sudden sign-out.
      showFailure(failure);
    }
  };

/** Updates the account. A changed phone number is validated first. */
export const editUser =
  (changes: AccountRecord & { [field: string]: unknown }, changedField?: string): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.editedUser.request());
    try {
      const phone = changedField === 'phone' ? await api.getUserPhoneValidation(changes.phone ?? '') : undefined;
      const user = await api.editPersonalInfo({
        ...changes,
        ...(phone && { validPhone: phone.number, phoneType: phone.type, countryCode: phone.countryCode }),
      });
      await updateStoredUser(user);
      dispatch(slice.editedUser.success(formatAccountDetails(user)));
    } catch (failure) {
      reportUnexpected(failure);
      dispatch(slice.editedUser.failure(extractError(failure)));
      if (isSilent(failure)) throw failure;
      throw api.isPhoneRefused(failure)
        ? new SubmissionError({ phone: errors.errorPhoneCode })
        : new SubmissionError({ _error: extractError(failure) || errors.errorBackend });
    }
  };

/** What a link has brought, and may not have been sent yet. After a sign-out it mustn't go into the next account. */
const fromLinks = ['intendedLocation', 'referralData', 'primaryIntention'] as const;

/** Ends the session in storage. No failure stops it. */
export const removeStoredSession = async (isForgotten: boolean) => {
  const failed = '[Session]: Failed to remove the session from the device';
  unsetToken();
  unsetGhostId();
  // Before `loginData`: other tabs react to that key, and tell a sign-out from an expiry by the first of these.
  if (isForgotten) await attempt(failed, () => LocalStorage.multiRemove(['lastRenter', ...fromLinks]));
  await attempt(failed, removeLoginData);
  await attempt(failed, async () => LocalStorage.multiRemove(await keysOf(isForgotten ? 'renter' : 'session')));
};

/** Ends the session in storage, in the store and for third-party services, without telling the back end. */
export const endLocalSession =
  (isForgotten: boolean): AsyncAction =>
  async (dispatch) => {
    await removeStoredSession(isForgotten);
    void Analytics.logEvent('logout');
    Analytics.setUser();
    void CIO.reset();
    void attempt('[Session]: Failed to sign the survey user out', sprigLogout);
    if (isForgotten) dispatch(clearRenterState());
    dispatch(slice.logoutSuccess());
  };

let signingOut: Promise<void> | undefined;

/** Whether a sign-out is in progress, during which a 401 is expected. */
export const isSigningOut = () => signingOut !== undefined;

type Logout = { afterSuccess?: () => void; isExpired?: boolean };

/**
 * Signs out on the device at once; the back end is told meanwhile, and `afterSuccess` waits for that. An expired
 * session keeps the renter's data for their return; an explicit sign-out clears it.
 */
export const requestLogout =
  ({ afterSuccess, isExpired = false }: Logout = {}): AsyncAction =>
  async (dispatch, getState) => {
    let notified: Promise<unknown> | undefined;
    const signOut = async () => {
      dispatch(slice.logout.request());
      const session = isExpired ? undefined : await detachSession();
      if (session) notified = notifySignOut(session, Boolean(getState().auth.ghostId));
      await dispatch(endLocalSession(!isExpired));
    };
    signingOut ??= signOut().finally(() => {
      signingOut = undefined;
    });
    await signingOut;
    await notified;
    afterSuccess?.();
  };
