// npm run icons: writes the icon font of the table in glyphs.ts, and the names that the app may use.
import fs from 'node:fs';
import subsetFont from 'subset-font';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { fixedGlyphs, glyphs, type Glyph } from './glyphs.ts';

/**
 * Every glyph is scaled into this many units, and the font face declares the same number. At fill
 * 1 a drawing grows by 1000 / 256, about 3.9.
 */
const em = 1000;
/**
 * The descent is written as ascent - em, here -150, so the two together span exactly one em.
 * Drawings are centred at 850 - 500 = 350 above the baseline.
 */
const ascent = 850;
/** Phosphor draws on a square of this size. */
const view = 256;
/**
 * The path is relative to the working directory, so the script has to run from the project root.
 * The cast is not checked at run time.
 */
const { icons } = JSON.parse(fs.readFileSync('node_modules/@iconify-json/ph/icons.json', 'utf8')) as {
  icons: Record<string, { body: string }>;
};

/** A drawing's horizontal bounds. */
const extent = (outline: string) => {
  const places: number[] = [];
  // After these steps the numbers of a command alternate x and y, apart from H and V. Control
  // points count as well, so the bounds may be a little wider than the visible shape.
  svgpath(outline)
    .abs()
    .unarc()
    .unshort()
    .iterate(([kind, ...numbers]) => {
      // H carries a single x and V a single y, so neither fits the rule that even positions are x.
      if (kind === 'H') places.push(numbers[0] as number);
      else if (kind !== 'V') places.push(...(numbers as number[]).filter((_, i) => i % 2 === 0));
    });
  return [Math.min(...places), Math.max(...places)];
};

const draw = (name: string, code: number, { outline, fill = 1, width = em }: Glyph) => {
  const body = icons[outline]?.body;
  if (!body) throw new Error(`${name}: Phosphor has no "${outline}"`);
  // An icon may consist of several paths, which become one. The space before d keeps the pattern
  // from matching the end of a longer attribute name such as id.
  const drawing = [...body.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]).join('');
  const [left, right] = extent(drawing);
  // A narrow icon is centred on its bounds and never exceeds its advance width.
  const middle = width === em ? view / 2 : (left + right) / 2;
  // The smaller limit wins. At width 500 and fill 1, a drawing 160 wide gets 490 / 160 = 3.06
  // instead of 3.9, while one 100 wide keeps 3.9, because 4.9 would be larger.
  const scale = Math.min((em / view) * fill, width < em ? (width * 0.98) / (right - left) : Infinity);
  // The order matters: the middle moves to 0, 0 first, so that scaling and mirroring happen around
  // it. The negative y scale is needed because y grows upwards in a font and downwards in an SVG.
  const path = svgpath(drawing)
    .translate(-middle, -view / 2)
    .scale(scale, -scale)
    .translate(width / 2, ascent - em / 2)
    .round(0);
  return `<glyph glyph-name="${name}" unicode="&#${code};" horiz-adv-x="${Math.round(width)}" d="${path}"/>`;
};

/**
 * Fixed glyphs keep their own code points; the others count up from 0xe900 in table order, so the
 * third gets 0xe902. Inserting an entry shifts all that follow it, which is why the font and the
 * name table must come from the same run.
 */
const all: [name: string, code: number, glyph: Glyph][] = [
  ...Object.entries(fixedGlyphs).map(([name, glyph]) => [name, glyph.code, glyph] as [string, number, Glyph]),
  ...Object.entries(glyphs).map(([name, glyph], i) => [name, 0xe900 + i, glyph] as [string, number, Glyph]),
];

const drawings = all.map(([name, code, glyph]) => draw(name, code, glyph)).join('');
const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icons" horiz-adv-x="${em}"><font-face font-family="icons" units-per-em="${em}" ascent="${ascent}" descent="${ascent - em}"/><missing-glyph horiz-adv-x="0"/>${drawings}</font></defs></svg>`;
// No timestamp, so that the output is reproducible.
const ttf = Buffer.from(svg2ttf(font, { ts: 0, version: '1.0' }).buffer);
/**
 * The subset keeps the glyphs of the characters in this string, so each code point has to be in
 * it.
 */
const letters = String.fromCodePoint(...all.map(([, code]) => code));
fs.writeFileSync('src/assets/icons/icons.ttf', ttf);
fs.writeFileSync('src/assets/icons/icons.woff2', await subsetFont(ttf, letters, { targetFormat: 'woff2' }));

const names = all.map(([name, code]) => `  '${name}': 0x${code.toString(16)},`).join('\n');
fs.writeFileSync(
  'src/assets/icons/glyphs.ts',
  `// Written by "npm run icons" from tools/pictures/glyphs.ts.

/** Every icon of the icon font, with its code point. */
export const glyphs = {
${names}
} as const;

export type IconName = keyof typeof glyphs;
`,
);
console.info(`${all.length} icons`);
