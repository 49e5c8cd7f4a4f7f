/** A browser shows the page as soon as it has one. */
export const hideSplashScreen = async () => {};
