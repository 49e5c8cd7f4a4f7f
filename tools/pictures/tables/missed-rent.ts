import type { Ramp } from '../colour.ts';
import type { Pictures } from '../picture.ts';
import { badge, blob, shadow, sparkle } from '../shapes.ts';
import type { Mark } from '../shapes.ts';
import { coins, spot, thing } from '../things.ts';

const status = (emoji: string, ramp: Ramp, mark?: Mark, markRamp = ramp): Pictures[string] => [
  110,
  110,
  () => spot(110, 110, emoji, { ramp, plus: mark ? badge(84, 84, 16, mark, markRamp) : '' }),
];

export const pictures: Pictures = {
  'rent-tracking/icon-tracked': status('house', 'green', 'tick'),
  'rent-tracking/icon-ready-to-track': status('pound-banknote', 'violet', 'tick'),
  'rent-tracking/icon-missed': status('house', 'pink', 'alert'),
  'rent-tracking/icon-not-tracked': status('spiral-calendar', 'violet', 'cross', 'ink'),
  'rent-tracking/icon-miss-searching': status('magnifying-glass-tilted-left', 'violet'),
  'rent-tracking/img-yellow-watch': status('alarm-clock', 'yellow', 'alert'),
  'rent-tracking/img-blue-watch': status('stopwatch', 'sky'),
  'rent-tracking/question-mark': status('red-question-mark', 'violet'),
  'rent-tracking/looking-for-payment': [
    240,
    180,
    () => [
      blob(240, 180),
      shadow(120, 152, 150),
      thing('classical-building', 104, 154, 108),
      coins(50, 146, 14, 3),
      thing('magnifying-glass-tilted-left', 172, 152, 76),
      sparkle(188, 44, 8),
    ],
  ],
};
