import type { AgentInvite, ConnectionAnswer } from '@/state/shared/connections/api';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { add, daysFrom, find, newId, Refusal } from '../api.ts';
import { guaranteed } from './guarantors.ts';

export { pages } from '../pages/agents.ts';

/** A letting agent who may see the renter's Leasecard, or would like to. */
export type Agent = {
  id: string;
  /** `invited` by the renter, or `new` if the agent has asked. */
  state: 'invited' | 'new' | 'active' | 'declined' | 'deleted';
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

/** An agent's request for access to the right to rent. The app isn't told the `agentId`. */
type Request = { id: string; agentId: string; isReviewed: boolean; companyName: string; branchName: string };

type Connections = { agents: Agent[]; rightToRent: Request[] };

export const start = (): Connections => ({ agents: [], rightToRent: [] });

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

export const requestLeasecard = ({ connections }: Me, now: Date) =>
  void connections.agents.push(agent(now, { state: 'new' }));

export const requestRightToRent = ({ connections }: Me, { id: agentId, companyName, branch }: Agent) =>
  add(connections.rightToRent, { agentId, isReviewed: false, companyName, branchName: branch.name });

export const halfway: Stage = requestLeasecard;

const agency = (companyName: string, firstName: string, lastName: string, branch: string, address: string) => ({
  companyName,
  agentName: { firstName, lastName },
  agentEmail: `${firstName}@${companyName.replaceAll(' ', '-')}.test`.toLowerCase(),
  branch: { name: branch, address, phone: '+441174960222' },
});

export const finished: Stage = ({ connections }, now) => {
  for (const one of connections.agents) one.state = 'active';
  const former = agency('Harbourside Homes', 'Tom', 'Adeyemi', 'Southville', '48 North Street, Bristol');
  connections.agents.push(agent(now, { ...former, state: 'deleted', acceptanceDate: daysFrom(now, -200) }));
};

const activeOf = (me: Me) => me.connections.agents.filter(({ state }) => state === 'active');

const isOpen = ({ companyStatus }: Agent) => companyStatus === 'ACTIVE';

export const controls = {
  agentRequestsLeasecard: {
    label: 'A letting agent asks for the Leasecard',
    run: requestLeasecard,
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
    run: (me, now) => {
      const asking = agent(now, { rightToRent: true });
      me.connections.agents.push(asking);
      requestRightToRent(me, asking);
    },
  },
  agentRequestsEverything: {
    label: 'Another agency asks for the Leasecard, with references, a guarantor, ID and the right to rent',
    run: ({ connections }, now) => {
      const other = agency('Quill Residential', 'Owen', 'Quill', 'Redland', '7 Chandos Road, Bristol');
      const demands = { fullReferencing: true, guarantorRequired: true, idVerification: true, rightToRent: true };
      connections.agents.push(agent(now, { ...other, ...demands, state: 'new', invitedAt: now.toISOString() }));
    },
  },
  agencyCloses: {
    label: 'A connected agency closes its account',
    appliesTo: (me) => activeOf(me).some(isOpen),
    run: (me) => void (activeOf(me).find(isOpen)!.companyStatus = 'INACTIVE'),
  },
} satisfies Controls;

export const status = (me: Me) => {
  const agents = activeOf(me);
  return {
    fullReferencing: agents.some(({ fullReferencing }) => fullReferencing),
    guarantorRequests: agents
      .filter(({ guarantorRequired, isRequirementSeen }) => guarantorRequired && !isRequirementSeen)
      .map(({ id, companyName, branch, agentName }) => ({
        id,
        connection: { id, companyName, branch, agentName },
      })),
    pendingConnections: me.connections.agents.filter(({ state }) => state === 'new').length,
  };
};

const move =
  (from: Agent['state'], state: Agent['state']) =>
  ({ me, body, now }: Call<{ id: string }>) => {
    const connection = find(me.connections.agents, body.id);
    // Repeating a change is fine: its response may have been lost.
    if (connection.state === state) return;
    if (connection.state !== from) throw new Refusal(409, 'This connection has changed. Please reload the page.');
    Object.assign(connection, { state, acceptanceDate: now.toISOString() });
  };

/** An agent who needs the right to rent asks for access to it as soon as they are connected. */
const accept = (call: Call<ConnectionAnswer>) => {
  const asking = find(call.me.connections.agents, call.body.id);
  const isNew = asking.state === 'new';
  move('new', 'active')(call);
  if (isNew && asking.rightToRent) requestRightToRent(call.me, asking);
};

/** A disconnected agent no longer sees the ID documents either, unless they are proof of an active tenancy. */
const disconnect = (call: Call<{ id: string }>) => {
  move('active', 'deleted')(call);
  const { connections, rightToRent } = call.me;
  for (const request of connections.rightToRent) {
    const isProof = rightToRent.answers[request.id] === 'COMPLETED';
    if (request.agentId === call.body.id && !isProof) rightToRent.answers[request.id] = 'DECLINED';
  }
};

const invite = ({ me, body, now, world }: Call<AgentInvite>) => {
  const { agentEmail, agentCompany: companyName, agentPhone: phone } = body;
  const [firstName, ...lastNames] = body.agentName.split(' ');
  const agentName = { firstName, lastName: lastNames.join(' ') };
  const { agents } = me.connections;
  const known = agents.find((one) => one.agentEmail === agentEmail && ['invited', 'active'].includes(one.state));
  if (known?.state === 'active') throw new Refusal(409, 'This agent is already connected to your Leasecard.');
  const branch = { name: 'Head office', address: '', phone };
  const invited = known ?? agent(now, { state: 'invited', agentName, agentEmail, companyName, branch });
  if (!known) agents.push(invited);
  world.mail({
    to: agentEmail,
    subject: `${me.account.firstName} ${me.account.lastName} invites you to see their Leasecard`,
    text: 'A Leasecard holds a renter’s verified income, rent, credit check and references.',
    button: 'See the invitation',
    link: `/sandbox/agents/${invited.id}`,
  });
  return { id: invited.id };
};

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
    (call.body.status === 'ACCEPT' ? accept : move('new', 'declined'))(call),
  'POST /connections/stop-connection': disconnect,
  'POST /connections/restore-connection': move('deleted', 'active'),
  'POST /connections/send-renter-invite': invite,
  'GET /connections/global-status': ({ me, world }) => {
    const { guarantorsState, guaranteedRentersState } = world.status(me);
    return {
      leasecardConnections: { status: activeOf(me).length ? 'DONE' : 'NO' },
      housemates: {},
      guarantors: { ...guarantorsState, count: me.guarantors.list.length },
      guaranteedRenters: { ...guaranteedRentersState, count: guaranteed(me, world).length },
    };
  },
  'GET /connections/is-linked-with-diz': () => ({ isLinked: false }),
  'POST /connections/referred-by': () => undefined,

  'POST /user/guarantor-request/:id/review': ({ me, id }) =>
    void (find(me.connections.agents, id).isRequirementSeen = true),

  'POST /renter/right-to-rent-request/:id/review': ({ me, id }) =>
    void (find(me.connections.rightToRent, id).isReviewed = true),
};
