import type { Page } from '../page.ts';
import { goTo, html, notFound, page, readForm } from '../page.ts';
import type { Check, Order } from '../world.ts';

const pounds = (pence: number) => (pence / 100).toLocaleString('en-GB', { style: 'currency', currency: 'GBP' });

/** For the gallery: an order that belongs to nobody. */
const sampleOrder = (): Order => {
  const back = '/development?section=frames';
  return { id: 'sample', title: 'A sample order', amount: 499, state: 'open', paid: back, declined: back, left: back };
};

export const checkout: Page = async (context) => {
  const order = context.id === 'sample' ? sampleOrder() : context.world.orders.find(({ id }) => id === context.id);
  if (!order) return notFound();
  if (context.request.method === 'POST') {
    const state = (await readForm(context)).get('state');
    if (state !== 'paid' && state !== 'pending' && state !== 'declined' && state !== 'left') return notFound();
    // A second tap on "Pay" redirects like the first without charging again.
    const isPaid = order.state === 'paid' || order.state === 'pending';
    if (!isPaid) context.world.settle(order, state);
    return goTo(order[isPaid || state === 'pending' ? 'paid' : state]);
  }
  return page(
    'Checkout',
    html`<p class="quiet">This stands for the payment provider's page. No money moves and no card is asked for.</p>
      <form method="post" class="card" style="display:block">
        <h2>${order.title}</h2>
        <p style="font-size:28px;font-weight:700">${pounds(order.amount)}</p>
        <div class="row">
          <button class="button" name="state" value="paid">
            ${order.amount ? `Pay ${pounds(order.amount)}` : 'Save the card'}
          </button>
          <button class="button plain" name="state" value="pending">Leave the payment pending</button>
          <button class="button plain" name="state" value="declined">Let the card be declined</button>
          <button class="button plain" name="state" value="left">Go back without paying</button>
        </div>
      </form>`,
    true,
  );
};

const documents = [
  { label: 'UK passport', documentType: 'PASSPORT', country: 'GB' },
  { label: 'Irish passport', documentType: 'PASSPORT', country: 'IE' },
  { label: 'UK driving licence', documentType: 'DRIVERS_LICENSE', country: 'GB' },
  { label: 'UK residence permit', documentType: 'RESIDENCE_PERMIT', country: 'GB' },
  { label: 'French ID card', documentType: 'IDCARD', country: 'FR' },
];

const outcomes: { state: Check['state']; label: string }[] = [
  { state: 'passed', label: 'The document is genuine' },
  { state: 'review', label: 'It needs a closer look' },
  { state: 'failed', label: "It can't be verified" },
  { state: 'fraud', label: 'It is a forgery' },
  { state: 'left', label: 'Stop half-way' },
];

export const identity: Page = async (context) => {
  const check = context.world.checks.find(({ id }) => id === context.id);
  if (!check) return notFound();
  const offered = outcomes.filter(({ state }) => !check.simulated || state === check.simulated);
  if (context.request.method === 'POST') {
    const form = await readForm(context);
    const outcome = offered.find(({ state }) => state === form.get('state'));
    if (!outcome) return notFound();
    const { documentType, country } = documents.find(({ label }) => label === form.get('document')) ?? documents[0];
    // The browser's Back leads here again, but a result stands.
    if (check.state === 'open' || check.state === 'left') {
      Object.assign(check, { state: outcome.state, document: { documentType, country } });
    }
    return goTo(check.back);
  }
  return page(
    'Identity check',
    html`<p class="quiet">This stands for the identity vendor's page. No photo is taken.</p>
      <form method="post" class="card" style="display:block">
        <h2>${check.title}</h2>
        <p>
          <label for="document">Document</label>
          <select id="document" name="document">
            ${documents.map(({ label }) => html`<option>${label}</option>`)}
          </select>
        </p>
        <p>What shall the check find?</p>
        <div class="row">
          ${offered.map(
            ({ state, label }, index) =>
              html`<button class="button ${index ? 'plain' : ''}" name="state" value="${state}">${label}</button>`,
          )}
        </div>
      </form>`,
    true,
  );
};
