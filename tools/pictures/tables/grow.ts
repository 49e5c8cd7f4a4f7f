import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { badge, blob, circle, ellipse, far, line, rect, shadow, sparkle } from '../shapes.ts';
import type { Drawing } from '../shapes.ts';
import { coin, coins, gauge, thing } from '../things.ts';
import { word } from '../words.ts';

const onDark = '#4a3fb0';

/** A slide's scene, on a mound at the foot of a dark page. */
const slide = (draw: () => Drawing): Picture => [300, 200, () => [ellipse(150, 186, 142, 12, onDark), draw()]];

const sign = (d: string, fill: string): Picture => [
  14,
  14,
  () => [circle(7, 7, 7, fill), line(d, 1.8, tone('ink', 0))],
];

type Subject = () => Drawing;
const credit: Subject = () => gauge(33, 44, 46);
const rent: Subject = () => thing('house', 33, 52, 42);
const kestrum: Subject = () => thing('credit-card', 33, 54, 42, { turn: -8, ramp: 'violet' });
const finance: Subject = () => thing('bar-chart', 33, 51, 38);
const insights: Subject = () => thing('light-bulb', 33, 53, 42);

/** A tool in the monthly roundup: working, not set up, or broken. */
const active = (subject: Subject): Picture => [66, 66, () => [blob(66, 66), subject()]];
const off = (subject: Subject): Picture => [66, 66, () => [blob(66, 66, '#efeff4'), far(subject(), 0.45)]];
const broken = (subject: Subject): Picture => [
  66,
  66,
  () => [blob(66, 66, tone('pink', 4)), subject(), badge(52, 15, 11, 'alert', 'pink')],
];

export const pictures: Pictures = {
  'dovrel-grow/agencies': [
    240,
    29,
    () => [
      word('Experian', 0, 9.2, 66, 13, { fill: '#ffffff' }),
      word('Equifax', 76, 9.2, 58, 13, { fill: '#ffffff' }),
      word('TransUnion', 146, 8, 84, 13, { fill: '#ffffff' }),
    ],
  ],
  'dovrel-grow/slide-score': slide(() => [
    [rect(116, 66, 156, 118, 14, '#ffffff'), gauge(194, 152, 120, 0.85)],
    person({ x: 68, y: 188, h: 160, pose: 'cheer', hair: 'bob', skin: 'tan', top: 'green', legs: 'sky' }),
    [sparkle(270, 44, 10), sparkle(136, 42, 6, tone('pink', 2))],
  ]),
  'dovrel-grow/slide-rent': slide(() => [
    thing('house', 176, 188, 160),
    thing('spiral-calendar', 72, 188, 80, { turn: -6 }),
    [badge(240, 58, 22), sparkle(70, 70, 8)],
  ]),
  'dovrel-grow/slide-points': slide(() => [
    thing('credit-card', 110, 188, 140, { turn: -8 }),
    [coins(208, 184, 20, 4), coins(254, 184, 20, 8), coin(206, 76, 17, 12)],
    [sparkle(256, 50, 10), sparkle(48, 62, 6, tone('pink', 2))],
  ]),
  'dovrel-grow/slide-insights': slide(() => [
    thing('bar-chart', 176, 188, 140),
    thing('light-bulb', 72, 188, 96, { turn: -8 }),
    [sparkle(58, 66, 9), sparkle(266, 52, 7, tone('pink', 2))],
  ]),
  'dovrel-grow/simulator': [96, 64, () => [gauge(46, 52, 82), sparkle(88, 9, 6)]],
  'dovrel-grow/img-plus': sign('M4 7h6M7 4v6', tone('green', 2)),
  'dovrel-grow/img-minus': sign('M4 7h6', tone('pink', 2)),
  'rent-tracking/card-blue-img': [
    96,
    96,
    () => [blob(96, 96, onDark, 1), thing('rocket', 48, 78, 60), sparkle(20, 24, 5)],
  ],
  'rt-data-capture/man-search': [
    120,
    120,
    () => [
      [blob(120, 120), shadow(58, 108, 76)],
      person({ x: 42, y: 108, h: 94, top: 'sky' }),
      thing('magnifying-glass-tilted-right', 84, 84, 46),
    ],
  ],

  'roundup/credit-active': active(credit),
  'roundup/credit-off': off(credit),
  'roundup/credit-error': broken(credit),
  'roundup/kestrum-active': active(kestrum),
  'roundup/kestrum-off': off(kestrum),
  'roundup/rent-active': active(() => [rent(), coin(50, 48, 9)]),
  'roundup/rent-streak': active(() => [thing('spiral-calendar', 31, 52, 40), thing('fire', 50, 60, 24)]),
  'roundup/rent-off': off(rent),
  'roundup/rent-error': broken(rent),
  'roundup/finance-active': active(finance),
  'roundup/finance-off': off(finance),
  'roundup/insights-active': active(insights),
  'roundup/insights-off': off(insights),
  'roundup/simulator': active(() => thing('crystal-ball', 33, 53, 42)),
};
