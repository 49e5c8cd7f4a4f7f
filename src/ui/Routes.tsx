import { Component, use, useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '@/core/context';
import { addLateRoutes, matchRoutes } from '@/core/navigation/match';
import type { FeatureRoute, Match, Screen } from '@/core/navigation/match';
import { redirect } from '@/core/navigation/router';
import { reportCrash } from '@/core/services/reportCrash';
import { useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { renewApp } from '@/platform/release';
import { Loadable } from './Loadable';

const MatchContext = createSharedContext<Pick<Match, 'path' | 'params'>>({ path: '', params: {} });

/** The pattern that led to this screen, and the parameters as they stand in the address: read them with `decode`. */
export const useMatch = () => use(MatchContext);

type RedirectProps = { to: string; state?: object };

/** Leads to another page, which takes the place of this one. */
export const Redirect = ({ to, state }: RedirectProps) => {
  useEffect(() => redirect(to, state), [to]);
  return null;
};

type Loader = NonNullable<FeatureRoute['screen']>;
const screens = new Map<Loader, Screen>();

const loadScreen = async (route: FeatureRoute) => {
  if (!route.screen) return;
  const { default: screen, routes } = await route.screen();
  if (routes) addLateRoutes(route, routes);
  screens.set(route.screen, screen);
};

const missingOn = (way: readonly Match[]) =>
  way.map(({ route }) => route).filter(({ screen }) => screen && !screens.has(screen));

/** So long the pictures and typefaces of a new screen go first, in milliseconds. */
const courtesy = 1000;

/** Loads the code of a screen before anybody opens it. What fails now is loaded when it is needed. */
const prepare = async (routes: readonly FeatureRoute[], pathname: string) => {
  const missing = missingOn(matchRoutes(routes, pathname) ?? []);
  if (!missing.length) return;
  await Promise.all(missing.map(loadScreen));
  // A late table may know the way further.
  await prepare(routes, pathname);
};

/** Loads the code of all screens on the way side by side. What was loaded once is there at once. */
const useScreens = (way: Match[], onSettled: () => void) => {
  const missing = missingOn(way);
  const [, draw] = useState(0);
  const [failed, setFailed] = useState<FeatureRoute[]>([]);

  const load = async () => {
    setFailed([]);
    const outcomes = await Promise.allSettled(missing.map(loadScreen));
    const lost = missing.filter((_, index) => outcomes[index].status === 'rejected');
    // A new release takes the old one's files away.
    if (lost.length && (await renewApp())) return;
    setFailed(lost);
    draw((count) => count + 1);
  };

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isCurrent = true;
    const open = async () => {
      if (missing.length) await load();
      if (isCurrent) timer = setTimeout(onSettled, courtesy);
    };
    void open();
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [way.at(-1)?.route]);

  return { load, failed };
};

type BoundaryProps = { address: string; children: ReactNode };

/** A screen that can't be drawn leaves its frame and the way out standing, and the next address starts afresh. */
class Boundary extends Component<BoundaryProps, { hasFailed: boolean; address: string }> {
  state = { hasFailed: false, address: this.props.address };

  static getDerivedStateFromProps({ address }: BoundaryProps, state: { address: string }) {
    return address === state.address ? null : { address, hasFailed: false };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    void reportCrash({ error, errorInfo: '[Routes]: Failed to draw a screen' });
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Loadable isLoading={false} error={errors.unknownError} onRetry={() => this.setState({ hasFailed: false })}>
        {null}
      </Loadable>
    );
  }
}

const names = new WeakMap<FeatureRoute, number>();
let named = 0;

/** An entry keeps its screen while only parameters and query change; another entry gets a new one. */
const keyOf = (route: FeatureRoute) => {
  const name = names.get(route) ?? (named += 1);
  names.set(route, name);
  return name;
};

type Props = {
  routes: readonly FeatureRoute[];
  /** The address that is likely to be opened next: its code comes once the present screen stands. */
  next?: string;
};

/** Draws the screen for the present address, inside the frames that stand around it. */
export const Routes = ({ routes, next }: Props) => {
  const pathname = useAppSelector((state) => state.router.location.pathname);
  const features = useAppSelector((state) => state.featureToggle.features);
  const way = matchRoutes(routes, pathname) ?? [];
  const { load, failed } = useScreens(way, () => next && void prepare(routes, next).catch(() => {}));

  return way.reduceRight<ReactNode>((inner, { route, path, params }) => {
    const feature = route.featureName ? features[route.featureName] : undefined;
    if (feature && !feature.isEnabled) return <Redirect to={feature.redirectPath} />;
    if (route.redirect) return <Redirect to={route.redirect} />;
    if (!route.screen) return inner;
    const Shown = screens.get(route.screen);
    return (
      <MatchContext key={keyOf(route)} value={{ path, params }}>
        <Boundary address={pathname}>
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
