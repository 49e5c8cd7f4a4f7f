import { onServiceCall } from '@/platform/outside';
import type { ServiceCall } from '@/platform/outside';
import { outsideLogUrl } from '../config';

const PAUSE = 500;

/** Sends third-party service calls to the sandbox's log, in batches so that they don't delay other requests. */
export const logServiceCalls = () => {
  if (!outsideLogUrl) return;
  let waiting: ServiceCall[] = [];
  const send = () => {
    const body = JSON.stringify(waiting);
    waiting = [];
    fetch(outsideLogUrl, { method: 'POST', body }).catch(() => {
      // Crash reports pass through here, so reporting this failure would loop.
    });
  };
  onServiceCall((call) => {
    waiting.push(call);
    if (waiting.length === 1) setTimeout(send, PAUSE);
  });
};
