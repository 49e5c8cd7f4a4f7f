import type { ComponentType, ReactNode } from 'react';
import type { RootState } from '../store';

/** A screen component. Layout screens receive the nested route as children. */
export type Screen = ComponentType<{ children?: ReactNode }>;

/** An entry of a route table. The first match wins; an entry without `path` matches everything. */
export type FeatureRoute = {
  /** Absolute path patterns. ":name" matches one segment; a trailing "/*" also matches everything below. */
  path?: string | readonly string[];
  /** Loads the screen when it is first needed. */
  screen?: () => Promise<{ default: Screen; routes?: readonly FeatureRoute[] }>;
  /** The path to redirect to. The query is kept. */
  redirect?: string;
  /**
   * Nested routes. This entry matches only if one of them does, and its screen renders that one as children. With
   * 'lazy', the screen's module exports the table as `routes`.
   */
  routes?: readonly FeatureRoute[] | 'lazy';
  /** Nested screens load only while this is true. It is for a layout that doesn't render them otherwise. */
  isOpen?: (state: RootState) => boolean;
  /** The `featureToggle` flag that can disable this route. */
  featureName?: string;
};

export type Match = { route: FeatureRoute; path: string; params: Record<string, string> };

const segments = (path: string) => path.split('/').filter(Boolean);

/** The path parameters, still encoded (see `decode`), or undefined if the pattern doesn't match. */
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

/** The lazy tables that have loaded, by the entry around them. */
export type LazyRoutes = ReadonlyMap<FeatureRoute, readonly FeatureRoute[]>;

/**
 * Compares as text, segment by segment: a literal beats ":name", which beats "/*". What a lazy table holds doesn't
 * count, so that a URL leads to the same screen before and after the table has loaded.
 */
const specificityOf = (matches: readonly Match[]) => {
  let pattern = '/*';
  for (const match of matches) {
    if (match.route.path !== undefined) pattern = match.path;
    if (match.route.routes === 'lazy') break;
  }
  const ranks = segments(pattern).map((part) => (part === '*' ? 0 : part.startsWith(':') ? 1 : 2));
  return ranks.join('') + (pattern.endsWith('/*') ? '' : '3');
};

/** The entries that lead to a screen, outermost first, as far as their tables have loaded; undefined if none matches. */
export const matchRoutes = (
  routes: readonly FeatureRoute[],
  pathname: string,
  lazy: LazyRoutes = new Map(),
): Match[] | undefined => {
  let best: Match[] | undefined;
  for (const route of routes) {
    const inside = route.routes === 'lazy' ? lazy.get(route) : route.routes;
    for (const pattern of route.path === undefined ? ['/*'] : [route.path].flat()) {
      const params = matchPath(pattern, pathname);
      const inner = params && inside ? matchRoutes(inside, pathname, lazy) : [];
      if (!params || !inner) continue;
      const matches = [{ route, path: pattern, params }, ...inner];
      if (!best || specificityOf(matches) > specificityOf(best)) best = matches;
    }
  }
  return best;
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

/** Decodes a URL component, including the dots of `encodeParam`. A malformed one is returned unchanged. */
export const decode = (value = '') => {
  try {
    const decoded = decodeURIComponent(value);
    return /^(%2E){1,2}$/.test(decoded) ? decoded.replaceAll('%2E', '.') : decoded;
  } catch {
    return value;
  }
};
