import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush, day } from '../places.ts';
import { badge, circle, shadow, sparkle } from '../shapes.ts';
import { coins, gauge, thing } from '../things.ts';

const backdrop = () => [circle(312, 160, 128, '#ffffff'), day(625, 300, 236), bush(84, 262, 16), bush(540, 258, 13)];

export const pictures: Pictures = {
  'kestrum-credit/kestrum-credit-active': [
    625,
    300,
    () => [
      backdrop(),
      gauge(340, 180, 170, 0.86),
      [coins(312, 262, 20, 2), coins(360, 262, 20, 3), coins(408, 262, 20, 5)],
      person({ x: 206, y: 268, h: 186, pose: 'cheer', hair: 'bob', skin: 'tan', top: 'green' }),
      [badge(420, 96, 18), sparkle(276, 66, 8), sparkle(462, 150, 6)],
    ],
    tone('violet', 5),
  ],
  'kestrum-credit/kestrum-credit-inactive': [
    625,
    300,
    () => [backdrop(), gauge(312, 170, 170, 0.2), thing('hourglass-not-done', 262, 268, 76), coins(356, 262, 20, 2)],
    tone('violet', 5),
  ],
  'kestrum-credit/education-brain': [
    600,
    300,
    () => [
      circle(300, 150, 132, tone('violet', 5)),
      shadow(300, 268, 340),
      thing('brain', 280, 264, 180),
      thing('light-bulb', 396, 130, 76),
      [coins(410, 262, 22, 4), coins(166, 262, 20, 2), sparkle(184, 84, 10), sparkle(452, 160, 6)],
    ],
  ],
};
