import { get, post, postRead, requireData } from '@/core/api/http';
import type { SignInReply, TokenBody } from '@/state/shared/session/api';

/** What the sign-up form sends. */
export type SignUpRecord = {
  firstName: string;
  lastName: string;
  middleName?: string;
  email: string;
  password: string;
  /** Consents to marketing e-mails. */
  marketing?: boolean;
  inviteId?: string;
  partner?: string;
  /** A partner's offer code. */
  code?: string;
  /** The e-mail that last signed up on this device. The back end deletes its account if unverified and under this name. */
  initialEmail?: string;
};

export const register = (user: SignUpRecord) => post<{ email?: string }>('/renter/auth/register/email', user);
export const verifyEmail = (token: string) => post<SignInReply>('/renter/auth/activate', { token } satisfies TokenBody);

export type EmailBody = { email?: string };
export const resendVerificationEmail = (email?: string) =>
  post<object>('/renter/user/resend-activation', { email } satisfies EmailBody);
export const checkEmailAvailability = (email: string) =>
  postRead<{ isAvailable?: boolean }>('/renter/user/check-email-availability', { email } satisfies EmailBody).then(
    requireData,
  );

export const requestResetPassword = (email: string) =>
  post<object | null>('/renter/auth/request-password-reset', { email } satisfies EmailBody);

export type PasswordReset = { password: string; token: string };
export const resetPassword = (change: PasswordReset) =>
  post<object | null>('/renter/auth/confirm-password-reset', change);

/** Whom an invitation is for. */
export const getRenterInviteDetails = (invitation: { inviteId: string; inviteType: string }) =>
  get<{ email?: string }>('/user/invite-details', invitation);
