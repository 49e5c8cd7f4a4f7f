// The rent and savings lists, before their first item.
import { tone } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { bush, house, tree } from '../places.ts';
import { blob, shadow, sparkle } from '../shapes.ts';
import { coin, coins, thing } from '../things.ts';

/**
 * Goes first in each picture, since it would cover whatever came before it.
 */
const ground = () => [blob(240, 180, tone('violet', 5)), shadow(120, 162, 170)];

/**
 * Subjects stand near y = 162, the shadow's height. The single coin is placed by its centre, so
 * 148 + 13 puts its lower edge at 161.
 */
export const pictures: Pictures = {
  'empty/rent': [
    240,
    180,
    () => [ground(), tree(176, 162, 84), house({ x: 112, y: 162, size: 78 }), bush(66, 162, 12)],
  ],
  'empty/savings': [
    240,
    180,
    () => [
      ground(),
      thing('potted-plant', 108, 164, 116),
      coins(174, 154, 17, 4),
      coin(60, 148, 13, -10),
      sparkle(172, 62, 7),
    ],
  ],
};
