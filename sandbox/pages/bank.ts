import type { LinkMessage } from '@/platform/bankLink';
import { MINUTE, newId } from '../api.ts';
import type { Page, PageContext, Result } from '../page.ts';
import { goTo, html, notFound, page, readForm } from '../page.ts';

/** How each fake bank behaves once linked. The public token names one of them. */
export const banks = {
  thistle: { name: 'Thistle Bank', about: 'is ready after a few seconds', colour: '#6b4fa0' },
  harbour: { name: 'Harbour Building Society', about: 'is ready after a few seconds', colour: '#14708a' },
  northgate: { name: 'Northgate Bank', about: 'authorises on its own site (OAuth)', colour: '#1f6b45' },
  lapsed: { name: 'Old Mill Bank', about: 'lets its consent lapse at once', colour: '#8a5a14' },
  fading: { name: 'Larchwood Bank', about: 'lets its consent lapse while its data loads', colour: '#5d6b1f' },
  silent: { name: 'Quayside Bank', about: 'can not hand over its data', colour: '#9a2f4b' },
  refusing: { name: 'Ironbridge Bank', about: 'refuses the link', colour: '#4a4f5c' },
  slow: { name: 'Millpond Savings', about: 'is not ready until a control says so', colour: '#2b5797' },
  nameless: { name: 'Unlisted Bank', about: 'links, but sends no name or logo', colour: '#75497a' },
};

export type Bank = keyof typeof banks;

/** What a link token stands for. `bank` is set when a connection is being reauthorised. */
export type LinkSession = { returnUrl: string; bank?: Bank };

const sessionOf = ({ world }: PageContext, token: string) => {
  const secret = world.secretOf('bank-link', token);
  return secret && !secret.isExpired ? (JSON.parse(secret.about) as LinkSession) : undefined;
};

const institutionOf = (bank: Bank) => ({ institution_id: bank, name: banks[bank].name });

const success = (bank: Bank): LinkMessage => ({
  name: 'SUCCESS',
  publicToken: `public-${bank}-${newId()}`,
  metadata: { institution: institutionOf(bank) },
});

const failure = (code: string): LinkMessage => ({ name: 'EXIT', error: { error_code: code }, metadata: {} });

// The scripts run in the iframe or web view, and post messages to its host.
const emitScript = `
  const emit = (message) => {
    const text = JSON.stringify({ source: 'bank-link', ...message });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else window.parent.postMessage(text, '*');
  };`;

const widgetScript = `
  const event = (eventName, metadata) => emit({ name: 'EVENT', eventName, metadata });
  let bank;
  const show = (view, eventName = 'TRANSITION_VIEW') => {
    for (const part of document.querySelectorAll('[data-view]')) part.hidden = part.dataset.view !== view;
    document.querySelector('[data-view="' + view + '"] button').focus({ preventScroll: true });
    event(eventName, { view_name: view });
  };
  const choose = (button, eventName) => {
    bank = button;
    document.querySelector('#bank').textContent = button.textContent;
    show('CONSENT', eventName);
  };
  const close = () => emit({ name: 'EXIT', metadata: { status: bank ? 'requires_credentials' : 'institution_not_found' } });
  const choices = document.querySelectorAll('[data-outcome]');
  if (choices.length === 1) choose(choices[0], 'OPEN');
  else show('SELECT_INSTITUTION', 'OPEN');
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && close());
  document.addEventListener('click', ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    const { outcome, action } = button.dataset;
    if (outcome) choose(button);
    if (action === 'back') show('SELECT_INSTITUTION');
    if (action === 'close') close();
    if (action !== 'allow') return;
    const message = JSON.parse(bank.dataset.outcome);
    event(message.name === 'REDIRECT' ? 'OPEN_OAUTH' : 'HANDOFF', message.metadata);
    emit(message);
  });`;

const withScript = (result: Result, script: string): Result => ({
  ...result,
  body: String(result.body).replace('</body>', () => `<script>{${emitScript}${script}}</script></body>`),
});

/** A page that reports its outcome as soon as it loads. */
const endWith = (message: LinkMessage) =>
  withScript(page('One moment', html`<p>Returning to Dovrel…</p>`, true), `emit(${JSON.stringify(message)});`);

/** Finishes a link after the bank's site has sent the renter back. Its OAuth state works once. */
const resume = ({ world }: PageContext, token: string, returnUrl: string) => {
  const state = world.secretOf('bank-oauth', URL.parse(returnUrl)?.searchParams.get('oauth_state_id') ?? '');
  if (!state || state.isExpired) return failure('OAUTH_STATE_ID_ALREADY_PROCESSED');
  state.use();
  return state.about === `allow ${token}` ? success('northgate') : failure('ACCESS_NOT_GRANTED');
};

/** The bank-link widget, embedded in an iframe or web view. */
export const bankLinkPage: Page = (context) => {
  const token = context.query.get('token') ?? '';
  const session = sessionOf(context, token);
  if (!session) return endWith(failure('INVALID_LINK_TOKEN'));
  const returnUrl = context.query.get('receivedRedirectUri');
  if (returnUrl) return endWith(resume(context, token, returnUrl));

  const redirect: LinkMessage = {
    name: 'REDIRECT',
    url: `http://${context.request.headers.host}/sandbox/bank-site/${token}`,
  };
  const choice = (bank: Bank) => {
    const { name, about, colour } = banks[bank];
    const outcome = JSON.stringify(bank === 'northgate' ? redirect : success(bank));
    return html`<div class="card">
      <button class="button" data-outcome="${outcome}" style="background:${colour}">${name}</button>
      <p class="quiet">${about}</p>
    </div>`;
  };
  const body = html`<p class="quiet">This stands for the bank-link service. No bank is asked.</p>
    <section data-view="SELECT_INSTITUTION">
      ${(session.bank ? [session.bank] : (Object.keys(banks) as Bank[])).map(choice)}
      <button class="button plain" data-action="close">Cancel</button>
    </section>
    <section data-view="CONSENT" class="card" hidden>
      <h2>Share your account with Dovrel?</h2>
      <p><span id="bank"></span> will share your transactions for 90 days.</p>
      <div class="row">
        <button class="button" data-action="allow">Allow</button>
        ${
          session.bank
            ? html`<button class="button plain" data-action="close">Cancel</button>`
            : html`<button class="button plain" data-action="back">Choose another bank</button>`
        }
      </div>
    </section>`;
  return withScript(page('Link your bank', body, true), widgetScript);
};

/** The site of the bank that authorises by OAuth. */
export const bankSitePage: Page = async (context) => {
  const session = sessionOf(context, context.id);
  if (!session) return notFound();
  if (context.request.method === 'POST') {
    const answer = (await readForm(context)).get('answer');
    const state = context.world.secret('bank-oauth', `${answer} ${context.id}`, 30 * MINUTE);
    return goTo(`${session.returnUrl}?oauth_state_id=${state}`);
  }
  return page(
    banks.northgate.name,
    html`<section class="card">
      <h2>Let Dovrel read your account?</h2>
      <p class="quiet">This stands for the bank's own site. Either answer sends you back to the app.</p>
      <form method="post">
        <div class="row">
          <button class="button" name="answer" value="allow">Authorise</button>
          <button class="button plain" name="answer" value="deny">Decline</button>
        </div>
      </form>
    </section>`,
    true,
  );
};
