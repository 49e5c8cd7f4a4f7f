/** A slow second tap comes within this time, and is meant for what was there before. */
export const SLOW_TAP_MS = 600;

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** Waits for the work to end, but no longer than this. The work goes on. */
export const waitAtMost = <Result>(milliseconds: number, work: Promise<Result>) =>
  Promise.race([work, wait(milliseconds)]);
