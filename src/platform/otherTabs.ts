/** Calls when another tab of the browser has changed what is kept under a key. A phone has no tabs. */
export const listenToOtherTabs = (_key: string, _listener: () => void) => () => {};

/** Loads the page anew, and with it everything that it held. */
export const reloadApp = () => {};
