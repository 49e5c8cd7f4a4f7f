import { act, render, screen } from '@testing-library/react-native';
import { ChangeShield } from './Shield';

test('rows are covered for a moment after each change, also back to their first number', async () => {
  jest.useFakeTimers();
  await render(<ChangeShield value={1} />);
  const isUp = [];
  for (const count of [1, 2, 1]) {
    await screen.rerender(<ChangeShield value={count} />);
    isUp.push(screen.toJSON() !== null);
    await act(() => jest.advanceTimersByTime(600));
    expect(screen.toJSON()).toBeNull();
  }
  expect(isUp).toEqual([false, true, true]);
  jest.useRealTimers();
});
