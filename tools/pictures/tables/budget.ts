import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, day, house, tree } from '../places.ts';
import { badge, blob, circle, put, rect, shadow, sparkle } from '../shapes.ts';
import { coin, coins, phone, thing } from '../things.ts';

/** Three rising bars, 36 wide, standing on 0, 0. */
const bars = [
  rect(-18, -18, 10, 18, 2, tone('yellow', 2)),
  rect(-5, -30, 10, 30, 2, tone('green', 2)),
  rect(8, -44, 10, 44, 2, tone('violet', 2)),
];

const chartScreen = [
  put(0, 8, 1, bars),
  rect(-18, 18, 36, 5, 2.5, tone('violet', 4)),
  rect(-18, 29, 24, 5, 2.5, tone('violet', 4)),
];

export const pictures: Pictures = {
  'budget/first-slide': [
    625,
    390,
    () => [
      day(625, 390),
      [house({ x: 392, y: 344, size: 130, wall: 'cream', lit: true }), tree(540, 352, 150), bush(110, 356, 18)],
      person({ x: 232, y: 364, h: 240, pose: 'wave', hair: 'bob', skin: 'tan', top: 'green' }),
      [thing('receipt', 160, 170, 70, { turn: -12 }), thing('light-bulb', 306, 124, 60), coins(466, 366, 20, 4)],
    ],
  ],
  'budget/second-slide': [
    625,
    390,
    () => [
      day(625, 390),
      [tree(90, 352, 140), put(384, 352, 4.4, bars), bush(540, 356, 18)],
      person({ x: 226, y: 364, h: 240, pose: 'cheer', hair: 'bob', skin: 'tan', top: 'pink' }),
      [coin(327, 246, 20, -10), coin(384, 192, 20, 8), thing('bullseye', 442, 150, 76), sparkle(350, 120, 10)],
    ],
  ],
  'budget/energy': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 206, 190)],
      house({ x: 128, y: 206, size: 92, wall: 'cream', lit: true }),
      [thing('light-bulb', 226, 132, 70), coins(206, 198, 18, 4), coins(244, 200, 18, 2), sparkle(62, 84, 8)],
    ],
  ],
  'budget/open-banking': [
    320,
    240,
    () => [
      [blob(320, 240, tone('violet', 5), 1), shadow(160, 206, 200)],
      [thing('classical-building', 112, 208, 124), phone(212, 126, 156, { screen: chartScreen })],
      [badge(252, 56, 18), sparkle(70, 62, 8)],
    ],
  ],
  'budget/insights-ready': [
    96,
    96,
    () => [circle(48, 48, 46, '#4a3fb0'), put(46, 72, 1.15, bars), coin(74, 68, 11, 10), sparkle(26, 30, 6)],
  ],
  'budget/cash-flow': [110, 72, () => [coins(62, 58, 20, 4), coin(30, 52, 16, -12), sparkle(88, 14, 6)]],
};
