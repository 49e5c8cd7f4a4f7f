import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, cloud, day, farStreet, hill, house, tree } from '../places.ts';
import { badge, blob, circle, dots, party, shadow, sparkle } from '../shapes.ts';
import { coins, spot, thing } from '../things.ts';
import { firm, mark, word } from '../words.ts';

const ground = tone('violet', 4);

export const pictures: Pictures = {
  'address-changer/header': [
    625,
    230,
    () => [
      [farStreet(625, 186), hill(625, 230, 180, ground, 8), cloud(96, 60, 70), cloud(540, 48, 56)],
      [
        tree(140, 196, 96),
        house({ x: 208, y: 196, size: 66 }),
        house({ x: 420, y: 196, size: 80 }),
        bush(474, 196, 13),
      ],
      dots('M244 92Q312 20 378 76', 4, tone('violet', 2)),
      thing('envelope', 312, 84, 50),
      thing('delivery-truck', 312, 202, 104, { flip: true }),
    ],
    tone('violet', 5),
  ],
  'address-changer/zozerorud': firm('ZozerOrud', 83, 22),
  'address-changer/moving-day': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 214, 240)],
      thing('spiral-calendar', 200, 214, 128),
      person({ x: 92, y: 214, h: 172, pose: 'show', hair: 'bun', skin: 'tan', top: 'yellow' }),
      thing('package', 264, 216, 48),
    ],
  ],
  'address-changer/processing': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 212, 220)],
      thing('credit-card', 150, 226, 150),
      thing('locked', 232, 214, 66),
      coins(66, 204, 18, 3),
    ],
  ],
  'address-changer/success-banner': [
    400,
    150,
    () => [
      farStreet(400, 134, 64),
      hill(400, 150, 130, ground, 4),
      party(400, 90, 14),
      thing('postbox', 84, 140, 72),
      house({ x: 316, y: 138, size: 56 }),
    ],
    tone('violet', 5),
  ],
  'address-changer/success-logo': [72, 72, () => [circle(36, 36, 36, '#ffffff'), badge(36, 36, 30)]],

  'moving-in-checklist/tick': [
    140,
    140,
    () => [
      blob(140, 140),
      thing('clipboard', 64, 120, 100),
      badge(102, 100, 22),
      sparkle(120, 30, 8),
      sparkle(16, 52, 6),
    ],
  ],

  'jmi/dovrel-move-wide': [
    177,
    36,
    () => [mark(0, 2, 32), word('DovrelMove', 40, 4, 137, 28, { face: 'outfit-900', fill: tone('ink', 1) })],
  ],
  'jmi/jmi-complete': [
    355,
    360,
    () => [
      day(355, 360, 250),
      [house({ x: 258, y: 272, size: 112 }), bush(326, 272, 13)],
      person({ x: 116, y: 274, h: 196, pose: 'cheer', hair: 'afro', top: 'green' }),
      [thing('package', 44, 276, 56), sparkle(186, 64, 9), sparkle(40, 110, 6)],
    ],
  ],

  'move-in-dialog/ruler': [45, 45, () => spot(45, 45, 'straight-ruler')],
  'move-in-dialog/car': [45, 45, () => spot(45, 45, 'automobile')],
  'move-in-dialog/footer': [
    400,
    115,
    () => [
      [farStreet(400, 98, 52), hill(400, 115, 94, ground, 4)],
      [
        tree(96, 104, 70),
        house({ x: 146, y: 104, size: 54 }),
        thing('package', 204, 106, 36),
        thing('delivery-truck', 274, 108, 78),
      ],
    ],
  ],
};
