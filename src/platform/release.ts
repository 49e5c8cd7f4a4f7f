/** Loads the app anew if a newer one has taken its place at the server, and tells whether that happens. A phone holds all of its app. */
export const reloadIntoNewRelease = async () => false;
