/*
 * Draws four larger pictures, two before rings of light and two on a blob with a shadow. Each
 * lists its layers from back to front, and some objects are meant to hide part of what lies
 * beneath, so the order within a list matters.
 */
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { badge, blob, circle, far, shadow, sparkle } from '../shapes.ts';
import { coin, coins, gauge, paper, passport, thing } from '../things.ts';

/** Rings of light, for a picture on a dark card. */
const glow = (x: number, y: number, r: number) =>
  [r, r * 0.76].map((radius) => far(circle(x, y, radius, tone('violet', 3)), 0.18));

/**
 * In 'dovrel-prem/setup' the outer ring has radius 75 and just touches the top and bottom of the
 * 150 high picture; the inner one has 75 × 0.76 = 57, a little more than the white disc's 52. The
 * disc follows the passport and the paper, so it covers their inner edges and keeps the dial
 * clear.
 */
export const pictures: Pictures = {
  'dovrel-prem/setup': [
    280,
    150,
    () => [
      glow(140, 75, 75),
      passport(66, 88, 78, -12),
      paper(214, 86, 84, { turn: 10, kind: 'chart' }),
      [circle(140, 75, 52, '#ffffff'), gauge(140, 90, 80, 0.8)],
      [sparkle(54, 26, 7), sparkle(236, 24, 5), sparkle(262, 122, 6), sparkle(16, 104, 4)],
    ],
  ],
  'dovrel-prem/insights': [
    120,
    120,
    () => [
      glow(60, 60, 60),
      paper(52, 58, 78, { turn: -8, kind: 'ticks' }),
      thing('light-bulb', 86, 106, 52),
      [sparkle(100, 24, 7), sparkle(12, 92, 5)],
    ],
  ],
  'dovrel-prem/bank': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 212, 230)],
      // The coin covers the emoji's dollar sign.
      [thing('bank', 160, 216, 164), coin(160, 93, 27)],
      [coins(58, 204, 20, 4), coin(262, 188, 22, 12), badge(232, 72, 19, 'plus', 'violet')],
    ],
  ],
  'dovrel-prem/refused': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 214, 220)],
      [paper(192, 130, 150, { turn: 6, kind: 'chart' }), badge(246, 66, 20, 'alert', 'yellow')],
      person({ x: 92, y: 214, h: 168, hair: 'bob', skin: 'tan', top: 'green' }),
      thing('magnifying-glass-tilted-left', 244, 214, 80),
    ],
  ],
};
