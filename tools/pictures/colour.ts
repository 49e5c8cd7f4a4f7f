// Every colour of a picture lies on one of seven ramps, so that shapes of any origin match.

/** From dark to light. */
export const ramps = {
  ink: ['#1a1054', '#362e7c', '#6f69a8', '#aeacc8', '#dcdaee', '#f6f5fd', '#ffffff'],
  violet: ['#1a1054', '#4a3fb0', '#7163e7', '#a59aff', '#d4ceff', '#eeecfc'],
  sky: ['#1f2f80', '#4b6be8', '#8fb2ff', '#c4d8ff', '#e5f1ff'],
  green: ['#04553d', '#069c69', '#0fcf92', '#85e7c5', '#daf7ec'],
  yellow: ['#9a5b00', '#f0a000', '#ffc933', '#ffe28a', '#fff3d1'],
  pink: ['#8e0a42', '#e0325f', '#ff697f', '#ffa9b6', '#ffe3e8'],
  clay: ['#5b2a22', '#a3563d', '#d98a63', '#f2bd9d', '#fbe4d5'],
};
export type Ramp = keyof typeof ramps;

/** `tone('violet', 2)`: the third tone of a ramp, from dark to light. */
export const tone = (ramp: Ramp, i: number) => ramps[ramp][i];

/** An OKLab colour, in which equal distances look equal. */
type Lab = [lightness: number, a: number, b: number];

const toLinear = (v: number) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const fromLinear = (v: number) => (v <= 0.0031308 ? 12.92 * v : 1.055 * v ** (1 / 2.4) - 0.055);

const toLab = (hex: string): Lab => {
  const digits = hex.length === 4 ? hex.replace(/[0-9a-f]/gi, '$&$&') : hex;
  const [r, g, b] = [1, 3, 5].map((i) => toLinear(parseInt(digits.slice(i, i + 2), 16) / 255));
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
};

const toHex = ([lightness, a, b]: Lab) => {
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const channels = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  const digits = channels.map((v) => Math.round(255 * Math.min(1, Math.max(0, fromLinear(v)))).toString(16));
  return `#${digits.map((two) => two.padStart(2, '0')).join('')}`;
};

/** The colour on a ramp with the given lightness. */
const onRamp = (ramp: Ramp, lightness: number) => {
  const steps = ramps[ramp].map(toLab);
  const above = steps.findIndex((step) => lightness <= step[0]);
  if (above <= 0) return toHex(above === 0 ? steps[0] : steps[steps.length - 1]);
  const [low, high] = [steps[above - 1], steps[above]];
  const share = (lightness - low[0]) / (high[0] - low[0]);
  return toHex(low.map((v, i) => v + share * (high[i] - v)) as Lab);
};

const rampOf = ([lightness, a, b]: Lab): Ramp => {
  const chroma = Math.hypot(a, b);
  const hue = ((Math.atan2(b, a) * 180) / Math.PI + 360) % 360;
  if (chroma < 0.035) return 'ink';
  if (hue < 28 || hue >= 335) return 'pink';
  if (hue < 75) {
    if (lightness < 0.62 || chroma < 0.12) return 'clay';
    return hue < 45 ? 'pink' : 'yellow';
  }
  if (hue < 112) return lightness < 0.55 ? 'clay' : 'yellow';
  if (hue < 185) return 'green';
  return hue < 258 ? 'sky' : 'violet';
};

/** Maps every colour of a drawing to the ramp of its hue, or to the given ramp. */
export const harmonise = (svg: string, ramp?: Ramp) =>
  svg.replace(/#[0-9a-f]{6}\b|#[0-9a-f]{3}\b/gi, (hex) => {
    const lab = toLab(hex);
    return onRamp(ramp ?? rampOf(lab), lab[0]);
  });
