import { fireEvent, render, screen } from '@testing-library/react-native';
import { settle, watchServiceCalls } from '@/core/testing/outside';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import { Button } from './Button';
import { inStore } from './testing/inStore';
import { Touchable } from './Touchable';

const bug = () => Promise.reject(new TypeError('x is undefined'));

test.each([
  ['Button', <Button key="" text="Go" onPress={bug} />],
  ['Touchable', <Touchable key="" label="Go" onPress={bug} />],
])('a bug in the async handler of a %s is shown and reported', async (_, control) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const showError = jest.spyOn(ToastController, 'showError').mockClear();
  const services = watchServiceCalls();
  await render(control, { wrapper: inStore().wrapper });
  await fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(services.crashes()).toEqual(['[App]: Unexpected error']);
  expect(showError.mock.calls).toEqual([[{ title: errors.unknownError, subTitle: '' }]]);
});
