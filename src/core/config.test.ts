import type * as Config from './config';

const { env } = process;
const origin = 'https://host.example';

const configWith = (name: string, value: string) => {
  jest.resetModules();
  jest.replaceProperty(process, 'env', { ...env, [`EXPO_PUBLIC_${name}`]: value });
  return require('./config') as typeof Config;
};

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
  expect(configWith(name, origin + path)[setting]).toBe(origin + expected);
});

test('a comma at the end of the staff’s domains doesn’t make everybody staff', () => {
  expect(configWith('STAFF_DOMAINS', '@a.example, @b.example,').staffDomains).toEqual(['@a.example', '@b.example']);
});
