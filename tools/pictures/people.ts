// People: no faces, limbs that taper, light from the left, the far arm and leg one tone darker.
import { ramps, tone, type Ramp } from './colour.ts';
import { circle, inside, n, path, put, type Drawing } from './shapes.ts';

type Point = [x: number, y: number];
/** Where elbow and hand, or knee and foot, are. */
type Limb = [jointX: number, jointY: number, endX: number, endY: number];

/**
 * The angle is in radians. As y grows downwards, a growing angle turns clockwise on the screen.
 */
const onCircle = (x: number, y: number, r: number, angle: number) =>
  `${n(x + r * Math.cos(angle))} ${n(y + r * Math.sin(angle))}`;
/** A hull around two circles. */
const taper = ([ax, ay]: Point, ar: number, [bx, by]: Point, br: number) => {
  // The direction from the first centre to the second; the points where the straight sides touch
  // lie at equal angles on both sides of it.
  const way = Math.atan2(by - ay, bx - ax);
  // Equal radii give acos(0), a quarter turn, and so parallel sides; a smaller second circle makes
  // the angle narrower and the sides converge. The clamp keeps acos from returning NaN when the
  // centres are closer together than the radii differ.
  const spread = Math.acos(Math.max(-1, Math.min(1, (ar - br) / Math.hypot(bx - ax, by - ay))));
  const [from, to] = [way + spread, way - spread];
  return [
    `M${onCircle(ax, ay, ar, from)}A${ar} ${ar} 0 1 1 ${onCircle(ax, ay, ar, to)}`,
    `L${onCircle(bx, by, br, to)}A${br} ${br} 0 0 1 ${onCircle(bx, by, br, from)}Z`,
  ].join('');
};
/**
 * Each pair of neighbouring points gets its own hull, so three points make two. Both hulls share
 * the circle at the middle joint, which rounds the knee or elbow. There must be one radius for
 * each point.
 */
const limb = (points: Point[], radii: number[], fill: string) =>
  path(
    points
      .slice(1)
      .map((point, i) => taper(points[i], radii[i], point, radii[i + 1]))
      .join(''),
    fill,
  );

/**
 * The first tone is for the lit parts, the second for the neck, the far arm and the far leg.
 */
const skins = {
  light: ['#f6cdb3', '#e8ab8b'],
  tan: ['#dfa27a', '#c98762'],
  brown: ['#a86b4c', '#8e563b'],
  dark: ['#74452f', '#5e3524'],
};
/**
 * The loose key type lets `person` look up a ramp name here too, get undefined and fall back to
 * `twoTones`.
 */
const hairColours: Record<string, string[]> = {
  black: ['#241a4d', '#17103a'],
  brown: ['#5b2a22', '#45201a'],
  red: ['#c2593a', '#a3452b'],
  blond: ['#eeb04a', '#d9963a'],
  grey: ['#aeacc8', '#9693b5'],
};
/** Behind and over a head, which is a circle of 15 around 0, 0. */
const hairShapes = {
  short: ['', 'M-15.5 2C-18-10-11-18 0-18C11-18 18-10 15.5 2C14-1 13-5 11-7C5-4-5-5-10-8C-13-5-14-2-15.5 2Z'],
  bob: [
    'M-17 0C-18-13-9-19 0-19C9-19 18-13 17 0L17 13C14 16 10 16 8 14L-8 14C-10 16-14 16-17 13Z',
    'M-15.5 2C-17-10-10-18 0-18C10-18 17-10 15.5 2C13-2 10-7 6-10C0-5-9-4-13-4C-14-2-15 0-15.5 2Z',
  ],
  long: [
    'M-17 0C-18-13-9-19 0-19C9-19 18-13 17 0C17 14 21 24 17 34C10 38-10 38-17 34C-21 24-17 14-17 0Z',
    'M-15.5 2C-17-10-10-18 0-18C10-18 17-10 15.5 2C14-4 9-9 3-11C-2-6-9-4-13-4C-14-2-15 0-15.5 2Z',
  ],
  bun: [
    'M-7-24A7.5 7.5 0 1 1 8-24A7.5 7.5 0 1 1-7-24Z',
    'M-15.5 2C-18-10-11-18 0-18C11-18 18-10 15.5 2C14-4 10-9 4-10C-2-6-9-4-13-4C-14-2-15 0-15.5 2Z',
  ],
  afro: [
    'M-21-4A21 20 0 1 1 21-4A21 18 0 1 1-21-4Z',
    'M-14.5 1C-16-8-10-15 0-15C10-15 16-8 14.5 1C12-4 8-7 0-7C-8-7-12-4-14.5 1Z',
  ],
  scarf: [
    'M-18 0C-19-13-10-20 0-20C10-20 19-13 18 0C18 10 20 18 24 26L-24 26C-20 18-18 10-18 0Z',
    'M-16 3C-18-11-10-18 0-18C10-18 18-11 16 3C16 12 9 17 0 18C8 14 12 9 12 1C12-7 7-11 0-11C-7-11-12-7-12 1C-12 9-8 14 0 18C-9 17-16 12-16 3Z',
  ],
};
/**
 * Uses the same coordinates as the head and the hair, and is painted after the head but before the
 * front hair, which may therefore overlap it.
 */
const beardShape =
  'M-14.4 2C-14.5 13-8 19.5 0 19.5C8 19.5 14.5 13 14.4 2C12.5 8.5 9 9.5 5.5 8C2.5 6.6-2.5 6.6-5.5 8C-9 9.5-12.5 8.5-14.4 2Z';

/**
 * Feet are at y 0 and heights are negative. The dress flares out to about -60, whereas the plain
 * body ends near -90, just below the hips at -98 where the legs begin.
 */
const bodyShapes = {
  dress: 'M-11-157C-21-156-26-150-26-140L-19-112L-30-64C-28-58 28-58 30-64L19-112L26-140C26-150 21-156 11-157Z',
  plain: 'M-11-157C-21-156-26-150-26-140L-20-94C-19-90 19-90 20-94L26-140C26-150 21-156 11-157Z',
};

interface Pose {
  nearArm: Limb;
  farArm: Limb;
  nearLeg?: Limb;
  farLeg?: Limb;
  /** Raises the whole person. */
  lift?: number;
}
/**
 * Negative x is the near side, positive x the far one. A pose without legs gets the straight ones
 * that `person` fills in. In `wave` the far hand is at -180, well above the shoulder at -146. Feet
 * at -7 touch the ground, since a shoe reaches 7 below its point.
 */
const poses = {
  stand: { nearArm: [-31, -122, -27, -96], farArm: [31, -122, 27, -96] },
  wave: { nearArm: [-32, -122, -26, -98], farArm: [42, -148, 47, -180] },
  hold: { nearArm: [-34, -122, -10, -112], farArm: [34, -122, 14, -112] },
  give: { nearArm: [-31, -122, -27, -96], farArm: [30, -122, 56, -122] },
  cheer: {
    nearArm: [-42, -158, -37, -191],
    farArm: [42, -160, 36, -193],
    nearLeg: [-14, -54, -18, -7],
    farLeg: [14, -54, 18, -7],
  },
  jump: {
    nearArm: [-44, -154, -42, -188],
    farArm: [44, -160, 42, -193],
    nearLeg: [-20, -60, -44, -36],
    farLeg: [16, -56, 26, -12],
    lift: 14,
  },
  show: {
    nearArm: [-32, -124, -22, -97],
    farArm: [40, -134, 64, -146],
    nearLeg: [-10, -52, -13, -7],
    farLeg: [9, -52, 14, -7],
  },
  phone: { nearArm: [-33, -120, -2, -126], farArm: [31, -122, 27, -96], farLeg: [12, -54, 4, -7] },
  walk: {
    nearArm: [-32, -124, -20, -100],
    farArm: [26, -120, 44, -106],
    nearLeg: [-6, -54, -30, -16],
    farLeg: [18, -56, 24, -7],
  },
  carry: {
    nearArm: [-30, -116, 2, -112],
    farArm: [26, -116, 38, -114],
    nearLeg: [-8, -54, -26, -12],
    farLeg: [16, -56, 20, -7],
  },
  sit: {
    nearArm: [-30, -122, 2, -112],
    farArm: [30, -120, 26, -108],
    nearLeg: [27, -94, 30, -52],
    farLeg: [36, -92, 44, -52],
    lift: -45,
  },
} satisfies Record<string, Pose>;

interface Person {
  /** The point between the feet. */
  x: number;
  y: number;
  /** How tall in the picture. */
  h: number;
  pose?: keyof typeof poses;
  skin?: keyof typeof skins;
  hair?: keyof typeof hairShapes;
  /** A natural colour, or a ramp for a scarf. */
  hairColour?: 'black' | 'brown' | 'red' | 'blond' | 'grey' | Ramp;
  beard?: boolean;
  top?: Ramp | 'white';
  outfit?: 'jumper' | 'jacket' | 'dress';
  legs?: Ramp;
  shoes?: Ramp;
  /**
   * Mirrors the whole figure, with the near arm then on the right; only the shade on the body is
   * mirrored back.
   */
  flip?: boolean;
  /** Of the head, in degrees. */
  tilt?: number;
  /** What the near and the far hand hold, drawn around 0, 0. */
  near?: Drawing;
  far?: Drawing;
}

/**
 * Ink takes its two lowest tones where other ramps take 2 and 1. White has no ramp of its own and
 * borrows an ink tone as its shade.
 */
const twoTones = (ramp: Ramp | 'white') => {
  if (ramp === 'white') return ['#ffffff', ramps.ink[4]];
  return ramp === 'ink' ? [tone('ink', 1), tone('ink', 0)] : [tone(ramp, 2), tone(ramp, 1)];
};

/**
 * Painted inside the clip of the body, so the part above the neckline at -157 is cut off.
 */
const shirt = [
  path('M-9-160L9-160L3-100L-3-100Z', '#ffffff'),
  path('M-2-148L2-148L3-122L0-116L-3-122Z', tone('pink', 2)),
];
/**
 * `side` is -1 for the near leg and 1 for the far one, and sets the hip at 8.5 from the middle.
 * The shoe comes first so that the leg overlaps it, and the leg stops 4 above the foot's point.
 * Bare legs are thinner than trousers.
 */
const drawLeg = ([kneeX, kneeY, x, y]: Limb, side: number, fill: string, shoe: string, bare: boolean) => [
  put(x, y, 1, path('M-7 7L-6.5-2L5-2C8 1.5 17 1 17 7Z', shoe)),
  limb(
    [
      [side * 8.5, -98],
      [kneeX, kneeY],
      [x, y - 4],
    ],
    bare ? [8, 6.4, 4.6] : [10.5, 8, 5.8],
    fill,
  ),
];
/** The sleeve, from shoulder to wrist. */
const sleeve = ([elbowX, elbowY, x, y]: Limb, side: number, fill: string) => {
  // The sleeve ends at 72% of the forearm and leaves the rest as skin. Standing, the near elbow at
  // -31, -122 and the hand at -27, -96 put the wrist at about -28.1, -103.3.
  const wrist: Point = [elbowX + (x - elbowX) * 0.72, elbowY + (y - elbowY) * 0.72];
  return limb([[side * 18.5, -146], [elbowX, elbowY], wrist], [8.2, 7, 6], fill);
};
const drawArm = (arm: Limb, side: number, fill: string, skin: string, held?: Drawing) => {
  const [elbowX, elbowY, x, y] = arm;
  const hand = [
    limb(
      [
        [elbowX, elbowY],
        [x, y],
      ],
      [4.4, 5.4],
      skin,
    ),
    circle(x, y, 5.8, skin),
  ];
  // Paint order: the hand covers the held object as if gripping it, and the sleeve covers the
  // upper end of the forearm.
  return [held ? put(x, y, 1, held) : '', hand, sleeve(arm, side, fill)];
};

/** A person, drawn 200 units tall. */
export const person = (look: Person) => {
  const {
    pose = 'stand',
    hair = 'short',
    hairColour = 'brown',
    outfit = 'jumper',
    shoes = 'pink',
    flip = false,
  } = look;
  // The `Pose` annotation is needed because the poses differ in their keys; without it, those that
  // leave out legs or lift could not be destructured this way.
  const { nearArm, farArm, nearLeg = [-10, -52, -12, -7], farLeg = [10, -52, 12, -7], lift = 0 }: Pose = poses[pose];
  const [skin, skinShade] = skins[look.skin ?? 'light'];
  // A natural colour is found in the table; anything else is taken as a ramp, so 'pink' gives its
  // tones 2 and 1.
  const [hairTone, hairShade] = hairColours[hairColour] ?? twoTones(hairColour as Ramp);
  const [top, topShade] = twoTones(look.top ?? 'violet');
  // A dress leaves the legs bare, so `legs` has no effect with it.
  const [leg, legShade] = outfit === 'dress' ? [skin, skinShade] : twoTones(look.legs ?? 'ink');
  const body = bodyShapes[outfit === 'dress' ? 'dress' : 'plain'];
  const [hairBehind, hairOver] = hairShapes[hair];

  // The list runs from back to front: back hair, legs, far arm, neck, body, head, near arm. Moving
  // an entry changes what covers what. The lift is scaled along with the figure: a jump at h 160
  // rises 14 * 0.8 = 11.2, and the negative lift of `sit` lowers the figure.
  return put(
    look.x,
    look.y - lift * (look.h / 200),
    look.h / 200,
    [
      hairBehind ? put(0, -177, 1.06, path(hairBehind, hairShade)) : '',
      drawLeg(farLeg, 1, legShade, tone(shoes, 1), outfit === 'dress'),
      drawLeg(nearLeg, -1, leg, tone(shoes, 2), outfit === 'dress'),
      drawArm(farArm, 1, topShade, skinShade, look.far),
      path('M-6-168L6-168L7-154C4-150-4-150-7-154Z', skinShade),
      path(body, top),
      inside(`<path d="${body}"/>`, [
        // The light stays at the left when the person is mirrored.
        put(0, 0, 1, path('M8-158L34-158L34-56L6-56L4-88C16-104 18-130 8-158Z', topShade), 0, flip),
        outfit === 'jacket' ? shirt : '',
        put(3, 3.5, 1, sleeve(nearArm, -1, topShade)),
      ]),
      outfit === 'jacket' ? '' : path('M-7.5-157.4L7.5-157.4C6-150-6-150-7.5-157.4Z', skinShade),
      put(
        0,
        -177,
        1.06,
        [
          [circle(0, 0, 14.5, skin), circle(-14, 2, 3, skin)],
          look.beard ? path(beardShape, hairShade) : '',
          path(hairOver, hairTone),
        ],
        look.tilt,
      ),
      drawArm(nearArm, -1, top, skin, look.near),
    ],
    0,
    flip,
  );
};
