import { useOnMount } from '@/core/useOnMount';

/** Stands in a dialog that waits for its turn, and does something once it is really there. */
export const OnShown = ({ run }: { run: () => void }) => {
  useOnMount(run);
  return null;
};
