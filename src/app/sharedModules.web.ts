declare const require: { context: (folder: string, isDeep: boolean, filter: RegExp) => unknown };

/**
 * Every module of `core`, `state` and `ui`, bundled but not run. The bundler would otherwise make a small file for each
 * combination of features that use a module. Metro needs the filter as a literal; it leaves out tests and their
 * helpers, `.native` files (for phones only), and the `.web` twins, which metro.config.cjs swaps in.
 */
export const sharedModules = [
  require.context('../core', true, /^(?!.*(\/testing\/|\.(test|native|web|d)\.)).*\.tsx?$/),
  require.context('../state', true, /^(?!.*(\/testing\/|\.(test|native|web|d)\.)).*\.tsx?$/),
  require.context('../ui', true, /^(?!.*(\/testing\/|\.(test|native|web|d)\.)).*\.tsx?$/),
];
