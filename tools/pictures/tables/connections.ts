// Guarantors and partner firms.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { bush } from '../places.ts';
import { circle, path, sparkle } from '../shapes.ts';
import { thing } from '../things.ts';
import { firm, word } from '../words.ts';

export const pictures: Pictures = {
  'connect/partner-firm-logo': firm('ZeZovErazuz', 170, 28, tone('violet', 0)),
  'connect/rent-guarantor-logo-text': firm('RentGuarantor', 112, 20, tone('violet', 0)),
  // For the violet avatar of a row.
  'connect/rent-guarantor-logo': [40, 40, () => word('RG', 7, 10, 26, 20, { fill: '#fff', align: 0.5 })],
  'connect/connect-guarantor-hh': [
    138,
    83,
    () => [
      path('M0 83C26 66 80 62 138 68V83Z', tone('violet', 4)),
      thing('house', 98, 76, 62),
      person({ x: 48, y: 79, h: 66, pose: 'cheer', hair: 'bob', hairColour: 'red', top: 'sky' }),
      sparkle(20, 30, 5),
    ],
  ],
  'connect/guarantor-connection': [
    140,
    140,
    () => [
      circle(70, 68, 62, tone('violet', 5)),
      person({ x: 48, y: 130, h: 104, pose: 'stand', hair: 'bob', hairColour: 'grey', skin: 'brown', top: 'green' }),
      person({ x: 92, y: 130, h: 108, pose: 'wave', hairColour: 'black', skin: 'brown', top: 'yellow' }),
      [bush(122, 130, 8), sparkle(20, 30, 6)],
    ],
  ],
};
