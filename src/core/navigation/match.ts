import type { ComponentType, ReactNode } from 'react';

/** What a screen's file exports by default. A screen that stands around others gets them as children. */
export type Screen = ComponentType<{ children?: ReactNode }>;

/** One entry of a route table. The first that matches wins; one without a path matches every address. */
export type FeatureRoute = {
  /** Whole addresses. ":name" stands for one segment; "/*" at the end also takes in whatever lies below. */
  path?: string | readonly string[];
  /** Loads the screen when it is first needed. */
  screen?: () => Promise<{ default: Screen; routes?: readonly FeatureRoute[] }>;
  /** Another address of the app, for one that has moved. The query goes along. */
  redirect?: string;
  /**
   * The entries inside: this one matches only if one of them does, and its screen draws it as children. A table that
   * not everybody needs is "late": the screen's file exports it as `routes`.
   */
  routes?: readonly FeatureRoute[] | 'lazy';
  /** The switch in the `featureToggle` slice that can close this entry. */
  featureName?: string;
};

export type Match = { route: FeatureRoute; path: string; params: Record<string, string> };

const segments = (path: string) => path.split('/').filter(Boolean);

/** The parameters as they stand in the address (see `decode`), or nothing if the pattern is for another address. */
export const matchPath = (pattern: string, pathname: string): Record<string, string> | undefined => {
  const isOpen = pattern.endsWith('/*');
  const wanted = segments(isOpen ? pattern.slice(0, -2) : pattern);
  const given = segments(pathname);
  if (isOpen ? given.length < wanted.length : given.length !== wanted.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    if (part.startsWith(':')) params[part.slice(1)] = given[index];
    else if (part !== given[index]) return undefined;
  }
  return params;
};

/** The late tables that have come, by the entry around them. */
export type LazyRoutes = ReadonlyMap<FeatureRoute, readonly FeatureRoute[]>;

/** The way to a screen, from the outermost frame inwards, as far as it is known; nothing if no entry knows the address. */
export const matchRoutes = (
  routes: readonly FeatureRoute[],
  pathname: string,
  late: LazyRoutes = new Map(),
): Match[] | undefined => {
  for (const route of routes) {
    const inside = route.routes === 'lazy' ? late.get(route) : route.routes;
    for (const path of route.path === undefined ? ['/*'] : [route.path].flat()) {
      const params = matchPath(path, pathname);
      const inner = params && inside ? matchRoutes(inside, pathname, late) : [];
      if (params && inner) return [{ route, path, params }, ...inner];
    }
  }
  return undefined;
};

type ParamName<Text extends string> = Text extends `${infer Name}${'/' | '?' | '&'}${string}` ? ParamName<Name> : Text;

type ParamNames<Pattern extends string> = Pattern extends `${string}:${infer Rest}`
  ? ParamName<Rest> | ParamNames<Rest>
  : never;

const encodeParam = (value: string | number) => {
  const encoded = encodeURIComponent(value);
  // URL parsers resolve "." and ".." segments, even as "%2E", so these dots are encoded twice.
  return /^\.\.?$/.test(encoded) ? encoded.replaceAll('.', '%252E') : encoded;
};

/** Builds the path of a route or a request and encodes each value: `path('/guarantors/:id', { id })`. */
export const path = <Pattern extends string>(pattern: Pattern, params: Record<ParamNames<Pattern>, string | number>) =>
  pattern.replace(/:(\w+)/g, (_, name: ParamNames<Pattern>) => encodeParam(params[name]));

/** Reads a value from an address. One with broken encoding is taken as it stands. */
export const decode = (value = '') => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};
