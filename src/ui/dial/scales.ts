import { financeColors } from '@/core/domain/creditGrades';
import type { ColorName } from '@/core/theme';

/** Angles are in degrees, clockwise: 0 is the leftmost point of the dial, 90 its top. */
export const START_ANGLE = -30;
export const END_ANGLE = 210;

export type DialKind = 'credit' | 'finance';
export type DialSize = 'large' | 'small';
export type Segment = readonly [start: number, end: number];

const MAX_SCORE = { credit: 1000, finance: 9 } as const;

// Small dials have wider gaps, which their round caps would otherwise close.
// prettier-ignore
export const segmentsOf: Record<DialKind, Record<DialSize, readonly Segment[]>> = {
  credit: {
    large: [[-30, 60], [70, 90], [100, 120], [130, 150], [160, 210]],
    small: [[-30, 55], [70, 85], [100, 115], [130, 145], [160, 210]],
  },
  finance: {
    large: [[-30, -20], [-10, 10], [20, 40], [50, 70], [80, 100], [110, 130], [140, 160], [170, 190], [200, 210]],
    small: [[-30, -23], [-10, 10], [22, 38], [52, 68], [82, 98], [112, 128], [142, 158], [172, 188], [202, 210]],
  },
};

const creditBands = [
  { low: -1, high: 438, color: 'poor' },
  { low: 439, high: 530, color: 'fair' },
  { low: 531, high: 670, color: 'good' },
  { low: 671, high: 810, color: 'veryGood' },
  { low: 811, high: 1001, color: 'excellent' },
] as const;

export type Reading = {
  /** The angle at which the fill ends. */
  fill: number;
  /** The marker's angle. */
  marker: number;
  color: ColorName;
};

/** The marker sits just ahead of the fill, over its round cap. */
const MARKER_LEAD = 3;

/** The segment and colour of a credit score, for a screen whose bands have edges of their own. */
export type Band = { index: number; color: ColorName };

const bandOf = (score: number): Band => {
  const index = creditBands.findIndex(({ high }) => score <= high);
  return { index, color: creditBands[index].color };
};

const creditReading = (score: number, segments: readonly Segment[], { index, color } = bandOf(score)): Reading => {
  const { low, high } = creditBands[index];
  const [start, end] = segments[index];
  const fill = start + (Math.max(score - low, 0) * (end - start)) / (high - low);
  return { fill, marker: fill + MARKER_LEAD, color };
};

const financeReading = (grade: number, segments: readonly Segment[]): Reading => {
  const [start, end] = segments[grade - 1];
  const fill = (start + end) / 2;
  return { fill, marker: (fill || 1) + MARKER_LEAD, color: financeColors[grade - 1] };
};

/** Finance grades start at 1, so 0 means that there is none; a credit score can be 0. */
export const isScore = (kind: DialKind, score?: number | null): score is number =>
  typeof score === 'number' && score >= (kind === 'credit' ? 0 : 1);

/** How a score fills the dial; undefined leaves it empty. */
export const readingOf = (kind: DialKind, size: DialSize, score?: number | null, band?: Band) => {
  if (!isScore(kind, score) || (score === 0 && size === 'large')) return undefined;
  const capped = Math.min(score, MAX_SCORE[kind]);
  const segments = segmentsOf[kind][size];
  return kind === 'credit' ? creditReading(capped, segments, band) : financeReading(Math.floor(capped), segments);
};

/** The dial's value in words: "Credit score: 700 out of 1000, Very Good". Also for the label of a card around it. */
export const describeScore = (kind: DialKind, score?: number | null, grade?: string) => {
  const name = kind === 'credit' ? 'Credit score' : 'Finance score';
  if (!isScore(kind, score)) return `${name}: not available`;
  return `${name}: ${score} out of ${MAX_SCORE[kind]}${grade ? `, ${grade}` : ''}`;
};

export const pointAt = (angle: number, radius: number, centre: number) => {
  const radians = ((angle - 180) * Math.PI) / 180;
  return { x: centre + radius * Math.cos(radians), y: centre + radius * Math.sin(radians) };
};

/** One SVG path for the parts of `segments` that lie before the angle `until`. */
export const arcsPath = (segments: readonly Segment[], radius: number, centre: number, until = END_ANGLE) =>
  segments
    .filter(([start]) => start < until)
    .map(([start, fullEnd]) => {
      const end = Math.min(fullEnd, until);
      const [from, to] = [pointAt(end, radius, centre), pointAt(start, radius, centre)];
      return `M ${from.x} ${from.y} A ${radius} ${radius} 0 ${end - start > 180 ? 1 : 0} 0 ${to.x} ${to.y}`;
    })
    .join(' ');
