import { errorHandler, submitFormHandler } from '@/core/api/errorHandler';
import {
  extractError,
  fieldErrorsOf,
  isRefusal,
  isSilent,
  isUnanswered,
  markFailureShown,
  failureMessage,
  reportUnexpected,
  showFailure,
  statusOf,
} from '@/core/api/failures';
import { perRenter } from '@/core/api/perRenter';
import { SubmissionError, changeField, setFormErrors, selectFieldValue, selectForm, touch } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { reportCrash } from '@/core/services/reportCrash';
import { readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { commonMessages } from '@/core/texts/messages';
import { ToastController } from '@/core/toasts';
import { isEmailsEqual, isInvalidEmail } from '@/core/validation/validators';
import * as auth from '@/state/auth';
import { changedPassword, resetEmail } from '@/state/resetPassword';
import { completeSignIn, parseSession } from '@/state/shared/session/actions';
import { SignInRefusal } from '@/state/shared/session/profile';
import * as api from './api';
import type { SignUpRecord } from './api';
import { signUpForm } from './parts/signUpForm';
import { formatUserData } from './rules';
import { alreadyVerified, emailVerifying, resetPassword as resetTexts } from './texts';

/** A sign-in can be refused with the status 200, too. */
const isRefused = (failure: unknown) => failure instanceof SignInRefusal || isRefusal(failure);

const offerCodeRefusals: readonly (number | undefined)[] = [400, 403, 404];

/** Maps a rejected sign-up to form errors, by field. */
const signUpErrorsOf = (failure: unknown, message: string) => {
  const isAboutEmail = fieldErrorsOf(failure).some(({ path }) => path === 'email');
  if (isAboutEmail) return new SubmissionError({ email: message });
  const isLost = isUnanswered(failure) && statusOf(failure) === undefined;
  return new SubmissionError({ _error: isLost ? `${message} ${commonMessages.checkYouInternet}` : message });
};

/**
 * Prefills the sign-up form with the invited e-mail. On failure opens the sign-in page, keeping the invitation unless
 * it was rejected.
 */
export const readInvitation =
  (invitation: { inviteId: string; inviteType: string }): AsyncAction =>
  async (dispatch) => {
    try {
      const { email } = await api.getRenterInviteDetails(invitation);
      if (email) dispatch(changeField(signUpForm, 'email', email));
    } catch (failure) {
      showFailure(failure);
      dispatch(replace(`/auth/login${isRefused(failure) ? '' : history.location.search}`));
    }
  };

/** Creates an account. The renter signs in by the link in the e-mail that follows. */
export const signUpUser =
  (given: SignUpRecord): AsyncAction =>
  async (dispatch) => {
    const user = formatUserData(given);
    dispatch(auth.signUp.request());
    try {
      const initialEmail = await readRecord<string>('initialEmail');
      const reply = await api.register({ ...user, ...(initialEmail && { initialEmail }) });
      // The account exists even if this write fails.
      await writeRecord('initialEmail', user.email).catch(reportUnexpected);
      void Analytics.logEvent('accountReadyForVerification');
      dispatch(auth.signUp.success({ email: user.email, ...reply }));
      dispatch(auth.signUpResponseCode('SIGNUP_PARTNER_200'));
      ToastController.showSuccess({ title: `${CTA.emailSentTo} ${user.email}.` });
    } catch (failure) {
      const status = statusOf(failure);
      const isOfferRefused = Boolean(user.partner || user.code) && offerCodeRefusals.includes(status);
      if (isOfferRefused) dispatch(auth.signUpResponseCode(`SIGNUP_PARTNER_${status as 400}`));
      const message = showFailure(failure);
      dispatch(auth.signUp.failure(message));
      throw signUpErrorsOf(failure, isOfferRefused ? '' : message);
    }
  };

/** Resends the activation e-mail. The page shows any error. */
export const resendVerifyEmail = (): AsyncAction => async (dispatch, getState) => {
  const { email } = getState().auth.signUpData;
  dispatch(auth.verifyEmailSend.request());
  try {
    dispatch(auth.verifyEmailSend.success(await api.resendVerificationEmail(email)));
    ToastController.showSuccess({ title: `${CTA.emailSentTo} ${email}. ` });
  } catch (failure) {
    const message = isSilent(failure) ? '' : failureMessage(failure);
    markFailureShown(failure, message);
    dispatch(auth.verifyEmailSend.failure(message));
    throw failure;
  }
};

/** The e-mailed tokens whose response was lost. Each works once, so a refused retry may mean that it has worked. */
const doubtfulTokens = perRenter(() => new Set<string>());

const mayHaveWorked = (token: string, failure: unknown) => {
  if (isUnanswered(failure) && !isRefused(failure)) doubtfulTokens().add(token);
  return doubtfulTokens().has(token);
};

export type Activation = 'verified' | 'expired' | 'unconfirmed' | 'failed' | 'unreachable';

/** The message for a failed activation link. */
export const setVerifyEmailError = (status: number | undefined, texts: typeof alreadyVerified) =>
  status === 404 ? texts.wrongTokenText : status === 409 ? texts.expiredTokenText : texts.description;

/**
 * Activates an account by its e-mailed token and signs the renter in. Retrying may help if the back end "failed" or was
 * "unreachable". If it refuses the token, that is "expired", or "unconfirmed" after a lost response.
 */
export const verifyUserEmail =
  (token: string): AsyncAction<Activation> =>
  async (dispatch, getState) => {
    dispatch(auth.verifyUserEmail.request());
    try {
      const session = parseSession(await api.verifyEmail(token));
      void Analytics.logEvent('accountCreationVerificationRequested');
      dispatch(auth.verifyUserEmail.success({ isVerified: true }));
      const { isAuthenticated, user: earlier } = getState().auth;
      await dispatch(completeSignIn(session));
      const { id, email } = getState().auth.user;
      // The link can have come from anybody, and the pages that follow don't name the account.
      if (isAuthenticated && id !== earlier.id)
        ToastController.showWarn({ title: `${emailVerifying.signedInAs} ${email}.`, duration: 10_000 });
      return 'verified';
    } catch (failure) {
      const isInDoubt = mayHaveWorked(token, failure);
      const message = setVerifyEmailError(statusOf(failure), alreadyVerified);
      dispatch(auth.verifyUserEmail.failure(message));
      if (!isSilent(failure)) void reportCrash({ error: failure, errorInfo: '[Auth]: Failed to verify email' });
      // The page shows the network error itself.
      if (!isRefused(failure)) return statusOf(failure) ? 'failed' : 'unreachable';
      if (isInDoubt) return 'unconfirmed';
      ToastController.showError({ subTitle: extractError(failure) || message });
      return 'expired';
    }
  };

type EmailCheck = {
  email?: string;
  /** True if the e-mail must have an account, false if it must not. */
  isNeedToExist?: boolean;
  /** Throws a submission error if the e-mail is rejected. */
  withSubError?: boolean;
  /** Otherwise, the form whose `email` field shows the error. */
  formName?: FormName<{ email: string }>;
};

/** Whether this e-mail has signed up on this device. It may still be unverified. */
const hasSignedUp =
  (address: string): AsyncAction<boolean> =>
  async (_, getState) => {
    const emails = [getState().auth.signUpData.email, await readRecord<string>('initialEmail').catch(reportUnexpected)];
    return emails.some((email) => email && isEmailsEqual(email, address));
  };

/** Checks whether an e-mail address has an account. */
export const checkUserEmailExist =
  ({ email, isNeedToExist = false, withSubError = false, formName }: EmailCheck): AsyncAction =>
  async (dispatch, getState) => {
    if (!email || isInvalidEmail(email)) return;
    const address = email.trim();
    // The sign-up request checks again, and the e-mail that just signed up is the renter's own.
    const isNeedless = async () =>
      (formName && selectForm(getState(), formName).isSubmitting) ||
      (!isNeedToExist && (await dispatch(hasSignedUp(address))));
    if (await isNeedless()) return;
    dispatch(auth.checkUserEmailAvailable.request());
    try {
      const response = await api.checkEmailAvailability(address);
      dispatch(auth.checkUserEmailAvailable.success(response));
      const isAsNeeded = response.isAvailable === !isNeedToExist;
      if (isAsNeeded || (await isNeedless())) return;
      const message = isNeedToExist ? errors.errorEmailNotExist : errors.errorEmailExist;
      if (withSubError) throw { message };
      // By now the renter may have typed another one.
      const isSame = formName && selectFieldValue(getState(), formName, 'email')?.trim() === address;
      if (!isSame) return;
      dispatch(setFormErrors(formName, { email: message }));
      // The field may still have the focus.
      dispatch(touch(formName, 'email'));
    } catch (failure) {
      // Outside a submission nobody has asked for the check, and the sign-up request checks again.
      if (!withSubError) markFailureShown(failure, '');
      const onFailure = auth.checkUserEmailAvailable.failure;
      errorHandler({ error: failure, dispatch, errors, onFailure, withSubmissionError: withSubError });
    }
  };

/** Sends the password reset e-mail. */
export const sendResetEmail =
  (address: string): AsyncAction<null> =>
  async (dispatch) => {
    const email = address.trim();
    try {
      const data = await api.requestResetPassword(email);
      dispatch(resetEmail.success({ email, data }));
      const subTitle = `${resetTexts.weSentEmailTo} ${email}. ${resetTexts.tapToResetPassword}`;
      ToastController.showSuccess({ subTitle });
    } catch (error) {
      submitFormHandler({ error, dispatch, errorTranslations: errors, onFailure: resetEmail.failure });
    }
    return null;
  };

/** Sends the password reset e-mail after checking that the account exists. */
export const requestResetEmail =
  (email: string): AsyncAction<null> =>
  async (dispatch) => {
    await dispatch(checkUserEmailExist({ email, isNeedToExist: true, withSubError: true }));
    void Analytics.logEvent('accountPasswordResetStart');
    return dispatch(sendResetEmail(email));
  };

/** Sets a new password by the token of the reset e-mail. */
export const requestChangePassword =
  (password: string, token: string): AsyncAction<null> =>
  async (dispatch) => {
    dispatch(changedPassword.request());
    try {
      dispatch(changedPassword.success(await api.resetPassword({ password, token })));
      ToastController.showSuccess({ title: resetTexts.passwordChanged });
    } catch (failure) {
      const isInDoubt = mayHaveWorked(token, failure) && !isSilent(failure) && !fieldErrorsOf(failure).length;
      const error = isInDoubt ? { message: resetTexts.unconfirmed } : failure;
      submitFormHandler({ error, dispatch, errorTranslations: errors, onFailure: changedPassword.failure });
    }
    return null;
  };
