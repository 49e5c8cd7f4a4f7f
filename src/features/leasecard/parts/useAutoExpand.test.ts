import { act, renderHook } from '@testing-library/react-native';
import { useAutoExpand } from './useAutoExpand';

test('a section follows the renter’s tap until its need for attention changes', async () => {
  const { result, rerender } = await renderHook(useAutoExpand, { initialProps: true });
  await act(() => result.current[1](false));
  await rerender(true);
  expect(result.current[0]).toBe(false);
  await rerender(false);
  await rerender(true);
  expect(result.current[0]).toBe(true);
});
