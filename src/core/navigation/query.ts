import { useAppSelector } from '@/core/store';
import { decode } from './match';

/** Parses a query string ("?a=1&b=2"). Malformed values are left undecoded. */
export const parseQuery = (search: string): Record<string, string | undefined> => {
  const values: Record<string, string> = Object.create(null) as Record<string, string>;
  for (const pair of search.replace(/^\?/, '').split('&')) {
    const [name, ...value] = pair.replaceAll('+', ' ').split('=');
    if (name) values[decode(name)] = decode(value.join('='));
  }
  return values;
};

/** Builds "?a=1&b=2" from the defined values; '' if there are none. */
export const makeQuery = (values: Record<string, string | number | boolean | undefined>) => {
  const pairs = Object.entries(values)
    .filter((pair): pair is [string, string | number | boolean] => pair[1] !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
};

export const useLocation = () => useAppSelector((state) => state.router.location);

export const useQuery = () => parseQuery(useAppSelector((state) => state.router.location.search));

/** The location state passed by the previous page. Empty after a deep link. */
export const useNavigationState = <State extends object>(): Partial<State> =>
  (useAppSelector((state) => state.router.location.state) as Partial<State> | null) ?? {};
