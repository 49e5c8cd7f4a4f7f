import { useOnMount } from '@/core/useOnMount';

/** Put it inside a queued dialog to run a callback once the dialog actually opens. */
export const OnShown = ({ run }: { run: () => void }) => {
  useOnMount(run);
  return null;
};
