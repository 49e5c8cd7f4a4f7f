// The main tabs and what opens over them.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { cloud } from '../places.ts';
import { badge, blob, put, shadow, sparkle } from '../shapes.ts';
import { fileCard, spot, thing } from '../things.ts';
import { mark, word } from '../words.ts';

/** The mark and the name of a tab. */
const tab = (text: string, w: number): Picture => [
  w,
  30,
  () => [mark(0, 1, 28), word(text, 36, 0, w - 36, 30, { face: 'outfit-900', fill: tone('ink', 1) })],
];

export const home: Pictures = {
  'tab-header/dovrel': tab('Dovrel', 125),
  'tab-header/leasecard': tab('Leasecard', 166),
  'tab-header/dovrel-grow': tab('DovrelGrow', 182),
  'tab-header/marketplace': tab('Marketplace', 186),

  'home/leasecard-person': [
    150,
    150,
    () => [
      put(6, 4, 1, blob(140, 140, tone('violet', 4), 1)),
      person({
        x: 80,
        y: 196,
        h: 184,
        pose: 'hold',
        hair: 'bob',
        hairColour: 'black',
        skin: 'tan',
        top: 'yellow',
        near: fileCard(10, 2, 74, { turn: -5 }),
      }),
    ],
  ],
  'reminder/icon-bell': [
    155,
    151,
    () => spot(155, 151, 'bell', { turn: 8, plus: badge(110, 42, 17, 'clock', 'pink') }),
  ],
  'empty/nothing-here': [
    240,
    180,
    () => [
      [put(10, 4, 1, blob(220, 172)), shadow(120, 160, 190), cloud(64, 58, 46), cloud(188, 70, 38)],
      [thing('package', 112, 162, 94), thing('potted-plant', 186, 162, 48), sparkle(78, 92, 7)],
    ],
  ],
};
