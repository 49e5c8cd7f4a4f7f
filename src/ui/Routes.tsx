import { use, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '@/core/context';
import { matchRoutes } from '@/core/navigation/match';
import type { FeatureRoute, LazyRoutes, Match, Screen } from '@/core/navigation/match';
import { redirect } from '@/core/navigation/router';
import { reportCrash } from '@/core/services/reportCrash';
import { useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { reloadIntoNewRelease } from '@/platform/release';
import { Boundary } from './Boundary';
import { Loadable } from './loading/Loadable';

const MatchContext = createSharedContext<Pick<Match, 'path' | 'params'>>({ path: '', params: {} });

/** The matched pattern and its parameters, still encoded: read them with `decode`. */
export const useMatch = () => use(MatchContext);

type RedirectProps = { to: string; state?: object; owner?: string };

/** Replaces the current page with another. */
export const Redirect = ({ to, state, owner }: RedirectProps) => {
  const go = useEffectEvent(() => redirect(to, state, owner));
  useEffect(() => go(), [to]);
  return null;
};

/** A route table redirect, which keeps the query. */
const Moved = ({ to }: { to: string }) => (
  <Redirect to={to + useAppSelector((state) => state.router.location.search)} />
);

/** The loaded screens and lazy route tables. Replaced on each load, so that subscribers re-render. */
type Code = { screens: ReadonlyMap<FeatureRoute, Screen>; lazy: LazyRoutes };

let code: Code = { screens: new Map(), lazy: new Map() };
const listeners = new Set<() => void>();
const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const fetchScreen = async (route: FeatureRoute) => {
  if (!route.screen) return;
  const { default: screen, routes } = await route.screen();
  code = {
    screens: new Map(code.screens).set(route, screen),
    lazy: routes ? new Map(code.lazy).set(route, routes) : code.lazy,
  };
  for (const listener of listeners) listener();
};

const underWay = new Map<FeatureRoute, Promise<void>>();

/** Deduplicates concurrent loads of a screen. A failed load can be retried. */
const loadScreen = (route: FeatureRoute) => {
  const work = underWay.get(route) ?? fetchScreen(route).finally(() => underWay.delete(route));
  underWay.set(route, work);
  return work;
};

const missingOn = (way: readonly Match[], { screens }: Code) =>
  way.map(({ route }) => route).filter((route) => route.screen && !screens.has(route));

/** Preloading waits this long, so that the new screen's images and fonts load first. */
const PRELOAD_DELAY_MS = 1000;

/** How many of the entries may load: none behind a layout that is closed. */
const countOpen = (way: readonly Match[], state: RootState) => {
  const closed = way.findIndex(({ route }) => route.isOpen?.(state) === false);
  return closed < 0 ? way.length : closed + 1;
};

/**
 * Preloads the screens of a path; with `getState` only those that would render now. Whatever fails here is loaded again
 * when needed.
 */
export const prepareScreen = async (
  routes: readonly FeatureRoute[],
  pathname: string,
  getState?: () => RootState,
): Promise<void> => {
  const all = matchRoutes(routes, pathname, code.lazy) ?? [];
  const way = getState ? all.slice(0, countOpen(all, getState())) : all;
  const missing = missingOn(way, code);
  const target = way.at(-1)?.route.redirect;
  if (!missing.length && !target) return;
  await Promise.allSettled(missing.map(loadScreen));
  // Continue through a redirect or a newly loaded lazy table, but don't retry failed loads.
  const isFurther = target ?? missingOn(way, code).length === 0;
  if (isFurther) await prepareScreen(routes, target ?? pathname, getState);
};

/** Loads the missing screens of the matched routes in parallel. */
const useScreens = (missing: readonly FeatureRoute[]) => {
  const [failed, setFailed] = useState<readonly FeatureRoute[]>([]);

  const load = async () => {
    setFailed([]);
    const outcomes = await Promise.allSettled(missing.map(loadScreen));
    const lost = missing.filter((_, index) => outcomes[index].status === 'rejected');
    // A deployment removes the previous release's chunks.
    if (lost.length && (await reloadIntoNewRelease())) return;
    setFailed(lost);
  };

  const startLoad = useEffectEvent(load);
  const innermost = missing.at(-1);
  useEffect(() => {
    if (innermost) void startLoad();
  }, [innermost]);

  return { load, failed };
};

/** Loads one path after the other, and stops when the paths change, so that a screen that is waited for goes first. */
const usePrefetch = (routes: readonly FeatureRoute[], paths?: readonly string[]) => {
  useEffect(() => {
    if (!paths) return undefined;
    let isCurrent = true;
    const loadAll = async () => {
      for (const pathname of paths) if (isCurrent) await prepareScreen(routes, pathname);
    };
    const timer = setTimeout(() => void loadAll(), PRELOAD_DELAY_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [routes, paths]);
};

const report = (error: unknown) => void reportCrash({ error, errorInfo: '[Routes]: Failed to render a screen' });

/** The fallback for a screen that throws. Its parent layouts stay mounted. */
const askAgain = (retry: () => void) => (
  <Loadable isLoading={false} error={errors.unknownError} onRetry={retry}>
    {null}
  </Loadable>
);

const names = new WeakMap<FeatureRoute, number>();
let named = 0;

/** A stable key per route: a screen stays mounted when only parameters or the query change. */
const keyOf = (route: FeatureRoute) => {
  const name = names.get(route) ?? (named += 1);
  names.set(route, name);
  return name;
};

type Props = {
  routes: readonly FeatureRoute[];
  /** The paths that are likely to be opened next. Their code loads in this order, once the current screen is shown. */
  prefetch?: readonly string[];
};

/** Renders the screen for the current path inside its layout screens. */
export const Routes = ({ routes, prefetch }: Props) => {
  const pathname = useAppSelector((state) => state.router.location.pathname);
  const features = useAppSelector((state) => state.featureToggle.features);
  const { screens, lazy } = useSyncExternalStore(listen, () => code);
  const way = matchRoutes(routes, pathname, lazy) ?? [];
  const openCount = useAppSelector((state) => countOpen(way, state));
  const { load, failed } = useScreens(missingOn(way.slice(0, openCount), { screens, lazy }));
  usePrefetch(routes, way.every(({ route }) => !route.screen || screens.has(route)) ? prefetch : undefined);

  return way.reduceRight<ReactNode>((inner, { route, path, params }) => {
    const feature = route.featureName ? features[route.featureName] : undefined;
    // Fall back to home if the feature's redirect path is the current one.
    if (feature && !feature.isEnabled) {
      return <Redirect to={feature.redirectPath === pathname ? '/home' : feature.redirectPath} />;
    }
    if (route.redirect) return <Moved to={route.redirect} />;
    if (!route.screen) return inner;
    const Shown = screens.get(route);
    return (
      <MatchContext key={keyOf(route)} value={{ path, params }}>
        <Boundary url={pathname} onFailure={report} instead={askAgain}>
          {Shown ? (
            <Shown>{inner}</Shown>
          ) : (
            <Loadable isLoading error={failed.includes(route) ? errors.unknownError : ''} onRetry={load}>
              {null}
            </Loadable>
          )}
        </Boundary>
      </MatchContext>
    );
  }, null);
};
