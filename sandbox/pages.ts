import { events } from './features/connections.ts';
import { codes } from './features/partners.ts';
import { offers } from './offers.ts';
import { PASSWORD, people } from './people.ts';
import type { Asked, Page } from './page.ts';
import { goTo, html, json, page } from './page.ts';
import { settingsFor } from './settings.ts';
import { bank } from './pages/bank.ts';
import { site } from './pages/site.ts';
import { makeSurveyDue, surveyScript, surveys } from './pages/surveys.ts';

const LIMIT = 500;
const HOUR = 3_600_000;

const time = (at: string) => new Date(at).toLocaleString('en-GB', { dateStyle: 'medium', timeStyle: 'short' });

const notFound = () => ({
  ...page('Not found', html`<p>This link is unknown here or has been used.</p>`),
  status: 404,
});

const formOf = async ({ read }: Asked) => new URLSearchParams((await read()).toString());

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
    html`<form method="post" action="/sandbox/event" class="card" style="display:block">
      <h2>Let somebody else do something</h2>
      <p>
        <label
          >To
          <select name="email">
            ${Object.entries(people).map(([email, { account }]) => html`<option value="${email}">${account.firstName}</option>`)}
          </select></label
        >
      </p>
      <p>
        <label
          >What happens
          <select name="event">
            ${Object.keys(events).map((name) => html`<option>${name}</option>`)}
          </select></label
        >
      </p>
      <button class="button plain">Let it happen</button>
    </form>`,
    html`<section class="card">
      <h2>Invitations and offer codes</h2>
      <p>Offer codes, each good for one sign-up: ${codes.map((code) => html`<code>${code}</code> `)}</p>
      <p><a href="/auth/sign-up?partner=goodlord&code=${codes[0]}">Sign up with a partner's code</a></p>
      <form method="post" action="/sandbox/invite">
        <button class="button plain">Send an invitation to the mailbox</button>
      </form>
    </section>`,
  ]);

/** Does to a renter what an agent or a partner does, so that the app has something to ask. */
const event: Page = async (asked) => {
  const form = await formOf(asked);
  const me = asked.world.renter(form.get('email') ?? '');
  const name = form.get('event') ?? '';
  if (!me || !Object.hasOwn(events, name)) return notFound();
  events[name](me, asked.world.now(), asked.world);
  return page('Done', html`<p>${name}. ${me.account.firstName} sees it when the app loads the next time.</p>`);
};

/** Opens a renter's account as a staff member: the link works once. */
const ghost: Page = ({ world, id }) => {
  const me = world.renter(id);
  return me ? goTo(`/auth/ghost-mode/${world.secret('ghost', me.account.id, HOUR)}`) : notFound();
};

const invite: Page = ({ world }) => {
  const email = 'invited@renter.test';
  const inviteId = world.secret('invite', email, 14 * 24 * HOUR);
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
          <small>To ${to}, ${time(at)}</small>
          <p>${text}</p>
          <div class="row"><a class="button" href="${link}">${button}</a></div>
        </article>`,
    ),
    html`${world.mails.length === 0 && html`<p class="card">No e-mails yet. Sign up, or ask for a new password.</p>`}`,
  ]);

const pounds = (pence: number) => (pence / 100).toLocaleString('en-GB', { style: 'currency', currency: 'GBP' });

const checkout: Page = async (asked) => {
  const order = asked.world.orders.find(({ id }) => id === asked.id);
  if (!order) return notFound();
  if (asked.request.method === 'POST') {
    const state = (await formOf(asked)).get('state');
    if (state !== 'paid' && state !== 'declined' && state !== 'left') return notFound();
    // A second tap on "Pay" leads on as the first did, and pays nothing more.
    if (order.state !== 'paid') order.state = state;
    return goTo(order[order.state === 'paid' ? 'paid' : state]);
  }
  return page(
    'Checkout',
    html`<p class="quiet">This stands for the payment provider's page. No money moves and no card is asked for.</p>
      <form method="post" class="card" style="display:block">
        <h2>${order.title}</h2>
        <p style="font-size:28px;font-weight:700">${pounds(order.amount)}</p>
        <div class="row">
          <button class="button" name="state" value="paid">Pay ${pounds(order.amount)}</button>
          <button class="button plain" name="state" value="declined">Let the card be declined</button>
          <button class="button plain" name="state" value="left">Go back without paying</button>
        </div>
      </form>`,
    true,
  );
};

const identity: Page = async (asked) => {
  const check = asked.world.checks.find(({ id }) => id === asked.id);
  if (!check) return notFound();
  if (asked.request.method === 'POST') {
    const state = (await formOf(asked)).get('state');
    if (state !== 'passed' && state !== 'failed' && state !== 'left') return notFound();
    check.state = state;
    return goTo(check.back);
  }
  return page(
    'Identity check',
    html`<p class="quiet">This stands for the identity vendor's page. No photo is taken.</p>
      <form method="post" class="card" style="display:block">
        <h2>${check.title}</h2>
        <p>What shall the check find?</p>
        <div class="row">
          <button class="button" name="state" value="passed">The document is genuine</button>
          <button class="button plain" name="state" value="failed">It can't be verified</button>
          <button class="button plain" name="state" value="left">Stop half-way</button>
        </div>
      </form>`,
    true,
  );
};

const partner: Page = ({ id }) => {
  const offer = offers.find(({ key }) => key === id);
  return page(
    offer?.partner ?? 'A partner of Dovrel',
    html`<p>This stands for the website of another firm. ${offer?.text} It is made up, and sells nothing.</p>
      <p class="quiet">Close this window to go back to the app.</p>`,
    true,
  );
};

const outside: Page = ({ world }) =>
  page('Outside services', [
    html`<p class="quiet">
      What analytics, messaging and the other services would have been sent, newest first. The app reports it while it
      runs against the sandbox; nothing leaves this machine.
    </p>`,
    ...world.outside.map(
      ({ service, operation, args, at }) =>
        html`<article class="card">
          <b>${service}</b> ${operation} <small>${time(at)}</small>
          ${args.length > 0 && html`<pre>${args.map((one) => JSON.stringify(one, null, 1)).join(', ')}</pre>`}
        </article>`,
    ),
    html`${world.outside.length === 0 && html`<p class="card">Nothing yet. Open the app in another tab.</p>`}`,
  ]);

const noteOutside: Page = async ({ world, read }) => {
  const at = world.now().toISOString();
  for (const { service = '?', operation = '?', args = [] } of JSON.parse((await read()).toString()))
    world.outside.unshift({ service, operation, args, at });
  world.outside.length = Math.min(world.outside.length, LIMIT);
  return json({});
};

/** Remote configuration: the app asks for JSON, a reader gets a page. */
const config: Page = ({ request }) => {
  const settings = settingsFor(request.headers.host ?? '');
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

const upload: Page = async ({ world, id, read, request }) => {
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  const form = await new Response(new Uint8Array(await read()), { headers }).formData().catch(() => undefined);
  const file: unknown = form?.getAll('file')[0];
  if (!(file instanceof File) || !id) return { status: 400, body: 'There is no file in this form.' };
  const base64 = Buffer.from(await file.arrayBuffer()).toString('base64');
  world.files[id] = { id, name: file.name, type: file.type, base64 };
  return { status: 204 };
};

const file: Page = ({ world, id }) => {
  const found = world.files[id];
  if (!found) return notFound();
  const headers = {
    'content-type': found.type || 'application/octet-stream',
    // The app's viewer reads it from wherever the app itself stands.
    'access-control-allow-origin': '*',
    'content-security-policy': 'sandbox',
  };
  return { headers, body: Buffer.from(found.base64, 'base64') };
};

/** The world outside the app, by method and name: the address is `/sandbox/<name>/<id>`. */
export const pages: Record<string, Page> = {
  'GET ': () => goTo('/sandbox/people'),
  'GET people': showPeople,
  'POST event': event,
  'POST ghost': ghost,
  'POST invite': invite,
  'GET mail': mailbox,
  'GET checkout': checkout,
  'POST checkout': checkout,
  'GET identity': identity,
  'POST identity': identity,
  'GET bank': bank,
  'GET partner': partner,
  'GET site': site,
  'GET outside': outside,
  'POST outside': noteOutside,
  'GET config': config,
  'GET surveys': surveys,
  'POST surveys': makeSurveyDue,
  'GET survey-script': surveyScript,
  'POST upload': upload,
  'GET file': file,
};
