import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { CarouselStory } from './CarouselStory';

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const touch = (event: string) => fireEvent(screen.getByTestId('story-pages'), event);
const turn = (actionName: string) =>
  fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
const page = () => screen.getByRole('slider');

const open = async ({ count = 2, noOfIndex = count, hasScreenReader = false }: Options = {}) => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(hasScreenReader);
  const onClose = jest.fn();
  const slides = Array.from({ length: count }, (_, index) => ({ node: <Text>{`slide ${index}`}</Text> }));
  await render(<CarouselStory slides={slides} noOfIndex={noOfIndex} onClosePress={onClose} hasDots />);
  return onClose;
};
type Options = { count?: number; noOfIndex?: number; hasScreenReader?: boolean };

test.each([
  { count: 4, noOfIndex: 4, pages: 4 },
  { count: 1, noOfIndex: 4, pages: 1 },
  { count: 3, noOfIndex: 2, pages: 2 },
])('$count slides with $noOfIndex bars close after $pages pages', async ({ pages, ...options }) => {
  const onClose = await open(options);
  for (let index = 0; index < pages; index++) {
    await pass(6999);
    expect(screen.getByText(`slide ${index}`)).toBeOnTheScreen();
    expect(onClose).not.toHaveBeenCalled();
    await pass(1);
  }
  await touch('touchStart');
  await touch('touchEnd');
  await pass(7000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a touch delays the page by as long as it lasts, up to 100 seconds', async () => {
  const onClose = await open();
  await pass(2000);
  await touch('touchStart');
  await pass(3000);
  await touch('touchEnd');
  await pass(4999);
  expect(page()).toHaveAccessibilityValue({ text: 'Page 1 of 2' });
  await pass(1);
  expect(page()).toHaveAccessibilityValue({ text: 'Page 2 of 2' });
  await touch('touchStart');
  await pass(100_000);
  expect(onClose).not.toHaveBeenCalled();
  await pass(7000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('going back to a page gives it the full time again', async () => {
  await open();
  await pass(7000);
  await pass(1000);
  await fireEvent.press(screen.getByRole('tab', { name: 'Slide 1 of 2' }));
  await pass(500);
  await pass(6900);
  expect(page()).toHaveAccessibilityValue({ text: 'Page 1 of 2' });
  await pass(100);
  expect(page()).toHaveAccessibilityValue({ text: 'Page 2 of 2' });
});

test('closing early never closes a second time', async () => {
  const onClose = await open({ count: 1 });
  await fireEvent.press(screen.getByTestId('close-icon'));
  await pass(8000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('waits for the user of a screen reader to turn the pages', async () => {
  await open({ hasScreenReader: true });
  await pass(8000);
  expect(page()).toHaveAccessibilityValue({ text: 'Page 1 of 2' });
  await turn('increment');
  await turn('increment');
  expect(page()).toHaveAccessibilityValue({ text: 'Page 2 of 2' });
});
