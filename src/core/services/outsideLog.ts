import { onServiceCall } from '@/platform/outside';
import { isWeb } from '@/platform/os';
import type { ServiceCall } from '@/platform/outside';
import { outsideLogUrl } from '../config';

const PAUSE = 500;

/**
 * Prints crash reports at once, since a batch could be lost with the page. Browser tests fail on "[Crash report]".
 * Some failed requests are reported too; they are no bugs, so they get another label.
 */
const printCrashReports = () => {
  const descriptions: unknown[] = [];
  onServiceCall(({ service, operation, args }) => {
    if (service !== 'crash reports') return;
    if (operation === 'log') descriptions.push(args[0]);
    if (operation !== 'recordError') return;
    // An `Error` arrives as text, a failed request as the response's body.
    console.warn(typeof args[0] === 'string' ? '[Crash report]' : '[Failed request]', descriptions.shift(), ...args);
  });
};

/** Sends third-party service calls to the sandbox's log, in batches so that they don't delay other requests. */
export const logServiceCalls = () => {
  if (!outsideLogUrl) return;
  printCrashReports();
  let waiting: ServiceCall[] = [];
  const send = (isPageClosing = false) => {
    if (!waiting.length) return;
    const body = JSON.stringify(waiting);
    waiting = [];
    fetch(outsideLogUrl, { method: 'POST', body, keepalive: isPageClosing }).catch(() => {
      // Crash reports pass through here, so reporting this failure would loop.
    });
  };
  onServiceCall((call) => {
    waiting.push(call);
    if (waiting.length === 1) setTimeout(send, PAUSE);
  });
  if (isWeb) window.addEventListener('pagehide', () => send(true));
};
