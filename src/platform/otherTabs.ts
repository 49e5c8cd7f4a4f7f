/** Calls back when another browser tab changes a storage key. A no-op on phones. */
export const listenToOtherTabs = (_key: string, _listener: () => void) => () => {};

/** Loads the app afresh at this path, in place of the current page. A no-op on phones. */
export const restartApp = (_path: string) => {};
