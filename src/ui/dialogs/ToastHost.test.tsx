import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { silentError } from '@/core/api/failures';
import { ToastController } from '@/core/toasts';
import { runHandler } from '../runHandler';
import { ToastHost } from './ToastHost';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const raise = (kind: keyof typeof ToastController, toast: Parameters<typeof ToastController.showError>[0]) =>
  act(() => ToastController[kind](toast));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The rest of its duration plus the exit animation. */
const end = async () => {
  await pass(100);
  await pass(1000);
};

test('a toast raised before the host mounted is shown, handles a tap, and expires', async () => {
  const onPress = jest.fn();
  ToastController.showNormal({ title: 'Your reference is ready', onPress });
  await render(<ToastHost />);
  await pass(3900);
  await fireEvent.press(screen.getByText('Your reference is ready'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await end();
  expect(screen.queryByText('Your reference is ready')).toBeNull();
});

test('a duplicate toast restarts the timer of the first and leaves others alone', async () => {
  await render(<ToastHost />);
  await raise('showError', { title: 'Offline', duration: 3000 });
  await raise('showSuccess', { title: 'Saved', duration: 9000 });
  await pass(2000);
  await raise('showError', { title: 'Offline', duration: 3000 });
  await pass(2900);
  expect(screen.getAllByText('Offline')).toHaveLength(1);
  await end();
  expect(screen.queryByText('Offline')).toBeNull();
  expect(screen.getByText('Saved')).toBeTruthy();
});

test('a handler hides the errors from before it, once its promise has resolved', async () => {
  await render(<ToastHost />);
  await raise('showError', { title: 'Not saved' });
  await act(() => runHandler(() => 'opened'));
  await act(() => runHandler(() => Promise.reject(silentError('Abandoned'))));
  await pass(1000);
  expect(screen.getByText('Not saved')).toBeTruthy();

  await act(() => runHandler(async () => ToastController.showError({ title: 'Offline' })));
  await pass(1000);
  expect(screen.queryByText('Not saved')).toBeNull();
  expect(screen.getByText('Offline')).toBeTruthy();
});
