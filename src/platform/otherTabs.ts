/** Calls back when another browser tab changes a storage key. A no-op on phones. */
export const listenToOtherTabs = (_key: string, _listener: () => void) => () => {};

/** Reloads the page, discarding all in-memory state. */
export const reloadApp = () => {};
