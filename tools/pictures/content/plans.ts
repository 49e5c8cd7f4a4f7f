/*
 * Draws the sale banner, 335 × 96 on dark pink. Both lines of text start at x 20 and end by 234,
 * which leaves the right for the tilted emoji.
 */
import { tone } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { sparkle } from '../shapes.ts';
import { thing } from '../things.ts';
import { word } from '../words.ts';

export const pictures: Pictures = {
  'banner-flash-sale': [
    335,
    96,
    () => [
      word('Flash sale', 20, 14, 200, 22, { fill: tone('yellow', 3) }),
      word('30% off Premium', 20, 42, 214, 34, { fill: '#ffffff', face: 'outfit-900' }),
      [thing('high-voltage', 286, 82, 68, { turn: 8 }), sparkle(250, 24, 6)],
    ],
    tone('pink', 0),
  ],
};
