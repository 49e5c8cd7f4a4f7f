import { tone } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { bush, cloud, house } from '../places.ts';
import { blob, circle, ellipse, line, shadow, sparkle } from '../shapes.ts';
import { coin, thing } from '../things.ts';

export const pictures: Pictures = {
  'dfi/house': [69, 69, () => house({ x: 35, y: 69, size: 40 })],
  'dfi/cash-deposit': [40, 40, () => [thing('pound-banknote', 20, 36, 38), coin(31, 31, 8)]],
  'dfi/cash-card': [
    120,
    120,
    () => [circle(60, 60, 56, tone('violet', 1)), house({ x: 56, y: 100, size: 50 }), thing('key', 94, 108, 40)],
  ],
  'dfi/boat': [
    320,
    300,
    () => [
      [blob(320, 300, tone('sky', 4)), circle(236, 78, 28, tone('yellow', 2)), cloud(118, 84, 70)],
      ellipse(160, 236, 148, 44, tone('sky', 2)),
      thing('desert-island', 104, 232, 130),
      thing('sailboat', 218, 256, 112),
      line('M70 252h36M128 266h40', 4, tone('sky', 4)),
    ],
  ],
  'dfi/car': [
    320,
    300,
    () => [
      [blob(320, 300), cloud(190, 84, 80), shadow(160, 240, 250), bush(46, 236, 16)],
      thing('automobile', 166, 244, 210, { ramp: 'violet' }),
      [sparkle(74, 104, 10), sparkle(262, 118, 7)],
    ],
  ],
};
