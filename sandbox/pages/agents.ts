import type { Me } from '../api.ts';
import type { Agent } from '../features/connections.ts';
import type { Statuses } from '../features/statuses.ts';
import type { Page, Pages } from '../page.ts';
import { goTo, html, notFound, page } from '../page.ts';
import type { World } from '../world.ts';

const DONE = [
  'AUTO_VERIFIED',
  'CAN_NOT_PROVIDE',
  'COMPLETE',
  'DONE',
  'HOMEOWNER',
  'MANUALLY_VERIFIED',
  'NOT_LIVED_IN_UK',
  'NOT_RENT',
  'RETIRED',
  'SELF_CERTIFIED_COMPLETE',
  'SELF_EMPLOYED',
  'STUDENT',
  'UNEMPLOYED',
  'VERIFIED',
];
const UNTOUCHED = ['NO', 'NOT_STARTED', 'REQUIRED'];

const progressOf = (status = 'NO') => {
  if (DONE.includes(status)) return 'Complete';
  return UNTOUCHED.includes(status) ? 'Not started' : 'In progress';
};

/** The sections that this agent asks for, and how far each is. */
const sectionsFor = (agent: Agent, record: Statuses) => {
  const sections: [name: string, isAsked: boolean, status: string | undefined][] = [
    ['Income', true, record.rentAndIncomeState.incomeStatus],
    ['Rent', true, record.rentAndIncomeState.rentStatus],
    ['Credit check', true, record.creditCheckState.status],
    ['Rental profile', true, record.rentalPreferences.status],
    ['Employer reference', agent.fullReferencing, record.employerReferenceState.status],
    ['Landlord reference', agent.fullReferencing, record.landlordReferenceState.status],
    ['Guarantor', agent.guarantorRequired, record.guarantorsState.status],
    ['ID verification', agent.idVerification, record.identityVerificationStatus],
    ['Right to rent', agent.rightToRent, record.rightToRentVerificationStatus],
  ];
  return sections.filter(([, isAsked]) => isAsked).map(([name, , status]) => ({ name, progress: progressOf(status) }));
};

const sharedFile = (agent: Agent, record: Statuses) => {
  const sections = sectionsFor(agent, record);
  const done = sections.filter(({ progress }) => progress === 'Complete').length;
  return html`<label
      ><b>${done} of ${sections.length} sections complete</b>
      <progress max="${sections.length}" value="${done}" style="width:100%;accent-color:#4b3fc4"></progress
    ></label>
    <table style="width:100%">
      ${sections.map(
        ({ name, progress }) =>
          html`<tr>
            <td>${name}</td>
            <td style="text-align:right;white-space:nowrap;color:${progress === 'Complete' ? '#17703f' : '#5b5975'}">
              ${progress}
            </td>
          </tr>`,
      )}
    </table>`;
};

/** The renter's statuses, without that of a right to rent to which this agent has no access. */
const recordFor = (world: World, renter: Me, { id }: Agent): Statuses => {
  const { connections, rightToRent } = renter;
  const request = connections.rightToRent.find(({ agentId }) => agentId === id);
  const answer = (request && rightToRent.answers[request.id]) ?? 'PENDING';
  const record = world.status(renter);
  return ['PENDING', 'DECLINED'].includes(answer) ? { ...record, rightToRentVerificationStatus: 'NO' } : record;
};

const withoutAccess = {
  invited: 'This renter invites you to see their Leasecard.',
  new: 'You have asked to see this Leasecard. The renter has yet to answer.',
  declined: 'The renter declined your request.',
  deleted: 'The renter has stopped sharing their Leasecard with you.',
};

const card = (world: World, renter: Me, agent: Agent) =>
  html`<section class="card">
    <h2>${renter.account.firstName} ${renter.account.lastName}</h2>
    <p class="quiet">Seen by ${agent.agentName.firstName} ${agent.agentName.lastName}, ${agent.companyName}</p>
    ${agent.state === 'active' ? sharedFile(agent, recordFor(world, renter, agent)) : html`<p>${withoutAccess[agent.state]}</p>`}
    ${
      agent.state === 'invited' &&
      html`<form method="post" action="/sandbox/agents/${agent.id}">
        <button class="button">Accept the invitation</button>
      </form>`
    }
  </section>`;

const connectionsIn = (world: World) =>
  world.renters.flatMap((renter) => renter.connections.agents.map((agent) => ({ renter, agent })));

/** What the agents see of the renters: all of them, or the connection with this id. */
const showAgents: Page = ({ world, id }) => {
  const shown = connectionsIn(world).filter(({ agent }) => !id || agent.id === id);
  if (id && shown.length === 0) return notFound();
  return page('What agents see', [
    html`<p class="quiet">Each letting agent's view of a Leasecard, as it stands now.</p>`,
    ...shown.map(({ renter, agent }) => card(world, renter, agent)),
    html`${shown.length === 0 && html`<p class="card">No agents yet. Sign in as a ready account, or invite one.</p>`}`,
  ]);
};

const acceptInvitation: Page = ({ world, id }) => {
  const agent = connectionsIn(world).find((one) => one.agent.id === id)?.agent;
  if (agent?.state !== 'invited') return notFound();
  Object.assign(agent, { state: 'active', acceptanceDate: world.now().toISOString() });
  return goTo(`/sandbox/agents/${agent.id}`);
};

export const pages: Pages = { 'GET agents': showAgents, 'POST agents': acceptInvitation };
