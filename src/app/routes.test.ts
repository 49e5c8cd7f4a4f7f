import { maskTokens } from '@/core/navigation/maskTokens';
import { matchRoutes } from '@/core/navigation/match';
import type { FeatureRoute } from '@/core/navigation/match';
import { allPaths, lazyTables } from './allRoutes';
import { routes } from './routes';

const routeAt = (pathname: string) => matchRoutes(routes, pathname, lazyTables)?.at(-1)?.route;

test('no route is hidden by another', () => {
  const hidden = allPaths.filter(({ pattern, route }) => routeAt(pattern) !== route);
  expect(hidden.map(({ pattern }) => pattern)).toEqual([]);
});

test('every token in a path is masked: add a new one to core/navigation/maskTokens.ts', () => {
  const paths = allPaths.map(({ pattern }) => pattern.replace(/:\w*token\w*/gi, 'SECRET'));
  const withToken = paths.filter((pathname) => pathname.includes('SECRET'));
  expect(withToken).toContain('/auth/ghost-mode/SECRET');
  expect(withToken.map(maskTokens).filter((masked) => masked.includes('SECRET'))).toEqual([]);
});

test.each(allPaths.filter(({ route }) => route.redirect))(
  'the redirect from $pattern ends at a screen',
  ({ route }) => {
    let target = route.redirect;
    for (let step = 0; target && step < 5; step += 1) target = routeAt(target)?.redirect;
    expect(target).toBeUndefined();
  },
);

test.each([
  ['/rent/new', '/rent/new'],
  ['/rent/7', '/rent/:id'],
  ['/rent', '/rent'],
  ['/rent/7/more', '/rent/*'],
  ['/other', '/*'],
])('%s matches %s, though a less specific entry comes first', (pathname, pattern) => {
  const table: FeatureRoute[] = [
    {},
    { path: '/rent/*' },
    { path: '/rent/:id' },
    { path: '/rent' },
    { routes: [{ path: '/rent/new' }] },
  ];
  expect(matchRoutes(table, pathname)?.at(-1)?.path).toBe(pattern);
});
