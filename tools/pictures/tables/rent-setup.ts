/*
 * Draws the pictures for setting up rent: a wide one, a set of 4:3 steps, a locked chart and two
 * loose backdrops. `step` lays the blob and shadow before it calls the picture's `draw`, so
 * subjects share one ground line. The two backdrops share the points in `stars`, so moving a star
 * also moves a scrap of confetti.
 */
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, house, tree } from '../places.ts';
import { badge, blob, confetti, rect, shadow, sparkle } from '../shapes.ts';
import type { Drawing } from '../shapes.ts';
import { coin, coins, gauge, paper, phone, thing } from '../things.ts';

/** A 4:3 picture for a step; its subject stands at y = 214. */
const step = (draw: () => Drawing): Picture => [320, 240, () => [blob(320, 240), shadow(160, 214, 230), draw()]];

/** Rising bars that stand at `y`, from `x` to the right. */
const bars = (x: number, y: number, width: number, heights: number[]) =>
  heights.map((height, index) =>
    rect(x + index * width * 1.25, y - height, width, height, 5, tone('violet', 3 - Math.min(index, 2))),
  );

// The top right stays empty at every width, since the cross lies there.
const stars = [
  [40, 50, 6],
  [96, 150, 9],
  [136, 36, 7],
  [160, 172, 4],
  [236, 20, 3],
  [400, 184, 4],
  [380, 18, 5],
  [488, 156, 8],
  [540, 104, 10],
  [590, 160, 5],
];

/**
 * Starts with the ten stars and adds ten points without a radius. That is fine because the
 * confetti reads just x and y from each point and ignores a third value.
 */
const scraps = [
  ...stars,
  [24, 130],
  [84, 84],
  [132, 110],
  [184, 44],
  [226, 178],
  [300, 24],
  [318, 182],
  [448, 168],
  [482, 92],
  [596, 96],
];

/**
 * In 'rent-setup/education' bars 28 wide are 28 × 1.25 = 35 apart, so their middles are at 210,
 * 245 and 280, where the coins hang. The first bar's top is at 180 - 36 = 144 and its coin's lower
 * edge at 126 + 11 = 137; the other two keep the same gap of 7, so a change to a height needs the
 * coin moved too. In the last two pictures colour follows a point's index, so inserting a point
 * recolours those after it.
 */
export const pictures: Pictures = {
  'rent-setup/education': [
    400,
    200,
    () => [
      [blob(400, 200), shadow(200, 180, 300)],
      [tree(72, 180, 90), house({ x: 130, y: 180, size: 78 })],
      bars(196, 180, 28, [36, 64, 96]),
      [coin(210, 126, 11), coin(245, 98, 11), coin(280, 66, 11), sparkle(312, 44, 8)],
      person({ x: 328, y: 180, h: 124, pose: 'cheer', hair: 'bob', skin: 'tan', top: 'green' }),
    ],
  ],
  'rent-setup/walkthrough': step(() => [
    gauge(190, 132, 130),
    [house({ x: 96, y: 214, size: 84, lit: true }), bush(150, 214, 12)],
    [coins(196, 212, 17, 3), coins(240, 212, 17, 5), sparkle(266, 56, 8)],
  ]),
  'rent-setup/current-home': step(() => [
    [house({ x: 150, y: 214, size: 100, lit: true }), bush(88, 214, 14), tree(240, 214, 96)],
    thing('round-pushpin', 206, 92, 52),
  ]),
  'rent-setup/tell-us-payment': step(() => [
    thing('spiral-calendar', 140, 212, 132),
    [coins(232, 212, 20, 4), coin(72, 194, 18, -12)],
  ]),
  'rent-setup/rents': step(() => [paper(140, 136, 150, { turn: -5 }), thing('key', 218, 214, 80)]),
  'rent-setup/choose-bank': step(() => [
    thing('classical-building', 146, 216, 150),
    thing('credit-card', 236, 220, 70, { turn: -10, ramp: 'violet' }),
  ]),
  'rent-setup/open-banking': step(() => [
    [thing('classical-building', 104, 216, 116), phone(222, 144, 140)],
    [badge(222, 140, 20), thing('locked', 166, 216, 52)],
  ]),
  'rent-setup/tips': step(() => [
    person({ x: 116, y: 214, h: 170, pose: 'show', top: 'sky' }),
    [thing('light-bulb', 208, 150, 96), sparkle(256, 56, 8), thing('potted-plant', 244, 214, 50)],
  ]),
  'rent-setup/lock-bar': [
    200,
    130,
    () => [blob(200, 130), shadow(100, 114, 140), bars(44, 114, 30, [34, 62, 92]), thing('locked', 122, 112, 50)],
  ],
  // These two lie behind white text, so the middle is empty.
  'rent-setup/celebration': [
    625,
    200,
    () =>
      confetti(scraps.map(([x, y], index) => [x, y, index * 40, (['yellow', 'pink', 'green'] as const)[index % 3]])),
  ],
  'rent-setup/stars': [
    625,
    200,
    () => stars.map(([x, y, r], index) => sparkle(x, y, r, index % 2 ? tone('yellow', 2) : tone('violet', 3))),
  ],
};
