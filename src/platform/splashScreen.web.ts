/** Browsers have no splash screen. */
export const hideSplashScreen = async () => {};
