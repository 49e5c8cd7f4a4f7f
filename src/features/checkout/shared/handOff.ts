import { isInAppWebView } from '@/platform/appWebView';

/* A checkout that runs in the web app, inside the phone app's web view, reports its outcome as `{ url: path }`. */

type Bridge = { ReactNativeWebView?: { postMessage: (message: string) => void } };

/** In the web app: asks the phone app around it to open `path`. Returns false, and posts nothing, anywhere else. */
export const postPathToApp = (path: string) => {
  const bridge = isInAppWebView() ? (globalThis as Bridge).ReactNativeWebView : undefined;
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- the web view's bridge takes no origin
  bridge?.postMessage(JSON.stringify({ url: path }));
  return bridge !== undefined;
};

/** In the phone app: the in-app path that a message names, if it does. */
export const postedPathOf = (message: string) => {
  try {
    const { url } = JSON.parse(message) as { url?: unknown };
    return typeof url === 'string' && /^\/(?![/\\])/.test(url) ? url : undefined;
  } catch {
    return undefined;
  }
};
