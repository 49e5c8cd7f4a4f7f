/**
 * Calls `ask` for a field that has just got the focus: at once, or in browsers, where the Tab key may only pass through
 * it, with `isTyping` in place of the first change.
 */
export const useBeforeEdit = () => (ask: (isTyping?: boolean) => void) => ask();
