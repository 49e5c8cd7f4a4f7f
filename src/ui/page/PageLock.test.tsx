import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from '../Button';
import { ItemWrapper } from '../forms/rows/ItemWrapper';
import { inStore } from '../testing/inStore';
import { Touchable } from '../Touchable';
import { PageLock } from './PageLock';

afterEach(() => jest.useRealTimers());

const find = (name: string) => screen.getByRole('button', { name });

test('while one button is busy, nothing else can be pressed, but not for long', async () => {
  jest.useFakeTimers();
  const response = Promise.withResolvers<void>();
  await render(
    <PageLock>
      <Touchable label="Go back" onPress={jest.fn()} />
      <Button text="Submit" onPress={async () => response.promise} />
      <Button text="Add another" onPress={jest.fn()} />
      <ItemWrapper aria-label="Address" onPress={jest.fn()} />
    </PageLock>,
    { wrapper: inStore().wrapper },
  );
  const others = () => ['Go back', 'Add another', 'Address'].map(find);
  await fireEvent.press(find('Submit'));
  for (const other of others()) expect(other).toBeDisabled();

  await act(async () => jest.advanceTimersByTime(10_000));
  for (const other of others()) expect(other).toBeEnabled();
  expect(find('Submit')).toBeDisabled();

  await act(async () => response.resolve());
  expect(find('Submit')).toBeEnabled();
});
