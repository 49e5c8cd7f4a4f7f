/** The phone app adds this to the user agent of its view of our web app. */
export const APP_WEB_VIEW = 'DovrelAppWebView';

/** Whether this is the web app inside our own phone app, which itself has no user agent. No link can make it so. */
export const isInAppWebView = () => String(navigator.userAgent).includes(APP_WEB_VIEW);
