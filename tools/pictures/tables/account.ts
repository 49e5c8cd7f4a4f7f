// Deleting the account, and the help pages.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, cloud, farStreet, hill, house, night, tree } from '../places.ts';
import { badge, circle, dots, sparkle } from '../shapes.ts';
import { bubble, passport, phone, thing } from '../things.ts';

/**
 * Assumes a picture 625 wide. For height 280 the distant houses have their baseline at 252, and
 * the hill, painted after them, runs from 252 at the sides up to 244 in the middle, so no gap
 * shows beneath them. Objects in front therefore need a base near or below that edge, as with the
 * 250 to 264 used in the first picture.
 */
const ground = (height: number) => [
  farStreet(625, height - 28, 72, 0.35),
  hill(625, height, height - 36, tone('violet', 4), 8),
];

/**
 * `loadTables` looks for this export by name and throws without it. Within a picture, later
 * entries cover earlier ones: in the first, the person at 262 is painted after the house at 252
 * and so stands in front of it. The calls sit in a function and run only when the picture is
 * drawn. In the dark picture, `night` gets 186 as its top, which leaves the bases at 208 to 224 on
 * the ground.
 */
export const pictures: Pictures = {
  'delete-user/delete-education': [
    625,
    280,
    () => [
      [cloud(130, 70, 80), cloud(480, 54, 90), ground(280)],
      house({ x: 330, y: 252, size: 116, wall: 'brick', door: 'green' }),
      person({ x: 250, y: 262, h: 160, pose: 'stand', hair: 'bob', skin: 'brown', top: 'yellow' }),
      [thing('package', 304, 264, 52), tree(130, 256, 120), bush(470, 258, 13)],
    ],
  ],
  'delete-user/unable-to-delete': [
    625,
    240,
    () => [
      [ground(240), passport(286, 156, 124, -6), thing('locked', 356, 224, 84)],
      [bush(200, 220, 12), tree(470, 216, 100)],
    ],
  ],
  'delete-user/delete-header': [
    625,
    220,
    () => [
      circle(400, 100, 38, tone('yellow', 3)),
      [cloud(360, 128, 110, tone('violet', 4)), cloud(210, 96, 84, tone('violet', 5))],
      [cloud(70, 140, 96, tone('violet', 4)), cloud(550, 110, 80, tone('violet', 5))],
    ],
  ],
  'delete-user/delete-footer': [
    625,
    220,
    () => [ground(220), thing('delivery-truck', 312, 200, 120), tree(190, 196, 96), bush(430, 198, 12)],
  ],
  // On `primaryDark`.
  'delete-user/delete-complete': [
    625,
    240,
    () => [
      [night(625, 240, 186), tree(440, 208, 110), bush(186, 214, 14), bush(470, 216, 11, 1)],
      person({
        x: 290,
        y: 222,
        h: 180,
        pose: 'wave',
        hairColour: 'black',
        skin: 'tan',
        top: 'pink',
        legs: 'sky',
        shoes: 'yellow',
      }),
      thing('luggage', 352, 224, 74),
    ],
  ],
  'help/header-help': [
    625,
    192,
    () => [
      [cloud(110, 70, 76), cloud(530, 84, 70), ground(192)],
      person({ x: 290, y: 182, h: 144, pose: 'wave', hair: 'afro', skin: 'dark', top: 'green' }),
      bubble(
        388,
        82,
        72,
        46,
        [-16, 0, 16].map((x) => circle(x, 0, 5, tone('violet', 2))),
      ),
      [thing('ring-buoy', 208, 180, 60), bush(430, 176, 12)],
    ],
  ],
  'bank/connect-bank-footer': [
    625,
    220,
    () => [
      [cloud(110, 64, 76), cloud(520, 56, 84), ground(220)],
      [thing('classical-building', 388, 198, 130), dots('M256 116Q290 70 330 104', 4, tone('violet', 2))],
      [phone(222, 146, 104, { turn: -6 }), badge(222, 144, 17), sparkle(290, 52, 8), bush(160, 200, 11)],
    ],
  ],
};
