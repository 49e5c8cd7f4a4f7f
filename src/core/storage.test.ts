import { LocalStorage, forgetOldSteps } from './storage';

test.each([
  [4, '{"id":"a1"}'],
  [6, null],
])('after %i days, what is left of a step that wasn’t finished is %s; an order stays', async (days, left) => {
  jest.useFakeTimers();
  await LocalStorage.setItem('SELECTED_ADDRESS_SM', '{"id":"a1"}');
  await LocalStorage.setItem('ADDRESS_CHANGER_ORDER_ID', 'o1');
  jest.setSystemTime(Date.now() + days * 86_400_000);
  await forgetOldSteps();
  expect(await LocalStorage.getItem('SELECTED_ADDRESS_SM')).toBe(left);
  expect(await LocalStorage.getItem('ADDRESS_CHANGER_ORDER_ID')).toBe('o1');
});
