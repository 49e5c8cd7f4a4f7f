// The call-back about TV and broadband.
import { tone } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { farStreet, hill, house, tree } from '../places.ts';
import { badge, blob, dots, rect, shadow, sparkle } from '../shapes.ts';
import { thing } from '../things.ts';
import { mark, word } from '../words.ts';
import { wideHeader } from './marketplace.ts';

export const pictures: Pictures = {
  'sky-page/home-img': wideHeader('sky', 'television'),
  'sky-page/sky': [50, 31, () => word('Sky', 0, 0, 50, 31, { align: 1 })],
  'sky-page/hand-over': [
    280,
    110,
    () => [
      [rect(4, 15, 80, 80, 16, tone('sky', 4)), word('Sky', 18, 40, 52, 32, { align: 0.5 })],
      dots('M102 55L180 55', 7, tone('violet', 3)),
      [rect(196, 15, 80, 80, 16, tone('violet', 5)), mark(210, 29, 52)],
    ],
  ],
  'sky-page/load-bottom': [
    625,
    140,
    () => [
      farStreet(625, 124, 52),
      hill(625, 140, 116, tone('violet', 4), 6),
      [house({ x: 312, y: 126, size: 66 }), tree(236, 126, 70), thing('satellite-antenna', 382, 128, 48)],
    ],
  ],
  'sky-page/sky-dialog': [
    160,
    160,
    () => [
      [blob(160, 160), shadow(80, 130, 90), thing('television', 80, 132, 100)],
      [badge(126, 50, 17), sparkle(26, 40, 8)],
    ],
  ],
};
