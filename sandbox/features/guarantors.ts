/*
 * Links renters to the people who vouch for them. The entry lives in the inviting renter's own
 * list, and the guarantor's side is found by searching the renters' lists for the user's e-mail
 * address, so both sides work on one shared object. An invitation adds a pending entry and mails a
 * secret; signing up with that secret ties the entry to the new account. Accepting, viewing,
 * deleting or a sandbox control then changes the entry, and `status` works out both sides from it
 * whenever it is asked.
 */
import type { GuarantorInvitation } from '@/state/shared/connections/api';
import type { Call, Control, Controls, Me, Routes, Stage } from '../api.ts';
import { add, DAY, dayFrom, find, Refusal, remove } from '../api.ts';
import type { World } from '../world.ts';
import { status as creditStatus } from './creditCheck.ts';
import { status as incomeStatus } from './income.ts';
import { status as rentStatus } from './rent.ts';
import { isInstantDone } from './statuses.ts';

/** A guarantor of this renter, invited or confirmed. A user with the same e-mail address sees its other side. */
type Guarantor = {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  guarantorType: 'PERSON' | 'HOUSING_HAND';
  /**
   * 'DECLINED' entries stay in the renter's list but are hidden from the guarantor, because
   * `guaranteed` leaves them out.
   */
  status: 'PENDING' | 'ACCEPTED' | 'DECLINED';
  wasViewed: boolean;
  submittedAt: string;
  /** In the link of the e-mail that invited them. */
  inviteId?: string;
  /** Set by a control, in place of filling in the guarantor's own Leasecard. */
  isReferenced?: boolean;
};

/** `isInvited`: this account was opened by a guarantor's invitation. */
export const start = () => ({ list: [] as Guarantor[], isServiceAvailable: true, isInvited: false });

type Person = Pick<Guarantor, 'email' | 'firstName' | 'lastName'>;

/**
 * `more` is spread last, so it overrides the defaults: a stage can add an entry that is already
 * accepted, and `invite` can set another guarantor type. The id isn't set here; it is on the entry
 * that `add` returns.
 */
const ask = (renter: Me, { email, firstName, lastName }: Person, submittedAt: string, more: Partial<Guarantor> = {}) =>
  add(renter.guarantors.list, {
    email,
    firstName,
    lastName,
    submittedAt,
    guarantorType: 'PERSON',
    status: 'PENDING',
    wasViewed: false,
    ...more,
  });

export const finished: Stage = (me, now) => {
  const person = { email: 'chidi@okafor.test', firstName: 'Chidi', lastName: 'Okafor' };
  // `isReferenced` lets `progressOf` answer 'DONE' without an account for this address.
  ask(me, person, dayFrom(now, -9), { status: 'ACCEPTED', wasViewed: true, isReferenced: true });
};

export const guarantor: Stage = ({ account, guarantors }, now, world) => {
  guarantors.isInvited = true;
  // The `!` does nothing at run time, so both of these renters must be in the world before this
  // stage runs. The first request is left pending and the second accepted, which makes
  // `guaranteedRentersState` 'PENDING' until the first is accepted too.
  ask(world.renter('halfway@renter.test')!, account, dayFrom(now, -2));
  ask(world.renter('finished@renter.test')!, account, dayFrom(now, -30), { status: 'ACCEPTED', wasViewed: true });
};

/**
 * `link` is the very object in the renter's list, not a copy. That is why the accept and view
 * routes can write to it and have the renter see the change.
 */
type Guaranteed = { renter: Me; link: Guarantor };

/** The renters who invited this user as guarantor, each with their entry. */
export const guaranteed = (me: Me, world: World): Guaranteed[] =>
  world.renters.flatMap((renter) =>
    renter.guarantors.list
      .filter((link) => link.email === me.account.email && link.status !== 'DECLINED')
      .map((link) => ({ renter, link })),
  );

/** For a new account. Its e-mail address needn't be the one that was invited. */
export const joinByInvitation = (me: Me, world: World, inviteId: string) => {
  // Without a matching secret nothing changes, and the account goes on as an ordinary renter's.
  if (!world.secretOf('invite-GUARANTOR', inviteId)) return;
  me.guarantors.isInvited = true;
  // The renter may have deleted the entry after the mail went out. Then `link` is undefined, and
  // `isInvited` is the one thing that this call sets.
  const link = world.renters.flatMap(({ guarantors }) => guarantors.list).find((one) => one.inviteId === inviteId);
  // `guaranteed` and `userOf` match by e-mail address, so the entry must take over the address of
  // the new account or neither side would find the other. An entry that has been answered keeps
  // its address.
  if (link?.status === 'PENDING') link.email = me.account.email;
};

const nameOf = ({ account: { firstName, middleName, lastName, email } }: Me) => ({
  firstName,
  middleName,
  lastName,
  email,
});

/**
 * Undefined as long as nobody has an account with the guarantor's address.
 */
const userOf = (world: World, { email }: Guarantor) => world.renters.find(({ account }) => account.email === email);

/** Reads the three sections one by one: `world.status` would never end for two users who guarantee each other. */
const hasFinishedFile = (user: Me, now: Date) =>
  isInstantDone({
    ...incomeStatus(user, now).rentAndIncomeState,
    ...rentStatus(user, now).rentAndIncomeState,
    creditStatus: creditStatus(user).creditCheckState.status,
  });

const progressOf = (world: World, link: Guarantor) => {
  // A declined entry also comes out as 'PENDING' here. `guarantorsStatus` therefore checks
  // `link.status` itself before it reports 'PENDING'.
  if (link.status !== 'ACCEPTED') return 'PENDING';
  // This has to come before the account lookup, since neither kind of guarantor needs an account
  // to count as done.
  if (link.isReferenced || link.guarantorType === 'HOUSING_HAND') return 'DONE';
  const user = userOf(world, link);
  // An accepted guarantor without an account, or with an unfinished file, is still in progress.
  return user && hasFinishedFile(user, world.now()) ? 'DONE' : 'LC_IN_PROGRESS';
};

const guarantorsStatus = ({ guarantors: { list }, connections: { agents } }: Me, world: World) => {
  const progress = list.map((link) => progressOf(world, link));
  // The furthest guarantor decides, so the order of these checks matters: with one finished and
  // one pending guarantor the section is 'DONE'. With a single declined one, `progress` is
  // ['PENDING'], but no link has that status, so the result falls through to 'REQUIRED'.
  if (progress.includes('DONE')) return 'DONE';
  if (progress.includes('LC_IN_PROGRESS')) return 'LC_IN_PROGRESS';
  if (list.some((link) => link.status === 'PENDING')) return 'PENDING';
  // A rejected application keeps the section, from which the renter can apply again.
  return list.length > 0 || agents.some((agent) => agent.state === 'active' && agent.guarantorRequired)
    ? 'REQUIRED'
    : 'NO';
};

/** A renter who also vouches for somebody keeps the rental profile, which their own agents require. */
const accountTypeOf = ({ guarantors, connections }: Me, renters: Guaranteed[]) => {
  const hasAgent = connections.agents.some(({ state }) => state === 'new' || state === 'active');
  // When the last request is declined or deleted, `renters` is empty and an invited account turns
  // back into a 'RENTER'.
  return guarantors.isInvited && renters.length > 0 && !hasAgent ? 'GUARANTOR' : 'RENTER';
};

export const status = (me: Me, _now: Date, world: World) => {
  // Declined requests are already left out of this list, so they can't hold the state at
  // 'PENDING'. The empty list is tested first below because `every` is true for an empty array and
  // would report 'DONE'.
  const renters = guaranteed(me, world);
  return {
    accountType: accountTypeOf(me, renters),
    guarantorsState: { status: guarantorsStatus(me, world) },
    guaranteedRentersState: {
      status: !renters.length ? 'NO' : renters.every(({ link }) => link.status === 'ACCEPTED') ? 'DONE' : 'PENDING',
    },
    guaranteedRenters: renters.map(({ renter, link: { id, wasViewed } }) => ({ id, wasViewed, user: nameOf(renter) })),
  };
};

/** A control that changes the renter's first guarantor of this type and status. */
const decision = (
  label: string,
  type: Guarantor['guarantorType'],
  from: Guarantor['status'],
  changes: Partial<Guarantor>,
): Control => {
  // The `isReferenced` test matters for `complete`, which leaves the status at 'ACCEPTED'. Without
  // it the control would keep finding the guarantor that it has just completed and would never
  // reach the next one.
  const first = (me: Me) =>
    me.guarantors.list.find((link) => link.guarantorType === type && link.status === from && !link.isReferenced);
  // `run` relies on `appliesTo` having been true: with no match, `Object.assign` would get
  // undefined as its target and throw.
  return { label, appliesTo: (me) => first(me) !== undefined, run: (me) => void Object.assign(first(me)!, changes) };
};

/**
 * For a person it takes two steps: `accept` brings an entry without an account to
 * 'LC_IN_PROGRESS', and `complete` brings it to 'DONE'. The service takes one, because
 * `progressOf` treats an accepted 'HOUSING_HAND' entry as done.
 */
export const controls = {
  accept: decision('The invited guarantor accepts', 'PERSON', 'PENDING', { status: 'ACCEPTED', wasViewed: true }),
  decline: decision('The invited guarantor declines', 'PERSON', 'PENDING', { status: 'DECLINED' }),
  complete: decision('The guarantor completes their Leasecard', 'PERSON', 'ACCEPTED', { isReferenced: true }),
  serviceApproves: decision('The guarantor service approves', 'HOUSING_HAND', 'PENDING', { status: 'ACCEPTED' }),
  serviceRejects: decision('The guarantor service rejects', 'HOUSING_HAND', 'PENDING', { status: 'DECLINED' }),
  toggleService: {
    label: 'The guarantor service stops, or resumes, taking applications',
    run: ({ guarantors }) => void (guarantors.isServiceAvailable = !guarantors.isServiceAvailable),
  },
  renterAsks: {
    label: 'Nell Archer asks this user to be her guarantor',
    // The list starts with the user, so the control is hidden from Nell herself as well as from
    // users who already have her request. Once they decline it, `guaranteed` drops it and the
    // control is offered again.
    appliesTo: (me, _now, world) =>
      [me, ...guaranteed(me, world).map(({ renter }) => renter)].every(
        ({ account }) => account.email !== 'new@renter.test',
      ),
    run: ({ account }, now, world) => void ask(world.renter('new@renter.test')!, account, now.toISOString()),
  },
} satisfies Controls;

const invite = ({ me, body, now, world }: Call<GuarantorInvitation>) => {
  const { firstName = '', lastName = '', guarantorType = 'PERSON' } = body;
  // Lower case comes first, so that a second invitation with other capitals still meets the
  // duplicate check.
  const email = body.email.toLowerCase();
  const isPerson = guarantorType === 'PERSON';
  // A declined entry doesn't block a new one, so the same address can occur more than once in the
  // list.
  if (me.guarantors.list.some((link) => link.email === email && link.status !== 'DECLINED')) {
    throw new Refusal(409, isPerson ? 'You have already invited this guarantor.' : 'You have already applied.');
  }
  const link = ask(me, { email, firstName, lastName }, now.toISOString(), { guarantorType });
  // The guarantor service gets no mail or secret. Its entry waits for one of the two service
  // controls.
  if (isPerson) {
    const inviteId = world.secret('invite-GUARANTOR', email, 14 * DAY);
    // Kept on the entry so that `joinByInvitation` can find it even if the guarantor signs up with
    // another address.
    link.inviteId = inviteId;
    world.mail({
      to: email,
      subject: `${me.account.firstName} asks you to be their guarantor`,
      text: 'A guarantor vouches for the rent. Sign up to see what that means and to answer. In this sandbox, open the link in a private window.',
      button: 'See the request',
      link: `/welcome?${new URLSearchParams({ inviteId, inviteType: 'GUARANTOR', guarantor: 'true' })}`,
    });
  }
  return { id: link.id };
};

const guarantorOf = (world: World, entry: Guarantor) => {
  // Taking these fields out of `link` keeps them out of the answer. The typed names return under
  // `guarantor` until there is an account, whose own names then replace them.
  const { firstName, lastName, inviteId: _inviteId, isReferenced: _isReferenced, ...link } = entry;
  const user = userOf(world, entry);
  return {
    ...link,
    guarantor: user ? nameOf(user) : { firstName, lastName, middleName: '', email: link.email },
    userGuarantorsState: progressOf(world, entry),
  };
};

/** The renter's agents decide what is needed; the states are the guarantor's own. */
const guaranteedOf = ({ me, world }: Call, { renter, link }: Guaranteed) => ({
  id: link.id,
  status: link.status,
  submittedAt: link.submittedAt,
  user: nameOf(renter),
  fullScreening: world.status(renter).fullReferencing,
  lcStates: {
    ...world.status(me),
    guaranteedRentersState: { status: link.status === 'ACCEPTED' ? 'DONE' : 'PENDING' },
  },
});

/** The entry with this id, as its guarantor sees it. */
const findGuaranteed = ({ me, world, id }: Call) => {
  // The search covers just the requests made to this user, so the id of a declined request or of
  // somebody else's ends in the 404.
  const found = guaranteed(me, world).find(({ link }) => link.id === id);
  if (!found) throw new Refusal(404, 'We could not find this renter.');
  return found;
};

/**
 * The `outcome` routes answer the renter who asks for a guarantor, the `income` routes the
 * guarantor who was asked. Accepting goes through `findGuaranteed`, so a declined request can't be
 * accepted later.
 */
export const routes: Routes = {
  'POST /guarantors': invite,
  'GET /guarantors/outcome': ({ me, world }) => me.guarantors.list.map((link) => guarantorOf(world, link)),
  'GET /guarantors/outcome/:id': ({ me, world, id }) => guarantorOf(world, find(me.guarantors.list, id)),
  'GET /guarantors/income': (call) => guaranteed(call.me, call.world).map((one) => guaranteedOf(call, one)),
  'GET /guarantors/income/:id': (call) => guaranteedOf(call, findGuaranteed(call)),
  'PUT /guarantors/:id/accept': (call) =>
    void Object.assign(findGuaranteed(call).link, { status: 'ACCEPTED', wasViewed: true }),
  'PUT /guarantors/:id/view': (call) => void (findGuaranteed(call).link.wasViewed = true),
  // Either side can end it.
  'DELETE /guarantors/:id': (call) => {
    // The user's own list is tried first. If the id isn't there, `findGuaranteed` supplies the
    // renter whose list holds it, or refuses with a 404 before anything is removed. Either way the
    // entry is gone for both sides.
    const isOwn = call.me.guarantors.list.some(({ id }) => id === call.id);
    remove((isOwn ? call.me : findGuaranteed(call).renter).guarantors.list, call.id);
  },
  'GET /guarantors/has-connections': ({ me, world }) => ({ result: guaranteed(me, world).length > 0 }),
  'GET /user/guarantor-request/housing-hand-available': ({ me }) => ({
    housingHandAvailable: me.guarantors.isServiceAvailable,
  }),
};
