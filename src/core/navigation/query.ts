import { useAppSelector } from '@/core/store';
import { decode } from './match';

/** The values of a query ("?a=1&b=2"), decoded. A value that cannot be decoded is taken as it stands. */
export const parseQuery = (search: string): Record<string, string | undefined> => {
  const values: Record<string, string> = Object.create(null) as Record<string, string>;
  for (const pair of search.replace(/^\?/, '').split('&')) {
    const [name, ...value] = pair.replaceAll('+', ' ').split('=');
    if (name) values[decode(name)] = decode(value.join('='));
  }
  return values;
};

/** "?a=1&b=2" of the members that are set, or nothing when there are none. */
export const makeQuery = (values: Record<string, string | number | boolean | undefined>) => {
  const pairs = Object.entries(values)
    .filter((pair): pair is [string, string | number | boolean] => pair[1] !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
};

export const useLocation = () => useAppSelector((state) => state.router.location);

export const useQuery = () => parseQuery(useAppSelector((state) => state.router.location.search));

/** What the page before handed over, if it did: a link brings none. */
export const useNavigationState = <State extends object>(): Partial<State> =>
  (useAppSelector((state) => state.router.location.state) as Partial<State> | null) ?? {};
