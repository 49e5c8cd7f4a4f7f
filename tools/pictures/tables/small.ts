// Single objects for rows, tiles and dialogs, and layers for small animations.
import { tone, type Ramp } from '../colour.ts';
import type { Picture, Pictures } from '../picture.ts';
import { house } from '../places.ts';
import { badge, circle, confetti, line, path, type Drawing } from '../shapes.ts';
import { coin, spot, thing } from '../things.ts';

/** An animation layer. All have the same size and centre. */
const part = (draw: () => Drawing): Picture => [50, 50, draw];

/** A flash of lightning, its lower half a tone darker. */
const flash = (ramp: Ramp): Picture => [
  21,
  36,
  () => [
    path(
      'M12.6 1.2L2.2 18.6A1.4 1.4 0 0 0 3.4 20.7H17.2L18.9 17.3A1.4 1.4 0 0 0 17.6 15.2H12.2L15 2A1.4 1.4 0 0 0 12.6 1.2Z',
      tone(ramp, 2),
    ),
    path('M9.6 20.7L6.9 33.6A1.3 1.3 0 0 0 9.3 34.5L17.2 20.7Z', tone(ramp, 1)),
  ],
];

/**
 * `spot` takes an emoji's name or ready markup, which it knows by a leading `<`; that is how the
 * house gets in. `plus` is drawn last, so the apple and the coins lie in front, and they use the
 * picture's own coordinates. The motion layers have no ground of their own and must keep their
 * places to fit together: both wifi arcs have their centres near 25, 39, where the dot is. For the
 * smaller arc, radius 14 and half width 10 put the centre about 9.8 below its ends at 29.5.
 * Shifting one layer alone would break the fan.
 */
export const pictures: Pictures = {
  'small/key': [100, 100, () => spot(100, 100, 'key', { kind: 1, ramp: 'violet' })],
  'small/water': [100, 100, () => spot(100, 100, 'droplet', { kind: 2, ramp: 'violet' })],
  'small/council': [100, 100, () => spot(100, 100, 'classical-building', { kind: 0, ramp: 'sky' })],
  'small/loan': [100, 100, () => spot(100, 100, 'graduation-cap', { kind: 1, ramp: 'violet' })],
  'small/tv': [100, 100, () => spot(100, 100, 'television', { kind: 2, ramp: 'pink' })],
  'small/coffee': [100, 100, () => spot(100, 100, 'hot-beverage', { kind: 2, ramp: 'violet' })],
  'small/trophy': [100, 100, () => spot(100, 100, 'trophy', { kind: 2, ramp: 'violet' })],

  'rt-data-capture/thumbs-up': [105, 100, () => spot(105, 100, 'thumbs-up', { kind: 1 })],
  'rt-data-capture/thumbs-down': [105, 100, () => spot(105, 100, 'thumbs-down', { kind: 2, ramp: 'pink' })],

  'rent/icons-ob-default': flash('violet'),
  'rent/icons-ob-alert': flash('yellow'),

  'budget/household-big': [
    120,
    120,
    () =>
      spot(120, 120, house({ x: 60, y: 104, size: 50, wall: 'cream', lit: true }), { kind: 2, plus: coin(96, 92, 14) }),
  ],
  'budget/groceries-big': [120, 120, () => spot(120, 120, 'shopping-cart', { plus: thing('green-apple', 66, 62, 26) })],
  'budget/transport-big': [120, 120, () => spot(120, 120, 'bus', { kind: 1 })],
  'budget/subscription-big': [120, 120, () => spot(120, 120, 'television', { kind: 2 })],
  'budget/insurance-big': [120, 120, () => spot(120, 120, 'umbrella', { plus: coin(92, 90, 14) })],

  // Parts of small animations: 50 by 50, laid over each other.
  'motion/bulb': part(() => thing('light-bulb', 25, 46, 42)),
  'motion/rays': part(() => line('M25 2L25 6M6 10L9 13M44 10L41 13M1 27L5 27M49 27L45 27', 2.6, tone('yellow', 2))),
  'motion/flame': part(() => thing('fire', 25, 46, 42)),
  'motion/drop': part(() => thing('droplet', 25, 40, 30)),
  'motion/ripple': part(
    () => `<ellipse cx="25" cy="43" rx="17" ry="4" fill="none" stroke="${tone('sky', 2)}" stroke-width="2.4"/>`,
  ),
  'motion/hall': part(() => thing('classical-building', 25, 47, 42)),
  'motion/coin': part(() => coin(25, 9, 8)),
  'motion/tv': part(() => thing('television', 25, 46, 42)),
  'motion/play': part(() => path('M18.5 23.5L27.5 28.5L18.5 33.5Z', '#ffffff')),
  'motion/wifi-1': part(() => circle(25, 39, 4.2, tone('violet', 2))),
  'motion/wifi-2': part(() => line('M15 29.5A14 14 0 0 1 35 29.5', 4.6, tone('violet', 2))),
  'motion/wifi-3': part(() => line('M7.5 20.5A25 25 0 0 1 42.5 20.5', 4.6, tone('violet', 2))),
  'motion/receipt': part(() => thing('receipt', 25, 46, 42)),
  'motion/tick': part(() => badge(38, 37, 10)),
  'motion/star': part(() => thing('star', 25, 46, 42)),
  'motion/confetti': part(() =>
    confetti([
      [8, 10, 20, 'pink'],
      [42, 8, 70, 'green'],
      [6, 34, -30, 'violet'],
      [45, 33, 40, 'sky'],
    ]),
  ),
};
