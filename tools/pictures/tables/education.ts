// The walkthroughs. Scenes are as wide as the app's column; phones see the middle of them.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, farStreet, hill, house, tree } from '../places.ts';
import { badge, blob, circle, line, path, put, rect, shadow, sparkle, type Drawing } from '../shapes.ts';
import { bubble, coin, coins, fileCard, gauge, paper, passport, phone, thing } from '../things.ts';
import { word } from '../words.ts';

const WIDTH = 625;

/** A street, with the subject drawn on a 390-point stage in its middle. */
const scene =
  (h: number) =>
  (subject: () => Drawing): Picture => [
    WIDTH,
    h,
    () => [
      farStreet(WIDTH, h - 44),
      hill(WIDTH, h, h - 64, tone('violet', 4), 14),
      put((WIDTH - 390) / 2, 0, 1, subject()),
    ],
  ];
const slide = scene(390);
const band = scene(300);

/** The small picture below an explanation. */
const aside = (subject: Drawing): Picture => [220, 180, () => [blob(220, 180), shadow(112, 155, 130), subject]];

/** A phone's screen that frames a face. */
const selfie: Drawing = [
  rect(-22, -42, 44, 56, 5, tone('sky', 4)),
  path('M-15 14C-15-3 15-3 15 14Z', tone('yellow', 2)),
  circle(0, -16, 13, tone('ink', 0)),
  circle(0, -12, 9, '#a86b4c'),
  line('M-18-30V-37H-11M18-30V-37H11M-18 3V10H-16M18 3V10H16', 1.8, tone('violet', 2)),
  rect(-18, 23, 36, 4, 2, tone('ink', 4)),
  rect(-12, 32, 24, 4, 2, tone('ink', 4)),
];

const quiet = { fill: tone('ink', 2) };

export const pictures: Pictures = {
  'education/leasecard/lc-1': slide(() => [
    [fileCard(238, 166, 208, { turn: -7, mark: 'tick' })],
    person({ x: 98, y: 358, h: 220, pose: 'show', hair: 'long', top: 'green' }),
    [bush(322, 358, 16), bush(354, 360, 11, 1), sparkle(196, 66, 8), sparkle(360, 196, 6, tone('pink', 2))],
  ]),
  'education/leasecard/lc-2': slide(() => [
    [
      circle(195, 190, 118, tone('violet', 5)),
      paper(116, 132, 92, { kind: 'chart', turn: -10 }),
      paper(276, 126, 92, { kind: 'ticks', turn: 9 }),
    ],
    [fileCard(196, 206, 190, { turn: -3 }), gauge(196, 116, 74, 0.85)],
    person({ x: 76, y: 360, h: 176, pose: 'show', hair: 'afro', hairColour: 'black', skin: 'dark', top: 'pink' }),
    person({ x: 316, y: 360, h: 182, pose: 'show', hair: 'short', hairColour: 'blond', top: 'sky', flip: true }),
    [badge(284, 166, 17), sparkle(196, 50, 8), sparkle(52, 150, 6, tone('pink', 2))],
  ]),
  'education/leasecard/lc-3': slide(() => [
    [house({ x: 270, y: 350, size: 132, wall: 'rose', door: 'green', lit: true }), tree(356, 350, 110)],
    person({
      x: 78,
      y: 362,
      h: 196,
      pose: 'give',
      hair: 'bun',
      skin: 'tan',
      top: 'yellow',
      far: fileCard(14, -6, 70, { turn: -5, mark: 'tick' }),
    }),
    person({
      x: 196,
      y: 362,
      h: 202,
      pose: 'wave',
      hairColour: 'grey',
      beard: true,
      top: 'violet',
      outfit: 'jacket',
      flip: true,
    }),
    [sparkle(138, 128, 8), sparkle(42, 146, 6, tone('pink', 2))],
  ]),
  'education/employer/employer': slide(() => [
    [thing('office-building', 270, 352, 206), tree(360, 352, 104), bush(196, 356, 13, 1)],
    person({
      x: 108,
      y: 362,
      h: 210,
      pose: 'show',
      hair: 'bob',
      hairColour: 'black',
      skin: 'tan',
      top: 'violet',
      outfit: 'jacket',
      far: paper(16, -12, 62, { kind: 'ticks', turn: 8 }),
    }),
    [thing('briefcase', 50, 364, 54), sparkle(158, 110, 8), sparkle(52, 154, 6, tone('pink', 2))],
  ]),
  'education/landlord/landlord': slide(() => [
    [
      house({ x: 262, y: 350, size: 150, wall: 'brick', door: 'violet', lit: true }),
      bush(346, 356, 16),
      tree(366, 350, 96),
    ],
    person({
      x: 106,
      y: 362,
      h: 208,
      pose: 'give',
      hairColour: 'grey',
      beard: true,
      skin: 'brown',
      top: 'green',
      outfit: 'jacket',
      far: thing('old-key', 10, 22, 46, { turn: 40 }),
    }),
    [sparkle(152, 108, 8), sparkle(46, 156, 6, tone('pink', 2))],
  ]),
  'education/rent/rent-full': slide(() => [
    [thing('spiral-calendar', 246, 292, 176), badge(322, 272, 24), coins(262, 358, 24, 2), coins(318, 358, 24, 4)],
    person({ x: 98, y: 362, h: 214, pose: 'show', hair: 'scarf', hairColour: 'pink', skin: 'tan', top: 'sky' }),
    [coin(150, 96, 17, -12), sparkle(322, 110, 8), sparkle(46, 150, 6, tone('pink', 2))],
  ]),
  'education/savings/savings': slide(() => [
    [coins(206, 358, 26, 2), coins(264, 358, 26, 5), coins(322, 358, 26, 9)],
    [thing('seedling', 206, 334, 50), thing('seedling', 264, 302, 66), thing('potted-plant', 322, 262, 96)],
    person({
      x: 96,
      y: 362,
      h: 208,
      pose: 'give',
      hair: 'long',
      hairColour: 'blond',
      top: 'pink',
      far: coin(10, -12, 16),
    }),
    [sparkle(206, 150, 8), sparkle(52, 142, 6, tone('pink', 2))],
  ]),

  'education/credit-check/credit-check': band(() => [
    phone(256, 152, 236, {
      turn: 5,
      screen: [
        gauge(0, -14, 40, 0.8),
        [4, 18, 32].map((y) => [badge(-15, y, 5), rect(-6, y - 2, 26, 4, 2, tone('ink', 4))]),
      ],
    }),
    person({ x: 110, y: 276, h: 200, pose: 'show', hair: 'bun', hairColour: 'red', top: 'green' }),
    [bush(330, 272, 15), sparkle(172, 56, 8), sparkle(344, 96, 6, tone('pink', 2))],
  ]),
  'education/identity-verification/idv-walkthrough': band(() => [
    [phone(262, 152, 236, { turn: 4, screen: selfie }), badge(322, 62, 22)],
    person({
      x: 96,
      y: 276,
      h: 196,
      pose: 'give',
      hair: 'afro',
      hairColour: 'black',
      skin: 'brown',
      top: 'yellow',
      far: passport(10, -18, 52, 8),
    }),
    [bush(336, 272, 14), sparkle(164, 70, 8), sparkle(46, 96, 6, tone('pink', 2))],
  ]),
  'education/income/income': band(() => [
    [paper(250, 138, 180, { kind: 'chart', turn: 6, ramp: 'green' }), badge(318, 66, 22)],
    [coins(214, 270, 24, 2), coins(268, 272, 24, 4), coins(322, 270, 24, 6)],
    person({ x: 96, y: 276, h: 200, pose: 'show', hairColour: 'black', skin: 'dark', top: 'sky', outfit: 'jacket' }),
    [coin(152, 62, 16, -12), sparkle(46, 84, 7)],
  ]),
  'education/rental-preferences/walkthrough': band(() => [
    [house({ x: 290, y: 262, size: 120, wall: 'rose', door: 'violet', lit: true }), tree(368, 264, 92)],
    [
      bubble(84, 52, 70, 54, thing('bed', 0, 20, 44), { flip: true }),
      bubble(176, 60, 62, 54, thing('potted-plant', 0, 20, 40)),
    ],
    person({ x: 124, y: 278, h: 180, pose: 'wave', hair: 'long', hairColour: 'black', skin: 'tan', top: 'violet' }),
    [thing('dog', 196, 282, 66), bush(52, 274, 14)],
  ]),
  'education/right-to-rent/rtr-walkthrough': band(() => [
    [house({ x: 276, y: 262, size: 130, wall: 'brick', door: 'green', lit: true }), badge(338, 78, 24)],
    person({
      x: 96,
      y: 278,
      h: 198,
      pose: 'show',
      hair: 'scarf',
      hairColour: 'violet',
      skin: 'brown',
      top: 'pink',
      far: passport(10, -20, 58, 8),
    }),
    [bush(352, 270, 15), sparkle(176, 44, 8), sparkle(46, 92, 6, tone('pink', 2))],
  ]),

  'education/rent/why': aside([paper(100, 92, 124, { kind: 'ticks', turn: -6 }), coins(160, 150, 20, 4)]),
  'education/savings/why': aside([coins(88, 150, 20, 2), coins(132, 150, 20, 3), thing('umbrella', 112, 128, 112)]),
  'education/employer/why': aside([paper(132, 78, 96, { kind: 'ticks', turn: 8 }), thing('briefcase', 92, 158, 96)]),
  'education/landlord/why': aside([
    house({ x: 90, y: 154, size: 72, wall: 'brick', door: 'green', lit: true }),
    bubble(158, 84, 54, 42, thing('glowing-star', 0, 15, 30)),
  ]),
  'education/connect-bank': aside([
    phone(104, 90, 132, {
      turn: -5,
      screen: [thing('classical-building', 0, 8, 38), rect(-18, 24, 36, 10, 5, tone('violet', 2))],
    }),
    thing('locked', 152, 156, 54),
  ]),
  'education/email-referee': aside([
    paper(110, 72, 92, { kind: 'ticks', turn: 4 }),
    rect(56, 88, 108, 66, 8, tone('violet', 3)),
    line('M62 94L110 126L158 94', 4, tone('violet', 2)),
    badge(164, 92, 17),
  ]),

  'jmi/dovrel-move': [
    150,
    110,
    () => [
      [blob(150, 110), shadow(76, 94, 104), thing('delivery-truck', 64, 98, 80)],
      [thing('package', 116, 97, 34), thing('light-bulb', 118, 50, 30, { turn: 12 })],
    ],
  ],
  'jmi/powered-by-jmi': [
    120,
    40,
    () => [word('Powered by', 0, 0, 120, 14, quiet), word('Just Move In', 0, 16, 120, 24)],
  ],
  'plaid/powered-by-plaid': [130, 20, () => [word('Powered by', 0, 2, 80, 16, quiet), word('Plaid', 84, 0, 46, 20)]],
};
