import { act, render, screen } from '@testing-library/react-native';
import { CountingNumber } from './CountingNumber';
import { Dial } from './Dial';
import { arcsPath, pointAt, readingOf, segmentsOf } from './scales';

test.each([
  ['finance', 'large', 1, -25, -22, 'ruby'],
  ['finance', 'large', 2, 0, 4, 'warmPink1'],
  ['finance', 'small', 9, 206, 209, 'warmBlue2'],
  ['finance', 'large', 12, 205, 208, 'warmBlue2'],
  ['credit', 'large', 438, 60, 63, 'poor'],
  ['credit', 'large', 439, 70, 73, 'fair'],
  ['credit', 'small', 0, -29.81, -26.81, 'poor'],
  ['credit', 'small', 700, 133.13, 136.13, 'veryGood'],
  ['credit', 'small', 1200, 209.74, 212.74, 'excellent'],
] as const)('a %s dial, %s, at %d fills to %d°', (kind, size, score, fill, marker, color) => {
  expect(readingOf(kind, size, score)).toEqual({ fill: expect.closeTo(fill), marker: expect.closeTo(marker), color });
});

test('a score on the edge of a band can belong to the upper one', () => {
  const reading = readingOf('credit', 'large', 438, { index: 1, color: 'fair' });
  expect(reading).toEqual({ fill: 70, marker: 73, color: 'fair' });
});

test.each([0, null, NaN])('large dials are empty at %p', (score) => {
  expect(readingOf('finance', 'large', score)).toBeUndefined();
  expect(readingOf('credit', 'large', score)).toBeUndefined();
});

test('the fill ends at its angle, and skips a segment that it only touches', () => {
  expect(pointAt(-30, 100, 125)).toEqual({ x: expect.closeTo(38.4), y: expect.closeTo(175) });
  expect(arcsPath(segmentsOf.credit.large, 100, 125, 70).match(/M/g)).toHaveLength(1);
  expect(arcsPath(segmentsOf.finance.large, 100, 125, 90)).toMatch(/M 125(\.0+\d*)? 25 A [^M]*$/);
});

test('a dial says its value once, in words', async () => {
  jest.useFakeTimers();
  await render(<Dial kind="credit" score={700} grade="Very Good" />);
  expect(screen.getByRole('img')).toHaveAccessibleName('Credit score: 700 out of 1000, Very Good');
  await screen.rerender(<Dial kind="finance" score={0} />);
  expect(screen.getByRole('img')).toHaveAccessibleName('Finance score: not available');
});

const after = async (time: number) => {
  await act(() => jest.advanceTimersByTimeAsync(time));
  return screen.getByText(/^\d+$/).props.children as number;
};

test('a number counts from where it stands to each new score', async () => {
  jest.useFakeTimers();
  await render(<CountingNumber score={700} duration={3000} />);
  expect(await after(0)).toBe(0);
  expect(await after(3100)).toBe(700);
  await screen.rerender(<CountingNumber score={400} duration={3000} />);
  expect(await after(200)).toBeGreaterThan(600);
  expect(await after(2900)).toBe(400);
});
