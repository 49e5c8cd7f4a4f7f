/*
 * Draws the pictures for the premium tools: dark slides of 360 by 280, page banners of 400 by 200,
 * small icons and white agency names. `scene` and `banner` lay the backdrop and then call the
 * picture's `draw`, so people and objects stand in front of it. The white cards are drawn once at
 * 140 by 116 and reused at several scales. Everything is nested arrays in painting order, so
 * moving an item within its list changes what covers what.
 */
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, house } from '../places.ts';
import { badge, circle, far, line, put, rect, shadow, sparkle } from '../shapes.ts';
import type { Drawing } from '../shapes.ts';
import { coin, coins, gauge, paper, phone, thing } from '../things.ts';
import { mark, word } from '../words.ts';

/**
 * Shared by the agency names, the cards and the knobs of the sliders, so a knob's centre has the
 * same colour as the card behind it.
 */
const white = '#ffffff';

/** For a dark slide: it stands on the bottom edge, before a halo. */
const scene = (draw: () => Drawing): Picture => [
  360,
  280,
  () => [
    far(circle(180, 176, 170, tone('violet', 2)), 0.14),
    far(circle(180, 176, 128, tone('violet', 2)), 0.26),
    draw(),
  ],
];

/** For the foot of a white page. */
const banner = (draw: () => Drawing): Picture => [
  400,
  200,
  () => [circle(200, 190, 178, tone('violet', 5)), shadow(200, 190, 300), draw()],
];

/**
 * An emoji fills a box of 32, so size 38 scales it by about 1.19. Around x = 22 it spans 3 to 41,
 * and with its foot at 37 the box runs from about 0.8 to 38.8, just inside 44 by 39.
 */
const icon = (name: string): Picture => [44, 39, () => thing(name, 22, 37, 38)];

/**
 * The top of 4.5 is (22 - 13) / 2, which centres 13 high letters in the fixed height of 22. The
 * extra 1.2 undoes the lift that `word` gives to p and q, so all three names keep one baseline as
 * long as height limits their scale. Without `align` the names start at the left edge.
 */
const whiteAgency = (name: string, w: number): Picture => [
  w,
  22,
  () => word(name, 0, 4.5 + (/[pq]/.test(name) ? 1.2 : 0), w, 13, { fill: white }),
];

/** The nine finance grades as rising bars; x, y is the bottom left. */
const grades = (x: number, y: number, scale: number) =>
  put(
    x,
    y,
    scale,
    Array.from({ length: 9 }, (_, i) =>
      rect(i * 12, -14 - i * 7, 8, 14 + i * 7, 4, tone(i < 3 ? 'pink' : 'violet', i < 6 && i > 2 ? 3 : 2)),
    ),
  );

/**
 * A function, because `word` reads the font file: the read then waits until a card is drawn. The
 * box ends at x = 62 and y = 40, above the first four bars, whose highest top is at 65.
 */
const exampleScore = () => word('7/9', 18, 14, 44, 26, { fill: tone('violet', 1) });
/** For a page about the renter's own score, where a figure would be taken for it. */
const noScore = () => [rect(18, 18, 48, 6, 3, tone('ink', 4)), rect(18, 30, 32, 5, 2.5, tone('ink', 4))];

/**
 * x, y is the card's top left, and `heading` draws in the card's own units. The bars start at 18
 * and end at 18 + 8 × 12 + 8 = 122, and the tallest, 70 high, reaches up to y = 30 at the right,
 * so a heading has to stay short and to the left. At scale 1.35 the card measures 189 by 156.6.
 */
const financeCard = (x: number, y: number, scale: number, heading: () => Drawing = exampleScore) =>
  put(x, y, scale, [rect(0, 0, 140, 116, 12, white), grades(18, 100, 1), heading()]);

/**
 * x, y is the top left here too. `share` goes to the dial unchecked and should stay between 0 and
 * 1: the needle turns by share × 180 - 90 degrees, so 0.5 points straight up, the default 0.8
 * gives 54 and 0.9 gives 72.
 */
const creditCard = (x: number, y: number, scale: number, share = 0.8) =>
  put(x, y, scale, [
    rect(0, 0, 140, 116, 12, white),
    gauge(70, 70, 104, share),
    [rect(36, 88, 68, 6, 3, tone('ink', 4)), rect(50, 100, 40, 5, 2.5, tone('ink', 4))],
  ]);

/**
 * One row in the phone's own units, where 0, 0 is the middle of the screen. It spans -20 to 20,
 * nearly the width of the small bars above it, which end at -20 + 104 × 0.38, about 19.5. It is
 * passed straight to `map`, so `index` is the position in the list and the second row gets the
 * pink dot.
 */
const transaction = (y: number, index: number) => [
  circle(-16, y + 4, 4, tone(index === 1 ? 'pink' : 'green', 2)),
  [rect(-9, y + 2, 17, 4, 2, tone('ink', 4)), rect(11, y + 2, 9, 4, 2, tone('ink', 3))],
];

/**
 * `at` is the knob's x on the track, not a share, so it belongs between 22 and 148: 116 lies (116
 * - 22) / 126, about three quarters, along. The coloured line must follow the pale one, which
 * would otherwise cover it.
 */
const slider = (y: number, at: number, colour: string) => [
  line(`M22 ${y}H148`, 6, tone('violet', 4)),
  line(`M22 ${y}H${at}`, 6, colour),
  [circle(at, y, 10, colour), circle(at, y, 4, white)],
];

/**
 * In a `scene` people stand at y = 280, the bottom edge, and in a `banner` at 190. A pile of coins
 * is placed by the middle of its lowest coin, so it needs a smaller y: with radius 20 its lower
 * edge lies 20 × 0.36 = 7.2 further down, and 273 brings it to 280.2. Emoji go a few units lower
 * than people, at 281 to 284 or so depending on the picture's own base.
 */
export const pictures: Pictures = {
  'premium-tools/experian': whiteAgency('Experian', 56),
  'premium-tools/equifax': whiteAgency('Equifax', 50),
  'premium-tools/transunion': whiteAgency('TransUnion', 72),
  'premium-tools/premium-logo': [
    160,
    26,
    () => [mark(0, 0, 26), word('Dovrel Premium', 33, 2, 127, 24, { face: 'outfit-900', fill: tone('ink', 1) })],
  ],

  'premium-tools/car': icon('automobile'),
  'premium-tools/loan': icon('credit-card'),
  'premium-tools/property': icon('house'),
  'premium-tools/insurance': icon('shield'),
  'premium-tools/utility': icon('light-bulb'),

  'premium-tools/credit-score': scene(() => [
    creditCard(136, 62, 1.35),
    person({ x: 84, y: 280, h: 214, pose: 'wave', hair: 'afro', skin: 'brown', top: 'yellow', legs: 'sky' }),
    [thing('potted-plant', 286, 281, 62), badge(320, 66, 17), sparkle(178, 34, 9), sparkle(26, 96, 6, tone('pink', 2))],
  ]),
  'premium-tools/what-is-credit': scene(() => [
    [thing('classical-building', 262, 283, 150), thing('credit-card', 178, 172, 76, { turn: -12, ramp: 'sky' })],
    person({ x: 88, y: 280, h: 206, pose: 'give', hair: 'bob', hairColour: 'red', top: 'green', legs: 'sky' }),
    [coin(204, 70, 15, -10), coin(250, 92, 11, 14), sparkle(152, 58, 7)],
  ]),
  'premium-tools/finance-score': scene(() => [
    financeCard(36, 62, 1.35),
    person({
      x: 278,
      y: 280,
      h: 214,
      pose: 'wave',
      hair: 'scarf',
      hairColour: 'pink',
      skin: 'tan',
      top: 'green',
      legs: 'sky',
      flip: true,
    }),
    [coins(70, 273, 20, 4), coins(114, 273, 20, 2), sparkle(186, 34, 9), sparkle(332, 92, 6, tone('pink', 2))],
  ]),
  'premium-tools/transactions': scene(() => [
    phone(214, 168, 222, { screen: [grades(-20, -10, 0.38), [2, 16, 30].map(transaction)] }),
    person({ x: 92, y: 280, h: 204, pose: 'give', beard: true, skin: 'dark', top: 'pink', legs: 'sky' }),
    [coin(298, 96, 16, 12), coin(318, 150, 11, -10), coins(306, 273, 18, 3), sparkle(142, 50, 7)],
  ]),

  'premium-tools/walkthrough-intro': scene(() => [
    house({ x: 262, y: 280, size: 112, lit: true, roof: 'violet', door: 'green' }),
    creditCard(22, 44, 0.72, 0.9),
    person({ x: 152, y: 280, h: 196, pose: 'cheer', hair: 'long', hairColour: 'blond', top: 'pink', legs: 'sky' }),
    [bush(326, 280, 14), coins(64, 273, 18, 4), sparkle(196, 40, 9)],
  ]),
  'premium-tools/walkthrough-premium': scene(() => [
    [creditCard(14, 120, 0.7, 0.9), financeCard(248, 120, 0.7)],
    thing('deciduous-tree', 180, 282, 214),
    [coin(150, 140, 16, -10), coin(204, 112, 16, 12), coin(208, 176, 16), coins(250, 273, 18, 3), sparkle(272, 66, 10)],
  ]),
  'premium-tools/walkthrough-plus': scene(() => [
    thing('potted-plant', 140, 282, 196),
    [creditCard(214, 96, 0.8, 0.7), coins(244, 273, 20, 4), sparkle(70, 76, 9)],
  ]),
  'premium-tools/walkthrough-standard': scene(() => [
    house({ x: 148, y: 280, size: 124, lit: true, roof: 'violet', door: 'pink' }),
    [thing('seedling', 262, 282, 92), badge(222, 96, 20), sparkle(276, 130, 8)],
  ]),

  'premium-tools/edu-credit': banner(() => [
    [paper(292, 122, 112, { kind: 'ticks', turn: 8 }), creditCard(140, 52, 0.95)],
    person({ x: 100, y: 190, h: 160, pose: 'wave', hair: 'bob', skin: 'tan', top: 'green' }),
    [badge(270, 54, 13), sparkle(326, 44, 7)],
  ]),
  'premium-tools/edu-finance': banner(() => [
    financeCard(112, 48, 1, noScore),
    person({ x: 298, y: 190, h: 160, pose: 'wave', hair: 'afro', skin: 'dark', top: 'yellow', flip: true }),
    [coins(86, 184, 17, 4), coin(84, 108, 13, -10), sparkle(92, 52, 7)],
  ]),
  'premium-tools/edu-simulator': banner(() => [
    put(150, 52, 1, [
      rect(0, 0, 170, 116, 12, white),
      [slider(28, 116, tone('green', 2)), slider(58, 54, tone('violet', 2)), slider(88, 92, tone('yellow', 2))],
    ]),
    person({ x: 106, y: 190, h: 160, pose: 'give', beard: true, hairColour: 'brown', top: 'pink' }),
    sparkle(332, 42, 7),
  ]),
};
