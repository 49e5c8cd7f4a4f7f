// Phones keep their app when the user looks at another one.

/** What a browser tab has kept under this key through a reload. */
export const readFromTab = (_key: string): unknown => undefined;
export const keepInTab = (_key: string, _value: unknown) => {};
export const removeFromTab = (_key: string) => {};
export const clearTab = () => {};
