/*
 * Checks the lists, the row animation's style, `Entrance` and `Card`, mostly through what they
 * render. Platform calls are replaced with spies inside the tests that need them, before
 * rendering. The row style is imported from the native variant by its full name.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Animated, Linking, Text } from 'react-native';
import { colors } from '@/core/theme';
import { inStore } from '@/ui/testing/inStore';
import { Card } from './Card';
import { Entrance } from './Entrance';
import { IconList } from './IconList';
import { List } from './List';
import { listItemStyle } from './listAnimation.native';

test('only the first row has a top margin', () => {
  const value = new Animated.Value(0);
  // Index 0 gets 20; a later index and a missing one both get 0, so a row used without an index
  // has no extra margin.
  expect([0, 3, undefined].map((index) => listItemStyle(value, index).marginTop)).toEqual([20, 0, 0]);
});

const row = (isReady: boolean) => (
  <Entrance isReady={isReady}>
    <Text>row</Text>
  </Entrance>
);
/**
 * Finds the text even while it is hidden from queries, and returns its parent, whose opacity the
 * tests read.
 */
const place = () => screen.getByText('row', { includeHiddenElements: true }).parent;

test('a row stays hidden until it is ready, then appears at once under reduced motion', async () => {
  // The setting is answered through a promise, so the opacity changes some time after the rerender
  // and has to be waited for.
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const { rerender } = await render(row(false));
  expect(place()).toHaveStyle({ opacity: 0 });
  await rerender(row(true));
  await waitFor(() => expect(place()).toHaveStyle({ opacity: 1 }));
});

// The first entry of each case only completes the test's title. The second case shows that the
// link is appended without an added space: 'Read this: ' brings its own.
test.each([
  ['in the middle', 'Read our terms first', 'Read our terms first'],
  ['after a text without it', 'Read this: ', 'Read this: our terms'],
])('a list has its link %s', async (_, text, whole) => {
  // Keeps the press from opening a real URL and records the address asked for.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await render(<List items={[{ text, linkText: 'our terms', link: 'https://example.com/terms' }]} />);
  expect(screen.getByText(whole)).toBeTruthy();
  await fireEvent.press(screen.getByText('our terms'));
  await waitFor(() => expect(open).toHaveBeenCalledWith('https://example.com/terms'));
});

test('an empty list renders nothing, and the first colour flag wins', async () => {
  const { rerender, toJSON } = await render(<List items={[]} />);
  expect(toJSON()).toBeNull();
  // Going from no items to one also covers the early return in `List`. With both flags set, grey
  // proves that `light` is looked at before `dark`.
  await rerender(<List items={['rent']} light dark />);
  expect(screen.getByText('rent')).toHaveStyle({ color: colors.grey });
});

test('an icon list renders elements as is', async () => {
  // An empty marker is enough to get the default tick. Size 14 comes from the small `P` around
  // strings, so its absence shows that the element wasn't wrapped.
  await render(<IconList icon={{}} listItems={['text', <Text key="own">element</Text>]} />);
  expect(screen.getByText('text')).toHaveStyle({ fontSize: 14 });
  expect(screen.getByText('element')).not.toHaveStyle({ fontSize: 14 });
});

test('a card has a button only with a label', async () => {
  const onPress = jest.fn();
  const card = (footerBtn?: string) => (
    <Card header="Credit check" subHeader="Free" onPress={onPress} {...{ footerBtn }} />
  );
  // Without a label there must be no button, even though `onPress` is given.
  const { rerender } = await render(card(), { wrapper: inStore().wrapper });
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(card('Start'));
  await fireEvent.press(screen.getByRole('button', { name: 'Start' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a list that the back end sent as null renders nothing', async () => {
  await render(<List items={null} />);
  expect(screen.toJSON()).toBeNull();
});
