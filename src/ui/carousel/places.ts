/**
 * Positions in a row of slides. In a looping row they continue past the ends: with three slides, position 3 is the
 * first slide again.
 */

/** The duration of a slide transition, in milliseconds. */
export const MOVE_TIME = 350;

/** The horizontal distance in points at which a drag starts. */
export const THRESHOLD = 8;

export type Row = { count: number; isLooping: boolean };

const modulo = (value: number, count: number) => ((value % count) + count) % count;

/** The index of the slide at a position. */
export const slideAt = (place: number, { count }: Row) => (count ? modulo(place, count) : 0);

/** The next position in a direction; clamped to the ends unless the row loops. */
export const stepFrom = (place: number, by: number, { count, isLooping }: Row) =>
  isLooping ? place + by : Math.min(Math.max(place + by, 0), Math.max(count - 1, 0));

/** A slide's position nearest to the current one. */
export const placeOf = (slide: number, place: number, { count, isLooping }: Row) => {
  if (!isLooping) return slide;
  const ahead = modulo(slide - place, count);
  return place + (ahead > count / 2 ? ahead - count : ahead);
};
