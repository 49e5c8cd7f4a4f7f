// Text as outlines, so that pictures need no font.
import fs from 'node:fs';
// oxlint-disable-next-line import/default -- Node takes its CommonJS build, the linter reads the other one
import opentype from 'opentype.js';
import { tone } from './colour.ts';
import { circle, path, put, rect } from './shapes.ts';
import type { Picture } from './picture.ts';

const read = (name: string) => {
  const { buffer, byteOffset, length } = fs.readFileSync(`src/assets/fonts/${name}.ttf`);
  // oxlint-disable-next-line import/no-named-as-default-member
  return opentype.parse(buffer.slice(byteOffset, byteOffset + length) as ArrayBuffer);
};
const faces: Record<string, ReturnType<typeof read>> = {};

interface Word {
  fill?: string;
  face?: 'outfit-700' | 'outfit-900';
  /** Horizontal alignment: 0 is left, 1 is right. */
  align?: number;
}
/** A word, as large as its box allows. */
export const word = (text: string, x: number, y: number, w: number, h: number, look: Word = {}) => {
  const { fill = tone('ink', 0), face = 'outfit-700', align = 0 } = look;
  const outline = (faces[face] ??= read(face)).getPath(text, 0, 0, 100, { letterSpacing: -0.01 });
  const { x1: left, x2: right } = outline.getBoundingBox();
  const scale = Math.min(w / (right - left), h / 98);
  const d = outline.commands.map(({ type, x1, y1, ...end }) => {
    const points = [x1, y1, end.x, end.y].filter((v) => v !== undefined);
    return type + points.map((v) => v.toFixed(1)).join(' ');
  });
  // Descenders shift the word up, so that it looks centred.
  const line = y + h / 2 + (/[gjpqy]/.test(text) ? 26 : 35) * scale;
  return `<g transform="translate(${x + (w - (right - left) * scale) * align - left * scale} ${line}) scale(${scale})">${path(d.join(''), fill)}</g>`;
};

/** Our logo: a doorway with a light behind it. */
export const mark = (x: number, y: number, size: number, { back = tone('violet', 2), door = '#ffffff' } = {}) =>
  put(x, y, size / 40, [
    rect(0, 0, 40, 40, 11, back),
    path('M10 33L10 19A10 10 0 0 1 30 19L30 33Z', door),
    path('M20 33L20 14.5L27 17.5Q30 19 30 22L30 33Z', tone('violet', 3)),
    circle(17, 24.5, 1.9, tone('yellow', 2)),
  ]);

/** Another company's name in our font, never its logo. */
export const firm = (text: string, w: number, h: number, fill?: string): Picture => [
  w,
  h,
  () => word(text, 0, 0, w, h, { fill, align: 0.5 }),
];
