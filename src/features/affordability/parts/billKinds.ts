/*
 * Describes each kind of bill: its name, the events for sliding down and up, and an icon animated
 * by keyframes. The icons are put together from still pictures in layers, each with its own motion
 * over one shared length. The bill slider and the bill tiles look up their kind here, so a change
 * shows in both.
 */
import type { ImageSourcePropType } from 'react-native';
import bulb from '@/assets/pictures/motion/bulb.png';
import coin from '@/assets/pictures/motion/coin.png';
import drop from '@/assets/pictures/motion/drop.png';
import flame from '@/assets/pictures/motion/flame.png';
import hall from '@/assets/pictures/motion/hall.png';
import play from '@/assets/pictures/motion/play.png';
import rays from '@/assets/pictures/motion/rays.png';
import receipt from '@/assets/pictures/motion/receipt.png';
import ripple from '@/assets/pictures/motion/ripple.png';
import tick from '@/assets/pictures/motion/tick.png';
import tv from '@/assets/pictures/motion/tv.png';
import wifi1 from '@/assets/pictures/motion/wifi-1.png';
import wifi2 from '@/assets/pictures/motion/wifi-2.png';
import wifi3 from '@/assets/pictures/motion/wifi-3.png';
import { RENT_AFFORDABILITY_EVENTS as EVENTS } from '@/core/events/rentAffordability';
import type { Animation } from '@/ui/LottieView';
import type { BillKind } from '../rules';

type Layer = Animation['layers'][number];

/**
 * The length of every icon's animation. Four values passed to through land on frames 0, 10, 20 and
 * 30. It needs at least two, since a single one would be placed at 0 / 0, which is NaN.
 */
const FRAMES = 30;

/** Keyframes at even distances over the whole animation. */
const through = (...values: number[]) =>
  values.map((value, index) => [(index * FRAMES) / (values.length - 1), value] as const);

/**
 * The motion is spread last, so it can override the defaults. A layer without one fills the whole
 * 50 by 50 canvas from its corner.
 */
const layer = (picture: ImageSourcePropType, motion?: Partial<Layer>): Layer => ({
  picture,
  x: 0,
  y: 0,
  size: 50,
  ...motion,
});
const animation = (...layers: Layer[]): Animation => ({ width: 50, height: 50, frames: FRAMES, layers });

/** Pale while the bill has no amount. */
const wakes = { opacity: through(0.45, 1, 1, 1) };
/**
 * Hidden up to frame 10 and fully there from frame 20, so these layers come in after the ones that
 * use wakes, which reach full strength at frame 10.
 */
const appears = { opacity: through(0, 0, 1, 1) };

/**
 * The Record type makes the compiler ask for an entry for each BillKind, so a new kind can't be
 * left out. The other entry is also the fallback for unknown kinds in the bill tiles. Last
 * keyframes matter as much as the motion, because the tiles show the icons at their end: the
 * council tax coin ends at opacity 0, which leaves the hall alone, while the three internet layers
 * light up in turn and all end at 1.
 */
export const billKinds: Record<BillKind, { name: string; down: string; up: string; animation: Animation }> = {
  energy: {
    name: 'Electricity',
    down: EVENTS.ENERGY_LEFT_SLIDE_EVENT,
    up: EVENTS.ENERGY_RIGHT_SLIDE_EVENT,
    animation: animation(layer(bulb, wakes), layer(rays, { ...appears, scale: through(0.6, 0.8, 1.1, 1) })),
  },
  gas: {
    name: 'Gas',
    down: EVENTS.GAS_LEFT_SLIDE_EVENT,
    up: EVENTS.GAS_RIGHT_SLIDE_EVENT,
    animation: animation(layer(flame, { ...wakes, scale: through(0.8, 1.1, 0.95, 1), rotate: through(0, -8, 8, 0) })),
  },
  water: {
    name: 'Water',
    down: EVENTS.WATER_LEFT_SLIDE_EVENT,
    up: EVENTS.WATER_RIGHT_SLIDE_EVENT,
    animation: animation(layer(ripple, appears), layer(drop, { ...wakes, translateY: through(0, -10, 3, 0) })),
  },
  councilTax: {
    name: 'Council Tax',
    down: EVENTS.COUNCIL_LEFT_SLIDE_EVENT,
    up: EVENTS.COUNCIL_RIGHT_SLIDE_EVENT,
    animation: animation(
      layer(coin, { opacity: through(0, 1, 1, 0), translateY: through(-10, -6, 4, 14) }),
      layer(hall, wakes),
    ),
  },
  tvMedia: {
    name: 'TV / media',
    down: EVENTS.TV_LEFT_SLIDE_EVENT,
    up: EVENTS.TV_RIGHT_SLIDE_EVENT,
    animation: animation(layer(tv, wakes), layer(play, appears)),
  },
  internet: {
    name: 'Internet',
    down: EVENTS.INTERNET_LEFT_SLIDE_EVENT,
    up: EVENTS.INTERNET_RIGHT_SLIDE_EVENT,
    animation: animation(
      layer(wifi1, wakes),
      layer(wifi2, { opacity: through(0.3, 0.3, 1, 1) }),
      layer(wifi3, { opacity: through(0.3, 0.3, 0.3, 1) }),
    ),
  },
  other: {
    name: 'Other',
    down: EVENTS.OTHER_LEFT_SLIDE_EVENT,
    up: EVENTS.OTHER_RIGHT_SLIDE_EVENT,
    animation: animation(layer(receipt, wakes), layer(tick, appears)),
  },
};
