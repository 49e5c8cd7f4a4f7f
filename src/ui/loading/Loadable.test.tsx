/*
 * Tests `Loadable` together with `useLoad`, using loads that the test settles by hand. Every
 * request adds an entry to `answers` in order, so in the first test entry 0 is the initial load
 * and entry 1 the retry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { Loadable } from './Loadable';
import { inStore } from '../testing/inStore';

const answers: { resolve: () => void; reject: (reason: unknown) => void }[] = [];
const loadRent = (_id: string) => () => new Promise<void>((resolve, reject) => void answers.push({ resolve, reject }));

const Rent = ({ id, isKnown }: { id: string; isKnown?: boolean }) => (
  <Loadable {...useLoad(loadRent, id)} isKnown={isKnown}>
    <Text>{`rent ${id}`}</Text>
  </Loadable>
);

test('shows a delayed loader, then an error with a retry, then the content', async () => {
  await render(<Rent id="1" />, { wrapper: inStore().wrapper });
  // Nothing shows at first because the loader waits 300 ms; the next query polls until it appears.
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(await screen.findByRole('progressbar')).toBeTruthy();

  await act(async () => answers[0].reject({ message: 'No rent today' }));
  expect(screen.getByRole('alert')).toHaveTextContent('No rent today');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Try Again' })));
  expect(screen.queryByRole('alert')).toBeNull();
  await act(async () => answers[1].resolve());
  expect(screen.getByText('rent 1')).toBeVisible();
});

test('keeps the content while reloading, and never shows another record', async () => {
  // The array is shared by the tests. Without this, entry 0 would be the already settled request
  // of the test before.
  answers.length = 0;
  const { rerender } = await render(<Rent id="1" isKnown />, { wrapper: inStore().wrapper });
  expect(screen.getByText('rent 1')).toBeVisible();
  await act(async () => answers[0].reject({ message: 'No rent today' }));
  expect(screen.getByText('rent 1')).toBeVisible();
  await rerender(<Rent id="2" isKnown={false} />);
  // The pattern also matches 'No rent today', so neither the old record nor its error may be left.
  expect(screen.queryByText(/rent/)).toBeNull();
});
