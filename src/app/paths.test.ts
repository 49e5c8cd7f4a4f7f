import { readFileSync, writeFileSync } from 'node:fs';
import { matchPath } from '@/core/navigation/match';
import { allPaths } from './allRoutes';
import { ANY, findLinks, linksIn } from './testing/findLinks';

const UNBUILT_LIST = 'src/app/unbuiltPaths.txt';

/** A variable segment of a link may take any value, so it takes the one that the pattern wants. */
const leadsTo = (link: string, pattern: string) => {
  const wanted = pattern.split('/');
  const segments = link.split('/').map((segment, index) => (segment === ANY ? (wanted[index] ?? ANY) : segment));
  return matchPath(pattern, segments.join('/')) !== undefined;
};

// A fallback redirect catches every path under its prefix, and would hide a dead link there.
const destinations = allPaths.filter(({ pattern, route }) => !(route.redirect && pattern.endsWith('/*')));

test('every link leads to a route, or is listed as not built yet', () => {
  const dead = findLinks('src').filter(({ path }) => !destinations.some(({ pattern }) => leadsTo(path, pattern)));
  const unbuilt = [...new Set(dead.map(({ path }) => path))].sort();
  if (process.env.UPDATE) writeFileSync(UNBUILT_LIST, unbuilt.map((path) => `${path}\n`).join(''));

  const listed = readFileSync(UNBUILT_LIST, 'utf8').split(/\r?\n/).filter(Boolean);
  const problems = [
    ...dead.filter(({ path }) => !listed.includes(path)).map(({ path, place }) => `${place}: no route for ${path}`),
    ...listed.filter((path) => !unbuilt.includes(path)).map((path) => `${path} is built, or no longer linked`),
  ];
  const advice = `Fix the link, or regenerate ${UNBUILT_LIST} with: UPDATE=1 npx jest app/paths`;
  expect(problems.length > 0 ? [...problems, advice] : []).toEqual([]);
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
