/*
 * Checks where `waitForPayment` leads when the rent is found, when time runs out and when the
 * requests fail. Each case runs the real reducer and router middleware against a fake back end and
 * moves a fake clock, then looks at the resulting path.
 */
import { configureStore } from '@reduxjs/toolkit';
import { asyncActions } from '@/core/api/asyncActions';
import { routerMiddleware } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { RemoteConfig } from '@/core/services/remoteConfig';
import type { AppDispatch } from '@/core/store';
import { fakeBackEnd, ok } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import { rootReducer } from '@/state/rootReducer';
import { waitForPayment } from './actions';

// Replaces the toasts with a spy, so the test can prove that failed checks stay silent.
jest.mock('@/core/toasts', () => ({ ToastController: { showError: jest.fn() } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['found at the second check', 10, [false, true], '/home/dovrel-grow'],
  ['not found within the configured time', 4, [false, false], '/list'],
  ['failing, with no configured time', 0, [null, null, null, null], '/list'],
])('waiting for a rent that is %s', async (_, seconds, replies, pathname) => {
  // The third case answers 0 seconds, which makes the action fall back to its default of 10.
  jest.spyOn(RemoteConfig, 'getNumber').mockResolvedValue(seconds);
  const calls = fakeBackEnd();
  history.push('/waiting');
  const store = configureStore({ reducer: rootReducer, middleware: () => [routerMiddleware, asyncActions] as never });
  // Not awaited yet: the action waits on timers that move when the loop below advances them.
  const waiting = (store.dispatch as unknown as AppDispatch)(waitForPayment('/list', new AbortController().signal));
  for (const [index, shouldShow] of replies.entries()) {
    // One polling interval for each reply. Four failures move the clock by 12 seconds, past the
    // default of 10.
    await jest.advanceTimersByTimeAsync(3000);
    await (shouldShow === null ? calls[index].answer(500, {}) : calls[index].answer(200, ok({ shouldShow })));
  }
  await waiting;
  expect(history.location.pathname).toBe(pathname);
  expect(ToastController.showError).not.toHaveBeenCalled();
});
