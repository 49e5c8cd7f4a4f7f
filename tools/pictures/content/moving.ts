/*
 * Draws a single wordmark in the darkest violet on an 80 × 40 picture without a ground.
 */
import { tone } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { word } from '../words.ts';

export const pictures: Pictures = {
  'wordmark-zozerorud': [
    80,
    40,
    () => word('ZozerOrud', 0, 8, 80, 24, { fill: tone('violet', 0), face: 'outfit-900' }),
  ],
};
