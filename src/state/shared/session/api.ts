import { statusOf, ExpectedError } from '@/core/api/failures';
import { get, getOrEmpty, post, postRead, put, requireData } from '@/core/api/http';
import type { DetachedSession } from '@/core/api/http';
import type { AccountRecord, LoginData } from './loginData';

/** A rejected sign-in also has status 200, with `success` false and the reason in `code`. */
export type SignInReply = Partial<LoginData> & { code?: string; blockedTill?: string };

export type LoginBody = { email: string; password: string };
export const login = (email: string, password: string) =>
  postRead<SignInReply>('/renter/auth/login/email', { email: email.trim(), password } satisfies LoginBody);

export type TokenBody = { token: string };
export const loginGhost = (token: string) =>
  postRead<SignInReply>('/renter/auth/login/ghost', { token } satisfies TokenBody);
export const logout = (session: DetachedSession) => session.post('/renter/auth/logout');
export const logoutGhost = ({ post: send, token }: DetachedSession) =>
  send('/renter/auth/logout/ghost', { token } satisfies TokenBody);

export const getPersonalInfo = () => get<AccountRecord>('/user');

export type AccountChanges = AccountRecord & { validPhone?: string; phoneType?: string; countryCode?: string };
export const editPersonalInfo = (changes: AccountChanges) => put<AccountRecord>('/user', changes).then(requireData);

type PhoneCheck = { number: string; type: string; countryCode: string };

/** Validates and normalises a phone number. An invalid one fails with the cause `{ type: 'phone' }`. */
export const getUserPhoneValidation = async (phone: string) => {
  try {
    return (await get<{ phone: PhoneCheck }>('/user/validate-phone', { number: phone })).phone;
  } catch (failure) {
    if (statusOf(failure) !== 409) throw failure;
    throw new ExpectedError('invalidPhone', { cause: { type: 'phone' } });
  }
};

export const isPhoneRefused = (failure: unknown) => (failure as { cause?: { type?: string } }).cause?.type === 'phone';

export const getPushToAppPermission = () => get('/user/system-settings/show-push-to-app');
export const getPublicLeasecardEnabled = () => get<boolean>('/user/system-settings/public-leasecard-enabled');

/** Whether the renter has ever defaulted on a debt, with their explanation. */
export type AdverseCredit = { isAdverseCreditDetails: boolean; adverseCreditDetailsDescription?: string };

export const getAdverseCreditHistory = () => getOrEmpty<AdverseCredit>('/user/adverse-credit-details');
export const sendAdverseCreditHistory = (details: AdverseCredit) =>
  post('/user/adverse-credit-details', details.isAdverseCreditDetails ? details : { isAdverseCreditDetails: false });
/** The number that an inviting agent entered. */
export const getUserPhoneFromAgent = () => getOrEmpty<{ phone?: string }>('/invites/phone');
export const putUserAttributes = (attributeName: string, attributeValue: unknown) =>
  put('/renter/user/attributes', { attributes: [{ attributeName, attributeValue }] });
