import type { Activation } from '@/state/shared/publicLeasecard/api';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { newId } from '../api.ts';
import type { Pages } from '../page.ts';
import { html, notFound, page } from '../page.ts';
import { pdf } from '../pdf.ts';
import type { World } from '../world.ts';

export const start = (): { code: string; isOn: boolean } => ({ code: newId().slice(0, 8), isOn: false });

export const finished: Stage = ({ sharing }) => void (sharing.isOn = true);

const linkOf = ({ sharing }: Me, host: unknown, now: Date) => ({
  deletedAt: sharing.isOn ? null : now.toISOString(),
  publicLeasecardUrl: `http://${host}/sandbox/leasecard/${sharing.code}`,
});

const summaryOf = (me: Me, world: World) => {
  const { rentAndIncomeState: rent, creditCheckState } = world.status(me);
  return [
    `Income: ${rent.incomeStatus === 'DONE' ? 'verified' : 'not verified yet'}`,
    `Affordable rent: £${rent.monthlyRentAffordability ?? 0} a month`,
    `Rent payments: ${rent.rentStatus === 'DONE' ? 'verified' : 'not verified yet'}`,
    `Credit check: ${creditCheckState.status === 'AUTO_VERIFIED' ? 'passed' : 'not passed yet'}`,
  ];
};

const titleOf = ({ account: { firstName, lastName } }: Me) => `Leasecard of ${firstName} ${lastName}`;

export const routes: Routes = {
  'GET /public-leasecard/share-code': ({ me, headers, now }) => linkOf(me, headers.host, now),
  'POST /public-leasecard/activation': ({ me, body, headers, now }: Call<Activation>) => {
    me.sharing.isOn = Boolean(body.enabled);
    return linkOf(me, headers.host, now);
  },
  'GET /pdf/leasecard': ({ me, world, now, headers }) => {
    const lines = [
      titleOf(me),
      `Made on ${now.toLocaleDateString('en-GB', { dateStyle: 'long' })}`,
      '',
      ...summaryOf(me, world),
      '',
      'A sample from the sandbox. It proves nothing about anybody.',
    ];
    const id = `leasecard-${me.sharing.code}`;
    const file = { id, name: 'leasecard.pdf', type: 'application/pdf', base64: pdf(lines).toString('base64') };
    world.files[id] = file;
    return `http://${headers.host}/sandbox/file/${id}`;
  },
};

export const pages: Pages = {
  // What the public link opens.
  'GET leasecard': ({ world, id }) => {
    const me = world.renters.find(({ sharing }) => sharing.isOn && sharing.code === id);
    if (!me) return notFound();
    const lines = summaryOf(me, world).map((line) => html`<p>${line}</p>`);
    return page(titleOf(me), lines, true);
  },
};
