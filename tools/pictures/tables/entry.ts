// Before and around signing in.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, cloud, farStreet, hill, night, street, tree } from '../places.ts';
import { badge, circle, line, path, rect, shadow, sparkle } from '../shapes.ts';
import { coin, phone, thing } from '../things.ts';

export const entry: Pictures = {
  'sign-in/header': [
    625,
    140,
    () => [
      [cloud(88, 50, 56), cloud(520, 46, 70), farStreet(625, 136, 58, 0.45)],
      street(
        196,
        134,
        [
          { wall: 'cream', door: 'green' },
          { wall: 'brick', door: 'ink' },
          { wall: 'rose', door: 'violet', lit: true },
          { wall: 'sky', door: 'pink', flip: true },
        ],
        64,
      ),
      [tree(148, 134, 78), tree(454, 134, 66), bush(434, 134, 9), bush(126, 134, 10, 1)],
      [bush(488, 134, 12, 1), bush(40, 134, 13), bush(590, 134, 11, 1)],
      rect(0, 132, 625, 8, 0, tone('green', 3)),
      person({
        x: 300,
        y: 138,
        h: 70,
        pose: 'walk',
        hair: 'bob',
        hairColour: 'black',
        skin: 'tan',
        top: 'yellow',
        far: thing('shopping-bags', 0, 38, 40),
      }),
    ],
    tone('violet', 5),
  ],

  'welcome/lc-first': [
    390,
    360,
    () => [
      [
        night(390, 360, 296),
        circle(196, 190, 128, '#4a3fb088'),
        path('M230 192L280 192L322 318L190 318Z', '#ffe28a1f'),
      ],
      thing('couch-and-lamp', 214, 322, 230),
      person({
        x: 176,
        y: 322,
        h: 196,
        pose: 'sit',
        hair: 'long',
        hairColour: 'red',
        top: 'yellow',
        legs: 'sky',
        near: thing('laptop', 16, 12, 56),
      }),
      [thing('potted-plant', 62, 324, 84), coin(86, 120, 20, -12), coin(136, 74, 15, 10), coin(52, 176, 13, 14)],
      [sparkle(206, 66, 8), sparkle(330, 130, 7, tone('pink', 2))],
    ],
  ],
  'welcome/lc-fifth': [
    390,
    360,
    () => [
      [night(390, 360, 296), circle(196, 190, 128, '#4a3fb088'), shadow(196, 318, 220, tone('ink', 0))],
      phone(196, 204, 222, {
        screen: [
          rect(-26, -54, 52, 108, 7, tone('violet', 5)),
          thing('shield', 0, 26, 46),
          rect(-16, 34, 32, 5, 2.5, tone('violet', 3)),
          rect(-10, 42, 20, 5, 2.5, tone('violet', 4)),
        ],
      }),
      thing('locked', 292, 322, 92),
      person({
        x: 92,
        y: 328,
        h: 156,
        pose: 'give',
        beard: true,
        hairColour: 'black',
        skin: 'brown',
        top: 'pink',
        legs: 'sky',
        far: thing('key', 14, 24, 62, { turn: 30 }),
      }),
      [sparkle(296, 108, 9), sparkle(60, 110, 6, tone('pink', 2))],
    ],
  ],

  'email-sent/email-sent-header': [
    625,
    180,
    () => [
      [cloud(120, 70, 80), cloud(520, 96, 100), hill(625, 180, 150, tone('violet', 4), 12)],
      `<g stroke-dasharray="1 9">${line('M388 112C430 104 452 76 486 72', 3, tone('violet', 3))}</g>`,
      [thing('envelope', 312, 160, 134, { turn: -4 }), badge(368, 62, 20), thing('potted-plant', 210, 164, 54)],
      [sparkle(250, 50, 8), sparkle(416, 132, 6, tone('pink', 2))],
    ],
    tone('violet', 5),
  ],
  'delete-user/delete-complete': [
    390,
    300,
    () => [
      [night(390, 300, 236), tree(322, 262, 120), bush(62, 268, 14), bush(350, 270, 11, 1)],
      person({
        x: 176,
        y: 276,
        h: 190,
        pose: 'wave',
        hairColour: 'black',
        skin: 'tan',
        top: 'pink',
        legs: 'sky',
        shoes: 'yellow',
      }),
      thing('luggage', 240, 278, 78),
    ],
  ],
};
