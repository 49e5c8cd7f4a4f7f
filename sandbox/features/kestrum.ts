import type { KestrumCreditStatus } from '@/state/kestrumCredit';
import type { KestrumActivation } from '@/state/shared/kestrum/api';
import type { Call, Controls, Me, Routes, Settings, Stage } from '../api.ts';
import { DAY, find, Refusal } from '../api.ts';
import { paymentsOf, planOf } from '../subscriptions.ts';
import type { World } from '../world.ts';

/** Times are in milliseconds; `activatedAt` is 0 without an agreement. */
export const start = () => ({ activatedAt: 0, refusedUntil: 0 });

export const premium: Stage = (me, now) => void (me.kestrum.activatedAt = now.getTime() - 150 * DAY);

const hasPremium = (me: Me, world: World) => planOf(me, world)?.code === 'PREM';

/** The same flag skips Rent Tracking's terms page, so it is off for an ordinary renter who has yet to accept them. */
export const settings: Settings = (_links, world) => {
  const me = world.latestRenter();
  return { kestrum_credit_enable: !me || me.tracking.hasAcceptedTerms || hasPremium(me, world) };
};

/** The agreement rests while the renter has no Premium. */
export const isReporting = (me: Me, world: World) => me.kestrum.activatedAt > 0 && hasPremium(me, world);

export const reportedPayments = (me: Me, world: World) => {
  const { activatedAt } = me.kestrum;
  return activatedAt ? paymentsOf(me, world).filter(({ date }) => Date.parse(date) >= activatedAt) : [];
};

const nextMonth = (now: Date) => Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1);

/** We report on the first of each month. */
const statusOf = ({ me, now, world }: Call): KestrumCreditStatus =>
  me.kestrum.activatedAt
    ? {
        status: isReporting(me, world) ? 'ACTIVE' : 'INACTIVE',
        reportedInDays: Math.ceil((nextMonth(now) - now.getTime()) / DAY),
        trackedCount: reportedPayments(me, world).length,
      }
    : {};

export const routes: Routes = {
  'GET /premium/kestrum-credit': statusOf,
  'POST /premium/kestrum-credit': (call: Call<KestrumActivation>) => {
    const { me, now, world, body } = call;
    find(me.addresses, body.addressId);
    if (!hasPremium(me, world)) throw new Refusal(403, 'KestrumCredit is available from the day you join Premium.');
    if (me.kestrum.refusedUntil > now.getTime()) {
      const day = new Date(me.kestrum.refusedUntil).toLocaleDateString('en-GB', { dateStyle: 'long', timeZone: 'UTC' });
      throw new Refusal(409, `We can’t open a new credit agreement for you until ${day}.`);
    }
    me.kestrum.activatedAt ||= now.getTime();
    return statusOf(call);
  },
};

export const controls = {
  close: {
    label: 'Our team closes the KestrumCredit agreement, so that it can be activated again',
    appliesTo: (me) => me.kestrum.activatedAt > 0,
    run: (me) => void (me.kestrum.activatedAt = 0),
  },
  refuse: {
    label: 'Activating KestrumCredit will be refused until next month',
    appliesTo: (me, now) => !me.kestrum.activatedAt && me.kestrum.refusedUntil <= now.getTime(),
    run: (me, now) => void (me.kestrum.refusedUntil = nextMonth(now)),
  },
} satisfies Controls;
