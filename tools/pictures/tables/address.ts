/*
 * Defines two pictures of 320 by 240 in which objects stand on a shadow in front of a soft shape.
 * The shadow is painted before the objects, whose bases share y 214, so they seem to rest on it.
 */
import type { Pictures } from '../picture.ts';
import { bush, house, tree } from '../places.ts';
import { blob, shadow } from '../shapes.ts';
import { thing } from '../things.ts';

export const pictures: Pictures = {
  'address/house-bird': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 214, 230)],
      tree(88, 214, 112),
      house({ x: 160, y: 214, size: 96 }),
      bush(218, 214, 13),
      thing('bird', 250, 214, 40),
    ],
  ],
  'address/boxes-book': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 212, 230)],
      thing('package', 146, 214, 124),
      thing('books', 236, 214, 62),
      thing('potted-plant', 70, 214, 60),
    ],
  ],
};
