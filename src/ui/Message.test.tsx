/*
 * Checks when `Message` draws anything at all, and how the error type differs from a warning. A
 * button flag or an icon name alone doesn't count as content.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Message } from './Message';
import type { MessageProps } from './Message';

test.each<[MessageProps, boolean]>([
  [{}, false],
  [{ withButton: true, iconName: 'info' }, false],
  [{ title: 'Rent' }, true],
  [{ children: <Text>Rent</Text> }, true],
])('%j renders a message: %s', async (props, isDrawn) => {
  const { toJSON } = await render(<Message {...props} />);
  expect(toJSON() !== null).toBe(isDrawn);
});

/**
 * Counted by host type, because the picture has an empty `alt` and so no name to query by.
 */
const pictures = () => screen.container.queryAll(({ type }) => type === 'Image').length;

test('errors have no icon and are announced', async () => {
  const { rerender } = await render(<Message type="warn" text="Soon" withLightning />);
  expect(pictures()).toBe(1);
  await rerender(<Message type="error" text="Too late" withLightning />);
  expect(pictures()).toBe(0);
  expect(screen.getByRole('alert')).toHaveTextContent('Too late');
});
