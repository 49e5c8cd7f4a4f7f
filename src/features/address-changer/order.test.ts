import { push } from '@/core/navigation/actions';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { fakeBackEnd, settle } from '@/core/testing/backEnd';
import { restoreSlotMove } from '@/state/services';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { approveOrder, requestGetOrderStatus, requestSaveSlothData, resumePaidOrder, startRequest } from './order';
import * as steps from './steps';

const home = { houseNumber: '4', street: 'Mill Lane', town: 'Leeds', countryCode: 'GB' };
const address = { ...home, postCode: 'LS1 4AB' };
const person = { firstName: 'Fay', lastName: 'Ng', dob: '1990-03-05', email: 'fay@renter.test', mobile: '07400123456' };
const move = {
  slotMoveServices: ['Water provider'],
  slotMoveSourceAddress: { ...address, id: 'from-history' },
  slotMoveDestinationAddress: address,
  slotMoveMoveInDate: '2026-07-01',
  slotMoveUserData: person,
};

const storedOrderId = () => LocalStorage.getItem('ADDRESS_CHANGER_ORDER_ID');

const setUp = async () => {
  await LocalStorage.setItem('ADDRESS_CHANGER_ORDER_ID', 'earlier');
  await LocalStorage.setItem('ADDRESS_CHANGER_REQUEST_DATA', '{}');
  const store = inStore();
  store.dispatch(restoreSlotMove(move));
  return { ...store, calls: fakeBackEnd() };
};

test.each<[string, AsyncAction, number, string | null]>([
  ['the services', steps.updateSlotMoveServices(['HMRC']), 4, null],
  ['the old home', steps.updateSlotMoveSourceAddress(address), 3, null],
  ['the new home', steps.updateSlotMoveDestinationAddress(address), 2, null],
  ['the date', steps.updateSlotMoveMoveInDate('2026-08-01'), 1, null],
  ['edited services', steps.updateSlotMoveServices(['HMRC'], true), 0, 'earlier'],
  ['an edited old home', steps.updateSlotMoveSourceAddress(address, true), 0, 'earlier'],
  ['an edited date', steps.updateSlotMoveMoveInDate('2026-08-01', true), 0, null],
])('saving %s clears the steps after it unless it is an edit', async (_, save, cleared, orderId) => {
  const { dispatch, getState } = await setUp();
  await dispatch(save);
  const names = Object.keys(move) as (keyof typeof move)[];
  expect(names.filter((name) => getState().services[name] === null)).toEqual(names.slice(names.length - cleared));
  expect(await storedOrderId()).toBe(orderId);
});

test('a phone posts the order and opens its checkout', async () => {
  const { dispatch, getState, calls } = await setUp();
  await LocalStorage.setItem('ADDRESS_CHANGER_COST', '1,000.50');
  const work = dispatch(requestSaveSlothData(move));
  const { body } = await respond(calls, '/address-changer/zozerorud', { orderId: 'new', stripeSession: 'cs_1' });
  await work;
  const sent = { ...home, postcode: 'LS1 4AB', countryName: 'United Kingdom' };
  expect(body).toEqual(
    expect.objectContaining({
      slotMoveSourceAddress: { ...sent, county: '', flatNumber: '' },
      slotMoveDestinationAddress: sent,
      amount: 1000.5,
    }),
  );
  expect(await storedOrderId()).toBe('new');
  expect(getState().router.location.pathname).toBe('/address-changer/redirect-to-payment/cs_1');
});

test('nothing is ordered without a positive price', async () => {
  const { dispatch, calls } = await setUp();
  await LocalStorage.setItem('ADDRESS_CHANGER_COST', '0');
  const failure = dispatch(requestSaveSlothData(move)).catch(() => 'failed');
  await respond(calls, '/marketing-partners/market-place', { tiles: [{ redirection: '/address-changer', price: '' }] });
  expect([await failure, calls]).toEqual(['failed', []]);
});

test('an unpaid order is marked as failed, not one made in the meantime', async () => {
  const { dispatch, calls } = await setUp();
  void dispatch(requestGetOrderStatus());
  await LocalStorage.setItem('ADDRESS_CHANGER_ORDER_ID', 'newer');
  await respond(calls, '/address-changer/order/status', { status: 'CREATED' });
  expect((await respond(calls, '/address-changer/order', {})).body).toEqual({ orderId: 'earlier', status: 'FAILED' });
});

test.each([
  ['the next move', 'newer', move.slotMoveServices],
  ['nothing', 'earlier', []],
])('%s is left of the request when a payment is approved while the order %s is stored', async (_, stored, services) => {
  const { dispatch, getState, calls } = await setUp();
  const work = dispatch(approveOrder());
  await settle();
  await LocalStorage.setItem('ADDRESS_CHANGER_ORDER_ID', stored);
  await respond(calls, '/address-changer/order', {});
  await work;
  expect(getState().services.slotMoveServices).toEqual(services);
  expect((await LocalStorage.getItem('ADDRESS_CHANGER_REQUEST_DATA')) !== null).toBe(services.length > 0);
});

test('an order is approved though the renter has gone back to a step before it was found to be paid', async () => {
  const { dispatch, getState, calls } = await setUp();
  const work = dispatch(requestGetOrderStatus());
  await settle();
  dispatch(push('/address-changer/about-you/create'));
  await respond(calls, '/address-changer/order/status', { status: 'PAID' });
  expect((await respond(calls, '/address-changer/order', {})).body).toEqual({ orderId: 'earlier', status: 'APPROVED' });
  await work;
  expect(getState().services.slotMoveServices).toEqual([]);
});

test.each([
  ['PAID', 200, '/address-changer/payment-processing', 'earlier'],
  ['CREATED', 200, '/address-changer', null],
  ['unknown', 404, '/address-changer', null],
])('with an earlier order that is %s (%p), "Get setup" leads to %s', async (status, code, path, orderId) => {
  const { dispatch, getState, calls } = await setUp();
  dispatch(push('/address-changer'));
  const work = dispatch(startRequest());
  await respond(calls, '/address-changer/order/status', { status }, code);
  await work;
  expect([getState().router.location.pathname, await storedOrderId()]).toEqual([path, orderId]);
});

test.each([
  ['PAID', '/address-changer/payment-processing'],
  ['CREATED', '/address-changer'],
])('the landing page leaves an order that is %s as it is, and opens %s', async (status, path) => {
  const { dispatch, getState, calls } = await setUp();
  dispatch(push('/address-changer'));
  const work = dispatch(resumePaidOrder());
  await respond(calls, '/address-changer/order/status', { status });
  await work;
  expect([getState().router.location.pathname, await storedOrderId(), calls]).toEqual([path, 'earlier', []]);
});

test('an approved order, whose id stays, doesn’t stop the next one', async () => {
  const { dispatch, calls } = await setUp();
  await LocalStorage.removeItem('ADDRESS_CHANGER_REQUEST_DATA');
  await dispatch(startRequest());
  expect([await storedOrderId(), calls]).toEqual([null, []]);
});

test('a page that Back restores with its store forgets at once a move that was paid for meanwhile', async () => {
  const { dispatch, getState } = await setUp();
  await LocalStorage.removeItem('ADDRESS_CHANGER_REQUEST_DATA');
  void dispatch(requestGetOrderStatus());
  await settle();
  expect(getState().services.slotMoveServices).toEqual([]);
});
