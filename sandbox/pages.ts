import { codes } from './features/partners.ts';
import { PASSWORD, people } from './people.ts';
import type { Page, Pages } from './page.ts';
import { formatTime, goTo, html, json, notFound, page } from './page.ts';
import { settingsFor } from './settings.ts';
import { chat } from './pages/chat.ts';
import { showControls, submitControl } from './pages/controls.ts';
import { site } from './pages/site.ts';
import { makeSurveyDue, surveyScript, surveys } from './pages/surveys.ts';
import { checkout, identity } from './pages/vendors.ts';
import { collect } from './registry.ts';
import { testEndpoints } from './testing.ts';

const LIMIT = 500;
const HOUR = 3_600_000;

const showPeople: Page = () =>
  page('People', [
    html`<p class="quiet">
      Sign in as one of these, or sign up as somebody new: the link to verify an e-mail arrives in the
      <a href="/sandbox/mail">mailbox</a>. All of them have the password <code>${PASSWORD}</code>
    </p>`,
    ...Object.entries(people).map(
      ([email, { about, account }]) =>
        html`<section class="card">
          <h2>${account.firstName} ${account.lastName}</h2>
          <p><code>${email}</code> ${about}</p>
          <form method="post" action="/sandbox/ghost/${email}">
            <button class="button plain">See the app as staff acting for ${account.firstName}</button>
          </form>
        </section>`,
    ),
    html`<section class="card">
      <h2>Invitations and offer codes</h2>
      <p>Offer codes, each good for one sign-up: ${codes.map((code) => html`<code>${code}</code> `)}</p>
      <p><a href="/auth/sign-up?partner=goodlord&code=${codes[0]}">Sign up with a partner's code</a></p>
      <form method="post" action="/sandbox/invite">
        <button class="button plain">Send an invitation to the mailbox</button>
      </form>
    </section>`,
  ]);

/** Opens a renter's account as a staff member: the link works once. */
const ghost: Page = ({ world, id }) => {
  const me = world.renter(id);
  return me ? goTo(`/auth/ghost-mode/${world.secret('ghost', me.account.id, HOUR)}`) : notFound();
};

const invite: Page = ({ world }) => {
  const email = 'invited@renter.test';
  const inviteId = world.secret('invite-AGENT', email, 14 * 24 * HOUR);
  const query = new URLSearchParams({ inviteId, inviteType: 'AGENT', guarantor: 'false' });
  world.mail({
    to: email,
    subject: 'Your letting agent invites you to Dovrel',
    text: 'Marlow Lettings would like to see your Leasecard. Sign up to share it with them.',
    button: 'Accept the invitation',
    link: `/welcome?${query}`,
  });
  return goTo('/sandbox/mail');
};

const mailbox: Page = ({ world }) =>
  page('Mailbox', [
    html`<p class="quiet">All e-mails that the back end would have sent, newest first.</p>`,
    ...world.mails.map(
      ({ to, subject, text, button, link, at }) =>
        html`<article class="card">
          <h2>${subject}</h2>
          <small>To ${to}, ${formatTime(at)}</small>
          <p>${text}</p>
          <div class="row"><a class="button" href="${link}" target="_blank">${button}</a></div>
        </article>`,
    ),
    html`${world.mails.length === 0 && html`<p class="card">No e-mails yet. Sign up, or ask for a new password.</p>`}`,
  ]);

const outside: Page = ({ world }) =>
  page('Outside services', [
    html`<p class="quiet">
      What analytics, messaging and the other services would have been sent, newest first. The app reports it while it
      runs against the sandbox; nothing leaves this machine.
    </p>`,
    ...world.outside.map(
      ({ service, operation, args, at }) =>
        html`<article class="card">
          <b>${service}</b> ${operation} <small>${formatTime(at)}</small>
          ${args.length > 0 && html`<pre>${args.map((one) => JSON.stringify(one, null, 1)).join(', ')}</pre>`}
        </article>`,
    ),
    html`${world.outside.length === 0 && html`<p class="card">Nothing yet. Open the app in another tab.</p>`}`,
  ]);

const recordServiceCalls: Page = async ({ world, read }) => {
  const at = world.now().toISOString();
  for (const { service = '?', operation = '?', args = [] } of JSON.parse((await read()).toString()))
    world.outside.unshift({ service, operation, args, at });
  world.outside.length = Math.min(world.outside.length, LIMIT);
  return json({});
};

/** Remote config: JSON for the app, HTML for a browser. */
const config: Page = ({ request, world }) => {
  const settings = settingsFor(request.headers.host ?? '', world);
  if (!request.headers.accept?.includes('text/html')) return json(settings);
  const rows = Object.entries(settings).map(
    ([key, value]) =>
      html`<section class="card">
        <b>${key}</b>
        <pre>${value}</pre>
      </section>`,
  );
  return page('Remote configuration', rows);
};

const builtIn: Pages = {
  'GET ': () => goTo('/sandbox/people'),
  'GET people': showPeople,
  'GET controls': showControls,
  'POST controls': submitControl,
  'POST ghost': ghost,
  'POST invite': invite,
  'GET mail': mailbox,
  'GET checkout': checkout,
  'POST checkout': checkout,
  'GET identity': identity,
  'POST identity': identity,
  'GET chat': chat,
  'POST chat': chat,
  'GET site': site,
  'GET outside': outside,
  'POST outside': recordServiceCalls,
  'GET config': config,
  'GET surveys': surveys,
  'POST surveys': makeSurveyDue,
  'GET survey-script': surveyScript,
};

/** Everything under `/sandbox`: the built-in pages, the test endpoints and the features' pages. */
export const pages = collect('page', (feature) => feature.pages, { ...builtIn, ...testEndpoints });
