import { matchRoutes } from '@/core/navigation/match';
import type { FeatureRoute } from '@/core/navigation/match';
import { routes } from './routes';
import { signedInRoutes } from './signedInRoutes';

const whole = [...routes.slice(0, -1), ...signedInRoutes];

const redirectsIn = (table: readonly FeatureRoute[]): string[] =>
  table.flatMap(({ redirect, routes: inner }) =>
    [redirect ?? [], Array.isArray(inner) ? redirectsIn(inner) : []].flat(),
  );

test.each([...new Set(redirectsIn(whole))])('the redirect to %s ends at a screen', (address) => {
  let target: string | undefined = address;
  for (let step = 0; target && step < 5; step += 1) target = matchRoutes(whole, target)?.at(-1)?.route.redirect;
  expect(target).toBeUndefined();
});
