// Objects: Fluent Emoji Flat in our colours, and our own drawings.
import fs from 'node:fs';
import { harmonise, tone, type Ramp } from './colour.ts';
import {
  badge,
  blob,
  circle,
  ellipse,
  inside,
  line,
  path,
  put,
  rect,
  sparkle,
  type Drawing,
  type Mark,
} from './shapes.ts';

const white = '#ffffff';

/**
 * Empty until the first emoji is asked for, then kept for the rest of the run, so the large file
 * is parsed once at most.
 */
let set: Record<string, { body: string }> | undefined;
/**
 * Gives the SVG markup inside the icon, without an `svg` element around it, ready for `harmonise`
 * to recolour. The name must be the set's own key, such as 'potted-plant'.
 */
const emoji = (name: string) => {
  // The path is relative, so the process has to start in the folder that holds `node_modules`.
  // Just `icons` is kept, so an alias from the set's separate list is not found.
  set ??= JSON.parse(fs.readFileSync('node_modules/@iconify-json/fluent-emoji-flat/icons.json', 'utf8')).icons;
  // The type promises an entry for every string, but a misspelt name gives undefined. The check
  // stops the run with the name in the message, before `harmonise` receives nothing.
  const found = set?.[name];
  if (!found) throw new Error(`Fluent Emoji Flat has no "${name}"`);
  return found.body;
};

/** A Fluent emoji; x, y is its bottom centre. Its money has dollar signs, so use `coin` instead. */
export const thing = (
  name: string,
  x: number,
  y: number,
  size: number,
  { turn = 0, flip = false, ramp }: { turn?: number; flip?: boolean; ramp?: Ramp } = {},
) => put(x, y, size / 32, put(-16, -30.5, 1, harmonise(emoji(name), ramp)), turn, flip);

/** The Leasecard, 150 × 94 around its centre. */
export const fileCard = (x: number, y: number, w: number, { turn = 0, mark }: { turn?: number; mark?: Mark } = {}) =>
  put(
    x,
    y,
    w / 150,
    [
      rect(-75, -47, 150, 94, 11, tone('violet', 2)),
      inside(
        '<rect x="-75" y="-47" width="150" height="94" rx="11"/>',
        path('M10-47L75-47L75 47L-30 47Z', tone('violet', 1)),
      ),
      circle(-48, -14, 17, tone('violet', 4)),
      inside('<circle cx="-48" cy="-14" r="17"/>', [
        circle(-48, -17, 7, tone('violet', 2)),
        ellipse(-48, 5, 13, 11, tone('violet', 2)),
      ]),
      [rect(-22, -26, 58, 8, 4, white), rect(-22, -11, 38, 6, 3, tone('violet', 3))],
      [rect(-62, 18, 46, 6, 3, tone('violet', 3)), rect(-62, 29, 30, 6, 3, tone('violet', 3))],
      [rect(20, 18, 42, 17, 8.5, tone('violet', 4)), rect(28, 24, 26, 5, 2.5, tone('violet', 2))],
      mark ? badge(66, -40, 17, mark) : '',
    ],
    turn,
  );

/**
 * What fills a sheet, by kind. Each draws in the units of `paper`, -40 to 40 across and -52 to 52
 * down, below the heading bar that ends at y = -32. `paper` hands its ramp to all three, but just
 * the chart uses it; the others keep fixed colours. A new kind needs its name in this type as well
 * as an entry.
 */
const writing: Record<'lines' | 'ticks' | 'chart', (ramp: Ramp) => Drawing> = {
  // Rows are 12 apart, with tops from -22 to 26, and the widest ends at -29 + 56 = 27.
  lines: () => [56, 48, 56, 38, 24].map((w, i) => rect(-29, -22 + i * 12, w, 5, 2.5, tone('ink', 4))),
  ticks: () =>
    [40, 30, 40, 30].map((w, i) => {
      // The middle of the row: -17, -1, 15 and 31.
      const y = -17 + i * 16;
      // Drawn around 0, 0 and then moved, so that one path serves every row.
      const tick = put(-24, y, 1, line('M-2.2 .2L-.5 1.9L2.6-1.7', 1.6, white));
      // The tick must follow its disc, or the disc would hide it. The bar is 5 high and starts 2.5
      // above `y`, which centres it on the disc.
      return [circle(-24, y, 5, tone('green', 2)), tick, rect(-14, y - 2.5, w, 5, 2.5, tone('ink', 4))];
    }),
  // The bars stand on y = 36, so each top is 36 - h: the first is at 26 and the last at -4. They
  // run from -28 to -28 + 4 × 12 + 8 = 28, and the last is a tone darker to stand out.
  chart: (ramp) => [
    [10, 20, 16, 32, 40].map((h, i) => rect(-28 + i * 12, 36 - h, 8, h, 2.5, tone(ramp, i === 4 ? 2 : 3))),
    rect(-29, -24, 50, 5, 2.5, tone('ink', 4)),
  ],
};
/** A sheet of paper, drawn 80 by 104 around its middle. */
export const paper = (
  x: number,
  y: number,
  h: number,
  { turn = 0, kind = 'lines', ramp = 'violet' }: { turn?: number; kind?: keyof typeof writing; ramp?: Ramp } = {},
) =>
  put(
    x,
    y,
    h / 104,
    [
      path('M-40-46Q-40-52-34-52L22-52L40-34L40 46Q40 52 34 52L-34 52Q-40 52-40 46Z', white),
      path('M22-52L40-34L26-34Q22-34 22-38Z', tone('ink', 4)),
      path('M40-20L40 46Q40 52 34 52L14 52Z', '#e3e0f4'),
      rect(-29, -39, 34, 7, 3.5, tone(ramp, 2)),
      writing[kind](ramp),
    ],
    turn,
  );

/** A phone, 60 × 116 around its centre. Its screen content is 52 × 108, also centred. */
export const phone = (
  x: number,
  y: number,
  h: number,
  { turn = 0, screen = '' }: { turn?: number; screen?: Drawing } = {},
) =>
  put(
    x,
    y,
    h / 116,
    [
      rect(-30, -58, 60, 116, 10, tone('ink', 0)),
      rect(-26, -54, 52, 108, 7, white),
      screen,
      rect(-8, -54, 16, 4, 2, tone('ink', 0)),
    ],
    turn,
  );

/** A passport, drawn 64 by 88 around its middle. */
export const passport = (x: number, y: number, h: number, turn = 0) =>
  put(
    x,
    y,
    h / 88,
    [
      [rect(-29, -41, 62, 86, 6, tone('ink', 4)), rect(-32, -44, 62, 86, 6, tone('violet', 1))],
      [rect(-32, -44, 9, 86, 4, tone('violet', 0)), rect(-12, -32, 30, 5, 2.5, tone('yellow', 3))],
      [circle(3, -2, 14, tone('yellow', 2)), circle(3, -2, 10.5, tone('violet', 1))],
      [path('M-3 5L-3-3L3-8.5L9-3L9 5Z', tone('yellow', 2)), rect(-6, 24, 18, 4, 2, tone('yellow', 3))],
    ],
    turn,
  );

/** A dial from bad to good, 100 wide over its middle; `share` of 1 is best. */
export const gauge = (x: number, y: number, w: number, share = 0.8) =>
  put(x, y, w / 100, [
    line('M-42 0A42 42 0 0 1-30-29.4', 13, tone('pink', 2)),
    line('M30-29.4A42 42 0 0 1 42 0', 13, tone('green', 2)),
    `<path d="M-29-30.4A42 42 0 0 1 29-30.4" fill="none" stroke="${tone('yellow', 2)}" stroke-width="13"/>`,
    put(0, 0, 1, path('M-4.5 0L0-34L4.5 0Z', tone('ink', 1)), Math.round(share * 180 - 90)),
    [circle(0, 0, 8, tone('ink', 1)), circle(0, 0, 3, white)],
  ]);

/** A speech bubble centred on x, y; its content is drawn around 0, 0. */
export const bubble = (
  x: number,
  y: number,
  w: number,
  h: number,
  content: Drawing = '',
  { fill = white, flip = false } = {},
) => {
  // Half the width and half the height, since the bubble is drawn around its centre: the left and
  // top edges are the negatives of these.
  const [right, foot] = [w / 2, h / 2];
  // The outline and the content are placed separately, so `flip` mirrors the tail to the other
  // side without mirroring the content. The tail starts 2 inside the box, which leaves no gap, and
  // ends 12 below it: for a height of 40 it runs from y = 18 to 32.
  return [
    put(
      x,
      y,
      1,
      [
        rect(-right, -foot, w, h, 12, fill),
        path(`M${-right + 16} ${foot - 2}L${-right + 16} ${foot + 12}L${-right + 30} ${foot - 2}Z`, fill),
      ],
      0,
      flip,
    ),
    put(x, y, 1, content),
  ].join('');
};

/**
 * Drawn for a radius of 10 and scaled to `r`, so `width` is a share of the radius: the default
 * gives a stroke of 0.2 × 10 × r / 10 = 0.2r at any size.
 */
const pound = (r: number, colour: string, width = 0.2) =>
  put(0, 0, r / 10, line('M4.2-3C3-7.5-3-7-2.4-1.5C-2 1-1 3-3.8 5L4.2 5M-4.2 .6L2 .6', width * 10, colour));

/**
 * x, y is the centre, unlike an emoji's, which is its foot. The second circle is smaller and
 * shifted up and left by 0.06r, so the dark rim is 0.08r wide at the left and 0.2r at the right,
 * which gives the coin its thickness. The sign is sized from that circle, not from the whole coin.
 * `turn` rotates the rim along with the sign.
 */
export const coin = (x: number, y: number, r: number, turn = 0) =>
  put(
    x,
    y,
    1,
    [
      circle(0, 0, r, tone('yellow', 1)),
      circle(-r * 0.06, -r * 0.06, r * 0.86, tone('yellow', 2)),
      circle(0, 0, r * 0.68, tone('yellow', 3)),
      pound(r * 0.86, tone('yellow', 0)),
    ],
    turn,
  );

/** A pile of coins; x, y is the middle of the lowest. */
export const coins = (x: number, y: number, r: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    put(x + (i % 2 ? 1.2 : -0.8), y - i * r * 0.42, 1, [
      ellipse(0, 0, r, r * 0.36, tone('yellow', 1)),
      rect(-r, -r * 0.34, r * 2, r * 0.34, 0, tone('yellow', 1)),
      ellipse(0, -r * 0.34, r, r * 0.36, tone('yellow', i === count - 1 ? 3 : 2)),
    ]),
  ).join('');

/** An emoji or a drawing on a blob: the style of all small pictures. */
export const spot = (
  w: number,
  h: number,
  main: string,
  {
    kind = 0,
    size = 0.62,
    turn = 0,
    ramp = 'violet',
    plus = '',
  }: { kind?: number; size?: number; turn?: number; ramp?: Ramp; plus?: Drawing } = {},
): Drawing => [
  blob(w, h, tone(ramp, ramp === 'violet' ? 5 : 4), kind),
  main.startsWith('<') ? main : thing(main, w / 2, h * (0.5 + size / 2.1), Math.min(w, h) * size, { turn }),
  w > 70 ? [sparkle(w * 0.84, h * 0.24, w * 0.045), sparkle(w * 0.15, h * 0.62, w * 0.03, tone('pink', 2))] : '',
  plus,
];
