// Before and around signing in.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, cloud, day, farStreet, hill, house, night, street, tree } from '../places.ts';
import {
  badge,
  blob,
  circle,
  dots,
  ellipse,
  inside,
  line,
  path,
  put,
  rect,
  shadow,
  sparkle,
  type Drawing,
} from '../shapes.ts';
import { bubble, coin, fileCard, gauge, phone, thing } from '../things.ts';

/**
 * A welcome slide's scene, 390 wide, for its page's dark background. The street goes on to both sides, up to a whole
 * house, because a low window's scene is narrower than its page.
 */
const evening = (subject: () => Drawing): Picture => [
  586,
  360,
  () => [night(586, 360, 296), put(98, 0, 1, [circle(195, 190, 128, '#4a3fb088'), subject()])],
];

/** A house with a pensive face. */
const pensiveHouse: Drawing = [
  blob(160, 156),
  shadow(80, 138, 132),
  rect(98, 24, 12, 26, 2, tone('clay', 2)),
  rect(96, 22, 16, 5, 2, tone('clay', 1)),
  [
    path('M42 62L118 62L118 138L42 138Z', tone('yellow', 4)),
    path('M104 62L118 62L118 138L104 138Z', tone('yellow', 3)),
  ],
  [
    path('M32 66Q30 62 34 58L76 26Q80 23 84 26L126 58Q130 62 128 66Z', tone('ink', 1)),
    path('M32 66L36 60L124 60L128 66Z', tone('ink', 0)),
  ],
  ...[62, 98].map((x) => [
    circle(x, 84, 11, '#ffffff'),
    inside(`<circle cx="${x}" cy="84" r="11"/>`, [
      circle(x, 91, 6, tone('ink', 0)),
      rect(x - 12, 72, 24, 11, 0, tone('yellow', 3)),
    ]),
  ]),
  [line('M52 74L66 69M108 74L94 69', 2.6, tone('ink', 1)), line('M73 112Q80 107 87 112', 3, tone('ink', 1))],
  [bush(40, 139, 8), bush(126, 139, 6, 1), sparkle(136, 30, 6)],
];

export const pictures: Pictures = {
  // Header of the sign-in page, 140 high.
  'sign-in/header': [
    625,
    140,
    () => [
      [cloud(88, 50, 56), cloud(520, 46, 70), farStreet(625, 136, 58, 0.45)],
      street(
        196,
        134,
        [
          { wall: 'cream', door: 'green' },
          { wall: 'brick', door: 'ink' },
          { wall: 'rose', door: 'violet', lit: true },
          { wall: 'sky', door: 'pink', flip: true },
        ],
        64,
      ),
      [tree(148, 134, 78), tree(454, 134, 66), bush(434, 134, 9), bush(126, 134, 10, 1)],
      [bush(488, 134, 12, 1), bush(40, 134, 13), bush(590, 134, 11, 1)],
      rect(0, 132, 625, 8, 0, tone('green', 3)),
      person({
        x: 300,
        y: 138,
        h: 70,
        pose: 'walk',
        hair: 'bob',
        hairColour: 'black',
        skin: 'tan',
        top: 'yellow',
        far: thing('shopping-bags', 0, 38, 40),
      }),
    ],
    tone('violet', 5),
  ],
  'ghost-mode/ghost': [
    124,
    124,
    () => [
      [blob(124, 122), shadow(62, 108, 54)],
      path(
        'M34 92L34 56C34 16 90 16 90 56L90 92Q85 102 80 94Q75 86 71 94Q66 102 62 94Q57 86 53 94Q48 102 44 94Q39 86 34 92Z',
        '#ffffff',
      ),
      path('M72 28C84 33 90 43 90 56L90 92Q85 102 80 94Q77 89 75 89C80 70 80 44 72 28Z', tone('ink', 4)),
      [ellipse(53, 56, 4.4, 6, tone('ink', 0)), ellipse(70, 56, 4.4, 6, tone('ink', 0))],
      [line('M57 71Q61.500 67 66 71', 3, tone('ink', 0)), sparkle(102, 32, 6), sparkle(20, 76, 4, tone('pink', 2))],
    ],
  ],

  'welcome/lc-first': evening(() => [
    path('M230 192L280 192L322 318L190 318Z', '#ffe28a1f'),
    thing('couch-and-lamp', 214, 322, 230),
    person({
      x: 176,
      y: 322,
      h: 196,
      pose: 'sit',
      hair: 'long',
      hairColour: 'red',
      top: 'yellow',
      legs: 'sky',
      near: thing('laptop', 16, 12, 56),
    }),
    [thing('potted-plant', 62, 324, 84), coin(86, 120, 20, -12), coin(136, 74, 15, 10), coin(52, 176, 13, 14)],
    [sparkle(206, 66, 8), sparkle(330, 130, 7, tone('pink', 2))],
  ]),
  'welcome/lc-second': evening(() => [
    fileCard(234, 150, 186, { turn: -6, mark: 'tick' }),
    person({
      x: 102,
      y: 332,
      h: 214,
      pose: 'phone',
      hair: 'afro',
      hairColour: 'black',
      skin: 'dark',
      top: 'green',
      legs: 'sky',
      near: phone(0, -8, 34, { turn: -14 }),
    }),
    [
      thing('luggage', 178, 334, 84),
      thing('potted-plant', 310, 332, 72),
      sparkle(120, 74, 8),
      sparkle(344, 214, 6, tone('pink', 2)),
    ],
  ]),
  'welcome/lc-third': evening(() => [
    [rect(72, 64, 246, 150, 16, '#ffffff'), path('M318 120L318 198Q318 214 302 214L220 214Z', tone('ink', 5))],
    [gauge(214, 172, 150, 0.86), rect(170, 188, 90, 8, 4, tone('ink', 4))],
    [
      rect(254, 268, 26, 50, 5, tone('violet', 3)),
      rect(288, 244, 26, 74, 5, tone('violet', 2)),
      rect(322, 216, 26, 102, 5, tone('green', 2)),
    ],
    thing('seedling', 335, 220, 42),
    person({
      x: 104,
      y: 330,
      h: 178,
      pose: 'show',
      hair: 'bun',
      hairColour: 'brown',
      skin: 'tan',
      top: 'pink',
      legs: 'sky',
    }),
    [sparkle(50, 84, 8), sparkle(344, 64, 6, tone('pink', 2))],
  ]),
  'welcome/lc-fourth': evening(() => [
    house({ x: 244, y: 322, size: 128, wall: 'rose', door: 'violet', lit: true }),
    [
      thing('light-bulb', 66, 118, 54, { turn: -10 }),
      thing('wireless', 130, 84, 48, { turn: 6 }),
      thing('droplet', 44, 196, 38),
    ],
    person({
      x: 104,
      y: 332,
      h: 172,
      pose: 'wave',
      hair: 'scarf',
      hairColour: 'green',
      skin: 'brown',
      top: 'yellow',
      legs: 'sky',
    }),
    [
      coin(334, 146, 20, 12),
      coin(350, 206, 13, -10),
      bush(322, 328, 14),
      sparkle(170, 132, 7),
      sparkle(318, 92, 6, tone('pink', 2)),
    ],
  ]),
  'welcome/lc-fifth': evening(() => [
    shadow(196, 318, 220, tone('ink', 0)),
    phone(196, 204, 222, {
      screen: [
        rect(-26, -54, 52, 108, 7, tone('violet', 5)),
        thing('shield', 0, 26, 46),
        rect(-16, 34, 32, 5, 2.5, tone('violet', 3)),
        rect(-10, 42, 20, 5, 2.5, tone('violet', 4)),
      ],
    }),
    thing('locked', 292, 322, 92),
    person({
      x: 92,
      y: 328,
      h: 156,
      pose: 'give',
      beard: true,
      hairColour: 'black',
      skin: 'brown',
      top: 'pink',
      legs: 'sky',
      far: thing('key', 14, 24, 62, { turn: 30 }),
    }),
    [sparkle(296, 108, 9), sparkle(60, 110, 6, tone('pink', 2))],
  ]),
  'welcome/gFirst': evening(() => [
    house({ x: 195, y: 314, size: 112, wall: 'cream', door: 'green', lit: true }),
    person({ x: 82, y: 332, h: 186, pose: 'wave', hair: 'long', hairColour: 'blond', top: 'pink', legs: 'sky' }),
    person({
      x: 306,
      y: 332,
      h: 200,
      pose: 'give',
      hairColour: 'grey',
      skin: 'tan',
      top: 'green',
      legs: 'violet',
      outfit: 'jacket',
      flip: true,
      far: fileCard(12, -4, 62, { turn: 5 }),
    }),
    bubble(112, 88, 84, 56, thing('key', 0, 20, 40, { turn: 10 })),
    [sparkle(248, 82, 8), sparkle(44, 148, 6, tone('pink', 2))],
  ]),
  // Foot of "why did you join".
  'join-dovrel/footer': [
    625,
    190,
    () => [
      [farStreet(625, 168, 66, 0.4), hill(625, 190, 162, tone('violet', 4), 6)],
      [
        house({ x: 398, y: 170, size: 82, wall: 'brick', door: 'green', lit: true }),
        thing('delivery-truck', 250, 176, 96, { flip: true }),
      ],
      person({
        x: 334,
        y: 178,
        h: 92,
        pose: 'carry',
        hair: 'bun',
        skin: 'tan',
        top: 'yellow',
        near: thing('package', 8, 18, 54),
      }),
      [tree(464, 172, 84), bush(490, 176, 10, 1), tree(160, 172, 76), bush(130, 178, 12)],
    ],
  ],

  // Header of "check your e-mail", 180 high.
  'email-sent/email-sent-header': [
    625,
    180,
    () => [
      [cloud(120, 70, 80), cloud(520, 96, 100), hill(625, 180, 150, tone('violet', 4), 12)],
      dots('M388 112C430 104 452 76 486 72', 3, tone('violet', 3)),
      [thing('envelope', 312, 160, 134, { turn: -4 }), badge(368, 62, 20), thing('potted-plant', 210, 164, 54)],
      [sparkle(250, 50, 8), sparkle(416, 132, 6, tone('pink', 2))],
    ],
    tone('violet', 5),
  ],
  // Header of an expired e-mail link, 180 high.
  'verify-email/already-verified': [
    625,
    180,
    () => [
      [cloud(110, 82, 90), cloud(520, 62, 76), hill(625, 180, 150, tone('violet', 4), 12)],
      [
        thing('closed-mailbox-with-lowered-flag', 250, 164, 120),
        thing('envelope', 344, 162, 92, { turn: 5 }),
        badge(384, 84, 20, 'clock', 'pink'),
      ],
      [bush(428, 164, 12), bush(196, 164, 10, 1), sparkle(300, 48, 8), sparkle(436, 118, 6, tone('pink', 2))],
    ],
    tone('violet', 5),
  ],
  // Its dialog puts the button over the ground.
  'verify-email/account-created': [
    340,
    340,
    () => [
      [farStreet(340, 232, 70), hill(340, 340, 218, tone('violet', 4), 10)],
      [
        house({ x: 214, y: 232, size: 118, wall: 'cream', door: 'violet', lit: true }),
        tree(300, 234, 104),
        bush(276, 238, 11, 1),
      ],
      person({ x: 96, y: 246, h: 182, pose: 'cheer', hair: 'bob', hairColour: 'black', skin: 'tan', top: 'green' }),
      [thing('party-popper', 42, 100, 50), sparkle(152, 30, 8), sparkle(186, 16, 5, tone('pink', 2))],
    ],
    tone('violet', 5),
  ],
  'success-screens/reset-email/password-reset': [
    390,
    390,
    () => [
      [circle(205, 196, 132, tone('violet', 5)), day(390, 390), thing('locked', 240, 352, 190)],
      person({
        x: 104,
        y: 356,
        h: 204,
        pose: 'show',
        hair: 'bob',
        hairColour: 'red',
        top: 'green',
        far: thing('key', 12, 26, 58, { turn: 36 }),
      }),
      [
        badge(304, 206, 22),
        thing('potted-plant', 340, 356, 56),
        sparkle(132, 100, 8),
        sparkle(316, 130, 6, tone('pink', 2)),
      ],
    ],
  ],
  'not-found/pensive-face': [160, 160, () => pensiveHouse],
};
