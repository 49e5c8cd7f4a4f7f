import { reportUnexpected } from './api/failures';

/** Returns a function that runs one piece of work after the other. One that fails is reported, and holds up no other. */
export const inSequence = () => {
  let last = Promise.resolve();
  return (work: () => Promise<void>) => {
    last = last.then(work).catch(reportUnexpected);
    return last;
  };
};
