import { onServiceCall } from '@/platform/outside';
import type { ServiceCall } from '@/platform/outside';
import { outsideLogUrl } from '../config';

const PAUSE = 500;

/** Shows the sandbox what the outside services would have been told, some calls at a time so that no request waits for these. */
export const logServiceCalls = () => {
  if (!outsideLogUrl) return;
  let waiting: ServiceCall[] = [];
  const send = () => {
    const body = JSON.stringify(waiting);
    waiting = [];
    fetch(outsideLogUrl, { method: 'POST', body }).catch(() => {});
  };
  onServiceCall((call) => {
    waiting.push(call);
    if (waiting.length === 1) setTimeout(send, PAUSE);
  });
};
