import type { Employment, ExclusiveType, NewReference, Reference, Tenancy } from '@/features/references/api';
import type { Kind } from '@/features/references/kind';
import type { Answer, Refusal as RefusalBody, Signed } from '@/features/references/referee/api';
import type { Referee, ReferenceHistoryEntry } from '@/state/types/referenceRecords';
import type { Call, Control, Controls, Me, OpenCall, OpenRoutes, Routes, Stage } from '../api.ts';
import { add, DAY, daysFrom, find, Refusal, remove } from '../api.ts';
import type { World } from '../world.ts';

type Entry = ReferenceHistoryEntry;
type Stored = Reference & {
  id: string;
  referee: Referee;
  history: Entry[];
  addressId?: string;
  /** The only link that still works. */
  token?: string;
  answer?: object;
  /** Why the referee gives no reference. */
  refusal?: RefusalBody;
};
type State = Record<Kind, Stored[]> & { exclusiveType?: ExclusiveType['type']; hasNotRented?: boolean };
type Context = { me: Me; world: World; now: Date };

const KINDS: Kind[] = ['employer', 'landlord'];
const LINK_LIFETIME = 28 * DAY;

export const start = (): State => ({ employer: [], landlord: [] });

// The history is the state: everything else is derived from it.

/** Our team's corrections don't move a reference on. */
const currentOf = ({ history }: Stored) => history.findLast(({ step }) => step !== 'HISTORY')!;

const isAt = (step: Entry['step'], status: Entry['status']) => (reference: Stored) =>
  currentOf(reference).step === step && currentOf(reference).status === status;
const isAwaited = isAt('REFEREE', 'PENDING');
const isInReview = isAt('VERIFICATION', 'PENDING');

const record = (reference: Stored, now: Date, entry: Omit<Entry, 'date'>) =>
  void reference.history.push({ ...entry, date: now.toISOString() });

/** Ends the step that is pending. */
const settle = (reference: Stored, now: Date, status: Entry['status'], data?: Entry['data']) => {
  const entry = currentOf(reference);
  reference.history.splice(reference.history.indexOf(entry), 1);
  record(reference, now, { step: entry.step, status, data: { ...entry.data, ...data } });
  reference.token = undefined;
};

const receive = (reference: Stored, now: Date, answer: object) => {
  reference.answer = answer;
  settle(reference, now, 'ACCEPTED');
  record(reference, now, { step: 'VERIFICATION', status: 'PENDING' });
};

const invite = (kind: Kind, reference: Stored, { me: { account }, world }: Context) => {
  if (!reference.token || world.secretOf(kind, reference.token)?.isExpired)
    reference.token = world.secret(kind, account.id, LINK_LIFETIME);
  world.mail({
    to: reference.referee.email,
    subject: `${account.firstName} ${account.lastName} has asked you for a reference`,
    text: `Hello ${reference.referee.firstName}, ${account.firstName} is applying to rent a home and has named you as their ${kind}. The form takes about three minutes, and you don't need an account.`,
    button: 'Give a reference',
    link: `/references/${kind}-submit/${reference.token}`,
  });
};

/** Starts over with the referee, which ends any earlier link. */
const ask = (kind: Kind, reference: Stored, context: Context) => {
  Object.assign(reference, { token: undefined, answer: undefined, refusal: undefined });
  record(reference, context.now, { step: 'REFEREE', status: 'PENDING', data: { email: reference.referee.email } });
  invite(kind, reference, context);
};

const OVERALL: Record<string, string> = {
  'REFEREE PENDING': 'REQUESTED',
  'REFEREE DECLINED': 'DENIED',
  'VERIFICATION PENDING': 'APPROVED',
  'VERIFICATION ACCEPTED': 'VERIFIED',
  'VERIFICATION DECLINED': 'NOT_VERIFIED',
};

const shown = (reference: Stored): Reference => {
  const { history, token: _token, answer: _answer, refusal: _refusal, ...fields } = reference;
  const { step, status, date } = currentOf(reference);
  return { ...fields, status: OVERALL[`${step} ${status}`], requestedAt: history[0].date, updatedAt: date };
};

const listed = (reference: Stored): Reference => {
  const { step, status, data } = currentOf(reference);
  return { ...shown(reference), currentStep: step, status, withVerificationMessage: Boolean(data?.message) };
};

const freeAddresses = ({ addresses, references }: Me) =>
  addresses.filter(({ id }) => !references.landlord.some(({ addressId }) => addressId === id));

const create = (kind: Kind, call: Call<NewReference>) => {
  const { me, now } = call;
  const { id, ...fields } = call.body;
  if (!fields.referee?.email) throw new Refusal(400, 'A referee is needed.', { errors: [{ path: 'referee.email' }] });
  const address = kind === 'landlord' && !id ? { ...find(freeAddresses(me), fields.addressId ?? '') } : undefined;
  const list = me.references[kind];
  const reference = id
    ? Object.assign(find(list, id), { contractLength: undefined }, fields)
    : add(list, { ...fields, address, history: [] });
  me.references[kind === 'employer' ? 'exclusiveType' : 'hasNotRented'] = undefined;
  record(reference, now, { step: 'USER', status: 'ACCEPTED' });
  ask(kind, reference, call);
  return shown(reference);
};

const changeDetails = (kind: Kind) => (call: Call<Employment | Tenancy>) => {
  const reference = Object.assign(find(call.me.references[kind], call.id), call.body);
  record(reference, call.now, { step: 'USER', status: 'ACCEPTED' });
  if (reference.answer) return record(reference, call.now, { step: 'VERIFICATION', status: 'PENDING' });
  // A referee who is about to answer keeps their link.
  if (!reference.token) return ask(kind, reference, call);
  return record(reference, call.now, { step: 'REFEREE', status: 'PENDING', data: { email: reference.referee.email } });
};

const routesOf = (kind: Kind): Routes => {
  const own = ({ me, id }: Call) => find(me.references[kind], id);
  return {
    [`GET /${kind}-reference`]: ({ me }) => me.references[kind].map(listed),
    [`POST /${kind}-reference`]: (call: Call<NewReference>) => create(kind, call),
    [`GET /${kind}-reference/:id`]: (call) => shown(own(call)),
    [`GET /${kind}-reference/:id/info`]: (call) => own(call).history,
    [`DELETE /${kind}-reference/:id`]: ({ me, id }) => remove(me.references[kind], id),
    [`POST /${kind}-reference/:id/notify`]: (call) => {
      if (!isAwaited(own(call))) throw new Refusal(409, 'Your referee has already answered.');
      invite(kind, own(call), call);
    },
    [`PUT /${kind}-reference/:id/${kind}`]: (call: Call<Referee>) =>
      ask(kind, Object.assign(own(call), { referee: call.body }), call),
  };
};

export const routes: Routes = {
  'GET /landlord-reference/free-addresses': ({ me }) => freeAddresses(me),
  'POST /landlord-reference/not-rent': ({ me }) => void (me.references.hasNotRented = true),
  'POST /employer-reference/exclusive-type': ({ me, body }: Call<ExclusiveType>) =>
    void (me.references.exclusiveType = body.type),
  'PUT /employer-reference/:id/employee': changeDetails('employer'),
  'PUT /landlord-reference/:id/renter': changeDetails('landlord'),
  ...routesOf('employer'),
  ...routesOf('landlord'),
};

const byToken = (kind: Kind, world: World, token: string, id?: string) => {
  const secret = world.secretOf(kind, token);
  const me = secret && !secret.isExpired ? world.renterById(secret.about) : undefined;
  const reference = me?.references[kind].find((one) => one.token === token && (!id || one.id === id));
  if (!me || !reference) throw new Refusal(404, 'This link has expired or has already been used.');
  return { me, reference };
};

const openRoutesOf = (kind: Kind): OpenRoutes => ({
  [`GET /${kind}-reference/by-token/:token`]: ({ world, params }) => {
    const { me, reference } = byToken(kind, world, params.token);
    const { firstName, middleName, lastName } = me.account;
    const { id, companyName, address } = reference;
    return { id, companyName, address, user: { firstName, middleName, lastName } };
  },
  [`POST /${kind}-reference/:id/confirm`]: ({ world, id, now, body }: OpenCall<Signed<Answer>>) => {
    const { token, ...answer } = body;
    const { reference } = byToken(kind, world, token, id);
    if (!answer.documents.every((file) => Object.hasOwn(world.files, file)))
      throw new Refusal(400, 'A document was not uploaded.', { errors: [{ path: 'documents' }] });
    receive(reference, now, answer);
  },
  [`POST /${kind}-reference/:id/reject`]: ({ world, id, now, body }: OpenCall<Signed<RefusalBody>>) => {
    const { token, ...refusal } = body;
    const { reference } = byToken(kind, world, token, id);
    settle(Object.assign(reference, { refusal }), now, 'DECLINED');
  },
});

export const open: OpenRoutes = { ...openRoutesOf('employer'), ...openRoutesOf('landlord') };

const sectionOf = (references: Stored[]) => {
  if (references.length === 0) return 'NO';
  if (references.some((reference) => currentOf(reference).status === 'DECLINED')) return 'FAIL';
  return references.some(isAt('VERIFICATION', 'ACCEPTED')) ? 'DONE' : 'PENDING';
};

export const status = ({ references: { employer, landlord, exclusiveType, hasNotRented } }: Me) => ({
  employerReferenceState: { status: exclusiveType ?? sectionOf(employer) },
  landlordReferenceState: { status: hasNotRented ? 'NOT_RENT' : sectionOf(landlord) },
});

const control = (label: string, applies: (one: Stored) => boolean, act: (one: Stored, now: Date) => void): Control => {
  const matching = (me: Me) => KINDS.flatMap((kind) => me.references[kind]).filter(applies);
  return {
    label,
    appliesTo: (me) => matching(me).length > 0,
    run: (me, now) => {
      for (const reference of matching(me)) act(reference, now);
    },
  };
};

const decline = (what: string, declineType: NonNullable<Entry['data']>['declineType'], message: string) =>
  control(`Our team declines the received references: ${what}`, isInReview, (one, now) =>
    settle(one, now, 'DECLINED', { declineType, message }),
  );

export const controls = {
  answer: control('The referees give their references', isAwaited, (one, now) => receive(one, now, {})),
  refuse: control('The referees refuse', isAwaited, (one, now) => settle(one, now, 'DECLINED')),
  verify: control('Our team verifies the received references', isInReview, (one, now) => settle(one, now, 'ACCEPTED')),
  correct: control('Our team corrects the received references', isInReview, (one, now) =>
    record(one, now, {
      step: 'HISTORY',
      status: 'ACCEPTED',
      data: { reasonForEdit: 'We have corrected the start date to match your referee’s answer.' },
    }),
  ),
  decline: control('Our team declines the received references without a reason', isInReview, (one, now) =>
    settle(one, now, 'DECLINED'),
  ),
  declineDetails: decline('wrong details', 'USER', 'The amount you gave differs from your referee’s. Please check it.'),
  declineReferee: decline('unsuitable referee', 'REFEREE', 'We could not confirm your referee. Please name another.'),
  declineBoth: decline('both', 'BOTH', 'We could confirm neither your details nor your referee. Please update both.'),
} satisfies Controls;

const verified = (referee: Referee, now: Date): Pick<Stored, 'referee' | 'history' | 'answer'> => ({
  referee,
  answer: {},
  history: [
    { step: 'USER', status: 'ACCEPTED', date: daysFrom(now, -20) },
    { step: 'REFEREE', status: 'ACCEPTED', date: daysFrom(now, -18), data: { email: referee.email } },
    { step: 'VERIFICATION', status: 'ACCEPTED', date: daysFrom(now, -17) },
  ],
});

const person = (firstName: string, lastName: string, domain: string, jobTitle?: string): Referee => ({
  firstName,
  lastName,
  jobTitle,
  email: `${firstName.toLowerCase()}@${domain}`,
  phoneNumber: '07700900123',
});

export const finished: Stage = (me, now) => {
  const [{ amount, employment }] = me.income.items;
  add(me.references.employer, {
    ...verified(person('Priya', 'Holloway', 'holloway-design.test', 'Managing director'), now),
    companyName: employment.name,
    jobTitle: employment.jobTitle,
    startDate: employment.startDate ?? undefined,
    annualSalary: amount ?? 0,
    employmentStatus: 'FULL_TIME',
    employmentType: 'PERMANENT',
    paymentFrequency: 'MONTHLY',
  });
  const [, previous] = me.addresses;
  add(me.references.landlord, {
    ...verified(person('Martin', 'Reeves', 'reeves-lettings.test'), now),
    addressId: previous.id,
    address: { ...previous },
    rentAmount: 875,
    paymentFrequency: 'MONTHLY',
  });
};
