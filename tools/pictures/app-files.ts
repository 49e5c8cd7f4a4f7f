// The app icon, favicon and splash image.
import { tone } from './colour.ts';
import { put, svg, type Drawing } from './shapes.ts';
import { mark } from './words.ts';

const violet = tone('violet', 2);
/** The logo's doorway on a 40 × 40 grid; `share` is the fraction of the icon that the logo fills. */
const doorway = (share: number, ground?: string) => () => {
  const edge = (40 - 40 * share) / 2;
  const drawing: Drawing = put(edge, edge, share, mark(0, 0, 40, { back: ground ?? 'none' }));
  return svg(40, 40, drawing, ground);
};
/** Rounded corners on a transparent background. */
const badge = () => svg(40, 40, mark(0, 0, 40));

export const appFiles: Record<string, { pixels: number; drawing: () => string }> = {
  // Phones mask the corners themselves; Android shows at least the middle 61%.
  'src/assets/app/icon.png': { pixels: 1024, drawing: doorway(1, violet) },
  'src/assets/app/adaptive-icon.png': { pixels: 1024, drawing: doorway(0.64) },
  'src/assets/app/splash.png': { pixels: 512, drawing: badge },
  'public/favicon.svg': { pixels: 40, drawing: badge },
  'public/favicon.png': { pixels: 48, drawing: badge },
  'public/apple-touch-icon.png': { pixels: 180, drawing: doorway(1, violet) },
};
