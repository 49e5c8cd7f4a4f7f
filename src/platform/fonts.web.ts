/** The page around the app names the typefaces, so that a browser fetches only those that it shows. */
export const loadFonts = async () => {};
