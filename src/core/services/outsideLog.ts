import { listenOutside } from '@/platform/outside';
import type { OutsideCall } from '@/platform/outside';
import { outsideLogUrl } from '../config';

const PAUSE = 500;

/** Shows the sandbox what the outside services would have been told, some calls at a time so that no request waits for these. */
export const logOutside = () => {
  if (!outsideLogUrl) return;
  let waiting: OutsideCall[] = [];
  const send = () => {
    const body = JSON.stringify(waiting);
    waiting = [];
    fetch(outsideLogUrl, { method: 'POST', body }).catch(() => {});
  };
  listenOutside((call) => {
    waiting.push(call);
    if (waiting.length === 1) setTimeout(send, PAUSE);
  });
};
