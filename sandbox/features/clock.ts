import type { Controls } from '../api.ts';
import { DAY } from '../api.ts';

export const controls = {
  dayPasses: { label: 'A day passes, for everyone', run: (_me, _now, world) => world.advance(DAY) },
  monthPasses: { label: 'A month passes, for everyone', run: (_me, _now, world) => world.advance(31 * DAY) },
} satisfies Controls;
