// Remote pictures of the Grow tab, and backgrounds of the Grow tile on the home screen.
import { tone } from '../colour.ts';
import type { Picture, Pictures } from '../picture.ts';
import { badge, blob, circle, path, put, rect, sparkle } from '../shapes.ts';
import type { Drawing } from '../shapes.ts';
import { coin, coins, gauge, paper, spot, thing } from '../things.ts';

/**
 * Gives the article pictures one size and ground, 260 × 115 on pale violet. `draw` stays a
 * function, so building the table draws nothing; the drawing runs when `draw.ts` calls it.
 */
const article = (draw: () => Drawing): Picture => [260, 115, draw, tone('violet', 5)];

/**
 * Only part of the table: the loop at the end adds the tile backgrounds under `grow-` names too. A
 * name used in both places would silently keep the later picture.
 */
export const pictures: Pictures = {
  'grow-blog-scores': article(() => [gauge(130, 88, 116, 0.75), sparkle(206, 30, 8), sparkle(50, 72, 5)]),
  'grow-blog-energy': article(() => [thing('light-bulb', 112, 100, 84), coins(172, 96, 16, 4), sparkle(64, 34, 7)]),
  'grow-blog-deposits': article(() => [thing('key', 104, 96, 74), coins(172, 96, 16, 6), sparkle(212, 32, 7)]),
  'grow-quiz': [72, 72, () => spot(72, 72, 'brain')],
  'grow-partner-card': [
    48,
    72,
    () => [
      [rect(1, 0, 46, 72, 6, tone('violet', 0)), rect(1, 0, 33, 72, 6, tone('violet', 1))],
      [rect(9, 10, 11, 14, 3, tone('yellow', 2)), rect(9, 52, 22, 4, 2, tone('violet', 4))],
      rect(9, 60, 14, 4, 2, tone('violet', 3)),
    ],
  ],
  'grow-video': article(() => [
    [thing('house-with-garden', 62, 100, 76), coins(204, 96, 16, 5)],
    [circle(134, 58, 22, tone('violet', 2)), path('M127 47v22l19-11z', '#ffffff')],
  ]),
};

/** The Grow tile's background. Its text is on the left, so the subject is on the right. */
const grow: Record<string, Drawing> = {
  start: [coins(-22, 46, 18, 3), coins(18, 46, 18, 6), thing('seedling', 18, 2, 40)],
  bank: [thing('classical-building', 0, 50, 92), badge(38, -26, 14, 'alert', 'pink')],
  credit: [thing('credit-card', 0, 46, 92), sparkle(42, -30, 9)],
  rent: [thing('house-with-garden', 0, 50, 92), coin(42, 30, 16, 10)],
  score: [gauge(0, 34, 104, 0.86), sparkle(48, -30, 8)],
  complete: [paper(0, 2, 92, { kind: 'ticks' }), badge(38, -30, 15)],
};
// The six drawings use coordinates around a point of their own, which is why many of them are
// negative. The loop decides where that point lands.
for (const [name, drawing] of Object.entries(grow)) {
  // The subject's zero point goes 62 from the right edge at half height: (288, 75) on the 350 ×
  // 150 tile, (523, 80) on the 585 × 160 one. The scale stays 1, so a wider tile only adds room
  // for text.
  const tile = (w: number, h: number): Picture => [
    w,
    h,
    () => [put(w - 150, -16, 1, blob(190, 190, tone('violet', 4), 2)), put(w - 62, h / 2, 1, drawing)],
    tone('violet', 5),
  ];
  pictures[`grow-${name}`] = tile(350, 150);
  pictures[`grow-${name}-wide`] = tile(585, 160);
}
