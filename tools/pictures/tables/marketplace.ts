// The marketplace's built-in partner pages and quote flows.
import { tone } from '../colour.ts';
import type { Ramp } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, day, hill, house, tree } from '../places.ts';
import { blob, circle, dots, far, inside, line, path, put, shadow, sparkle } from '../shapes.ts';
import { thing } from '../things.ts';
import { firm, mark, word } from '../words.ts';

const white = '#ffffff';

/** A low header whose subject survives the crop of a narrow window. */
export const wideHeader = (ramp: Ramp, what: string): Picture => [
  625,
  176,
  () => [
    hill(625, 176, 126, tone(ramp, 3), 12),
    put(216, 8, 1, far(blob(192, 146, white, 1), 0.55)),
    shadow(312, 153, 120, tone(ramp, 2)),
    thing(what, 312, 156, 120),
    [sparkle(226, 42, 9), sparkle(400, 66, 6, tone('pink', 2)), sparkle(414, 34, 4)],
  ],
  tone(ramp, 4),
];

/** A firm's name, flush right under "in partnership with". */
const name = (text: string, w: number, h: number): Picture => [w, h, () => word(text, 0, 0, w, h, { align: 1 })];

const initials = (text: string, fill: string): Picture => [
  45,
  45,
  () => [circle(22.5, 22.5, 22.5, fill), word(text, 10, 11, 25, 23, { align: 0.5 })],
];

const indigo = '#362e7c';
const disc = circle(30, 30, 30, '#d8d8ef');
const outlined = (d: string) => [path(d, white), line(d, 1.5, indigo)];
const forearm = [outlined('M5 60L20 32L31 39L20 64Z'), line('M13 46L25 52', 1.5, indigo)];

export const pictures: Pictures = {
  'services/laka-header': wideHeader('green', 'bicycle'),
  'services/travel-insurance': wideHeader('sky', 'luggage'),
  'services/cuvva-header': wideHeader('violet', 'automobile'),
  'services/energy-header': wideHeader('green', 'light-bulb'),
  'services/bought-by-many-header': wideHeader('pink', 'dog'),
  'services/commuter-club-header': wideHeader('sky', 'train'),
  'services/anorak-header': wideHeader('green', 'umbrella'),
  'services/urban-jungle-header': wideHeader('clay', 'couch-and-lamp'),

  'services/laka_icon': name('Laka', 88, 23),
  'services/pluto-icon': name('Pluto', 42, 42),
  'services/cuvva-icon': name('Cuvva', 42, 42),
  'services/logo-money-supermarket': [
    104,
    42,
    () => [word('Money', 0, 1, 104, 20, { align: 1 }), word('SuperMarket', 0, 21, 104, 20, { align: 1 })],
  ],
  'services/bought-by-many-logo': name('Bought By Many', 145, 25),
  'services/commuter-club-logo': name('Commuter Club', 120, 25),
  'services/anorak-main': firm('Anorak', 113, 25),
  'services/urban-jungle-trust': firm('Reviews on Trustpilot', 150, 17),
  'services/icon_anorak': initials('A', '#00e396'),
  'services/icon_uj': initials('UJ', '#ed6946'),
  'services/icon_dovrel': [45, 45, () => [circle(22.5, 22.5, 22.5, tone('violet', 2)), mark(6.5, 5.5, 32)]],
  'services/progress_image': [
    45,
    45,
    () => [
      circle(22.5, 22.5, 22.5, tone('violet', 5)),
      dots('M11 22.5L27 22.5', 2.4, tone('violet', 2)),
      line('M27 16L33.5 22.5L27 29', 2.4, tone('violet', 2)),
    ],
  ],

  'services/back-anorak': [
    604,
    302,
    () => [
      day(604, 302),
      [tree(70, 266, 150), house({ x: 440, y: 268, size: 128 }), bush(540, 270, 20)],
      person({ x: 200, y: 280, h: 220, pose: 'stand', hair: 'bob', skin: 'tan', top: 'green' }),
      thing('umbrella', 300, 278, 130),
    ],
  ],
  'services/uj_policies_back': [
    300,
    150,
    () => [
      put(40, 0, 1, blob(220, 146, tone('clay', 4))),
      shadow(150, 134, 210, tone('clay', 3)),
      [thing('couch-and-lamp', 150, 138, 116), thing('potted-plant', 68, 136, 56), thing('guitar', 234, 136, 62)],
    ],
  ],
  'services/suggestion-bg': [
    240,
    160,
    () => [
      put(24, 0, 1, blob(192, 156)),
      shadow(120, 150, 170),
      person({ x: 84, y: 150, h: 132, pose: 'cheer', hair: 'bob', skin: 'tan', top: 'green' }),
      [thing('light-bulb', 160, 78, 56), thing('package', 164, 152, 54), sparkle(200, 28, 7)],
    ],
  ],

  'services/charity': [
    60,
    60,
    () => [
      disc,
      outlined('M30 47L15 32C7 23 19 10 30 20C41 10 53 23 45 32Z'),
      line('M30 20L24 26C22 29 26 31 28 29L32 26L42 35M34 34L38 39M30 38L34 43', 1.5, indigo),
    ],
  ],
  'services/community': [
    60,
    60,
    () => [
      disc,
      inside(disc, [
        [forearm, put(60, 0, 1, forearm, 0, true)],
        outlined('M20 32C17 24 22 16 28 16C31 15 34 16 36 18C42 21 43 27 40 32C37 38 33 40 30 40C26 40 22 37 20 32Z'),
        line('M28 16L25 24L32 23L37 31M22 30L28 28M24 34L30 31M28 37L33 34', 1.5, indigo),
      ]),
    ],
  ],
};
