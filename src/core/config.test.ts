import type * as Config from './config';

const { env } = process;
const origin = 'https://host.example';

test.each<[string, string, keyof typeof Config, string]>([
  ['API', '/v1/', 'apiUrl', '/v1'],
  ['API', '/v1', 'apiUrl', '/v1'],
  ['WEB_APP', '/', 'webAppUrl', ''],
  ['CONTENT', '/assets/', 'contentUrl', '/assets'],
  ['CHECKOUT', '/pay', 'stripeUrl', '/pay/'],
  ['CHECKOUT', '/pay/', 'stripeUrl', '/pay/'],
  ['CHECKOUT', '/pay#', 'stripeUrl', '/pay#'],
  ['IDENTITY', '/check', 'identityVendorUrl', '/check/'],
  ['IDENTITY', '/check?id=', 'identityVendorUrl', '/check?id='],
])('EXPO_PUBLIC_%s with the path %p makes %s end in %p', (name, path, setting, expected) => {
  jest.resetModules();
  jest.replaceProperty(process, 'env', { ...env, [`EXPO_PUBLIC_${name}`]: origin + path });
  expect((require('./config') as typeof Config)[setting]).toBe(origin + expected);
});
