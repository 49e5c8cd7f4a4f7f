// The scenes at the foot of the income pages.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, day, farStreet, tree } from '../places.ts';
import { badge, circle, sparkle } from '../shapes.ts';
import { coin, coins, paper, thing } from '../things.ts';
import { word } from '../words.ts';

const ground = () => [farStreet(625, 160, 64, 0.25), day(625, 185, 138), tree(84, 174, 92), tree(548, 174, 78)];

export const pictures: Pictures = {
  'income/income-overview': [
    625,
    185,
    () => [
      ground(),
      [paper(318, 108, 118, { kind: 'chart', turn: 4 }), badge(362, 58, 14, 'tick', 'green')],
      person({
        x: 218,
        y: 176,
        h: 140,
        pose: 'give',
        hair: 'bun',
        skin: 'brown',
        top: 'yellow',
        far: coin(8, -10, 13),
      }),
      [coins(392, 172, 16, 3), coins(428, 172, 16, 6), bush(170, 178, 11), sparkle(412, 92, 7)],
    ],
  ],
  'income/income-quick-questions': [
    625,
    185,
    () => [
      ground(),
      person({ x: 250, y: 176, h: 140, pose: 'show', hair: 'afro', hairColour: 'black', skin: 'dark', top: 'sky' }),
      [circle(338, 68, 28, tone('violet', 2)), word('?', 323, 46, 30, 44, { fill: '#ffffff', align: 0.5 })],
      [thing('briefcase', 372, 178, 68), bush(190, 178, 11), sparkle(384, 48, 7)],
    ],
  ],
};
