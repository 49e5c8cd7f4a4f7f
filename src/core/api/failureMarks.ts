// Apart from ./failures, which imports the crash reports: they read these marks too.

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

// The text that was shown for each failure. The empty text marks a silent one.
const shown = new WeakMap<object, string>();

export const shownTextOf = (failure: unknown) => (isObject(failure) ? shown.get(failure) : undefined);

export const setShownText = (failure: unknown, text: string) => {
  if (isObject(failure)) shown.set(failure, text);
};

export const isSilent = (failure: unknown) => shownTextOf(failure) === '';

const reported = new WeakSet<object>();

export const isReported = (failure: unknown) => isObject(failure) && reported.has(failure);

export const markReported = (failure: unknown) => {
  if (isObject(failure)) reported.add(failure);
};

// The status of the response that each failure came with.
const answered = new WeakMap<object, number>();

/** Whether a failure is the back end's own answer, so that its outcome is known. */
export const isAnswered = (failure: unknown) => isObject(failure) && answered.has(failure);

/**
 * The status of the response itself, for a body that has none. A gateway may have set it, so it never tells what the back
 * end knows, such as that a record is gone: that is for `statusOf`.
 */
export const responseStatusOf = (failure: unknown) => (isObject(failure) ? answered.get(failure) : undefined);

export const markAnswered = (failure: unknown, status: number) => {
  if (isObject(failure)) answered.set(failure, status);
};
