import { errorHandler, submitFormHandler } from '@/core/api/errorHandler';
import {
  extractError,
  fieldErrorsOf,
  isSilent,
  markFailureShown,
  failureMessage,
  reportUnexpected,
  showFailure,
  statusOf,
} from '@/core/api/failures';
import { SubmissionError, changeField, setFormErrors, selectFieldValue, selectForm, touch } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { reportCrash } from '@/core/services/reportCrash';
import { readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { commonMessages } from '@/core/texts/messages';
import { ToastController } from '@/core/toasts';
import { isInvalidEmail } from '@/core/validation/validators';
import * as auth from '@/state/auth';
import { changedPassword, resetEmail } from '@/state/resetPassword';
import { completeSignIn, parseSession } from '@/state/shared/session/actions';
import { SignInRefusal } from '@/state/shared/session/profile';
import * as api from './api';
import type { SignUpRecord } from './api';
import { signUpForm } from './parts/signUpForm';
import { formatUserData } from './rules';
import { alreadyVerified, resetPassword as resetTexts } from './texts';

/** Whether the back end said no, so that there is no use in asking again. */
const isRefused = (failure: unknown) => failure instanceof SignInRefusal || (statusOf(failure) ?? 500) < 500;

const offerCodeRefusals: readonly (number | undefined)[] = [400, 403, 404];

/** What a form shows of a refused sign-up: the message stands at the field that it is about. */
const refusalOf = (failure: unknown, message: string) => {
  const isAboutEmail = fieldErrorsOf(failure).some(({ path }) => path === 'email');
  if (isAboutEmail) return new SubmissionError({ email: message });
  const isLost = message === errors.somethingWentWrong;
  return new SubmissionError({ _error: isLost ? `${message} ${commonMessages.checkYouInternet}` : message });
};

/**
 * Writes the address of the invited person into the sign-up form. When it can't be had the sign-in page opens, which
 * leads back with the invitation as long as there may be one.
 */
export const readInvitation =
  (invitation: { inviteId: string; inviteType: string }): AsyncAction =>
  async (dispatch) => {
    try {
      const { email } = await api.getRenterInviteDetails(invitation);
      if (email) dispatch(changeField(signUpForm, 'email', email));
    } catch (failure) {
      showFailure(failure);
      dispatch(push(`/auth/login${isRefused(failure) ? '' : history.location.search}`));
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
      // The account is there, whether or not the device can note it.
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
      throw refusalOf(failure, isOfferRefused ? '' : message);
    }
  };

/** Sends the e-mail with the activation link once more. The page shows a failure. */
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

/** What a renter reads when their activation link didn't work. */
export const setVerifyEmailError = (status: number | undefined, texts: typeof alreadyVerified) =>
  status === 404 ? texts.wrongTokenText : status === 409 ? texts.expiredTokenText : texts.description;

/**
 * Activates an account by the token of its e-mail, which signs its renter in. Answers with "expired" when there is no
 * use in trying again, and with "unreachable" when there is.
 */
export const verifyUserEmail =
  (token: string): AsyncAction<'verified' | 'expired' | 'unreachable'> =>
  async (dispatch) => {
    dispatch(auth.verifyUserEmail.request());
    try {
      const session = parseSession(await api.verifyEmail(token));
      void Analytics.logEvent('accountCreationVerificationRequested');
      dispatch(auth.verifyUserEmail.success({ isVerified: true }));
      await dispatch(completeSignIn(session));
      return 'verified';
    } catch (failure) {
      const message = setVerifyEmailError(statusOf(failure), alreadyVerified);
      dispatch(auth.verifyUserEmail.failure(message));
      if (!isSilent(failure)) void reportCrash({ error: failure, errorInfo: '[Auth]: Failed to verify email' });
      // The page itself says that the back end couldn't be reached.
      if (!isRefused(failure)) return 'unreachable';
      ToastController.showError({ subTitle: extractError(failure) || message });
      return 'expired';
    }
  };

type EmailCheck = {
  email?: string;
  /** The address must have an account; otherwise it must have none. */
  isNeedToExist?: boolean;
  /** Ends the submission of a form when the address is refused. */
  withSubError?: boolean;
  /** The form whose field `email` shows the refusal otherwise. */
  formName?: FormName<{ email: string }>;
  /** Hears false when the check begins, and true when it has ended, however it did. */
  setIsReadyToSubmit?: (isReady: boolean) => void;
};

/** Asks whether an e-mail address has an account. */
export const checkUserEmailExist =
  ({ email, isNeedToExist = false, withSubError = false, formName, setIsReadyToSubmit }: EmailCheck): AsyncAction =>
  async (dispatch, getState) => {
    if (!email || isInvalidEmail(email)) return;
    const address = email.trim();
    // The sign-up itself tells, and the address that has just signed up is the renter's own.
    const isSigningUp = formName && selectForm(getState(), formName).isSubmitting;
    if (isSigningUp || (!isNeedToExist && getState().auth.signUpData.email === address)) return;
    setIsReadyToSubmit?.(false);
    dispatch(auth.checkUserEmailAvailable.request());
    try {
      const answer = await api.checkEmailAvailability(address);
      dispatch(auth.checkUserEmailAvailable.success(answer));
      const isAsNeeded = answer.isAvailable === !isNeedToExist;
      if (isAsNeeded) return;
      const message = isNeedToExist ? errors.errorEmailNotExist : errors.errorEmailExist;
      if (withSubError) throw { message };
      // By now the renter may have typed another one.
      const isSame = formName && selectFieldValue(getState(), formName, 'email')?.trim() === address;
      if (!isSame) return;
      dispatch(setFormErrors(formName, { email: message }));
      // They may still be in the field.
      dispatch(touch(formName, 'email'));
    } catch (failure) {
      // Where nothing is being submitted the sign-up itself will tell, so a check that failed holds nobody back.
      const onFailure = auth.checkUserEmailAvailable.failure;
      errorHandler({ error: failure, dispatch, errors, onFailure, withSubmissionError: withSubError });
    } finally {
      setIsReadyToSubmit?.(true);
    }
  };

/** Sends the e-mail with the link to a new password. */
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

/** The same for a typed address, which has to have an account. */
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
    } catch (error) {
      submitFormHandler({ error, dispatch, errorTranslations: errors, onFailure: changedPassword.failure });
    }
    return null;
  };
