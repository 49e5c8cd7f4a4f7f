import type { Me } from '../api.ts';
import { applies, controls, runControl } from '../controls.ts';
import type { Page } from '../page.ts';
import { formatTime, goTo, html, notFound, page, readForm } from '../page.ts';
import { people } from '../people.ts';
import type { World } from '../world.ts';

const renterPicker = (world: World, me: Me) => {
  const emails = new Set([...Object.keys(people), ...world.renters.map(({ account }) => account.email)]);
  return html`<form class="card" style="display:block">
    <label
      >Renter
      <select name="email">
        ${[...emails].map((email) => html`<option ${email === me.account.email && 'selected'}>${email}</option>`)}
      </select></label
    >
    <div class="row"><button class="button plain">Switch renter</button></div>
  </form>`;
};

const featureCard = (world: World, me: Me, feature: string) =>
  html`<form method="post" action="/sandbox/controls" class="card" style="display:block">
    <h2 style="text-transform:capitalize">${feature.replace(/[A-Z]/g, ' $&')}</h2>
    <input type="hidden" name="email" value="${me.account.email}" />
    <div class="row">
      ${controls
        .filter((control) => control.feature === feature)
        .map(
          (control) =>
            html`<button
              class="button plain"
              name="control"
              value="${control.name}"
              ${!applies(control, me, world) && 'disabled'}
            >
              ${control.label}
            </button>`,
        )}
    </div>
  </form>`;

/** Lets a reader play the other side for one renter: by default, whoever signed in last. */
export const showControls: Page = ({ world, query }) => {
  const me = world.renter(query.get('email') ?? world.latestRenter()?.account.email ?? Object.keys(people)[0]);
  if (!me) return notFound();
  const { firstName, lastName } = me.account;
  const done = controls.find(({ name }) => name === query.get('done'));
  return page(`Controls for ${firstName} ${lastName}`, [
    html`<p class="quiet">
      Play the other side: an agent, a partner, our team. The sandbox's clock reads ${formatTime(world.now())}.
      ${world.shift > 0 && 'The app keeps your computer’s date, so the two can differ.'}
    </p>`,
    html`${done && html`<p class="card" role="status"><b>Done:</b> ${done.label}. Reload the app to see it.</p>`}`,
    renterPicker(world, me),
    ...[...new Set(controls.map(({ feature }) => feature))].map((feature) => featureCard(world, me, feature)),
  ]);
};

export const submitControl: Page = async (context) => {
  const form = await readForm(context);
  const email = form.get('email') ?? '';
  const name = form.get('control') ?? '';
  const problem = runControl(context.world, email, name);
  if (problem) return { ...page('Nothing happened', html`<p>${problem}</p>`), status: 409 };
  return goTo(`/sandbox/controls?${new URLSearchParams({ email, done: name })}`);
};
