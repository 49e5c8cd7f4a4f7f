/** Has the browser ask before it closes, reloads or leaves the app while something `isPending`. A no-op on phones. */
export const useAskBeforeUnload = (_isPending: boolean) => {};
