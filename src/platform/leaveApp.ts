/** After this long the browser isn't going to leave: the renter stopped it, or the site doesn't answer. */
const LEAVE_TIMEOUT_MS = 15_000;

/**
 * Browser only: loads an http or https URL in place of the app. The promise stays pending while the browser leaves,
 * which keeps a button busy, and resolves if the app is still there or is restored by the browser's Back.
 */
export const leaveApp = (url: string) =>
  new Promise<void>((resolve) => {
    const target = new URL(url, window.location.href);
    if (!url.trim() || !/^https?:$/.test(target.protocol)) throw new Error('Not a web URL');
    window.location.assign(target.href);
    window.addEventListener('pageshow', () => resolve(), { once: true });
    setTimeout(resolve, LEAVE_TIMEOUT_MS);
  });
