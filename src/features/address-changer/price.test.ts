import { LocalStorage } from '@/core/storage';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { respond } from '@/ui/testing/respond';
import { loadPrice, requirePrice } from './price';

const tiles = [{ redirection: '/address-changer', price: '£24.99' }];

test.each([
  ['today’s price, not that of an earlier visit', 200, 24.99],
  ['the last known price while today’s can’t be loaded', 500, 19.99],
])('the landing page shows, and the order takes, %s', async (_, status, price) => {
  const calls = fakeBackEnd();
  await LocalStorage.setItem('ADDRESS_CHANGER_COST', '19.99');
  const shown = loadPrice();
  await respond(calls, '/marketing-partners/market-place', { tiles }, status);
  expect([await shown, await requirePrice()]).toEqual([price, price]);
});
