/*
 * A row of slides that may go round. The place of the row counts on beyond its ends: after the last of three slides
 * comes place 3, which is the first slide again.
 */

/** Milliseconds from one slide to the next. */
export const MOVE_TIME = 350;

/** Points that a finger moves sideways before the row follows it. */
export const THRESHOLD = 8;

export type Row = { count: number; isLooping: boolean };

const modulo = (value: number, count: number) => ((value % count) + count) % count;

/** Which slide stands at a place. */
export const slideAt = (place: number, { count }: Row) => (count ? modulo(place, count) : 0);

/** The next place in a direction, or the same one at the end of a row that doesn't go round. */
export const stepFrom = (place: number, by: number, { count, isLooping }: Row) =>
  isLooping ? place + by : Math.min(Math.max(place + by, 0), Math.max(count - 1, 0));

/** The place nearest to the present one where a slide stands. */
export const placeOf = (slide: number, place: number, { count, isLooping }: Row) => {
  if (!isLooping) return slide;
  const ahead = modulo(slide - place, count);
  return place + (ahead > count / 2 ? ahead - count : ahead);
};
