import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { helpDeskChat } from '@/platform/helpDeskChat';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import Help from './screens/Help';

const openHelp = async (...values: unknown[]) => {
  const calls = fakeBackEnd();
  history.push('/help', { pathname: '/account' });
  await render(<Help />, { wrapper: inStore().wrapper });
  const settings = values.map((value) => ({ name: 'renter_app_help_show_chat', value }));
  await respond(calls, '/marketing-partners/renter/settings', settings);
};

test.each([[[]], [['TRUE']], [[true]], [['true', 'false']]])('the settings %j offer no chat', async (values) => {
  await openHelp(...values);
  expect(screen.queryByText('Live Chat')).toBeNull();
});

test('on a phone the chat starts on a tap, a call dials without spaces, and events name the opener', async () => {
  const start = jest.spyOn(helpDeskChat, 'start');
  const logEvent = jest.spyOn(Analytics, 'logEvent');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openHelp('true');
  expect(start).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Live Chat'));
  expect(start).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Phone'));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^tel:\d+$/));
  expect(logEvent.mock.calls).toEqual(
    ['helpTapped', 'helpStartChatTapped', 'helpPhoneTapped'].map((event) => [event, { previousPathname: '/account' }]),
  );
});
