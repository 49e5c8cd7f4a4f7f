import type { Page } from '../page.ts';
import { goTo, html, notFound, page, readForm } from '../page.ts';
import type { Order } from '../world.ts';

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
    if (order.state !== 'paid' && order.state !== 'pending') order.state = state;
    return goTo(order[order.state === 'pending' ? 'paid' : order.state]);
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

export const identity: Page = async (context) => {
  const check = context.world.checks.find(({ id }) => id === context.id);
  if (!check) return notFound();
  if (context.request.method === 'POST') {
    const state = (await readForm(context)).get('state');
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
