import { act, renderHook } from '@testing-library/react-native';
import { useAutoExpand } from './useAutoExpand';

const useSection = (needsAttention: boolean) => useAutoExpand('sharing', needsAttention);

test('a section follows the renter’s tap until its need for attention changes', async () => {
  const { result, rerender } = await renderHook(useSection, { initialProps: true });
  await act(() => result.current[1](false));
  await rerender(true);
  expect(result.current[0]).toBe(false);
  await rerender(false);
  await rerender(true);
  expect(result.current[0]).toBe(true);
});
