import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { colors } from '@/core/theme';
import { AccordionSection } from './AccordionSection';

// Reduced motion, so that no animation outlives a test.
jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);

const setIsOpen = jest.fn();
const onExpand = jest.fn();

const section = (props: Partial<ComponentProps<typeof AccordionSection>>) => (
  <AccordionSection title="Tenancy" isOpen={false} {...props} setIsOpen={setIsOpen} onExpand={onExpand}>
    <Text testID="body">body</Text>
  </AccordionSection>
);

const hidden = { includeHiddenElements: true };

/** Simulates the content's layout and returns the visible height. */
const measure = async (height: number) => {
  const content = screen.getByTestId('body', hidden).parent!.parent!;
  await fireEvent(content, 'layout', { nativeEvent: { layout: { height } } });
  return content.parent!;
};

test.each([
  [false, true],
  [true, false],
])('a tap while isOpen is %s requests %s', async (isOpen, asked) => {
  await render(section({ isOpen }));
  await fireEvent.press(screen.getByText('Tenancy'));
  expect(setIsOpen).toHaveBeenLastCalledWith(asked);
  expect(onExpand).toHaveBeenLastCalledWith(asked);
});

test('ignores taps and stays closed while loading, then opens', async () => {
  setIsOpen.mockClear();
  const { rerender } = await render(section({ isOpen: true, isLoading: true, status: 'Complete' }));
  const body = await measure(120);
  await fireEvent.press(screen.getByText('Tenancy'));
  expect(setIsOpen).not.toHaveBeenCalled();
  expect(screen.getByTestId('spinner')).toBeTruthy();
  expect(screen.queryByText(' Complete')).toBeNull();
  expect(body).toHaveStyle({ height: 0 });
  expect(screen.queryByText('body')).toBeNull();

  await rerender(section({ isOpen: true, status: 'Complete' }));
  await waitFor(() => expect(body).toHaveStyle({ height: 120 }));
  expect(screen.getByText('body')).toBeTruthy();
  await measure(200);
  expect(body).toHaveStyle({ height: 200 });
});

test('the status follows the title in its colour; a custom header replaces both', async () => {
  const { rerender } = await render(section({ status: 'Complete', statusType: 'success' }));
  expect(screen.getByText(' Complete')).toHaveStyle({ color: colors.successText });
  await rerender(section({ header: <Text>own header</Text> }));
  expect(screen.queryByText('Tenancy')).toBeNull();
  await act(() => setIsOpen.mockClear());
  await fireEvent.press(screen.getByText('own header'));
  expect(setIsOpen).toHaveBeenCalledWith(true);
});
