/*
 * Draws two pictures of 220 by 180, each an emoji on a blob, one with extra sparkles.
 */
import type { Pictures } from '../picture.ts';
import { sparkle } from '../shapes.ts';
import { spot } from '../things.ts';

export const pictures: Pictures = {
  'references/thanks': [220, 180, () => [spot(220, 180, 'bouquet'), sparkle(34, 40, 9), sparkle(190, 58, 6)]],
  'references/link-used': [220, 180, () => spot(220, 180, 'hourglass-done')],
};
