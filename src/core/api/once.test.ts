import { get, post } from './http';
import { once } from './once';
import { history } from '../navigation/history';
import { connectHistory } from '../navigation/router';
import { fakeBackEnd, ok, settle } from '../testing/backEnd';

const LOST = 0;

const make = () =>
  once({
    key: 'order',
    send: () => post('/order'),
    check: async () => (await get<{ isMade: boolean }>('/order')).isMade && {},
    shownBy: '/order',
  }).catch(() => 'failed');

const start = () => {
  const calls = fakeBackEnd();
  connectHistory(jest.fn());
  return async (...statuses: number[]) => {
    for (const status of statuses) {
      await settle();
      await calls.at(-1)?.answer(status, ok({ isMade: false }));
    }
    return calls.splice(0).map(({ method }) => method);
  };
};

test.each([LOST, 500])('after a %s, a retry looks first, until a later page has shown the outcome', async (status) => {
  const respond = start();
  const first = make();
  expect(await respond(status, LOST)).toEqual(['POST', 'GET']);
  expect(await first).toBe('failed');
  history.push('/elsewhere');
  void get('/other');
  await respond(200);
  void make();
  expect(await respond(200, status, LOST)).toEqual(['GET', 'POST', 'GET']);

  history.push('/orders');
  void get('/order');
  await respond(200);
  void make();
  expect(await respond(200)).toEqual(['POST']);
});

test('an equal call meanwhile gets the same outcome, also on another page', async () => {
  const respond = start();
  const first = make();
  history.push('/again');
  const second = make();
  expect(await respond(200)).toEqual(['POST']);
  expect(await second).toBe(await first);
});
