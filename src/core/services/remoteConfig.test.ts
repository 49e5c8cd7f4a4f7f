import type * as Testing from '../testing/outside';
import type * as Service from './remoteConfig';

let answers: (() => Promise<Response>)[];
let RemoteConfig: typeof Service.RemoteConfig;
let outside: ReturnType<typeof Testing.watchServiceCalls>;

const values = (record: object) => async () => new Response(JSON.stringify(record));
const offline = async () => Promise.reject(new TypeError('Network request failed'));

beforeEach(() => {
  answers = [];
  globalThis.fetch = jest.fn(async () => (answers.shift() ?? offline)());
  // Each test simulates a fresh app start.
  jest.resetModules();
  outside = (require('../testing/outside') as typeof Testing).watchServiceCalls();
  ({ RemoteConfig } = require('./remoteConfig') as typeof Service);
});

test('the first read waits for the fetch, and later reads do not fetch again', async () => {
  answers = [
    values({ suppress_free: 'true', resolve_missing_payment_timeout: '25', home_page_tile: '{"title":"Hi"}' }),
  ];
  const reads = [
    RemoteConfig.getBoolean('suppress_free'),
    RemoteConfig.getNumber('resolve_missing_payment_timeout'),
    RemoteConfig.getParsedJSON('home_page_tile'),
    RemoteConfig.getBoolean('moving_check_list'),
  ];
  expect(await Promise.all(reads)).toEqual([true, 25, { title: 'Hi' }, false]);
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(outside.events()).toEqual(['remoteConfigWasSetup']);
});

test('offline, values fall back to their defaults and the failure is only reported', async () => {
  expect(await RemoteConfig.getNumber('resolve_missing_payment_timeout')).toBe(10);
  expect(await RemoteConfig.getParsedJSON('kestrum_credit_enable')).toBe(false);
  expect(outside.crashes().slice(0, 2)).toEqual([
    '[Remote Config]: Failed to setup remote config',
    '[Remote Config]: Failed to retry setup remote config',
  ]);
  answers = [values({ suppress_free: 'true' })];
  expect(await RemoteConfig.getBoolean('suppress_free')).toBe(true);
});

test('a fetch that hangs does not block reads', async () => {
  jest.useFakeTimers();
  answers = [() => new Promise(() => {})];
  const read = RemoteConfig.getBoolean('suppress_free');
  await jest.advanceTimersByTimeAsync(3000);
  expect(await read).toBe(false);
  expect(await RemoteConfig.getBoolean('suppress_free')).toBe(false);
  jest.useRealTimers();
});

test.each([
  ['', undefined, {}, []],
  ['', '', '', []],
  ['{"broken', undefined, {}, ['[Remote Config]: Failed to parse JSON for home_page_tile']],
  ['{"broken', '', '', ['[Remote Config]: Failed to parse JSON for home_page_tile']],
  ['[1]', '', [1], []],
])('the JSON %j with the fallback %j', async (text, fallback, result, crashes) => {
  answers = [values({ home_page_tile: text })];
  expect(await RemoteConfig.getParsedJSON('home_page_tile', fallback as unknown)).toEqual(result);
  expect(outside.crashes()).toEqual(crashes);
});
