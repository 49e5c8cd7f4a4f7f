import type * as Native from './unload';

let reasons = 0;

const ask = (event: BeforeUnloadEvent) => {
  event.preventDefault();
  // For older browsers. All of them show a text of their own.
  event.returnValue = 'Are you sure?';
};

/** Call it just before the app reloads by itself: a question would leave the renter on a page that no longer works. */
export const stopAsking = () => window.removeEventListener('beforeunload', ask);

export const askBeforeUnload: typeof Native.askBeforeUnload = () => {
  reasons += 1;
  window.addEventListener('beforeunload', ask);
  return () => {
    reasons -= 1;
    if (reasons === 0) stopAsking();
  };
};
