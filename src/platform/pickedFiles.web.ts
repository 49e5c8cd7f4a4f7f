/** Browsers make no copies. */
export const deletePickedFiles = () => {};
