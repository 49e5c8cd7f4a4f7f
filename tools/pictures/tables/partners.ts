// Other companies' names in our fonts, never their logos; and the credit builder offered with them.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { blob, circle, confetti, path, put, rect, shadow, sparkle } from '../shapes.ts';
import { coin, coins, phone, gauge, thing } from '../things.ts';
import { firm, word } from '../words.ts';

const white = '#ffffff';
/** The name of our credit builder, for a dark or a light ground. */
const grow = (w: number, h: number, fill: string): Picture => [
  w,
  h,
  () => word('DovrelGrow', 0, 0, w, h, { face: 'outfit-900', fill }),
];

export const pictures: Pictures = {
  'partner/goodlord': firm('Goodlord', 90, 25, white),
  'partner/just-move-in': firm('Just Move In', 114, 20, white),
  'partner/sloth-move': [
    80,
    60,
    () => [word('Sloth', 0, 2, 80, 28, { fill: white }), word('Move', 0, 31, 80, 28, { fill: white })],
  ],
  'partner/please-connect-me-logo': firm('Please Connect Me', 170, 22, white),
  'partner/zero-deposit-invert': firm('Zero Deposit', 130, 24, white),
  'partner/on-the-market': firm('OnTheMarket', 130, 24, white),
  'partner/the-bunch-logo': firm('The Bunch', 57, 28, white),
  'partner/muuvo-logo': firm('Muuvo', 91, 19, white),
  'partner/dazovar-logo': firm('DazoVar', 108, 24, white),

  'dovrel-grow/dovrel-grow': grow(130, 20, white),
  'partner/dovrel-grow-black': grow(130, 30, tone('ink', 0)),
  // Corner of the banner over the sign-up form, on a dark and on a light ground.
  'partner/dovrel-grow-girl': [
    200,
    150,
    () => [
      [put(34, 10, 1, blob(164, 160, '#4a3fb0', 1)), coins(170, 146, 17, 4), thing('seedling', 170, 120, 40)],
      person({
        x: 104,
        y: 214,
        h: 196,
        pose: 'phone',
        hair: 'long',
        hairColour: 'brown',
        top: 'yellow',
        legs: 'sky',
        near: phone(0, -6, 36, { turn: -14 }),
      }),
      [sparkle(162, 40, 7), sparkle(50, 52, 5, tone('pink', 2))],
    ],
  ],
  'partner/img-white-girl': [
    200,
    150,
    () => [
      [put(34, 10, 1, blob(164, 160, white, 1)), gauge(162, 60, 64, 0.86)],
      person({ x: 84, y: 214, h: 196, pose: 'show', hair: 'bun', hairColour: 'black', skin: 'brown', top: 'green' }),
      [coins(172, 146, 17, 3), sparkle(52, 44, 6)],
    ],
  ],
  'partner/dovrel-grow-women': [
    340,
    300,
    () => [
      [
        put(20, 0, 1, blob(300, 290, tone('violet', 5), 2)),
        shadow(170, 278, 260),
        coins(222, 276, 24, 3),
        coins(276, 276, 24, 7),
      ],
      [thing('seedling', 276, 202, 74), thing('seedling', 222, 248, 46)],
      person({
        x: 104,
        y: 278,
        h: 226,
        pose: 'show',
        hair: 'bun',
        hairColour: 'black',
        skin: 'brown',
        top: 'pink',
        outfit: 'dress',
        shoes: 'violet',
      }),
      [sparkle(206, 74, 9), sparkle(306, 104, 6, tone('pink', 2))],
    ],
  ],
  // Both lie on a strong pink.
  'partner/flash-sale-logo': [
    100,
    165,
    () =>
      put(
        50,
        84,
        0.94,
        [
          path(
            'M-40-46L-10-74Q0-82 10-74L40-46Q44-42 44-36L44 66Q44 76 34 76L-34 76Q-44 76-44 66L-44-36Q-44-42-40-46Z',
            tone('yellow', 2),
          ),
          path('M14-70L40-46Q44-42 44-36L44 66Q44 76 34 76L16 76Q34 10 14-70Z', tone('yellow', 1)),
          [circle(0, -54, 7, tone('pink', 0)), word('30%', -34, -36, 68, 50, { face: 'outfit-900', align: 0.5 })],
          word('off', -30, 8, 60, 46, { face: 'outfit-900', align: 0.5 }),
        ],
        6,
      ),
  ],
  'partner/flash-sale-30': [
    380,
    300,
    () => [
      [
        word('30%', 24, 14, 332, 170, { face: 'outfit-900', fill: white, align: 0.5 }),
        rect(0, 278, 380, 22, 0, tone('pink', 0)),
      ],
      [coins(300, 276, 24, 4), coins(246, 276, 24, 2), thing('seedling', 300, 240, 58), coin(44, 176, 18, -12)],
      person({
        x: 150,
        y: 288,
        h: 176,
        pose: 'cheer',
        hair: 'afro',
        hairColour: 'black',
        skin: 'dark',
        top: 'yellow',
        legs: 'sky',
        shoes: 'violet',
      }),
      confetti([
        [60, 70, 20, 'yellow'],
        [326, 190, 60, 'sky'],
        [90, 240, -30, 'green'],
        [214, 196, 45, 'sky'],
        [20, 130, 80, 'green'],
      ]),
    ],
  ],

  'experian/small/small-dark': firm('Experian', 160, 23),
  'home/img-experian': firm('Experian', 65, 21),
  'home/logo-eet': [
    185,
    21,
    () => [[word('Experian', 0, 0, 54, 21), word('Equifax', 64, 0, 48, 21), word('TransUnion', 122, 0, 63, 21)]],
  ],
  'rent/equifax': firm('Equifax', 86, 17),
  'rent/transunion': firm('TransUnion', 86, 17),
  'services/urban-jungle-main': firm('Urban Jungle', 148, 25),
  'plaid/plaid-logo': [
    34,
    34,
    () => [rect(0, 0, 34, 34, 8, tone('ink', 0)), word('Plaid', 4, 7, 26, 20, { fill: white, align: 0.5 })],
  ],
};
