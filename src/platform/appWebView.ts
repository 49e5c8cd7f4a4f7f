const MARKER = 'isDovrelAppWebView';

/** The script by which the phone app marks its web view. It runs on every page there, so it checks the origin. */
export const markerScript = (webAppOrigin: string) =>
  `if (window.location.origin === ${JSON.stringify(webAppOrigin)}) window.${MARKER} = true;`;

/** Whether this is the web app inside our own phone app. No link can make it so. */
export const isInAppWebView = () => Reflect.get(globalThis, MARKER) === true;
