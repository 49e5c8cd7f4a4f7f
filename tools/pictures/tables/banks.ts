// Bank settings, and the logos of the sandbox's banks. Those are here because the back end sends logos as PNG.
import { tone, type Ramp } from '../colour.ts';
import type { Picture, Pictures } from '../picture.ts';
import { circle } from '../shapes.ts';
import { spot, thing } from '../things.ts';

const logo = (emblem: string, ramp: Ramp): Picture => [
  60,
  60,
  () => [circle(30, 30, 30, tone(ramp, 4)), thing(emblem, 30, 49, 38)],
];

export const pictures: Pictures = {
  'bank/no-banks': [160, 120, () => spot(160, 120, 'classical-building')],
  'bank/logos/thistle': logo('hyacinth', 'violet'),
  'bank/logos/harbour': logo('anchor', 'sky'),
  'bank/logos/northgate': logo('compass', 'green'),
  'bank/logos/lapsed': logo('sheaf-of-rice', 'yellow'),
  'bank/logos/fading': logo('evergreen-tree', 'green'),
  'bank/logos/silent': logo('sailboat', 'pink'),
  'bank/logos/slow': logo('duck', 'sky'),
};
