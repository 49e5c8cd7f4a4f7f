// Logos, headers, banners and category chips of the marketplace.
import { harmonise, tone } from '../colour.ts';
import type { Ramp } from '../colour.ts';
import type { Picture, Pictures } from '../picture.ts';
import { hill } from '../places.ts';
import { blob, circle, far, inside, path, put, rect, shadow, sparkle } from '../shapes.ts';
import { wideHeader } from '../tables/marketplace.ts';
import { coin, thing } from '../things.ts';
import { word } from '../words.ts';

/**
 * Starts empty because the entries are derived in loops. Names must stay unique across those
 * loops, as a repeated one replaces the earlier picture.
 */
export const pictures: Pictures = {};

/** The fictional partners, each with an emoji and a colour. */
const partners: Record<string, { name: string; what: string; ramp: Ramp }> = {
  'brightwire-broadband': { name: 'Brightwire', what: 'satellite-antenna', ramp: 'sky' },
  'fernhill-energy': { name: 'Fernhill Energy', what: 'light-bulb', ramp: 'green' },
  'nestwell-contents': { name: 'Nestwell', what: 'umbrella', ramp: 'pink' },
  'tandem-removals': { name: 'Tandem Removals', what: 'delivery-truck', ramp: 'clay' },
  'attic-storage': { name: 'Attic', what: 'package', ramp: 'yellow' },
  'pennywise-savings': { name: 'Pennywise', what: 'pig', ramp: 'violet' },
  'second-nest-furniture': { name: 'Second Nest', what: 'couch-and-lamp', ramp: 'sky' },
};

/** A wide header with a centred subject and full-width ground. */
const header = (ramp: Ramp, what: string): Picture => [
  625,
  300,
  () => [
    hill(625, 300, 214, tone(ramp, 3), 18),
    put(162, 16, 1, far(blob(300, 240, '#ffffff', 1), 0.55)),
    shadow(312, 256, 190, tone(ramp, 2)),
    thing(what, 312, 258, 190),
    [sparkle(200, 70, 13), sparkle(434, 110, 9, tone('pink', 2)), sparkle(452, 56, 6)],
  ],
  tone(ramp, 4),
];

// The key becomes part of each file name, so renaming a key renames its pictures.
for (const [key, { name, what, ramp }] of Object.entries(partners)) {
  pictures[`logo-${key}`] = [48, 48, () => [rect(0, 0, 48, 48, 12, tone(ramp, 4)), thing(what, 24, 42, 36)]];
  pictures[`wordmark-${key}`] = [80, 40, () => word(name, 0, 12, 80, 16, { fill: tone(ramp, 0), face: 'outfit-900' })];
  // The length of the name picks one of three blob shapes, so the choice varies between partners
  // yet is the same on every run: Brightwire has 10 letters and gets 1, Attic has 5 and gets 2.
  // Renaming a partner can therefore change its shape.
  pictures[`picture-${key}`] = [
    160,
    160,
    () => [blob(160, 160, tone(ramp, 4), name.length % 3), thing(what, 80, 132, 112), sparkle(136, 34, 8)],
  ];
}

/**
 * The two extra entries get only the header and name pictures made below. Logos, wordmarks and
 * square pictures come from the loop above, which reads `partners` alone.
 */
const productPages: typeof partners = {
  ...partners,
  pillar: { name: 'Pillar', what: 'credit-card', ramp: 'violet' },
  _dovrelpremium: { name: 'Dovrel', what: 'crown', ramp: 'violet' },
};

for (const [key, { name, what, ramp }] of Object.entries(productPages)) {
  pictures[`header-${key}`] = header(ramp, what);
  // Same ramp and subject as the line above, but laid out by the marketplace table's own function,
  // so a change to `header` doesn't reach the wide variant.
  pictures[`header-${key}-wide`] = wideHeader(ramp, what);
  // The Grow tier's page has the logo on the left.
  const look = { fill: tone(ramp, 0), face: 'outfit-900', align: key === 'pillar' ? 0 : 1 } as const;
  pictures[`name-${key}`] = [109, 28, () => word(name, 0, 2, 109, 24, look)];
}

/**
 * Drawn around (0, 0), reaching about 7.4 to either side, so that `put` can place a star by its
 * centre.
 */
const STAR = 'M0-7.5L2.2-2.7L7.4-2.1L3.5 1.4L4.6 6.6L0 4L-4.6 6.6L-3.5 1.4L-7.4-2.1L-2.2-2.7Z';
/**
 * Centres lie at 20, 37, 54, 71 and 88. At 17 apart, stars 14.8 wide leave a gap of 2.2. The clip
 * width in `rating` depends on these numbers: a score of 4 cuts at 79.5, inside the gap between
 * the fourth and fifth star, and 4.3 cuts at 84.6, about a quarter into the fifth. Change the
 * spacing and the clip together.
 */
const stars = (fill: string) => [0, 1, 2, 3, 4].map((index) => put(20 + index * 17, 8, 1, path(STAR, fill)));

/** Five stars, filled up to the score, and the score itself. */
const rating = (score: number): Picture => [
  120,
  15,
  () => [
    stars(tone('ink', 4)),
    inside(`<rect width="${(11.5 + score * 17).toFixed(1)}" height="15"/>`, stars(tone('yellow', 1))),
    word(score.toFixed(1), 100, 0, 20, 15, { align: 1 }),
  ],
];
// Ten times the score keeps the dot out of the file name: 4.3 becomes `rating-43`.
for (const score of [4.3, 4.6, 4.8]) pictures[`rating-${score * 10}`] = rating(score);

/** A banner: text on the left, an emoji on the right. Both ends may be cropped, and an arrow covers the right one. */
const banner = (w: number, h: number): Picture => [
  w,
  h,
  () => [
    circle(w - h * 1.25, h * 0.6, h * 0.9, tone('violet', 1)),
    word('Your things, covered', h * 0.55, h * 0.16, w * 0.5, h * 0.34, { fill: '#ffffff', face: 'outfit-900' }),
    word('Contents insurance from £5 a month', h * 0.55, h * 0.55, w * 0.5, h * 0.24, { fill: tone('violet', 4) }),
    thing('umbrella', w - h * 1.25, h * 0.96, h * 0.94),
  ],
  tone('ink', 1),
];
// The offsets at the right follow the height, not the width: the umbrella is placed 1.25 heights
// from the edge, at x 432.5 here and at 515 in the wide banner.
pictures['banner-nestwell'] = banner(585, 122);
pictures['banner-nestwell-wide'] = banner(625, 88);

/** The chips of the marketplace: in full colour when chosen. */
const categories = {
  all: 'shopping-bags',
  utilities: 'light-bulb',
  insurance: 'umbrella',
  moving: 'package',
  home: 'couch-and-lamp',
};
for (const [name, what] of Object.entries(categories)) {
  // The white disc fills the whole chip, so the thing shrinks from 32 to 24 to fit inside it.
  pictures[`category-${name}-selected`] = [32, 32, () => [circle(16, 16, 16, '#ffffff'), thing(what, 16, 28, 24)]];
  pictures[`category-${name}`] = [32, 32, () => thing(what, 16, 31, 32, { ramp: 'ink' })];
}

// Money stands outside the loop because its picture is a `coin`, not a `thing` looked up by name.
pictures['category-money-selected'] = [32, 32, () => coin(16, 16, 15)];
// `harmonise` swaps each hex colour for the ink tone of about the same lightness, so the coin
// loses its hue but keeps its shading.
pictures['category-money'] = [32, 32, () => harmonise(coin(16, 16, 15), 'ink')];
