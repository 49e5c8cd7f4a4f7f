// The main tabs and what opens over them.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { cloud, hill } from '../places.ts';
import {
  badge,
  blob,
  circle,
  dots,
  party,
  path,
  put,
  rect,
  shadow,
  sparkle,
  type Drawing,
  type Mark,
} from '../shapes.ts';
import { coin, fileCard, paper, phone, spot, thing } from '../things.ts';
import { mark, word } from '../words.ts';

/** The mark and the name of a tab. */
const tab = (text: string, w: number): Picture => [
  w,
  30,
  () => [mark(0, 1, 28), word(text, 36, 0, w - 36, 30, { face: 'outfit-900', fill: tone('ink', 1) })],
];

/** A bank and a phone whose link is about to end, or has ended. */
const bankLink = (sign: Mark): Picture => [
  400,
  170,
  () => [
    [cloud(76, 60, 56), cloud(330, 46, 64), hill(400, 170, 140, tone('violet', 4), 10)],
    dots('M155 92L172 92M216 92L232 92', 4, tone('violet', 2)),
    [phone(118, 92, 116), thing('classical-building', 286, 156, 104)],
    [badge(194, 92, 18, sign, 'pink'), thing('bell', 118, 108, 34), thing('potted-plant', 364, 158, 44)],
  ],
  tone('violet', 5),
];

/** An empty-state picture. */
const empty = (scene: () => Drawing): Picture => [
  240,
  180,
  () => [[put(10, 4, 1, blob(220, 172)), shadow(120, 160, 190)], scene()],
];

/** What the moving checklist shows on its coloured card; a pill lies over its foot. */
const checklist = (middle: number): Drawing => [
  [circle(middle, 74, 74, tone('violet', 1)), paper(middle, 36, 50, { kind: 'ticks', turn: 5 })],
  [thing('package', middle + 54, 122, 54), thing('potted-plant', middle - 54, 122, 46), sparkle(middle - 48, 34, 6)],
];

export const pictures: Pictures = {
  'tab-header/dovrel': tab('Dovrel', 112),
  'tab-header/leasecard': tab('Leasecard', 166),
  'tab-header/dovrel-grow': tab('DovrelGrow', 182),
  'tab-header/marketplace': tab('Marketplace', 172),

  'home/leasecard-brand': [33, 35, () => mark(0, 1, 33)],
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
  'home/offers': [100, 103, () => spot(100, 103, 'delivery-truck', { plus: coin(76, 72, 11) })],
  // Moving checklist on its violet card, for phones and for the browser; a pill lies over the foot.
  'home/checklist': [180, 130, () => checklist(100)],
  'home/checklist-web': [360, 130, () => [thing('delivery-truck', 92, 122, 76, { flip: true }), checklist(250)]],
  // Behind the foot of the offers dialog.
  'services/confetti-bg': [400, 140, () => party(400, 140, 40)],

  'dovrel-grow/week-disconnect': bankLink('clock'),
  'dovrel-grow/dayBefore-disconnect': bankLink('alert'),
  'dovrel-grow/stopped': bankLink('cross'),
  'reminder/icon-bell': [
    155,
    151,
    () => spot(155, 151, 'bell', { turn: 8, plus: badge(110, 42, 17, 'clock', 'pink') }),
  ],
  'push-notifications/push-notification': [
    160,
    160,
    () => [
      [blob(160, 158), shadow(80, 144, 90), phone(74, 82, 122)],
      [rect(36, 44, 92, 38, 10, '#ffffff'), rect(36, 44, 92, 38, 10, tone('violet', 2)), thing('bell', 54, 74, 24)],
      [
        rect(70, 54, 46, 6, 3, '#ffffff'),
        rect(70, 66, 32, 5, 2.5, tone('violet', 4)),
        circle(126, 46, 8, tone('pink', 2)),
      ],
      [sparkle(138, 100, 7), sparkle(22, 100, 4.5, tone('pink', 2))],
    ],
  ],

  // Ribbon over a card's top right corner.
  'coming_soon/coming_soon': [
    75,
    75,
    () =>
      put(75, 0, 1, [
        path('M-75 0L-38 0L0 38L0 75Z', tone('pink', 2)),
        put(-28, 28, 1, word('Coming soon', -32, -8, 64, 16, { fill: tone('ink', 0), align: 0.5 }), 45),
      ]),
  ],
  'empty/documents': empty(() => [
    paper(96, 106, 92, { turn: -6 }),
    paper(136, 110, 92, { kind: 'ticks', turn: 6 }),
    thing('potted-plant', 194, 162, 44),
    sparkle(70, 50, 7),
  ]),
  'empty/payments': empty(() => [
    thing('receipt', 108, 162, 100),
    coin(156, 142, 17),
    coin(186, 148, 11, 10),
    sparkle(72, 92, 7),
  ]),
  'empty/people': empty(() => [
    person({ x: 92, y: 162, h: 124, pose: 'wave', hair: 'bob', hairColour: 'black', skin: 'tan', top: 'yellow' }),
    person({ x: 152, y: 162, h: 128, pose: 'stand', hairColour: 'red', top: 'green' }),
    sparkle(122, 34, 7),
  ]),
};
