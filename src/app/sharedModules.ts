/** A phone has all code in one bundle: only the browser's twin of this file has work to do. */
export const sharedModules: unknown[] = [];
