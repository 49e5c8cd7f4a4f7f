import { extractError } from '@/core/api/failures';
import { setToken, unsetToken } from '@/core/api/http';
import { forgetRequests } from '@/core/api/perRenter';
import { isDuplicate } from '@/core/api/requests';
import { history } from '@/core/navigation/history';
import { connectHistory } from '@/core/navigation/router';
import { postReCategorisationStatus } from '@/features/budget-tracker/api';
import { declineInviteFetch, fetchRefundDeposit } from '@/features/deposit-free/api';
import { acceptPermission, declinePermission } from '@/features/partners/api';
import { postSubscriptionUpgradeApi } from '@/features/plans/checkout';
import { createReference, updateReferee } from '@/features/references/api';
import { confirmReference } from '@/features/references/referee/api';
import { tokenError } from '@/features/references/referee/texts';
import { addAddress } from '@/state/shared/addresses/api';
import { formatAddress } from '@/state/shared/addresses/format';
import { sendAsyncPublicToken, sendPublicToken } from '@/state/shared/banks/api';
import { inviteGuarantor } from '@/state/shared/connections/api';
import { Rent, Savings } from '@/state/shared/evidence/api';
import { Income } from '@/state/shared/income/api';
import { postKestrumCredit } from '@/state/shared/kestrum/api';
import { deleteMoveInAddress, submitMoveIn } from '@/state/shared/moving/api';
import { accept, verifyDocs } from '@/state/shared/rightToRent/api';
import { stopTracking } from '@/state/shared/tracking/api';
import { createTracking } from '@/state/shared/tracking/legacy';
import { postSubmitSessionApi } from '@/state/shared/tracking/sessionApi';
import { inStore } from '@/ui/testing/inStore';
import { newId } from '../../sandbox/api.ts';
import type { Me } from '../../sandbox/api.ts';
import { productsFor } from '../../sandbox/subscriptions.ts';
import { transactionsUntil } from '../../sandbox/transactions.ts';
import type { World } from '../../sandbox/world.ts';
import { arrange } from './sample.ts';
import { fetchFrom } from './sandboxFetch.ts';

const referee = { firstName: 'Ada', lastName: 'Marsh', email: 'ada@acme.test', phoneNumber: '07700900123' };
const house = formatAddress({ houseNumber: '1', street: 'Mill Lane', postCode: 'BS6 5QA' });

type Write = {
  as?: string;
  /** Brings the account into the state that the write needs. */
  prepare?: (me: Me, world: World) => unknown;
  write: (me: Me) => Promise<unknown>;
};

const RENTER = 'finished@renter.test';

/** What becomes of a request. Without a status, no response comes. */
type Fate = { arrives: boolean; status?: number };
const LOST: Fate = { arrives: true };

const fail = ({ status }: Partial<Fate> = {}) => {
  if (!status) throw new TypeError('Network request failed');
  return Response.json({ success: false, error: { status } }, { status });
};

// The answer removes it from the reference.
let refereeToken = '';

const file = (world: World) => (world.files.f1 = { id: 'f1', name: 'a.pdf' } as never);

/** Each write that must not be repeated. */
const writes: Record<string, Write> = {
  'a saving': { write: () => Savings.create({ name: 'Fund', type: 'OTHER' }) },
  'a rent': { write: () => Rent.create({ name: 'Flat', payee: 'Marlow' }) },
  'an income': { write: () => Income.createEmployment({ source: 'RETIRED', name: 'Pension' }) },
  'an address': { write: () => addAddress({ ...house, startDate: '2021-03-01T00:00:00.000Z' }) },
  'a reference': { write: () => createReference('employer', { id: null, referee, companyName: 'Acme' }) },
  'a repeated request for a reference': {
    write: ({ references }) =>
      createReference('employer', { id: references.employer[0].id, referee, companyName: 'Acme' }),
  },
  'another referee': { write: ({ references }) => updateReferee('employer', references.employer[0].id, referee) },
  'a referee’s answer': {
    prepare: ({ account, references }, world) => {
      refereeToken = world.secret('employer', account.id, 60_000);
      const pending = { step: 'REFEREE', status: 'PENDING' };
      Object.assign(references.employer[0], { token: refereeToken, history: [pending] });
    },
    write: ({ references }) => {
      const answer = { isApproved: true, additionalInfo: '', documents: [], token: refereeToken };
      return confirmReference('employer', references.employer[0].id, answer);
    },
  },
  'bank evidence': {
    prepare: (me) => (me.savings[0].automaticVerificationItems = []),
    write: (me) => Savings.submitTransactions(me.savings[0].id, { connectionId: me.banks[0].id }),
  },
  'a document that is picked again': {
    write: (me) => Savings.submitDocument(me.savings[0].id, { docRefId: newId() }, { name: 'a.pdf', size: 1 }),
  },
  'a submission': {
    prepare: (me) => Object.assign(me.savings[0], { submittedAt: undefined, status: undefined }),
    write: (me) => Savings.submitById(me.savings[0].id),
  },
  'an income’s submission': {
    prepare: (me) => Object.assign(me.income.items[0], { submittedAt: undefined, status: undefined }),
    write: (me) => Income.submitById(me.income.items[0].id),
  },
  'a move': {
    prepare: ({ moving }) =>
      Object.assign(moving, { address: { ...house, id: 'a' }, whyJoined: { moveInDate: '2026-07-01' } }),
    write: submitMoveIn,
  },
  'a bank link': { write: () => sendAsyncPublicToken('public-harbour-1') },
  'a bank link in one request': { write: () => sendPublicToken('public-harbour-1') },
  'a guarantor': { write: () => inviteGuarantor({ email: 'new@guarantor.test', firstName: 'Gus' }) },
  'a credit agreement': {
    as: 'premium@renter.test',
    prepare: ({ kestrum }) => Object.assign(kestrum, { activatedAt: 0 }),
    write: ({ addresses }) => postKestrumCredit({ addressId: addresses[0].id }),
  },
  'a plan that a known card pays': {
    write: (me) => {
      const { id, prices } = productsFor(me).find(({ code }) => code === 'PREM')!;
      return inStore().dispatch(postSubscriptionUpgradeApi('RENT_TRACKING', 'PREM', id, prices[0]));
    },
  },
  'a deposit’s refund': {
    as: 'premium@renter.test',
    write: ({ deposit }) => fetchRefundDeposit(deposit[0].id, { conditions: ['moved'] }),
  },
  'a declined deposit': { write: ({ deposit }) => declineInviteFetch(deposit[0].id) },
  'access to the right to rent': {
    prepare: ({ connections }) =>
      connections.rightToRent.push({
        id: 'r1',
        agentId: 'a1',
        isReviewed: false,
        companyName: 'Marlow',
        branchName: '',
      }),
    write: () => accept({ requestId: 'r1' }),
  },
  'right-to-rent documents': {
    prepare: ({ rightToRent }, world) => {
      file(world);
      rightToRent.check = { id: 'c1', type: 'MANUAL', metadata: { typeOfProof: 'other' } };
    },
    write: ({ account }) =>
      verifyDocs({ verificationId: 'c1', docRefIds: ['f1'], documents: [], documentsToDelete: [] }, account.id),
  },
  'an answer to the budget tracker’s offer': {
    prepare: ({ budgeting }) => (budgeting.offerId = 1),
    write: () => postReCategorisationStatus({ recategorisationId: 1, status: 'YES' }),
  },
  'a partner’s permission': {
    prepare: (me) => (me.partnerPermissions[0].permissionRequestStatus = 'REQUIRED'),
    write: ({ partnerPermissions: [{ requestId }] }) => acceptPermission({ requestId }),
  },
  'a partner’s disconnection': { write: ({ partnerPermissions: [{ requestId }] }) => declinePermission({ requestId }) },
  'the end of the tracking': { write: ({ tracking }) => stopTracking(tracking.settings[0].id) },
  'the deletion of the address to move to': {
    prepare: ({ moving }) => (moving.address = { ...house, id: 'a' }),
    write: deleteMoveInAddress,
  },
  'a tracking': {
    prepare: ({ tracking }) => (tracking.settings = []),
    write: ({ addresses, rent }) => createTracking({ addressId: addresses[0].id, rentIds: [rent.items[0].id] }),
  },
  'a guided setup': {
    prepare: (me, world) => {
      const [address] = me.addresses;
      Object.assign(me.tracking, { settings: [], hasAcceptedTerms: true });
      me.rentSetup.session = {
        id: 's1',
        state: 'REVIEW',
        addressId: address.id,
        rentAmount: 895,
        paymentFrequency: 'MONTHLY',
        paymentDate: 1,
        connectionId: me.banks[0].id,
        transactionId: transactionsUntil(world.now())[0].id,
        documentRefs: [{ documentRefId: 'f1' }],
      } as never;
      file(world);
    },
    write: () => postSubmitSessionApi({ sessionId: 's1', acceptedTnC: true }),
  },
};

beforeAll(() => connectHistory(jest.fn()));
const leave = () => history.push(`${history.location.pathname}/next`);

/** Signs in on a back end of its own. `fate` befalls the first write, and the first reads after it get no response. */
const open = ({ as = RENTER, prepare }: Partial<Write>, fate?: Fate, lostReads = 0) => {
  const { world, session } = arrange({ pattern: '/', title: '', shows: '', as });
  const me = world.renter(as) as Me;
  prepare?.(me, world);
  const signIn = () => {
    unsetToken();
    setToken((session as { token: string }).token);
  };
  signIn();
  forgetRequests();
  const seen = { arrived: 0 };
  let [tried, toLose] = [0, lostReads];
  globalThis.fetch = async (url, request) => {
    const isWrite = request?.method !== 'GET';
    const isLost = isWrite ? (tried += 1) === 1 && fate !== undefined : tried > 0 && (toLose -= 1) >= 0;
    if (isLost && isWrite && !fate?.arrives) return fail(fate);
    const response = await fetchFrom(world)(url, request);
    if (isWrite) seen.arrived += 1;
    return isLost ? fail(isWrite ? fate : undefined) : response;
  };
  return { me, seen, signIn };
};

describe.each(Object.entries(writes))('%s', (_name, one) => {
  test.each<[string, Fate, number]>([
    ['its response is lost', LOST, 0],
    ['the read-back is lost too', LOST, 1],
    ['the request is lost', { arrives: false }, 0],
    ['the back end fails before the work', { arrives: false, status: 500 }, 0],
    ['the back end fails after it', { arrives: true, status: 500 }, 1],
  ])('is made once when %s', async (_title, fate, lostReads) => {
    const { me, seen } = open(one, fate, lostReads);
    await one.write(me).catch(() => one.write(me));
    expect(seen.arrived).toBe(1);
  });

  test('is made once when a renter goes back meanwhile and asks again', async () => {
    const { me, seen } = open(one);
    // A `send` gives its outcome to the later call alone.
    const first = one.write(me).catch((failure: unknown) => isDuplicate(failure) || Promise.reject(failure));
    leave();
    await Promise.all([first, one.write(me)]);
    expect(seen.arrived).toBe(1);
  });

  test('is made once when the session expires before its response comes', async () => {
    const { me, seen, signIn } = open(one);
    const respond = globalThis.fetch;
    globalThis.fetch = async (url, request) => {
      const response = await respond(url, request);
      if (request?.method !== 'GET' && seen.arrived === 1) signIn();
      return response;
    };
    await one.write(me).catch(() => one.write(me));
    expect(seen.arrived).toBe(1);
  });
});

const saving = { name: 'Fund', type: 'OTHER' } as const;

test('a saving stays in doubt until a page shows the list, whatever else is added', async () => {
  const { me } = open({}, LOST, 1);
  await Savings.create(saving).catch(leave);
  await Savings.create({ ...saving, name: 'Other' });
  await Savings.create(saving);
  expect(me.savings.filter(({ name }) => name === saving.name)).toHaveLength(1);
});

test('what is asked for on purpose is sent, whatever failed before', async () => {
  const { seen } = open({}, LOST, 1);
  await Savings.create(saving).catch(leave);
  await Savings.getAll();
  await Savings.create(saving);
  expect(seen.arrived).toBe(2);

  for (const arrives of [true, false]) {
    const again = open({}, { arrives, status: 500 });
    const reference = again.me.references.employer[0];
    for (const email of ['a@acme.test', 'b@acme.test', 'a@acme.test'])
      await updateReferee('employer', reference.id, { ...referee, email }).catch(() => undefined);
    expect(reference.referee.email).toBe('a@acme.test');
  }
});

const answerFor = (me: Me, additionalInfo: string) =>
  confirmReference('employer', me.references.employer[0].id, {
    isApproved: true,
    additionalInfo,
    documents: [],
    token: refereeToken,
  });

test('a referee’s corrected answer doesn’t pass for the first, which has arrived', async () => {
  const { me, seen } = open(writes['a referee’s answer'], LOST, 1);
  await answerFor(me, 'First').catch(() => undefined);
  expect(await answerFor(me, 'Corrected').catch(extractError)).toBe('This link has expired or has already been used.');
  await answerFor(me, 'First');
  expect(me.references.employer[0].answer).toMatchObject({ additionalInfo: 'First' });
  // The first and the corrected one.
  expect(seen.arrived).toBe(2);
});

test('a referee isn’t thanked for a lost answer after a colleague’s has used the link', async () => {
  const { me } = open(writes['a referee’s answer'], { arrives: false });
  await answerFor(me, 'Lost').catch(() => undefined);
  await answerFor(me, 'Theirs');
  expect(await answerFor(me, 'Lost').catch(extractError)).toBe(tokenError);
});

test('a referee whose answer is lost, and then only its response, is thanked', async () => {
  const { me } = open(writes['a referee’s answer'], { arrives: false });
  await answerFor(me, 'Mine').catch(() => undefined);
  const respond = globalThis.fetch;
  globalThis.fetch = async (url, request) => {
    const response = await respond(url, request);
    return request?.method === 'GET' ? response : fail();
  };
  expect(await answerFor(me, 'Mine')).toBe(true);
});

const makeTwice = async ({ write, ...one }: Write) => {
  const { me, seen } = open(one);
  await write(me);
  await write(me);
  return { me, seen };
};

test('after a reload, which forgets the request, a repeat still makes nothing twice', async () => {
  // The back end refuses a second tracking of the same rent.
  expect((await makeTwice(writes['a tracking'])).me.tracking.settings).toHaveLength(1);
  expect((await makeTwice(writes['a credit agreement'])).seen.arrived).toBe(1);
});
