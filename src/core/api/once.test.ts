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
  }).catch(() => 'failed');

test('a retry looks first whether the request arrived, until a later page has shown that', async () => {
  const calls = fakeBackEnd();
  connectHistory(jest.fn());
  const respond = async (...statuses: number[]) => {
    for (const status of statuses) {
      await settle();
      await calls.at(-1)?.answer(status, ok({ isMade: false }));
    }
    return calls.splice(0).map(({ method }) => method);
  };
  const first = make();
  expect(await respond(LOST, LOST)).toEqual(['POST', 'GET']);
  expect(await first).toBe('failed');
  void make();
  expect(await respond(200, LOST, LOST)).toEqual(['GET', 'POST', 'GET']);

  history.push('/orders');
  void get('/order');
  await respond(200);
  void make();
  expect(await respond(200)).toEqual(['POST']);
});
