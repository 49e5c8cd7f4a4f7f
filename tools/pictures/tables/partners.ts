// Other firms, and what we show beside them.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Pictures } from '../picture.ts';
import { blob, put, shadow, sparkle } from '../shapes.ts';
import { coins, thing } from '../things.ts';
import { firm } from '../words.ts';

export const partners: Pictures = {
  'partner/goodlord': firm('Goodlord', 90, 25, '#ffffff'),
  'partner/just-move-in': firm('Just Move In', 114, 20, '#ffffff'),
  'partner/dovrel-grow-women': [
    340,
    300,
    () => [
      [
        put(20, 0, 1, blob(300, 290, tone('violet', 5), 2)),
        shadow(170, 278, 260),
        coins(222, 276, 24, 3),
        coins(276, 276, 24, 7),
      ],
      [thing('seedling', 276, 202, 74), thing('seedling', 222, 248, 46)],
      person({
        x: 104,
        y: 278,
        h: 226,
        pose: 'show',
        hair: 'bun',
        hairColour: 'black',
        skin: 'brown',
        top: 'pink',
        outfit: 'dress',
        shoes: 'violet',
      }),
      [sparkle(206, 74, 9), sparkle(306, 104, 6, tone('pink', 2))],
    ],
  ],
  'experian/small/small-dark': firm('Experian', 160, 23),
  'rent/equifax': firm('Equifax', 86, 17),
  'rent/transunion': firm('TransUnion', 86, 17),
  'services/urban-jungle-main': firm('Urban Jungle', 148, 25),
};
