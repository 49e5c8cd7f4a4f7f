/**
 * Has the browser ask before it closes, reloads or leaves the app, until the returned function is called. A no-op on
 * phones.
 */
export const askBeforeUnload = () => () => {};
