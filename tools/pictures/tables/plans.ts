/*
 * Gives the plan pictures by name, each as a width, a height and a function that draws it. The
 * helpers supply the shared size and ground, then call the picture's own `draw` and place its
 * result last, since a later shape covers an earlier one. No drawing is made while the table is
 * built, so neither the font nor the emoji set is read until a draw function runs.
 */
import { tone } from '../colour.ts';
import type { Picture, Pictures } from '../picture.ts';
import { badge, blob, circle, line, party, put, rect, shadow, sparkle } from '../shapes.ts';
import type { Drawing } from '../shapes.ts';
import { coin, coins, spot, thing } from '../things.ts';
import { firm, word } from '../words.ts';

/** The agencies' boxes differ in size, but their letters share a size and a baseline. */
const agency = (name: string, w: number, h: number): Picture => [
  w,
  h,
  () => word(name, 0, (h - 13) / 2 + (/[pq]/.test(name) ? 1.2 : 0), w, 13, { align: 0.5 }),
];

/** A plan's emblem, for a dark card. The plant grows with the plan. */
const emblem = (draw: () => Drawing): Picture => [120, 120, () => [blob(120, 120, '#4a3fb0', 1), draw()]];

/** A bank card, with a prop at its corner. */
const card = (draw: () => Drawing): Picture => [
  160,
  160,
  () => [blob(160, 160), shadow(78, 130, 84), thing('credit-card', 76, 128, 104, { turn: -8, ramp: 'violet' }), draw()],
];

/**
 * For names with p or q, `word` uses 26 instead of 35 in its baseline, which lifts them by 9 ×
 * 13/98, about 1.2; `agency` adds that back, which works while the height, not the width, limits
 * the letters. In 'plans/welcome' the party is drawn for the full 200 by 160 and scaled by 0.9
 * from 10, 4, so it fills 10 to 190 across and 4 to 148 down.
 */
export const pictures: Pictures = {
  'rent-tracking/experian-logo': agency('Experian', 75, 25),
  'rent-tracking/equifax-logo': agency('Equifax', 66, 14),
  'rent-tracking/img-transunion': agency('TransUnion', 66, 22),
  'dovrel-prem/equifax-default-logo': firm('Equifax', 86, 17),
  'plans/lock': [
    25,
    34,
    () => [
      line('M6.5 16V9.5a6 6 0 0 1 12 0V16', 3.5, tone('violet', 4)),
      [rect(0, 14, 25, 20, 4, tone('yellow', 1)), rect(0, 14, 19, 20, 4, tone('yellow', 2))],
      [circle(12.5, 22, 2.8, tone('violet', 0)), rect(11.2, 22, 2.6, 7, 1.3, tone('violet', 0))],
    ],
  ],
  'plans/standard': emblem(() => [thing('seedling', 60, 94, 68), sparkle(92, 34, 5)]),
  'plans/plus': emblem(() => [thing('potted-plant', 52, 98, 78), coins(88, 96, 12, 3), sparkle(94, 34, 6)]),
  'plans/premium': emblem(() => [
    thing('deciduous-tree', 58, 102, 88),
    [coin(44, 46, 8, -10), coin(70, 36, 8, 12), coin(72, 62, 8)],
    [coins(94, 100, 12, 4), sparkle(102, 30, 7), sparkle(16, 74, 4, tone('pink', 2))],
  ]),
  'plans/no-plan': [160, 160, () => spot(160, 160, 'seedling')],
  'plans/welcome': [200, 160, () => [spot(200, 160, 'party-popper'), put(10, 4, 0.9, party(200, 160, 12))]],
  'plans/card-saved': card(() => [badge(124, 50, 18), sparkle(28, 44, 7)]),
  'plans/card-failed': card(() => badge(124, 50, 18, 'alert', 'pink')),
  'plans/card-waiting': card(() => thing('hourglass-not-done', 124, 134, 56)),
  'plans/cancel': [160, 160, () => [blob(160, 160), shadow(80, 132, 84), thing('spiral-calendar', 80, 128, 96)]],
};
