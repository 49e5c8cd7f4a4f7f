import type { ConnectionAnswer, GuarantorInvitation } from '@/state/shared/connections/api';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { dayFrom, daysFrom, find, newId, Refusal } from '../api.ts';
import type { World } from '../world.ts';

/** A letting agent who may see the renter's Leasecard, or would like to. */
type Agent = {
  id: string;
  state: 'new' | 'active' | 'declined' | 'deleted';
  agentName: { firstName: string; lastName: string };
  agentEmail: string;
  companyName: string;
  companyStatus: 'ACTIVE' | 'INACTIVE';
  branch: { name: string; address: string; phone: string };
  invitedAt: string;
  acceptanceDate: string;
  fullReferencing: boolean;
  guarantorRequired: boolean;
  /** The renter has seen this agent's requirements. */
  isRequirementSeen: boolean;
  idVerification: boolean;
  rightToRent: boolean;
};

/** A guarantor of this renter, invited or confirmed. */
type Guarantor = {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  guarantorType: 'PERSON' | 'HOUSING_HAND';
  status: 'PENDING' | 'ACCEPTED' | 'DECLINED';
  wasViewed: boolean;
  submittedAt: string;
};

type Request = { id: string; isReviewed: boolean; companyName: string };

/** A partner firm that would like to see the renter's Leasecard. */
type Partner = {
  requestId: string;
  permissionRequestStatus: 'ACCEPTED' | 'DECLINED' | 'REQUIRED' | 'STOPPED';
  partnerId: string;
  partnerName: string;
  createdAt: string;
  updatedAt: string;
};

type Connections = {
  agents: Agent[];
  guarantors: Guarantor[];
  partners: Partner[];
  rightToRent: Request[];
};

export const start = (): Connections => ({
  agents: [],
  guarantors: [],
  partners: [],
  rightToRent: [],
});

const agent = (now: Date, more: Partial<Agent>): Agent => ({
  id: newId(),
  state: 'active',
  agentName: { firstName: 'Priya', lastName: 'Marlow' },
  agentEmail: 'priya@marlow-lettings.test',
  companyName: 'Marlow Lettings',
  companyStatus: 'ACTIVE',
  branch: { name: 'Clifton', address: '12 Princess Victoria Street, Bristol', phone: '+441174960111' },
  invitedAt: daysFrom(now, -1),
  acceptanceDate: daysFrom(now, -1),
  fullReferencing: false,
  guarantorRequired: false,
  isRequirementSeen: false,
  idVerification: false,
  rightToRent: false,
  ...more,
});

export const halfway: Stage = ({ connections }, now) => {
  connections.agents.push(agent(now, { state: 'new' }));
};

export const finished: Stage = ({ connections }) => {
  for (const one of connections.agents) one.state = 'active';
};

export const guarantor: Stage = ({ account }, now, world) => {
  const renter = world.renter('halfway@renter.test');
  renter?.connections.guarantors.push({
    id: newId(),
    email: account.email,
    firstName: account.firstName,
    lastName: account.lastName,
    guarantorType: 'PERSON',
    status: 'PENDING',
    wasViewed: false,
    submittedAt: dayFrom(now, -2),
  });
};

export const controls = {
  agentRequestsLeasecard: {
    label: 'A letting agent asks for the Leasecard',
    run: ({ connections }, now) => void connections.agents.push(agent(now, { state: 'new' })),
  },
  agentRequiresGuarantor: {
    label: 'A letting agent wants a guarantor',
    run: ({ connections }, now) => void connections.agents.push(agent(now, { guarantorRequired: true })),
  },
  agentRequiresFullReferences: {
    label: 'A letting agent wants full references',
    run: ({ connections }, now) => void connections.agents.push(agent(now, { fullReferencing: true })),
  },
  agentRequestsRightToRent: {
    label: 'A letting agent asks for the right to rent',
    run: ({ connections }) =>
      void connections.rightToRent.push({ id: newId(), isReviewed: false, companyName: 'Marlow Lettings' }),
  },
  partnerRequestsPermission: {
    label: 'A partner asks for permission',
    run: ({ connections }, now) =>
      void connections.partners.push({
        requestId: newId(),
        permissionRequestStatus: 'REQUIRED',
        partnerId: 'nestwell',
        partnerName: 'Nestwell',
        createdAt: now.toISOString(),
        updatedAt: now.toISOString(),
      }),
  },
} satisfies Controls;

const partnerOf = ({ me }: Call, wanted: (partner: Partner) => boolean) => {
  const partner = me.connections.partners.find(wanted);
  if (!partner) throw new Refusal(404, 'We could not find this request.');
  return partner;
};

const answerPartner = (status: Partner['permissionRequestStatus']) => (call: Call<{ requestId: string }>) =>
  void Object.assign(
    partnerOf(call, ({ requestId }) => requestId === call.body.requestId),
    { permissionRequestStatus: status, updatedAt: call.now.toISOString() },
  );

/** The renters who invited this user as guarantor, each with their entry. */
const guaranteed = (me: Me, world: World) =>
  world.renters.flatMap((renter) =>
    renter.connections.guarantors.flatMap((link) => (link.email === me.account.email ? [{ renter, link }] : [])),
  );

const nameOf = ({ account: { firstName, middleName, lastName, email } }: Me) => ({
  firstName,
  middleName,
  lastName,
  email,
});

const activeOf = (me: Me) => me.connections.agents.filter(({ state }) => state === 'active');

export const status = (me: Me, _now: Date, world: World) => {
  const renters = guaranteed(me, world);
  const agents = activeOf(me);
  const needsGuarantor = agents.some(({ guarantorRequired }) => guarantorRequired);
  const { guarantors, rightToRent } = me.connections;
  const isAccepted = guarantors.some((one) => one.status === 'ACCEPTED');
  const guarantorsStatus = isAccepted ? 'DONE' : guarantors.length ? 'PENDING' : needsGuarantor ? 'REQUIRED' : 'NO';
  return {
    accountType: renters.length ? 'GUARANTOR' : 'RENTER',
    fullReferencing: agents.some(({ fullReferencing }) => fullReferencing),
    guarantorsState: { status: guarantorsStatus },
    guaranteedRentersState: {
      status: !renters.length ? 'NO' : renters.every(({ link }) => link.status === 'ACCEPTED') ? 'DONE' : 'PENDING',
    },
    guaranteedRenters: renters.map(({ renter, link: { id, wasViewed } }) => ({ id, wasViewed, user: nameOf(renter) })),
    guarantorRequests: agents
      .filter(({ guarantorRequired, isRequirementSeen }) => guarantorRequired && !isRequirementSeen)
      .map(({ id, companyName, branch, agentName }) => ({
        id,
        connection: { id, companyName, branch, agentName },
      })),
    rightToRentPendingRequests: rightToRent,
    pendingConnections: me.connections.agents.filter(({ state }) => state === 'new').length,
  };
};

/** The entry with this id, whether the caller is the guarantor or the guaranteed renter. */
const linkOf = ({ me, world, id }: Call) => {
  const renter = [me, ...guaranteed(me, world).map((one) => one.renter)].find((one) =>
    one.connections.guarantors.some((link) => link.id === id),
  );
  if (!renter) throw new Refusal(404, 'We could not find this guarantor.');
  return { renter, link: find(renter.connections.guarantors, id) };
};

const guarantorOf = (world: World, { firstName, lastName, ...link }: Guarantor) => {
  const account = world.renters.find((one) => one.account.email === link.email);
  const isDone = account && world.status(account).rentAndIncomeState.incomeStatus === 'DONE';
  return {
    ...link,
    guarantor: account ? nameOf(account) : { firstName, lastName, middleName: '', email: link.email },
    userGuarantorsState: isDone ? 'DONE' : account ? 'LC_IN_PROGRESS' : 'PENDING',
  };
};

const guaranteedOf = (world: World, { renter, link }: { renter: Me; link: Guarantor }) => ({
  id: link.id,
  status: link.status,
  submittedAt: link.submittedAt,
  user: nameOf(renter),
  fullScreening: false,
  lcStates: world.status(renter),
});

const set =
  (state: Agent['state']) =>
  ({ me, body, now }: Call<{ id: string }>) =>
    void Object.assign(find(me.connections.agents, body.id), { state, acceptanceDate: now.toISOString() });

export const routes: Routes = {
  'GET /connections': ({ me, world }) => ({
    active: activeOf(me),
    new: me.connections.agents.filter(({ state }) => state === 'new'),
    leasecardStatus: world.status(me),
  }),
  'GET /connections/deleted': ({ me }) => ({
    deleted: me.connections.agents.filter(({ state }) => state === 'deleted'),
  }),
  'POST /connections/connection': (call: Call<ConnectionAnswer>) =>
    set(call.body.status === 'ACCEPT' ? 'active' : 'declined')(call),
  'POST /connections/stop-connection': set('deleted'),
  'POST /connections/restore-connection': set('active'),
  'POST /connections/send-renter-invite': ({ body }) => body,
  'GET /connections/global-status': ({ me, world }) => {
    const { guarantorsState, guaranteedRentersState } = world.status(me);
    return {
      leasecardConnections: { status: activeOf(me).length ? 'DONE' : 'NO' },
      housemates: {},
      guarantors: { ...guarantorsState, count: me.connections.guarantors.length },
      guaranteedRenters: { ...guaranteedRentersState, count: guaranteed(me, world).length },
    };
  },
  'GET /connections/is-linked-with-diz': () => ({ isLinked: false }),
  'POST /connections/referred-by': () => undefined,

  'POST /guarantors': ({ me, body, now, world }: Call<GuarantorInvitation>) => {
    const { email, firstName = '', lastName = '', guarantorType } = body;
    const id = newId();
    const submittedAt = now.toISOString();
    const state = { id, guarantorType, submittedAt, status: 'PENDING' as const, wasViewed: false };
    me.connections.guarantors.push({ ...state, email, firstName, lastName });
    if (guarantorType === 'PERSON') {
      const inviteId = world.secret('invite', email, 14 * 24 * 3_600_000);
      world.mail({
        to: email,
        subject: `${me.account.firstName} asks you to be their guarantor`,
        text: 'A guarantor vouches for the rent. Sign up to see what that means and to answer.',
        button: 'See the request',
        link: `/welcome?${new URLSearchParams({ inviteId, inviteType: 'GUARANTOR', guarantor: 'true' })}`,
      });
    }
    return { id };
  },
  'GET /guarantors/outcome': ({ me, world }) => me.connections.guarantors.map((link) => guarantorOf(world, link)),
  'GET /guarantors/outcome/:id': ({ me, world, id }) => guarantorOf(world, find(me.connections.guarantors, id)),
  'GET /guarantors/income': ({ me, world }) => guaranteed(me, world).map((one) => guaranteedOf(world, one)),
  'GET /guarantors/income/:id': (call) => guaranteedOf(call.world, linkOf(call)),
  'PUT /guarantors/:id/accept': (call) => void (linkOf(call).link.status = 'ACCEPTED'),
  'PUT /guarantors/:id/view': (call) => void (linkOf(call).link.wasViewed = true),
  'DELETE /guarantors/:id': (call) => {
    const { renter, link } = linkOf(call);
    renter.connections.guarantors = renter.connections.guarantors.filter((one) => one !== link);
  },
  'GET /guarantors/has-connections': ({ me, world }) => ({ result: guaranteed(me, world).length > 0 }),
  'GET /user/guarantor-request/housing-hand-available': () => ({ housingHandAvailable: true }),
  'POST /user/guarantor-request/:id/review': ({ me, id }) =>
    void (find(me.connections.agents, id).isRequirementSeen = true),

  'POST /renter/right-to-rent-request/:id/review': ({ me, id }) =>
    void (find(me.connections.rightToRent, id).isReviewed = true),

  'GET /renter/partner/get-partners-requests-list': ({ me }) => me.connections.partners,
  'POST /renter/partner/accept-partner-request': answerPartner('ACCEPTED'),
  'POST /renter/partner/decline-partner-request': answerPartner('DECLINED'),
  'GET /renter/partner/get-permission-details': (call) => {
    const partner = partnerOf(call, ({ partnerId }) => partnerId === call.query.partnerId);
    return { ...partner, permissionAcceptedDate: partner.updatedAt };
  },
};
