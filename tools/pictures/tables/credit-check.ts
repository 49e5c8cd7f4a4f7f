import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, day, house, tree } from '../places.ts';
import { badge, blob, circle, shadow, sparkle } from '../shapes.ts';
import { gauge, paper, thing } from '../things.ts';
import { firm } from '../words.ts';

export const pictures: Pictures = {
  'experian/large/large': firm('Experian', 100, 24),
  'credit_check/introduction': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 214, 220)],
      paper(108, 128, 150, { turn: -6, kind: 'ticks' }),
      [circle(204, 148, 62, '#ffffff'), gauge(204, 164, 96, 0.7)],
      thing('potted-plant', 46, 214, 52),
    ],
  ],
  'credit_check/credit-check-success': [
    625,
    200,
    () => [
      [day(625, 200, 156), tree(66, 184, 84), bush(556, 184, 15)],
      [circle(352, 108, 74, '#ffffff'), gauge(352, 128, 116, 0.8), badge(412, 60, 18)],
      person({ x: 232, y: 190, h: 128, pose: 'cheer', hair: 'bob', skin: 'tan', top: 'green' }),
      [sparkle(284, 40, 7), sparkle(446, 108, 6)],
    ],
  ],
  'credit_check/credit_check_error': [
    625,
    200,
    () => [
      [day(625, 200, 156), tree(560, 184, 84), bush(70, 184, 15)],
      [paper(292, 112, 122, { turn: -8 }), paper(340, 114, 132, { turn: 5, kind: 'chart' })],
      thing('magnifying-glass-tilted-left', 394, 186, 86),
      person({ x: 204, y: 190, h: 138, hair: 'long', hairColour: 'brown', top: 'yellow' }),
    ],
  ],
  'credit_check/why-different': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 216, 120)],
      [circle(76, 96, 50, '#ffffff'), gauge(76, 110, 78, 0.5)],
      [circle(244, 96, 50, '#ffffff'), gauge(244, 110, 78, 0.85)],
      person({ x: 160, y: 216, h: 164, pose: 'wave', top: 'pink' }),
    ],
  ],
  'credit_check/new-to-uk': [
    320,
    240,
    () => [
      [blob(320, 240), shadow(160, 214, 230)],
      house({ x: 214, y: 214, size: 88 }),
      thing('airplane', 130, 84, 52),
      thing('luggage', 66, 214, 58),
      person({ x: 118, y: 214, h: 124, pose: 'wave', hair: 'bob', top: 'yellow' }),
    ],
  ],
};
