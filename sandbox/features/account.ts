import type { ReviewDone } from '@/core/services/inAppReview';
import type { EmailBody, PasswordReset, SignUpRecord } from '@/features/auth/api';
import type { AccountChanges, AdverseCredit, LoginBody, TokenBody } from '@/state/shared/session/api';
import type { Call, Me, OpenCall, OpenRoutes, Routes } from '../api.ts';
import { Bare, DAY, MINUTE, newId, Refusal, SECOND } from '../api.ts';
import { hashPassword, isPassword } from '../passwords.ts';
import { give } from '../subscriptions.ts';
import type { World } from '../world.ts';
import { requestLeasecard } from './connections.ts';
import { expireCreditCheck } from './creditCheck.ts';
import { joinByInvitation } from './guarantors.ts';
import { redeem } from './partners.ts';

const TRIES = 5;
const LOCKED_FOR = 15 * MINUTE;
const SESSION = 14 * DAY;

/** The account as the app gets it. */
export type AccountRecord = {
  id: string;
  email: string;
  firstName: string;
  middleName: string;
  lastName: string;
  /** ISO string, midnight UTC. */
  dob: string;
  phone: string;
  nationality: string;
  selfCertified: boolean;
  partner: string;
  partnerCode: string;
};

/** The account including its server-only fields. */
export type Account = AccountRecord & {
  password: string;
  isVerified: boolean;
  isActive: boolean;
  wrongTries: number;
  lockedTill: number;
  marketing: boolean;
  /** The number that an inviting agent entered. */
  phoneFromAgent: string;
  /** Empty until the renter has answered. */
  adverseCredit: Partial<AdverseCredit>;
  /** When the store's review prompt was shown. */
  ratedAt: string;
};

export const start = (): Account => ({
  id: newId(),
  email: '',
  firstName: '',
  middleName: '',
  lastName: '',
  dob: '1994-04-12T00:00:00.000Z',
  phone: '',
  nationality: 'GB',
  selfCertified: false,
  partner: '',
  partnerCode: '',
  password: '',
  isVerified: false,
  isActive: true,
  wrongTries: 0,
  lockedTill: 0,
  marketing: false,
  phoneFromAgent: '',
  adverseCredit: {},
  ratedAt: '',
});

const FIELDS = [
  'id',
  'email',
  'firstName',
  'middleName',
  'lastName',
  'dob',
  'phone',
  'nationality',
  'selfCertified',
  'partner',
  'partnerCode',
] as const satisfies (keyof AccountRecord)[];

const recordOf = (account: Account) => Object.fromEntries(FIELDS.map((name) => [name, account[name]])) as AccountRecord;

/** What a credit check rests on, besides the addresses. */
const checkedDetailsOf = ({ firstName, middleName, lastName, dob, phone }: Account) =>
  JSON.stringify([firstName, middleName, lastName, dob, phone]);

type Anybody = Pick<Call, 'world' | 'now'>;

/** The reply to every kind of sign-in. */
export const signIn = ({ world, now }: Anybody, { account }: Me, ghostId?: string) => {
  const token = world.secret('session', account.id, SESSION);
  const expires = Math.floor((now.getTime() + SESSION) / SECOND);
  return new Bare({ success: true, token, expires, user: recordOf(account), ghostId });
};

const signInError = (code: string, more: object = {}) => new Bare({ success: false, code, ...more });

const mailActivation = ({ world }: Anybody, me: Me) => {
  const { account } = me;
  const isGuarantor = world.status(me).accountType === 'GUARANTOR';
  const token = world.secret('activation', account.id, DAY);
  const query = new URLSearchParams({ token, guarantor: String(isGuarantor), partner: account.partner || 'undefined' });
  world.mail({
    to: account.email,
    subject: 'Verify your email',
    text: `Hi ${account.firstName}, welcome to Dovrel. Open this link within a day to start your Leasecard.`,
    button: 'Verify my email',
    link: `/auth/verify-email?${query}`,
  });
};

const addressOf = (email: unknown) => {
  const address = String(email ?? '')
    .trim()
    .toLowerCase();
  if (!/^\S+@\S+\.\S+$/.test(address)) throw new Refusal(422, 'Please enter a valid email address.', onField('email'));
  return address;
};

/** The link's id is lost if it was opened while somebody else was signed in. */
const isInvitedByAgent = (world: World, email: string, inviteId = '') =>
  world.secretOf('invite-AGENT', inviteId) !== undefined ||
  Object.values(world.secrets).some(({ kind, about }) => kind === 'invite-AGENT' && about === email);

const nameOf = ({ firstName = '', lastName = '' }: { firstName?: string; lastName?: string } = {}) =>
  [firstName, lastName].map((name) => name.trim().toLowerCase()).join(' ');

const onField = (path: string) => ({ errors: [{ path }] });

export const open: OpenRoutes = {
  'POST /renter/auth/login/email': (call: OpenCall<LoginBody>) => {
    const me = call.world.renter(String(call.body.email ?? ''));
    if (!me) return signInError('invalid-credentials');
    const { account } = me;
    const blockedTill = new Date(account.lockedTill).toISOString();
    if (account.lockedTill > call.now.getTime()) return signInError('account-locked', { blockedTill });
    if (!isPassword(String(call.body.password ?? ''), account.password)) {
      account.wrongTries += 1;
      if (account.wrongTries < TRIES) return signInError('invalid-credentials');
      Object.assign(account, { wrongTries: 0, lockedTill: call.now.getTime() + LOCKED_FOR });
      return signInError('account-locked', { blockedTill: new Date(account.lockedTill).toISOString() });
    }
    account.wrongTries = 0;
    if (!account.isActive) return signInError('inactive-user');
    return account.isVerified ? signIn(call, me) : signInError('unverified-user');
  },

  // Ghost mode: staff act as a renter. The link is on `/sandbox/people`.
  'POST /renter/auth/login/ghost': (call: OpenCall<TokenBody>) => {
    const secret = call.world.secretOf('ghost', call.body.token);
    const me = secret && !secret.isExpired && call.world.renterById(secret.about);
    if (!me) return signInError('invalid-credentials');
    secret.use();
    return signIn(call, me, 'staff-0042');
  },

  'POST /renter/auth/logout': ({ world, headers }) => void delete world.secrets[tokenOf(headers)],
  'POST /renter/auth/logout/ghost': ({ world, body }: OpenCall<TokenBody>) =>
    void delete world.secrets[String(body.token)],

  'POST /renter/auth/register/email': (call: OpenCall<SignUpRecord>) => {
    const { world, body, now } = call;
    const email = addressOf(body.email);
    const known = world.renter(email);
    if (known?.account.isVerified) throw new Refusal(409, 'User already exists with this email', onField('email'));
    // Signing up again after a mistyped e-mail removes the unverified account, and frees its offer code. Under another
    // name it is somebody else in the same browser.
    const earlier = body.initialEmail ? world.renter(String(body.initialEmail))?.account : undefined;
    const isCorrection = nameOf(earlier) === nameOf(body);
    const stale = [known?.account, isCorrection && earlier];
    const others = world.renters.filter(({ account }) => account.isVerified || !stale.includes(account));
    const partnerCode = redeem(others, body.partner, body.code);
    world.renters = others;

    const me = world.enrol();
    const { firstName, lastName, middleName = '' } = body;
    Object.assign(me.account, {
      email,
      firstName,
      lastName,
      middleName,
      // Signing up doesn't ask for it.
      dob: '',
      partnerCode,
      partner: body.partner ?? '',
      marketing: Boolean(body.marketing),
      password: hashPassword(String(body.password)),
    });
    if (partnerCode && body.partner?.startsWith('embed_')) give(me, 'PREM', now.getTime());
    if (isInvitedByAgent(world, email, body.inviteId)) requestLeasecard(me, now);
    joinByInvitation(me, world, body.inviteId ?? '');
    mailActivation(call, me);
    return { email };
  },

  'POST /renter/auth/activate': (call: OpenCall<TokenBody>) => {
    const secret = call.world.secretOf('activation', call.body.token);
    const me = secret && call.world.renterById(secret.about);
    if (!me) throw new Refusal(404, 'Used token is not valid.');
    if (secret.isExpired) throw new Refusal(409, 'This verification link has expired.');
    secret.use();
    me.account.isVerified = true;
    return signIn(call, me);
  },

  'POST /renter/user/resend-activation': (call: OpenCall<EmailBody>) => {
    const me = call.world.renter(String(call.body.email ?? ''));
    if (me && !me.account.isVerified) mailActivation(call, me);
  },

  'POST /renter/auth/request-password-reset': ({ world, body }: OpenCall<EmailBody>) => {
    const me = world.renter(addressOf(body.email));
    if (!me) return;
    const token = world.secret('reset', me.account.id, 60 * MINUTE);
    world.mail({
      to: me.account.email,
      subject: 'Reset your password',
      text: 'Somebody, most likely you, asked for a new password. This link works once, for an hour.',
      button: 'Choose a new password',
      link: `/auth/reset-password?${new URLSearchParams({ token })}`,
    });
  },

  'POST /renter/auth/confirm-password-reset': ({ world, body }: OpenCall<PasswordReset>) => {
    const secret = world.secretOf('reset', body.token);
    const me = secret && !secret.isExpired && world.renterById(secret.about);
    if (!me) throw new Refusal(410, 'This link has expired. Please ask for a new one.');
    secret.use();
    // Following the e-mailed link proves ownership of the e-mail address.
    const password = hashPassword(String(body.password));
    Object.assign(me.account, { password, isVerified: true, wrongTries: 0, lockedTill: 0 });
    // A new password revokes the other sessions.
    for (const [token, { kind, about }] of Object.entries(world.secrets)) {
      if (kind === 'session' && about === me.account.id) delete world.secrets[token];
    }
  },

  'POST /renter/user/check-email-availability': ({ world, body }: OpenCall<EmailBody>) => ({
    isAvailable: !world.renter(addressOf(body.email)),
  }),

  'GET /user/invite-details': ({ world, query }) => {
    const secret = world.secretOf(`invite-${query.inviteType}`, query.inviteId);
    if (!secret) throw new Refusal(404, 'We could not find this invitation.');
    return { email: secret.about };
  },
};

/** The request's bearer token, or an empty string. */
const tokenOf = (headers: Call['headers']) => String(headers.authorization ?? '').replace(/^Bearer /, '');

export const routes: Routes = {
  'GET /user': ({ me }) => recordOf(me.account),
  'PUT /user': ({ me, body, world }: Call<AccountChanges>) => {
    const changes = Object.entries(body).filter(([key]) => key !== 'id' && FIELDS.some((name) => name === key));
    const taken = 'email' in body ? world.renter(addressOf(body.email)) : me;
    if (taken && taken !== me) throw new Refusal(409, 'User already exists with this email', onField('email'));
    const before = checkedDetailsOf(me.account);
    Object.assign(me.account, Object.fromEntries(changes));
    if (checkedDetailsOf(me.account) !== before) expireCreditCheck(me);
    return recordOf(me.account);
  },
  'GET /user/validate-phone': ({ query }) => {
    const number = query.number.replace(/[\s()-]/g, '').replace(/^(0044|0)/, '+44');
    if (!/^\+44[1-9]\d{8,9}$/.test(number)) throw new Refusal(409, 'This phone number is not valid.', onField('phone'));
    return { phone: { number, type: number.startsWith('+447') ? 'mobile' : 'landline', countryCode: 'GB' } };
  },
  'GET /user/adverse-credit-details': ({ me }) => me.account.adverseCredit,
  'POST /user/adverse-credit-details': ({ me, body }: Call<AdverseCredit>) => {
    const { isAdverseCreditDetails, adverseCreditDetailsDescription = '' } = body;
    me.account.adverseCredit = { isAdverseCreditDetails, adverseCreditDetailsDescription };
  },
  'GET /invites/phone': ({ me }) => ({ phone: me.account.phoneFromAgent }),
  'PUT /renter/user/attributes': () => undefined,
  'GET /user/system-settings/show-push-to-app': () => false,
  'GET /user/system-settings/public-leasecard-enabled': () => true,
  'POST /renter/user/rate-this-app/done': ({ me, body }: Call<ReviewDone>) => void (me.account.ratedAt = body.dateTime),
};
