// The identity and right-to-rent checks: example documents, and the state of a check.
import { tone } from '../colour.ts';
import type { Ramp } from '../colour.ts';
import type { Picture, Pictures } from '../picture.ts';
import { house } from '../places.ts';
import { badge, blob, circle, inside, path, put, rect, shadow, sparkle } from '../shapes.ts';
import type { Drawing, Mark } from '../shapes.ts';
import { paper, passport, thing } from '../things.ts';
import { word } from '../words.ts';

/** A faceless photo, 40 × 50 from its top left corner. */
const portrait = (x: number, y: number, ramp: Ramp) =>
  put(x, y, 1, [
    inside(rect(0, 0, 40, 50, 5, '#ffffff'), [
      [rect(0, 0, 40, 50, 0, '#ffffff'), circle(20, 54, 19, tone(ramp, 2))],
      [circle(20, 20, 11, tone('ink', 1)), circle(20, 23, 9, tone('clay', 3))],
    ]),
  ]);

const lines = (x: number, y: number, widths: number[], ramp: Ramp) =>
  widths.map((width, row) => rect(x, y + row * 12, width, 5, 2.5, tone(ramp, row ? 3 : 1)));

/** A photo card, 160 × 100 around its centre. */
const card = (x: number, y: number, scale: number, ramp: Ramp, title: string, detail: Drawing = [], turn = 0) =>
  put(
    x,
    y,
    scale,
    [
      [rect(-82, -52, 165, 106, 12, tone(ramp, 3)), rect(-80, -50, 160, 100, 10, tone(ramp, 4))],
      word(title, -68, -40, 110, 13, { fill: tone(ramp, 0) }),
      [portrait(-68, -14, ramp), lines(-16, -10, [62, 44, 52, 30], ramp), detail],
    ],
    turn,
  );

const chip = [rect(46, 20, 22, 17, 4, tone('yellow', 2)), rect(55, 20, 4, 17, 0, tone('yellow', 3))];
const car = thing('automobile', 52, 42, 36);
const homeMark = path('M48-26L48-35L57-43L66-35L66-26Z', tone('violet', 1));

const openPassport = (ramp: Ramp, title: string): Drawing => [
  passport(44, 60, 100, -6),
  [rect(72, 20, 112, 86, 7, tone(ramp, 3)), rect(70, 17, 112, 86, 7, tone(ramp, 4))],
  word(title, 78, 22, 94, 11, { fill: tone(ramp, 0) }),
  [portrait(78, 38, ramp), lines(126, 42, [46, 32, 40, 24], ramp), rect(78, 93, 96, 3, 1.5, tone(ramp, 2))],
];

const example = (draw: () => Drawing): Picture => [190, 120, draw];

const ramps = { tick: 'green', cross: 'pink', clock: 'violet', plus: 'violet', alert: 'yellow' } as const;

const state = (subject: () => Drawing, mark?: Mark): Picture => [
  160,
  150,
  () => [
    [blob(160, 150), shadow(80, 134, 108), subject()],
    mark ? badge(126, 42, 19, mark, ramps[mark]) : [],
    mark === 'tick' ? [sparkle(148, 78, 7), sparkle(22, 36, 5, tone('pink', 2))] : [],
  ],
];

const idCard = () => card(78, 84, 0.76, 'sky', 'IDENTITY', chip, -6);
const note = () => paper(76, 80, 100, { turn: -6 });
const home = (proof: () => Drawing) => () => [
  house({ x: 88, y: 132, size: 70, wall: 'brick', door: 'violet', lit: true }),
  proof(),
];
const homeWithPassport = home(() => passport(40, 102, 62, -10));
const homeWithPapers = home(() => paper(40, 100, 64, { turn: -10 }));

export const pictures: Pictures = {
  'identity-verification/passport': example(() => openPassport('violet', 'PASSPORT')),
  'identity-verification/eu-residence-card': example(() => card(94, 59, 1.08, 'sky', 'RESIDENCE PERMIT', chip)),
  'identity-verification/driving-licence': example(() => card(94, 59, 1.08, 'pink', 'DRIVING LICENCE', car)),
  'identity-verification/id-card': example(() => card(94, 59, 1.08, 'violet', 'IDENTITY CARD', chip)),
  'identity-verification/icon-default': state(idCard),
  'identity-verification/icon-error': state(idCard, 'cross'),
  'identity-verification/icon-pending': state(idCard, 'clock'),
  'identity-verification/icon-success': state(idCard, 'tick'),
  'identity-verification/icon-more': state(note, 'plus'),
  'identity-verification/icon-success-no-id': state(note, 'tick'),

  'right-to-rent/rtr-id-passport': example(() => openPassport('sky', 'UK / IE PASSPORT')),
  'right-to-rent/rtr-id-eu-residence-card': example(() =>
    card(94, 59, 1.08, 'violet', 'UK RESIDENCE CARD', [chip, homeMark]),
  ),
  'right-to-rent/driving-licence': example(() => card(94, 59, 1.08, 'pink', 'UK DRIVING LICENCE', car)),
  'right-to-rent/icon-lc-right-to-rent-error': state(homeWithPassport, 'cross'),
  'right-to-rent/icon-lc-right-to-rent-pending': state(homeWithPassport, 'clock'),
  'right-to-rent/icon-lc-right-to-rent-success': state(homeWithPassport, 'tick'),
  'right-to-rent/icon-lc-right-to-rent-more': state(homeWithPapers, 'plus'),
  'right-to-rent/icon-lc-right-to-rent-success-no-id': state(homeWithPapers, 'tick'),
};
