import { useEffect } from 'react';

/** Stands in a dialog that waits for its turn, and does something once it is really there. */
export const OnShown = ({ run }: { run: () => void }) => {
  useEffect(run, []);
  return null;
};
