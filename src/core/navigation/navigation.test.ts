import { history, inApp, ownerOf, setOwner } from './history';
import { maskTokens } from './maskTokens';
import { decode, matchRoutes, path } from './match';
import type { FeatureRoute } from './match';
import { base64ToBlob } from './openUrl';
import { parseQuery } from './query';

const screen = async () => ({ default: () => null });
const routes: FeatureRoute[] = [
  {
    path: '/income/*',
    screen,
    routes: [
      { path: ['/income/add', '/income/edit/:id'], screen },
      { path: '/income/:id', screen },
    ],
  },
  { path: '/rent/*', screen },
  { screen },
];

test.each([
  ['/income/add', ['/income/*', '/income/add'], {}],
  ['/income/edit/a%2Fb', ['/income/*', '/income/edit/:id'], { id: 'a%2Fb' }],
  ['/income/7/', ['/income/*', '/income/:id'], { id: '7' }],
  ['/income/7/more', ['/*'], {}],
  ['/income', ['/*'], {}],
  ['/rent/a/b', ['/rent/*'], {}],
  ['/rent-track', ['/*'], {}],
])('%s leads to %s', (url, way, params) => {
  const found = matchRoutes(routes, url);
  expect(found?.map((match) => match.path)).toEqual(way);
  expect(found?.at(-1)?.params).toEqual(params);
});

test.each([
  ['//elsewhere.com/x', { pathname: '/elsewhere.com/x' }],
  ['/\\elsewhere.com', { pathname: '/elsewhere.com' }],
  ['javascript:alert(1)', { pathname: '/javascript:alert(1)' }],
  ['/100%/é b?q=1#h', { pathname: '/100%/%C3%A9%20b', search: '?q=1', hash: '#h' }],
  ['?q=1', { search: '?q=1' }],
])('%s stays in the app', (url, expected) => expect(inApp(url)).toEqual(expected));

test('on phones too, a page keeps its owner, which its state doesn’t show', () => {
  history.push('/budget', { month: 4 });
  setOwner('ada');
  history.push('/home');
  expect(ownerOf(history.location)).toBeUndefined();
  history.go(-1);
  expect([ownerOf(history.location), history.location.state]).toEqual(['ada', { month: 4 }]);
});

test('values survive the way through a URL, and broken ones do no harm', () => {
  expect(path('/budget/:category', { category: 'a/b 100%' })).toBe('/budget/a%2Fb%20100%25');
  expect(path('/a/:id/b?q=:q&n=:n', { id: '..', q: ':n&', n: 1 })).toBe('/a/%252E%252E/b?q=%3An%26&n=1');
  expect(decode('a%2Fb%20100%25')).toBe('a/b 100%');
  expect(decode('%252E%252E')).toBe('..');
  expect(decode('100%')).toBe('100%');
  expect(parseQuery('?a=1%2B1&b=%E0%A4%A&c=d=e&constructor=x')).toMatchObject({
    a: '1+1',
    b: '%E0%A4%A',
    c: 'd=e',
    constructor: 'x',
  });
});

test.each([
  ['/sign-in-with-token/s3cret', '/sign-in-with-token/:token'],
  ['//sign-in-with-token//s3cret/', '/sign-in-with-token/:token'],
  ['/auth//ghost-mode/s3cret', '/auth/ghost-mode/:token'],
  ['/Auth/Ghost-Mode/s3cret', '/Auth/Ghost-Mode/:token'],
  ['/references/employer-submit/s3cret/confirm', '/references/employer-submit/:token/confirm'],
  [
    '/budget-tracker/re-categorization-transaction/RENT/2026-05-01/895/7/A%2FB',
    '/budget-tracker/re-categorization-transaction/RENT/2026-05-01/:token/7/:token',
  ],
  [
    '/missing-rt/details/payment-list/7/MISSED/895/April%202026/01-04-2026',
    '/missing-rt/details/payment-list/7/:token/:token/:token/:token',
  ],
  ['/missing-rt/details/payment-list/7/MISSED', '/missing-rt/details/payment-list/7/:token'],
  ['/home/services', '/home/services'],
])('%s is reported as %s', (pathname, masked) => expect(maskTokens(pathname)).toBe(masked));

test('a missing Base64 text gives an empty blob', () => {
  expect(['AQID', null, undefined].map((text) => base64ToBlob(text).size)).toEqual([3, 0, 0]);
});
