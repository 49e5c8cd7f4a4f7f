/*
 * Draws one square picture: a dial on a white disc, with a small house over its lower left.
 */
import { tone } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { circle, sparkle } from '../shapes.ts';
import { gauge, thing } from '../things.ts';

/**
 * A share of 0.88 turns the needle 68 degrees right of upright.
 */
export const pictures: Pictures = {
  'rent-detail/upgrade': [
    104,
    104,
    () => [
      circle(52, 54, 48, '#ffffff'),
      gauge(52, 70, 72, 0.88),
      thing('house', 24, 102, 38),
      [sparkle(92, 16, 8), sparkle(10, 24, 4, tone('pink', 2))],
    ],
  ],
};
