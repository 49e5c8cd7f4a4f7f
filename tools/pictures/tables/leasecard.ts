// The renter's file: how it works, its next steps, its successes.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, day, farStreet, hill, house, tree } from '../places.ts';
import { badge, circle, confetti, sparkle } from '../shapes.ts';
import { fileCard, paper, thing } from '../things.ts';

const party = (w: number, h: number) =>
  confetti(
    Array.from({ length: 16 }, (_, i) => [
      w * ((i * 0.37 + 0.08) % 1),
      h * (0.1 + ((i * 0.29) % 0.42)),
      i * 47,
      (['pink', 'green', 'violet', 'yellow', 'sky'] as const)[i % 5],
    ]),
  );

export const leasecard: Pictures = {
  'education/leasecard/lc-1': [
    390,
    390,
    () => [
      [
        farStreet(390, 346),
        hill(390, 390, 326, tone('violet', 4), 14),
        fileCard(238, 166, 208, { turn: -7, mark: 'tick' }),
      ],
      person({ x: 98, y: 358, h: 220, pose: 'show', hair: 'long', top: 'green' }),
      [bush(322, 358, 16), bush(354, 360, 11, 1), sparkle(196, 66, 8), sparkle(360, 196, 6, tone('pink', 2))],
    ],
  ],

  'success-screens/income/success': [
    390,
    390,
    () => [
      [circle(195, 196, 132, tone('violet', 5)), day(390, 390), party(390, 390)],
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
      [farStreet(390, 346), house({ x: 244, y: 344, size: 160, wall: 'cream', door: 'green', lit: true })],
      [hill(390, 390, 328, tone('violet', 4), 14), tree(354, 344, 120), bush(322, 350, 14, 1)],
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
};
