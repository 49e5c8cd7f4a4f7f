/*
 * Tests the toast host with real timers and durations of 30 to 700 milliseconds. Toasts are raised
 * through `ToastController`, as the app would do it, and `gone` waits until a text has left the
 * screen.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ToastController } from '@/core/toasts';
import { ToastHost } from './ToastHost';

const raise = (kind: keyof typeof ToastController, toast: Parameters<typeof ToastController.showError>[0]) =>
  act(() => ToastController[kind](toast));
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

test('a toast raised before the host stood is shown, reacts to a tap, and leaves after its time', async () => {
  const onPress = jest.fn();
  ToastController.showNormal({ title: 'Your reference is ready', duration: 60, onPress });
  await render(<ToastHost />);
  await fireEvent.press(screen.getByText('Your reference is ready'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await gone('Your reference is ready');
});

test('what is said twice stands there once, and what has left never comes back', async () => {
  await render(<ToastHost />);
  await raise('showError', { title: 'Offline', duration: 30 });
  await raise('showError', { title: 'Offline', duration: 30 });
  await raise('showSuccess', { title: 'Saved', duration: 700 });
  expect(screen.getAllByText('Offline')).toHaveLength(1);
  await gone('Offline');
  expect(screen.getByText('Saved')).toBeTruthy();
  // `waitFor` runs its callback repeatedly until it passes. Each run records whether 'Offline' is
  // there, so the last assertion covers the whole wait for 'Saved' to leave and not just its end.
  const seen: unknown[] = [];
  await waitFor(() => {
    seen.push(screen.queryByText('Offline'));
    expect(screen.queryByText('Saved')).toBeNull();
  });
  expect(seen.some(Boolean)).toBe(false);
});
