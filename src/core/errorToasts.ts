let lastId = 0;
let hide: ((until: number) => void) | undefined;

/** Numbers the toasts in the order in which they are raised. */
export const nextToastId = () => (lastId += 1);

/** Subscribes the toast host. `hideErrors` gets the last toast's number. */
export const hostErrors = (hideErrors: (until: number) => void) => {
  hide = hideErrors;
  return () => {
    if (hide === hideErrors) hide = undefined;
  };
};

/** Returns a function that hides the errors raised until now: call it once the retry has succeeded. */
export const errorsSoFar = () => {
  const until = lastId;
  return () => hide?.(until);
};
