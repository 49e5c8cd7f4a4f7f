import type { Page } from '../page.ts';
import { html, page } from '../page.ts';

/** How each fake bank behaves once linked. The public token names one of them. */
export const banks = {
  thistle: { name: 'Thistle Bank', about: 'is ready after a few seconds', colour: '#6b4fa0' },
  harbour: { name: 'Harbour Building Society', about: 'is ready after a few seconds', colour: '#14708a' },
  lapsed: { name: 'Old Mill Bank', about: 'lets its consent lapse at once', colour: '#8a5a14' },
  silent: { name: 'Quayside Bank', about: 'can not hand over its data', colour: '#9a2f4b' },
};

// Runs in the iframe or web view, and posts messages to its host.
const script = `
  const emit = (name, more) => {
    const message = { source: 'bank-link', name, ...more };
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
    else window.parent.postMessage(message, location.origin);
  };
  const show = (view) => {
    for (const part of document.querySelectorAll('[data-view]')) part.hidden = part.dataset.view !== view;
    document.querySelector('[data-view="' + view + '"] button').focus();
    emit('EVENT', { eventName: 'TRANSITION_VIEW', metadata: { view_name: view } });
  };
  let bank;
  emit('EVENT', { eventName: 'OPEN', metadata: { view_name: 'SELECT_INSTITUTION' } });
  document.addEventListener('click', ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    const { institution, action } = button.dataset;
    if (institution) {
      bank = { institution_id: institution, name: button.innerText };
      document.querySelector('#bank').textContent = bank.name;
      show('CONSENT');
    }
    const metadata = { institution: bank || null, status: 'requires_credentials' };
    if (action === 'allow') {
      const publicToken = 'public-' + bank.institution_id + '-' + crypto.randomUUID();
      emit('EVENT', { eventName: 'HANDOFF', metadata });
      emit('SUCCESS', { publicToken, metadata: { institution: bank } });
    }
    if (action === 'back') show('SELECT_INSTITUTION');
    if (action === 'close') emit('EXIT', { error: null, metadata });
  });`;

/** The bank-link widget, embedded in an iframe or web view. */
export const bankLinkPage: Page = () => {
  const result = page(
    'Link your bank',
    html`<p class="quiet">This stands for the bank-link service. No bank is asked.</p>
      <section data-view="SELECT_INSTITUTION">
        ${Object.entries(banks).map(
          ([id, { name, about, colour }]) =>
            html`<div class="card">
              <button class="button" data-institution="${id}" style="background:${colour}">${name}</button>
              <p class="quiet">${about}</p>
            </div>`,
        )}
        <button class="button plain" data-action="close">Close</button>
      </section>
      <section data-view="CONSENT" hidden>
        <div class="card">
          <h2>Share your account with Dovrel?</h2>
          <p><span id="bank"></span> will share your transactions for 90 days.</p>
          <div class="row">
            <button class="button" data-action="allow">Allow</button>
            <button class="button plain" data-action="back">Choose another bank</button>
          </div>
        </div>
      </section>`,
    true,
  );
  return { ...result, body: String(result.body).replace('</body>', `<script>${script}</script></body>`) };
};
