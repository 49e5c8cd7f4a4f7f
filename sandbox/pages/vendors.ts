import type { Page } from '../page.ts';
import { goTo, html, notFound, page, readForm } from '../page.ts';

const pounds = (pence: number) => (pence / 100).toLocaleString('en-GB', { style: 'currency', currency: 'GBP' });

export const checkout: Page = async (context) => {
  const order = context.world.orders.find(({ id }) => id === context.id);
  if (!order) return notFound();
  if (context.request.method === 'POST') {
    const state = (await readForm(context)).get('state');
    if (state !== 'paid' && state !== 'declined' && state !== 'left') return notFound();
    // A second tap on "Pay" redirects like the first without charging again.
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
