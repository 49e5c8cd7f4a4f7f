import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { inStore } from '@/ui/testing/inStore';
import { Carousel } from './Carousel';
import { EducationPage } from './EducationPage';
import { placeOf, slideAt, stepFrom } from './places';
import { slideDimensions } from './useEducationSliderDimensions';

const slides = ['one', 'two', 'three'].map((word) => ({ node: <Text>{word}</Text> }));
const dot = (number: number) => screen.getByRole('tab', { name: `Slide ${number} of 3` });
const shows = (number: number) => waitFor(() => expect(dot(number)).toBeSelected());

test.each([
  { isLooping: true, from: 2, by: 1, to: 3, slide: 0 },
  { isLooping: true, from: 0, by: -1, to: -1, slide: 2 },
  { isLooping: false, from: 2, by: 1, to: 2, slide: 2 },
  { isLooping: false, from: 0, by: -1, to: 0, slide: 0 },
])(
  'a step of $by from position $from, looping $isLooping, shows slide $slide',
  ({ isLooping, from, by, to, slide }) => {
    const row = { count: 3, isLooping };
    expect(stepFrom(from, by, row)).toBe(to);
    expect(slideAt(to, row)).toBe(slide);
    expect(placeOf(slide, to, row)).toBe(to);
  },
);

test.each([
  [540, 800, { isMobile: true, setTextFontSize: { title: 45, text: 18 }, setImageHeight: '60%', isBigHeight: false }],
  [541, 812, { isMediumScreen: true, setTextFontSize: { title: 60, text: 20 }, isBigHeight: true }],
  [999, 811, { isMediumScreen: true, isLargeScreen: false, isBigHeight: false }],
  [1000, 900, { isLargeScreen: true, isMediumScreen: false }],
  [700, 800, { viewWith: 605, imageHeight: 400, imageWidth: 520 }],
  [375, 667, { viewWith: 375, imageHeight: 292.5, imageWidth: 375 }],
])('a window of %d by %d', (width, height, expected) => {
  expect(slideDimensions({ width, height })).toMatchObject(expected);
});

test('autoplays, moves to a tapped dot, and reports each slide it settles on', async () => {
  jest.useFakeTimers();
  const log = jest.spyOn(Analytics, 'logEvent').mockImplementation();
  const onPageChanged = jest.fn();
  await render(<Carousel slides={slides} firebaseEvent="seen" onPageChanged={onPageChanged} />);
  await fireEvent.press(dot(3));
  await shows(3);
  await act(() => jest.advanceTimersByTimeAsync(7500));
  await shows(1);
  expect(onPageChanged.mock.calls).toEqual([[2], [0]]);
  expect(log.mock.calls).toEqual([['seen'], ['seen']]);
  jest.useRealTimers();
});

const touch = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0 } });

const swipe = async (word: string, by: number) => {
  const slide = screen.getByText(word);
  await fireEvent(slide, 'startShouldSetResponderCapture', touch(200));
  await fireEvent(slide, 'responderRelease', touch(200 + by));
};

const seen: number[] = [];

const Led = ({ isFollowing }: { isFollowing: boolean }) => {
  const [index, setIndex] = useState(1);
  const hear = (next: number) => {
    seen.push(next);
    if (isFollowing) setIndex(next);
  };
  return <Carousel slides={slides} autoplay={false} isIndexEnabled selectedIndex={index} onPageChanged={hear} />;
};

test('a swipe that the caller does not follow is undone', async () => {
  const { rerender } = await render(<Led isFollowing />);
  await shows(2);
  await swipe('two', -1);
  await shows(3);
  await rerender(<Led isFollowing={false} />);
  await swipe('three', 30);
  await waitFor(() => expect(seen).toEqual([1, 2, 1, 2]));
  await shows(3);
});

const close = () => fireEvent.press(screen.getByTestId('header-close-button'));

test('an education page returns to the Leasecard on first showing, and one page back when reopened', async () => {
  const log = jest.spyOn(Analytics, 'logEvent').mockImplementation();
  const { wrapper } = inStore();
  history.push('/rent');
  history.push('/home/my-passport');
  history.push('/education/rent');
  const page = { slides, btnText: 'Begin', onPress: () => {}, onCloseFirebaseEvent: 'closed' };
  const { rerender } = await render(<EducationPage {...page} isFirstShowing />, { wrapper });
  expect(screen.getByText('Begin')).toBeTruthy();
  await close();
  expect(history.location.pathname).toBe('/home/my-passport');
  expect(log).toHaveBeenCalledWith('closed');

  log.mockClear();
  history.push('/education/rent');
  await rerender(<EducationPage {...page} isFirstShowing={false} closeBtnTestId="again" />);
  expect(screen.queryByText('Begin')).toBeNull();
  await fireEvent.press(screen.getByTestId('again'));
  await waitFor(() => expect(history.location.pathname).toBe('/home/my-passport'));
  expect(log).not.toHaveBeenCalled();
  await close();
  await waitFor(() => expect(history.location.pathname).toBe('/rent'));
  expect(log).toHaveBeenCalledWith('closed');
  await rerender(<EducationPage {...page} isFirstShowing showButtonBar={false} />);
  expect(screen.queryByText('Begin')).toBeNull();
});
