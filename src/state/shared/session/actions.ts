import { extractError, isSilent, showFailure } from '@/core/api/failures';
import { SubmissionError, forgetForms } from '@/core/forms/forms';
import { currentSession, setGhostId, setToken, unsetGhostId, unsetToken } from '@/core/api/http';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { CIO } from '@/core/services/customerMessaging';
import { PushNotifications } from '@/core/services/pushNotifications';
import { attempt } from '@/core/services/reported';
import { reportCrash } from '@/core/services/reportCrash';
import { sprigLogout, sprigSetUser } from '@/core/services/surveys';
import { LocalStorage, keysOf } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import { wait } from '@/core/wait';
import { checkIsDeviceConnected } from '@/platform/network';
import * as slice from '@/state/auth';
import { forgetRenter } from '@/state/root/makeRootReducer';
import * as api from './api';
import { readLoginData, removeLoginData, updateStoredUser, writeLoginData } from './loginData';
import type { AccountRecord, LoginData } from './loginData';
import { SignInRefusal, USER_GROUPS, formatAccountDetails, setError } from './profile';

/** Removes what belongs to the renter who used the device last, from the device and from the store. */
const forget = (): AsyncAction => async (dispatch) => {
  dispatch(forgetRenter());
  dispatch(forgetForms());
  // The session itself is replaced at once. If it went first, other tabs would take that for a sign-out.
  const keys = (await keysOf('renter')).filter((key) => key !== 'loginData');
  await LocalStorage.multiRemove(keys);
};

/** Tells the services who is here. A member of staff acts under an id of their own, and nobody is written to. */
const identifyUser = ({ ghostId, user }: LoginData) => {
  const id = ghostId || user.id || '';
  void Analytics.setUserId(id);
  void Analytics.setUserProperty('userType', ghostId ? USER_GROUPS.ADMIN : USER_GROUPS.RENTER);
  void attempt('[Session]: Failed to set the survey user', () => sprigSetUser(id));
  if (!ghostId) void CIO.identify({ email: user.email, id: user.id });
};

/**
 * Makes a sign-in answer the session of this device. Another renter than the last one finds nothing of theirs, nor the
 * page on which they were.
 */
export const adoptSession =
  (data: LoginData): AsyncAction =>
  async (dispatch) => {
    const id = data.user?.id;
    const last = await LocalStorage.getItem('lastRenter');
    if (!id || last !== id) {
      await dispatch(forget());
      const { pathname, search, hash, state } = history.location;
      // Without a last renter the way back comes from a link, which is for whoever follows it.
      if (last && (state as { from?: string } | null)?.from) history.replace({ pathname, search, hash });
    }
    await writeLoginData(data);
    await (id ? LocalStorage.setItem('lastRenter', id) : LocalStorage.removeItem('lastRenter'));
    setToken(data.token);
    setGhostId(data.ghostId);
  };

/** The session in the answer to a sign-in of any kind. A refusal comes with status 200 and fails here. */
export const parseSession = (reply: api.SignInReply): LoginData => {
  if (!reply.success) throw new SignInRefusal(reply.code ?? '', reply);
  if (!reply.token || !reply.expires) throw new SignInRefusal('response-error');
  return { ...reply, user: reply.user ?? {} } as LoginData;
};

/** Signs the renter of a new session in, and tells the services. */
export const completeSignIn =
  (data: LoginData): AsyncAction =>
  async (dispatch) => {
    await dispatch(adoptSession(data));
    identifyUser(data);
    void Analytics.logEvent('accountLoginSuccess');
    dispatch(slice.login.success({ ghostId: data.ghostId, user: formatAccountDetails(data.user) }));
  };

type Credentials = { email?: string; password?: string; token?: string };

/**
 * Signs a renter in by e-mail and password, or a member of staff in a renter's name by a token. Answers whether that
 * worked; the form hears of a wrong password as a refusal.
 */
export const authenticate =
  ({ email = '', password = '', token }: Credentials): AsyncAction<boolean> =>
  async (dispatch) => {
    try {
      if (!(await checkIsDeviceConnected())) throw new SignInRefusal('no-connection');
      dispatch(slice.login.request());
      await dispatch(completeSignIn(parseSession(await (token ? api.loginGhost(token) : api.login(email, password)))));
      return true;
    } catch (failure) {
      const { error } = failure as { error?: { status?: number; message?: string } };
      const isUnexpected = error?.message === errors.somethingWentWrong || error?.status === 504;
      void Analytics.logEvent(isUnexpected ? 'loginFailedUnexpectedError' : 'accountLoginFailure');
      const message = isSilent(failure) ? '' : setError(failure, errors);
      dispatch(slice.login.failure(message));
      if (!token) throw new SubmissionError({ _error: message });
      if (message) ToastController.showError({ title: message });
      return false;
    }
  };

/** Takes over the session that a payment page carries in its address. */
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

/** Whether the device keeps no session any more, or somebody else's: another tab of the browser signed out, or in. */
export const isSessionReplaced = (): AsyncAction<boolean> => async (_dispatch, getState) => {
  const data = await readLoginData();
  const { isAuthenticated, user } = getState().auth;
  return isAuthenticated && !isSigningOut() && (!data || (data.user?.id ?? '') !== user.id);
};

/** Restores the session that the device keeps, at start and on each return to the app. */
export const checkAuthentication = (): AsyncAction => async (dispatch, getState) => {
  dispatch(slice.loginCheck.request());
  try {
    const data = await readLoginData();
    if (!data) {
      dispatch(slice.loginCheck.failure(''));
      return;
    }
    if (!data.token || !(Number(data.expires) > Date.now() / 1000)) {
      // It ended a while ago, not just now: whoever follows a link comes to its page after signing in.
      void dispatch(requestLogout({ isExpired: true })).then(() => dispatch(slice.clearLoggedOut()));
      dispatch(slice.loginCheck.failure(''));
      return;
    }
    setToken(data.token);
    setGhostId(data.ghostId);
    identifyUser(data);
    await LocalStorage.removeItem('initialEmail');
    dispatch(slice.loginCheck.success({ ghostId: data.ghostId, user: formatAccountDetails(data.user) }));
  } catch (error) {
    ToastController.showError({ subTitle: getState().locale.translations.loginProblemRecoveringLastSession });
    void reportCrash({ error, errorInfo: '[Session]: Failed to restore the last session' });
    dispatch(slice.loginCheck.failure(extractError(error)));
  }
};

/** Loads the renter's account anew. One that no longer exists is signed out. */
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
      if ((failure as { error?: { status?: number } }).error?.status !== 404) return;
      await dispatch(requestLogout());
      // They stand before the sign-in page now, and wonder why.
      showFailure(failure);
    }
  };

const isPhoneRefused = (failure: unknown) => (failure as { cause?: { type?: string } }).cause?.type === 'phone';

/** Changes the renter's account. A changed phone number is checked first. */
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
      dispatch(slice.editedUser.failure(extractError(failure)));
      if (isSilent(failure)) throw failure;
      throw isPhoneRefused(failure)
        ? new SubmissionError({ phone: errors.errorPhoneCode })
        : new SubmissionError({ _error: extractError(failure) || errors.errorBackend });
    }
  };

const SIGN_OUT_TIMEOUT_MS = 5000;

/** Takes the phone off the list and tells the back end, as far as that can be done soon. */
const notifySignOut = async (ghostId: string) => {
  const leave = async () => {
    const token = ghostId && (await readLoginData())?.token;
    await (token ? api.logoutGhost(token) : api.logout());
  };
  const notify = async () => {
    // One after the other: without a session no phone can be taken off the list.
    await PushNotifications.deleteFCMToken().catch(() => {});
    await attempt('[Session]: Failed to tell the back end of the sign-out', leave);
  };
  await Promise.race([notify(), wait(SIGN_OUT_TIMEOUT_MS)]);
};

let signingOut: Promise<void> | undefined;

/** Whether a sign-out is under way: what the back end then says of the session is no news. */
export const isSigningOut = () => signingOut !== undefined;

type Logout = { afterSuccess?: () => void; isExpired?: boolean };

/**
 * Signs out. On the device that always works, whatever the back end or the services answer. A session that merely
 * expired leaves the renter's things for their return; who signs out on purpose leaves nothing.
 */
export const requestLogout =
  ({ afterSuccess, isExpired = false }: Logout = {}): AsyncAction =>
  async (dispatch, getState) => {
    const signOut = async () => {
      dispatch(slice.logout.request());
      const isAlive = !isExpired && currentSession() !== undefined;
      if (isAlive) await notifySignOut(getState().auth.ghostId);
      unsetToken();
      unsetGhostId();
      await attempt('[Session]: Failed to remove the session from the device', async () => {
        await removeLoginData();
        await LocalStorage.multiRemove(await keysOf('session'));
        if (!isAlive) return;
        await dispatch(forget());
        await LocalStorage.removeItem('lastRenter');
      });
      void Analytics.logEvent('logout');
      Analytics.setUser();
      void CIO.reset();
      void attempt('[Session]: Failed to sign the survey user out', sprigLogout);
      dispatch(slice.logoutSuccess());
    };
    signingOut ??= signOut().finally(() => {
      signingOut = undefined;
    });
    await signingOut;
    afterSuccess?.();
  };
