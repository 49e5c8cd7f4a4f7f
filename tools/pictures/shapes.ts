// The plain shapes that pictures are made of. Flat, without outlines; x grows to the right, y downwards.
import { tone, type Ramp } from './colour.ts';

/** SVG fragments in paint order, nested to any depth. */
export type Drawing = string | Drawing[];
const flat = (drawing: Drawing): string => (typeof drawing === 'string' ? drawing : drawing.map(flat).join(''));
/** Coordinates need no more than a tenth of a point. */
export const n = (value: number) => +value.toFixed(1);

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${r}" fill="${fill}"/>`;
export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}"/>`;
export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}"/>`;
export const line = (d: string, width: number, colour: string) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${n(width)}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A dotted line. */
export const dots = (d: string, width: number, colour: string) =>
  `<g stroke-dasharray="1 ${width * 2.6}">${line(d, width, colour)}</g>`;

/** Translates, scales, rotates (in degrees) or mirrors a drawing. */
export const put = (x: number, y: number, scale: number, drawing: Drawing, turn = 0, flip = false) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${turn})` : ''} scale(${flip ? -scale : scale} ${scale})">${flat(drawing)}</g>`;

let ids = 0;
const nextId = () => {
  ids += 1;
  return `i${ids}`;
};
/** Clips a drawing to a shape. */
export const inside = (shape: string, drawing: Drawing) => {
  const id = nextId();
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${flat(drawing)}</g>`;
};
/** The same drawing at several places, written once. */
export const repeat = (drawing: Drawing, places: { x: number; y: number; flip?: boolean }[]) => {
  const id = nextId();
  const uses = places.map(({ x, y, flip }) => put(x, y, 1, `<use href="#${id}"/>`, 0, flip));
  return `<defs><g id="${id}">${flat(drawing)}</g></defs>${uses.join('')}`;
};

/** Numbers ids in document order, so that a new picture changes no other file. */
const renumber = (drawing: string) => {
  const places = new Map<string, string>();
  return drawing.replace(/(?<=id="|url\(#|href="#)i\d+/g, (id) => {
    if (!places.has(id)) places.set(id, `i${places.size + 1}`);
    return places.get(id)!;
  });
};

/** A complete SVG document. */
export const svg = (width: number, height: number, drawing: Drawing, ground?: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${
    ground ? rect(0, 0, width, height, 0, ground) : ''
  }${renumber(flat(drawing))}</svg>\n`;

/** Fades distant objects. Translucent, so use it over a plain background only. */
export const far = (drawing: Drawing, share = 0.3) => `<g opacity="${share}">${flat(drawing)}</g>`;

const softShapes = [
  'M.5.03C.72.02.9.16.95.4C1 .66.92.94.62.96C.4.98.1.96.05.68C.01.44.2.05.5.03Z',
  'M.42.06C.62-.02.86.08.93.3C1 .5.98.84.74.93C.5 1.01.14.96.06.72C-.02.48.2.14.42.06Z',
  'M.3.1C.5-.02.8.06.92.26C1.03.46.95.8.7.92C.46 1.02.16.96.07.74C-.01.54.1.22.3.1Z',
];
/** The soft shape behind a picture, in three kinds. */
export const blob = (w: number, h: number, fill = tone('violet', 5), kind = 0) =>
  `<path transform="scale(${w} ${h})" d="${softShapes[kind]}" fill="${fill}"/>`;

/** A ground shadow. */
export const shadow = (x: number, y: number, w: number, fill = tone('violet', 4)) =>
  ellipse(x, y, w / 2, Math.max(2, w / 28), fill);

export const sparkle = (x: number, y: number, r: number, fill = tone('yellow', 2)) =>
  put(x, y, n(r) / 10, path('M0-10Q2-2 10 0Q2 2 0 10Q-2 2-10 0Q-2-2 0-10Z', fill));

/** Confetti: x, y, rotation and colour of each piece. */
export const confetti = (pieces: [x: number, y: number, turn: number, ramp: Ramp][]) =>
  pieces.map(([x, y, turn, ramp]) => put(x, y, 1, rect(-2.2, -5, 4.4, 10, 1.6, tone(ramp, 2)), turn)).join('');
/** Confetti all over a box. */
export const party = (w: number, h: number, count = 16) =>
  confetti(
    Array.from({ length: count }, (_, i) => [
      w * ((i * 0.37 + 0.08) % 1),
      h * ((i * 0.69 + 0.1) % 1),
      i * 47,
      (['pink', 'green', 'violet', 'yellow', 'sky'] as const)[i % 5],
    ]),
  );

const marks = {
  tick: 'M-5.5 .5L-1.5 4.5L6-4',
  cross: 'M-4-4L4 4M4-4L-4 4',
  plus: 'M-5 0L5 0M0-5L0 5',
  clock: 'M0-5L0 .5L4 2.5',
  alert: 'M0-5.5L0 1M0 5.4L0 5.5',
};
export type Mark = keyof typeof marks;
/** A round badge with a white border. */
export const badge = (x: number, y: number, r: number, mark: Mark = 'tick', ramp: Ramp = 'green') =>
  put(x, y, r / 12, [circle(0, 0, 12, '#ffffff'), circle(0, 0, 10, tone(ramp, 2)), line(marks[mark], 2.8, '#ffffff')]);
