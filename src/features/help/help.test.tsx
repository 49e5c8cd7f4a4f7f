import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import * as config from '@/core/config';
import { history } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { helpDeskChat } from '@/platform/helpDeskChat';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { webView } from '@/ui/testing/webView';
import Help from './screens/Help';

jest.mock('@/core/config', () => ({
  ...jest.requireActual<object>('@/core/config'),
  __esModule: true,
  chatUrl: 'https://chat.test/renters',
}));

const openHelp = async (...values: unknown[]) => {
  const calls = fakeBackEnd();
  history.push('/help', { pathname: '/account' });
  await render(
    <DialogHost onModalVisible={() => {}}>
      <Help />
    </DialogHost>,
    { wrapper: inStore().wrapper },
  );
  const settings = values.map((value) => ({ name: 'renter_app_help_show_chat', value }));
  await respond(calls, '/marketing-partners/renter/settings', settings);
};

afterEach(() => jest.restoreAllMocks());

test.each([
  [config.chatUrl, []],
  [config.chatUrl, ['TRUE']],
  [config.chatUrl, [true]],
  [config.chatUrl, ['true', 'false']],
  ['', ['true']],
])('with the chat page %j, the settings %j offer no chat', async (chatUrl, values) => {
  jest.replaceProperty(config, 'chatUrl', chatUrl);
  await openHelp(...values);
  expect(screen.queryByText('Live Chat')).toBeNull();
});

test('on a phone the chat page opens on a tap, a call dials without spaces, and events name the opener', async () => {
  const start = jest.spyOn(helpDeskChat, 'start');
  const logEvent = jest.spyOn(Analytics, 'logEvent');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openHelp('true');
  expect(start).not.toHaveBeenCalled();
  await fireEvent.press(await screen.findByText('Live Chat'));
  expect(start).toHaveBeenCalledTimes(1);
  expect(webView.url()).toMatch(/^https:\/\/chat\.test\/renters\?conversation=\w{40}$/);
  await fireEvent.press(screen.getByLabelText('Close'));
  await fireEvent.press(screen.getByText('Phone'));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^tel:\d+$/));
  expect(logEvent.mock.calls).toEqual(
    ['helpTapped', 'helpStartChatTapped', 'helpPhoneTapped'].map((event) => [event, { previousPathname: '/account' }]),
  );
});
