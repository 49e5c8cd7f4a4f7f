// npm run pictures:content: what the sandbox's content store shows, drawn into sandbox/content.
import fs from 'node:fs';
import { harmonise, tone } from './colour.ts';
import type { Ramp } from './colour.ts';
import type { Picture, Pictures } from './picture.ts';
import { hill } from './places.ts';
import { badge, blob, circle, far, put, rect, shadow, sparkle, svg } from './shapes.ts';
import type { Drawing } from './shapes.ts';
import { coin, coins, gauge, paper, thing } from './things.ts';
import { word } from './words.ts';

const folder = 'sandbox/content';

/** The invented partners: a thing that stands for each, and its colour. */
const partners: Record<string, { name: string; what: string; ramp: Ramp }> = {
  'brightwire-broadband': { name: 'Brightwire', what: 'satellite-antenna', ramp: 'sky' },
  'fernhill-energy': { name: 'Fernhill Energy', what: 'light-bulb', ramp: 'green' },
  'nestwell-contents': { name: 'Nestwell', what: 'umbrella', ramp: 'pink' },
  'tandem-removals': { name: 'Tandem Removals', what: 'delivery-truck', ramp: 'clay' },
  'attic-storage': { name: 'Attic', what: 'package', ramp: 'yellow' },
  'pennywise-savings': { name: 'Pennywise', what: 'pig', ramp: 'violet' },
  'second-nest-furniture': { name: 'Second Nest', what: 'couch-and-lamp', ramp: 'sky' },
};

/** A wide header: what matters stands in the middle, on ground that reaches both edges. */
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

const pictures: Pictures = {};

for (const [key, { name, what, ramp }] of Object.entries(partners)) {
  pictures[`logo-${key}`] = [48, 48, () => [rect(0, 0, 48, 48, 12, tone(ramp, 4)), thing(what, 24, 42, 36)]];
  pictures[`picture-${key}`] = [
    160,
    160,
    () => [blob(160, 160, tone(ramp, 4), name.length % 3), thing(what, 80, 132, 112), sparkle(136, 34, 8)],
  ];
  pictures[`header-${key}`] = header(ramp, what);
}

/** A banner: words at the left, a thing at the right. Its ends may be cut off, and an arrow lies over the right one. */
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
pictures['banner-nestwell'] = banner(585, 122);
pictures['banner-nestwell-wide'] = banner(625, 88);

/** Behind the words of the Grow tile, which stand at the left: so what there is to see stands at the right. */
const grow: Record<string, Drawing> = {
  start: [coins(-22, 46, 18, 3), coins(18, 46, 18, 6), thing('seedling', 18, 2, 40)],
  bank: [thing('classical-building', 0, 50, 92), badge(38, -26, 14, 'alert', 'pink')],
  credit: [thing('credit-card', 0, 46, 92), sparkle(42, -30, 9)],
  rent: [thing('house-with-garden', 0, 50, 92), coin(42, 30, 16, 10)],
  score: [gauge(0, 34, 104, 0.86), sparkle(48, -30, 8)],
  complete: [paper(0, 2, 92, { kind: 'ticks' }), badge(38, -30, 15)],
};
for (const [name, drawing] of Object.entries(grow)) {
  const tile = (w: number, h: number): Picture => [
    w,
    h,
    () => [put(w - 150, -16, 1, blob(190, 190, tone('violet', 4), 2)), put(w - 62, h / 2, 1, drawing)],
    tone('violet', 5),
  ];
  pictures[`grow-${name}`] = tile(350, 150);
  pictures[`grow-${name}-wide`] = tile(585, 160);
}

/** The chips of the marketplace: in full colour when chosen. */
const categories = {
  all: 'shopping-bags',
  utilities: 'light-bulb',
  insurance: 'umbrella',
  moving: 'package',
  home: 'couch-and-lamp',
};
for (const [name, what] of Object.entries(categories)) {
  pictures[`category-${name}-selected`] = [32, 32, () => thing(what, 16, 31, 32)];
  pictures[`category-${name}`] = [32, 32, () => thing(what, 16, 31, 32, { ramp: 'ink' })];
}

pictures['category-money-selected'] = [32, 32, () => coin(16, 16, 15)];
pictures['category-money'] = [32, 32, () => harmonise(coin(16, 16, 15), 'ink')];

// This partner stands on a light ground.
pictures['partner-landlord-tp'] = [
  117,
  38,
  () => [word('Landlord & Tenant', 0, 0, 117, 19), word('Protection', 0, 18, 80, 19)],
];

fs.mkdirSync(folder, { recursive: true });
for (const [name, [width, height, draw, ground]] of Object.entries(pictures)) {
  fs.writeFileSync(`${folder}/${name}.svg`, svg(width, height, draw(), ground));
}
console.info(`${Object.keys(pictures).length} pictures of the content store`);
