// Houses, plants, sky and ground.
import { tone, type Ramp } from './colour.ts';
import { circle, far, path, put, rect, repeat, type Drawing } from './shapes.ts';

const white = '#ffffff';
/**
 * Each pair is the front and the darker tone for its right edge, the chimney and the base of the
 * bay window.
 */
const walls = {
  brick: [tone('clay', 2), tone('clay', 1)],
  cream: [tone('yellow', 4), tone('yellow', 3)],
  rose: [tone('pink', 4), tone('pink', 3)],
  sky: [tone('sky', 4), tone('sky', 3)],
  mint: [tone('green', 4), tone('green', 3)],
  lilac: [tone('violet', 4), tone('violet', 3)],
  white: [white, tone('ink', 4)],
};

interface House {
  wall?: keyof typeof walls;
  door?: Ramp;
  roof?: Ramp;
  /** With a light on behind its windows. */
  lit?: boolean;
  flip?: boolean;
}

/**
 * x, y is the top left corner of the glass. The white frame reaches 2.5 beyond it and the sill 4,
 * so neighbouring panes need that much room. Glass, reflection and crossbar are painted in this
 * order over the frame.
 */
const pane = (x: number, y: number, w: number, h: number, lit: boolean) => [
  rect(x - 2.5, y - 2.5, w + 5, h + 5, 2, white),
  rect(x, y, w, h, 1, lit ? tone('yellow', 3) : tone('sky', 2)),
  path(`M${x} ${y}L${x + w * 0.75} ${y}L${x} ${y + h * 0.6}Z`, lit ? tone('yellow', 4) : tone('sky', 3)),
  rect(x, y + h / 2 - 0.9, w, 1.8, 0, white),
  rect(x - 4, y + h + 2, w + 8, 3.2, 1.2, tone('ink', 4)),
];

/** A terraced house on a 90 × 160 grid; x, y is its bottom centre and `size` its width. */
export const house = ({ x, y, size = 90, ...look }: House & { x: number; y: number; size?: number }) => {
  const { wall = 'brick', door = 'violet', roof = 'ink', lit = false, flip = false } = look;
  const [front, shade] = walls[wall];
  const [slates, ridge] = roof === 'ink' ? [tone('ink', 1), tone('ink', 0)] : [tone(roof, 2), tone(roof, 1)];
  // An ink door has one tone for both halves, so its shaded right side does not show.
  const [doorLight, doorShade] = door === 'ink' ? [tone('ink', 0), tone('ink', 0)] : [tone(door, 2), tone(door, 1)];
  // Everything is drawn upwards from y 0 and scaled by size / 90, so size 180 doubles each part.
  // The chimney pots reach 170 units, a little above the grid. With `lit`, the right upper window
  // stays dark. A flip also moves the shaded edge to the left.
  return put(
    x,
    y,
    size / 90,
    [
      // chimney and roof
      [rect(8, -160, 16, 30, 1, shade), rect(6, -162, 20, 5, 1.5, tone('ink', 1))],
      [rect(9, -170, 5, 9, 1, tone('clay', 1)), rect(17, -170, 5, 9, 1, tone('clay', 1))],
      path('M-49-114L-38-146C-37-148-36-149-34-149L34-149C36-149 37-148 38-146L49-114Z', slates),
      path('M-49-114L-46-123L46-123L49-114Z', ridge),
      // walls and upper windows
      [rect(-45, -114, 90, 114, 0, front), rect(33, -114, 12, 114, 0, shade), rect(-45, -114, 90, 5, 0, shade)],
      rect(-49, -117, 98, 5, 2, white),
      [pane(-31, -98, 20, 27, lit), pane(9, -98, 20, 27, false)],
      // bay window
      [rect(-39, -54, 38, 40, 2, white), pane(-35, -47, 12.5, 27, lit), pane(-17, -47, 12.5, 27, lit)],
      [path('M-42-54L-37-61L-3-61L2-54Z', tone('ink', 1)), rect(-41, -17, 42, 17, 1, shade)],
      // door
      [
        rect(8, -55, 25, 55, 3, white),
        path('M11.5-42C11.5-54 29.5-54 29.5-42Z', lit ? tone('yellow', 3) : tone('sky', 2)),
      ],
      [rect(11.5, -40, 18, 40, 1, doorLight), rect(22.5, -40, 7, 40, 1, doorShade)],
      [circle(15, -19, 1.7, tone('yellow', 2)), rect(5, -4, 31, 4, 1, tone('ink', 4))],
    ],
    0,
    flip,
  );
};

/** Houses side by side. */
export const street = (x: number, y: number, houses: House[], size = 90) =>
  houses.map((one, i) => house({ x: x + i * size, y, size, ...one })).join('');

/** A full-width row of distant houses; y is their baseline. */
export const farStreet = (w: number, y: number, size = 78, share = 0.4) => {
  const one = house({ x: 0, y: 0, size, wall: 'lilac', door: 'violet', roof: 'violet' });
  // One house more than the width needs, so that both edges are covered. For w 625 and size 78
  // there are 10, from x 0.5 to 702.5; half of the first and part of the last fall outside the
  // picture.
  const places = Array.from({ length: Math.ceil(w / size) + 1 }, (_, i) => {
    // Mirrors the second house of every three, which makes the repetition less obvious.
    return { x: (w % size) / 2 + i * size, y, flip: i % 3 === 1 };
  });
  // The opacity applies to the row as a group, so the overlapping parts of a house do not show
  // through each other.
  return far(repeat(one, places), share);
};

/**
 * x, y is the middle of the base. The shape is 30 wide at r 10, so r 13 gives a bush 39 wide.
 */
export const bush = (x: number, y: number, r: number, shade = 2) =>
  put(x, y, r / 10, path('M-15 0C-16-9-9-11-7-10C-4-17 5-17 7-9C12-11 17-6 15 0Z', tone('green', shade)));

/**
 * Drawn 100 units tall, so `h` is the real height. The second crown shape darkens only the right
 * side, in keeping with light from the left.
 */
export const tree = (x: number, y: number, h: number, ramp: Ramp = 'green') =>
  put(x, y, h / 100, [
    rect(-3, -40, 6, 40, 2, tone('clay', 0)),
    path('M-24-52C-26-80-12-100 0-100C12-100 26-80 24-52C23-36 12-30 0-30C-12-30-23-36-24-52Z', tone(ramp, 2)),
    path('M4-100C14-98 26-78 24-52C23-36 12-30 2-30C16-46 16-80 4-100Z', tone(ramp, 1)),
  ]);

/**
 * y is the flat underside. The base is 80 wide at w 100, and the round sides bulge beyond it.
 */
export const cloud = (x: number, y: number, w: number, fill = white) =>
  put(x, y, w / 100, path('M-40 0A14 14 0 0 1-34-27A20 20 0 0 1 4-36A17 17 0 0 1 32-24A13 13 0 0 1 40 0Z', fill));

/** Ground that fills the bottom of a picture. */
export const hill = (w: number, h: number, top: number, fill: string, bow = 30) =>
  path(`M0 ${top + bow}Q${w / 2} ${top - bow} ${w} ${top + bow}L${w} ${h}L0 ${h}Z`, fill);

/**
 * A hill's curve peaks exactly at `top` and meets the sides at top + bow. At h 390 the rear hill
 * peaks at 316 and the front one at 340; the front one is painted later and covers the lower part
 * of the rear.
 */
export const day = (w: number, h: number, top = h - 74): Drawing => [
  hill(w, h, top, tone('violet', 5)),
  hill(w, h, top + 24, tone('violet', 4), 16),
];
/**
 * The houses stand 22 below the crest and the ground is painted over their feet. With top 186
 * their baseline is 208, while the ground's edge runs from 202 at the sides to 186 in the middle.
 * The sky is left to the picture's background colour.
 */
export const night = (w: number, h: number, top = h - 70): Drawing => [
  farStreet(w, top + 22, 84, 0.16),
  hill(w, h, top, tone('ink', 0), 16),
];
