import { act, render, screen } from '@testing-library/react-native';
import { PermissionsAndroid } from 'react-native';
import type { PermissionStatus } from 'react-native';
import { identityVendorUrl, stripeUrl, webAppUrl } from '@/core/config';
import { decode, matchPath } from '@/core/navigation/match';
import { IdnowAutoident } from '@/core/services/IdnowAutoident';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { webView } from '@/ui/testing/webView';
import { IdentityVendorDialog } from '@/features/identity/shared/IdentityVendorDialog';
import { HostedPage } from './shared/HostedPage';
import { checkoutUrl, openCheckout } from './shared/openCheckout';

const ROUTE = '/rent-track/redirect-to-payment/:token';
const PROVIDER = 'https://pay.example/cs_1';

test("a checkout's URL survives the phone's route, fragment included", async () => {
  const { dispatch, getState } = inStore();
  const url = `${stripeUrl}cs_1#a%2Fb`;
  await dispatch(openCheckout(url, ROUTE));
  expect(checkoutUrl(decode(matchPath(ROUTE, getState().router.location.pathname)?.token))).toBe(url);
});

test('a token from a link stays one segment', () => {
  expect(checkoutUrl('../..\\other')).toBe(`${stripeUrl}..%2F..%5Cother`);
});

test.each([undefined, '', stripeUrl])('a checkout at %p fails', async (url) => {
  await expect(inStore().dispatch(openCheckout(url, ROUTE))).rejects.toThrow('no URL');
});

const showHostedPage = async (url: string) => {
  const onReturn = jest.fn();
  const returnPaths = ['/paid/:plan', '/home/dovrel-grow/'];
  await render(<HostedPage url={url} returnPaths={returnPaths} onReturn={onReturn} onClose={jest.fn()} />, {
    wrapper: inStore().wrapper,
  });
  return onReturn;
};

test.each([
  [`${webAppUrl}/paid/PLUS?session=1#top`, '/paid/PLUS'],
  [`${webAppUrl}/home/dovrel-grow/`, '/home/dovrel-grow'],
  [`${webAppUrl}/paid/PLUS/more`, undefined],
  [`${webAppUrl}/help?from=/paid/PLUS`, undefined],
  [`${webAppUrl}.evil.example/paid/PLUS`, undefined],
  [`https://bank.example/?back=${webAppUrl}/paid/PLUS`, undefined],
])('going to %s returns to %s', async (url, path) => {
  const onReturn = await showHostedPage(PROVIDER);
  expect(await webView.navigate(url)).toBe(!path);
  expect(onReturn.mock.calls).toEqual(path ? [[path]] : []);
});

test.each([
  [`${webAppUrl}/pay`, '{"url":"/paid/PLUS"}', '/paid/PLUS'],
  [`${webAppUrl}/pay`, '{"url":"//evil.example"}', undefined],
  [`${webAppUrl}/pay`, 'null', undefined],
  [PROVIDER, '{"url":"/paid/PLUS"}', undefined],
])('%s posting %s returns to %s', async (url, message, path) => {
  const onReturn = await showHostedPage(url);
  await webView.postMessage(message, url);
  expect(onReturn.mock.calls).toEqual(path ? [[path]] : []);
});

test("an identity check on a phone asks for the camera, and lasts until the vendor's page returns", async () => {
  const permission = Promise.withResolvers<PermissionStatus>();
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockReturnValue(permission.promise);
  await render(
    <DialogHost onModalVisible={jest.fn()}>
      <IdentityVendorDialog />
    </DialogHost>,
    { wrapper: inStore().wrapper },
  );
  const onEnd = jest.fn();
  await act(async () => void IdnowAutoident.startIdent('TST-1').then(onEnd));
  expect(screen.queryByTestId('web-view')).toBeNull();
  permission.resolve('denied');
  await screen.findByTestId('web-view');
  expect(webView.url()).toBe(`${identityVendorUrl}TST-1`);
  // The camera's picture is a video that starts by itself.
  expect(webView.props().mediaPlaybackRequiresUserAction).toBe(false);
  expect(onEnd).not.toHaveBeenCalled();
  await webView.navigate(`${webAppUrl}/redirect-from-idnow`);
  expect(onEnd).toHaveBeenCalled();
});
