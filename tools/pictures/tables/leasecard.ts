// The Leasecard: next steps and success pages.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, cloud, day, farStreet, hill, house, tree } from '../places.ts';
import { badge, blob, circle, dots, party, line, put, rect, shadow, sparkle, type Drawing } from '../shapes.ts';
import { coin, coins, fileCard, gauge, paper, passport, phone, spot, thing } from '../things.ts';

/** The next-step banner: text on the left, a 150 × 226 scene on the right. */
const step = (w: number, scene: () => Drawing): Picture => [
  w,
  226,
  () => put(w - 156, 0, 1, [circle(76, 132, 78, tone('violet', 4)), scene()]),
];

/** A success page's ground with far houses, whole ones, since the picture can be narrower than the page. */
const road: Drawing = [farStreet(388, 346), day(390, 390)];

export const pictures: Pictures = {
  // Next step at the top of the Leasecard tab: 350 by 226, the left 200 points are free for text. Transparent, made
  // for a light ground.
  'lc-push/lc-connect': step(350, () => [
    thing('office-building', 104, 214, 96),
    person({
      x: 44,
      y: 220,
      h: 154,
      pose: 'give',
      hair: 'bob',
      hairColour: 'black',
      skin: 'tan',
      top: 'yellow',
      far: fileCard(12, -2, 60, { turn: -5 }),
    }),
  ]),
  'lc-push/push-income': step(350, () => [
    [paper(104, 106, 96, { kind: 'chart', turn: 8 }), coins(94, 214, 16, 2), coins(130, 214, 16, 4)],
    person({ x: 48, y: 220, h: 156, pose: 'show', hairColour: 'black', beard: true, skin: 'brown', top: 'pink' }),
  ]),
  'lc-push/push-rent': step(350, () => [
    house({ x: 104, y: 214, size: 84, wall: 'cream', door: 'green', lit: true }),
    person({ x: 42, y: 220, h: 144, pose: 'give', hair: 'long', hairColour: 'red', top: 'sky', far: coin(8, -10, 13) }),
  ]),
  'lc-push/push-credit-check': step(350, () => [
    [
      rect(36, 44, 116, 78, 12, '#ffffff'),
      gauge(94, 104, 86, 0.86),
      thing('magnifying-glass-tilted-left', 124, 204, 62),
    ],
    person({ x: 46, y: 220, h: 140, pose: 'show', hair: 'afro', hairColour: 'black', skin: 'dark', top: 'green' }),
  ]),
  'lc-push/push-employ-ref': step(262, () => [
    [paper(110, 104, 92, { kind: 'ticks', turn: 8 }), thing('briefcase', 116, 216, 62)],
    person({ x: 48, y: 220, h: 158, pose: 'show', hair: 'bun', skin: 'tan', top: 'violet', outfit: 'jacket' }),
  ]),
  'lc-push/push-landlord-ref': step(262, () => [
    house({ x: 106, y: 214, size: 84, wall: 'brick', door: 'violet', lit: true }),
    person({
      x: 44,
      y: 220,
      h: 150,
      pose: 'give',
      hairColour: 'grey',
      beard: true,
      top: 'green',
      outfit: 'jacket',
      far: thing('key', 6, 16, 34, { turn: 40 }),
    }),
  ]),
  'lc-push/push-pending': step(350, () => [
    thing('hourglass-not-done', 108, 216, 110),
    person({
      x: 46,
      y: 220,
      h: 152,
      pose: 'phone',
      hair: 'scarf',
      hairColour: 'violet',
      skin: 'brown',
      top: 'yellow',
      near: phone(0, -6, 32, { turn: -14 }),
    }),
  ]),
  'lc-push/push-rtr': step(350, () => [
    [passport(106, 116, 118, 8), badge(138, 62, 15)],
    person({ x: 44, y: 220, h: 150, pose: 'show', hair: 'bob', hairColour: 'red', top: 'green' }),
  ]),
  'lc-push/push-idv': step(350, () => [
    phone(108, 118, 150, {
      turn: 5,
      screen: [
        rect(-26, -54, 52, 108, 7, tone('violet', 5)),
        [circle(0, -12, 12, tone('violet', 3)), put(0, 16, 1, rect(-17, -10, 34, 20, 10, tone('violet', 3)))],
        line('M-20-26L-20-34L-12-34M12-34L20-34L20-26M20 26L20 34L12 34M-12 34L-20 34L-20 26', 3, tone('green', 2)),
      ],
    }),
    person({ x: 40, y: 220, h: 142, pose: 'show', hairColour: 'black', skin: 'tan', top: 'pink' }),
  ]),
  'lc-push/push-rental-prefs': step(350, () => [
    [house({ x: 98, y: 200, size: 84, wall: 'rose', door: 'green', lit: true }), thing('red-heart', 30, 140, 34)],
    [tree(142, 204, 80), thing('cat', 56, 216, 48), bush(132, 214, 9, 1)],
  ]),

  'success-screens/income/success': [
    390,
    390,
    () => [
      [circle(195, 196, 132, tone('violet', 5)), day(390, 390), put(0, 36, 1, party(390, 170))],
      person({
        x: 130,
        y: 352,
        h: 208,
        pose: 'cheer',
        hair: 'afro',
        hairColour: 'black',
        skin: 'dark',
        top: 'yellow',
        legs: 'violet',
      }),
      person({ x: 254, y: 348, h: 200, pose: 'jump', hair: 'bob', hairColour: 'red', top: 'pink', flip: true }),
      thing('potted-plant', 340, 354, 60),
    ],
  ],
  'success-screens/income/manual/success': [
    390,
    390,
    () => [
      [
        circle(195, 196, 132, tone('violet', 5)),
        day(390, 390),
        paper(204, 154, 132, { kind: 'chart', turn: -4 }),
        badge(254, 98, 20, 'clock', 'violet'),
      ],
      person({ x: 92, y: 354, h: 200, pose: 'show', hair: 'bun', hairColour: 'black', skin: 'tan', top: 'pink' }),
      person({ x: 304, y: 354, h: 206, pose: 'show', hairColour: 'blond', top: 'green', outfit: 'jacket', flip: true }),
      [coins(180, 352, 20, 2), coins(226, 352, 20, 4), sparkle(132, 82, 8)],
    ],
  ],
  'success-screens/rent/success-manual': [
    390,
    390,
    () => [
      [circle(212, 196, 132, tone('violet', 5)), day(390, 390), paper(226, 208, 184, { kind: 'ticks', turn: 4 })],
      thing('magnifying-glass-tilted-left', 292, 330, 96),
      person({ x: 96, y: 352, h: 208, pose: 'show', hairColour: 'grey', beard: true, skin: 'tan', top: 'sky' }),
      [badge(304, 122, 21, 'clock', 'violet'), sparkle(146, 96, 8)],
    ],
  ],
  'success-screens/rental-preferences/preferences-complete': [
    390,
    390,
    () => [
      [
        road,
        house({ x: 244, y: 344, size: 160, wall: 'cream', door: 'green', lit: true }),
        tree(354, 344, 120),
        bush(322, 350, 14, 1),
      ],
      person({
        x: 66,
        y: 360,
        h: 168,
        pose: 'give',
        hair: 'scarf',
        hairColour: 'violet',
        skin: 'brown',
        top: 'pink',
        far: thing('key', 6, 16, 40, { turn: 40 }),
      }),
      person({ x: 164, y: 360, h: 174, pose: 'wave', top: 'sky', flip: true }),
      [sparkle(46, 150, 8), sparkle(120, 176, 5, tone('pink', 2))],
    ],
  ],
  'success-screens/credit-check/success': [
    390,
    390,
    () => [
      [
        circle(195, 186, 132, tone('violet', 5)),
        day(390, 390),
        gauge(195, 172, 210, 0.9),
        put(0, 20, 1, party(390, 120)),
      ],
      person({ x: 195, y: 356, h: 158, pose: 'cheer', hair: 'bob', hairColour: 'black', skin: 'tan', top: 'green' }),
      [thing('potted-plant', 72, 356, 64), thing('trophy', 316, 356, 74)],
    ],
  ],
  'success-screens/references/success': [
    390,
    390,
    () => [
      [circle(200, 196, 132, tone('violet', 5)), day(390, 390), thing('postbox', 274, 354, 170)],
      person({
        x: 116,
        y: 356,
        h: 206,
        pose: 'give',
        hair: 'long',
        hairColour: 'brown',
        top: 'yellow',
        far: thing('envelope', 20, 14, 50, { turn: -8 }),
      }),
      [bush(346, 356, 14), sparkle(184, 98, 8), sparkle(330, 140, 6, tone('pink', 2))],
    ],
  ],
  'success-screens/references/not-supply': [
    390,
    390,
    () => [
      [circle(195, 196, 132, tone('violet', 5)), day(390, 390), tree(306, 346, 190)],
      person({ x: 154, y: 356, h: 208, pose: 'walk', hairColour: 'black', beard: true, skin: 'brown', top: 'sky' }),
      [thing('dog', 238, 360, 84, { flip: true }), bush(350, 352, 14, 1), sparkle(224, 112, 8)],
    ],
  ],

  // Guarantor service applied for or approved: a band of 270 to 360.
  'connect/connect-footer': [
    390,
    360,
    () => [
      [farStreet(390, 312), hill(390, 360, 294, tone('violet', 4), 14), thing('office-building', 306, 316, 150)],
      person({
        x: 98,
        y: 324,
        h: 186,
        pose: 'give',
        hair: 'bob',
        hairColour: 'black',
        skin: 'tan',
        top: 'pink',
        far: fileCard(16, -2, 66, { turn: -4 }),
      }),
      person({ x: 224, y: 324, h: 192, pose: 'wave', hairColour: 'blond', top: 'green', outfit: 'jacket', flip: true }),
      [bush(366, 322, 13), sparkle(160, 118, 8), sparkle(60, 132, 6, tone('pink', 2))],
    ],
  ],
  'connect/icon-connect': [78, 93, () => spot(78, 93, 'handshake', { size: 0.7 })],
  'connect/man-trees-bird': [
    340,
    276,
    () => [
      [put(20, 0, 1, blob(300, 268, tone('violet', 5), 2)), shadow(170, 258, 290)],
      [tree(78, 256, 150), tree(272, 256, 190), bush(122, 258, 12, 1)],
      person({ x: 176, y: 260, h: 172, pose: 'stand', hairColour: 'black', skin: 'brown', top: 'yellow', tilt: 6 }),
      [thing('bird', 230, 258, 40, { flip: true }), thing('fallen-leaf', 118, 206, 24, { turn: 20 })],
    ],
  ],
  // Foot of the rental preferences, 280 high.
  'rental-preferences/footer': [
    625,
    280,
    () => [
      [cloud(110, 70, 80), cloud(520, 60, 90), farStreet(625, 250, 84, 0.4), hill(625, 280, 240, tone('violet', 4), 8)],
      [
        house({ x: 362, y: 252, size: 116, wall: 'rose', door: 'violet', lit: true }),
        tree(448, 254, 130),
        bush(482, 258, 13, 1),
        tree(180, 254, 104),
      ],
      person({ x: 252, y: 266, h: 146, pose: 'show', hair: 'long', hairColour: 'red', top: 'green' }),
      [thing('cat', 212, 268, 44, { flip: true }), thing('bicycle', 432, 268, 66)],
    ],
  ],

  'right-to-rent/icon-lc-right-to-rent-default': [
    160,
    150,
    () => [
      [blob(160, 150), shadow(80, 134, 104), passport(66, 80, 96, -8), thing('key', 112, 130, 54), badge(104, 40, 17)],
      [sparkle(136, 54, 7), sparkle(22, 92, 4.5, tone('pink', 2))],
    ],
  ],
  'bank/connect-bank-header': [
    240,
    150,
    () => [
      [
        put(10, 0, 1, blob(220, 148)),
        shadow(120, 134, 180),
        phone(72, 84, 100, {
          screen: put(0, 0, 1, [thing('locked', 0, 14, 34), rect(-14, 24, 28, 5, 2.5, tone('violet', 4))]),
        }),
      ],
      dots('M108 84L138 84', 4, tone('violet', 2)),
      [thing('classical-building', 174, 134, 76), badge(210, 62, 14), sparkle(124, 36, 7)],
    ],
  ],
};
