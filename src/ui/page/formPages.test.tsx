import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FormPage } from './FormPage';
import { UserCircle, formatLetters } from '../UserCircle';
import { inStore } from '../testing/inStore';

test.each([
  ['anna', 'smith', 'AS'],
  ['', 'smith', 'S'],
  ['émile', undefined, 'É'],
  [null, 'smith', 'S'],
  ['', '', ''],
])('the initials of "%s" and "%s" are "%s"', (first, last, letters) => {
  expect(formatLetters(first, last)).toBe(letters);
});

test('an avatar shows its picture instead of initials, and is announced only with a test id', async () => {
  const { rerender } = await render(<UserCircle firstName="Anna" lastName="Smith" testID="circle" />);
  expect(screen.getByLabelText('Anna Smith')).toHaveTextContent('AS');
  await rerender(<UserCircle firstName="Anna" lastName="Smith" image={{ uri: 'logo' }} />);
  expect(screen.queryByText('AS')).toBeNull();
  expect(screen.queryByLabelText('Anna Smith')).toBeNull();
});

test('a form title shows a link only with a text, and an icon only with a handler', async () => {
  const onLinkTextClick = jest.fn();
  const heading = { title: 'Your income', linkText: 'Learn more', onLinkTextClick, rightContent: <Text>right</Text> };
  const { rerender } = await render(<FormPage {...heading} />, { wrapper: inStore().wrapper });
  expect(screen.queryByText('Learn more')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();

  await rerender(<FormPage {...heading} text={['One. ', 'Two. ']} onInfoIconPress={jest.fn()} />);
  expect(screen.getByText('One. Two. Learn more')).toBeTruthy();
  await fireEvent.press(screen.getByText('Learn more'));
  expect(onLinkTextClick).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'More information' })).toBeTruthy();

  await rerender(<FormPage {...heading} withoutTitle />);
  expect(screen.queryByText('Your income')).toBeNull();
  expect(screen.queryByText('right')).toBeNull();
});
