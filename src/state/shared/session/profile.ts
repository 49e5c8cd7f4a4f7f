import { ExpectedError } from '@/core/api/failures';
import { DATE_TIME_DASHED_FORMAT, formatDate, formatISOStringToDate } from '@/core/dates';
import type { Errors } from '@/core/texts/errors';
import type { UserProfile } from '@/state/auth';
import type { SignInReply } from './api';
import type { AccountRecord } from './loginData';

export const USER_GROUPS = { ADMIN: 'ADMIN', AGENT: 'AGENT', RENTER: 'RENTER' } as const;

/** Formats an account for the screens. The birth date is a calendar day, so it is read in UTC. */
export const formatAccountDetails = (record: AccountRecord = {}): UserProfile => ({
  id: record.id ?? '',
  email: record.email ?? '',
  dateOfBirth: formatISOStringToDate(record.dob),
  firstName: record.firstName ?? '',
  lastName: record.lastName ?? '',
  middleName: record.middleName ?? '',
  phone: record.phone ?? '',
  nationality: record.nationality ?? '',
  selfCertified: record.selfCertified ?? true,
});

/** A rejected sign-in; `code` is the reason. */
export class SignInRefusal extends ExpectedError {
  constructor(code: string, reply?: SignInReply) {
    super(code, { cause: reply });
  }
}

const lockedTill = (failure: unknown) => {
  const { cause } = failure as { cause?: SignInReply };
  return cause?.blockedTill ? formatDate(cause.blockedTill, DATE_TIME_DASHED_FORMAT) : 'unknown';
};

/** The user-facing message for a failed sign-in. */
export const setError = (failure: unknown, errors: Errors): string => {
  const { error, message } = failure as { error?: { status?: number; message?: string }; message?: string };
  if (error?.status === 504) return errors.loginFailed;
  if (error?.status === 403) return error.message ?? errors.errorBackend;
  const key = (error ? error.message : message) ?? '';
  const texts: Record<string, string> = {
    'account-locked': `${errors.accountLocked} ${lockedTill(failure)}.`,
    'invalid-credentials': errors.errorSignIn,
    'response-error': errors.errorInvalidResponse,
    'unverified-user': errors.errorVerifyUser,
    'no-connection': errors.noConnectionError,
    'inactive-user': errors.inactiveError,
    [errors.somethingWentWrong]: errors.loginFailed,
  };
  return Object.hasOwn(texts, key) ? texts[key] : errors.errorBackend;
};
