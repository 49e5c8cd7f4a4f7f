import { matchPath } from '@/core/navigation/match';
import { allPaths } from './allRoutes';
import { ANY, findLinks, linksIn } from './testing/findLinks';

/** A variable segment of a link may take any value, so it takes the one that the pattern wants. */
const leadsTo = (link: string, pattern: string) => {
  const wanted = pattern.split('/');
  const segments = link.split('/').map((segment, index) => (segment === ANY ? (wanted[index] ?? ANY) : segment));
  return matchPath(pattern, segments.join('/')) !== undefined;
};

// A fallback redirect catches every path under its prefix, and would hide a dead link there.
const destinations = allPaths.filter(({ pattern, route }) => !(route.redirect && pattern.endsWith('/*')));

test('every link leads to a route', () => {
  const dead = findLinks('src').filter(({ path }) => !destinations.some(({ pattern }) => leadsTo(path, pattern)));
  expect(dead.map(({ path, place }) => `${place}: no route for ${path}`)).toEqual([]);
});

test.each([
  ["push('/income?from=home')", ['/income']],
  ['<Redirect to="/income" />', ['/income']],
  ["const table = { NO: isNew ? '/a' : '/b' }", ['/a', '/b']],
  ['replace(`/income/${id}/edit${query}`)', ['/income/*/edit']],
  ['push(`/income/${id}${query}`)', ['/income/*']],
  ["push('/income/' + id)", ['/income/*']],
  ["get(path('/income/:id', { id }), { from: '/home' })", ['/home']],
  ["const unit = '/month'", []],
  ["const file = '/robots.txt' // not a route", []],
])('finds the links in %s', (code, paths) => {
  expect(linksIn(code, 'Screen.tsx').map(({ path }) => path)).toEqual(paths);
});
