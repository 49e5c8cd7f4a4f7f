import type { Control, Controls } from '../api.ts';
import type { World } from '../world.ts';

const pendingIn = (world: World) => world.orders.filter(({ state }) => state === 'pending');

const settleAs = (outcome: 'declined' | 'paid', label: string): Control => ({
  label,
  appliesTo: (_me, _now, world) => pendingIn(world).length > 0,
  run: (_me, _now, world) => {
    for (const order of pendingIn(world)) world.settle(order, outcome);
  },
});

export const controls = {
  confirm: settleAs('paid', 'The payment provider confirms all pending payments'),
  decline: settleAs('declined', 'The payment provider declines all pending payments'),
} satisfies Controls;
