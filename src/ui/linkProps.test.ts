/*
 * Tests what a press on a link does in the browser and which hrefs get into the props. The
 * handlers are called directly with a fake click, so nothing is rendered.
 */
import { history } from '@/core/navigation/history';
import { openURL } from '@/core/navigation/openUrl';
import { linkProps } from './linkProps';

// Without `isWeb` no link would be an anchor, and neither the Ctrl case nor the rendered hrefs
// could be tested.
jest.mock('@/platform/os', () => ({ ...jest.requireActual('@/platform/os'), isWeb: true }));
jest.mock('@/core/navigation/openUrl', () => ({ openURL: jest.fn() }));
// The browser's history needs a DOM.
jest.mock('history', () => {
  const actual = jest.requireActual('history');
  return { ...actual, createBrowserHistory: actual.createMemoryHistory };
});

const click = (keys = {}) => ({ preventDefault: jest.fn(), ...keys });

test('a click opens an in-app path without a page load; with Ctrl it is left to the browser', () => {
  const onPress = jest.fn();
  // The 'http' in the query must not make this an outside URL, since only the start of the href
  // decides.
  const link = linkProps({ href: '/account?from=http', state: { from: '/home' }, onPress });
  const [withCtrl, plain] = [click({ ctrlKey: true }), click()];
  link.onPress?.(withCtrl as never);
  expect(history.location.pathname).not.toBe('/account');
  expect(withCtrl.preventDefault).not.toHaveBeenCalled();

  link.onPress?.(plain as never);
  expect(history.location).toMatchObject({ pathname: '/account', state: { from: '/home' } });
  expect(plain.preventDefault).toHaveBeenCalled();
  // `onPress` also runs for the Ctrl click, although the browser does the opening there.
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a mailto link opens outside the app', () => {
  linkProps({ href: 'mailto:help@example.com' }).onPress?.(click() as never);
  expect(openURL).toHaveBeenCalledWith('mailto:help@example.com');
});

test.each([
  ['/home', true],
  ['https://example.com', true],
  ['data:text/html,hello', false],
  ['//example.com', false],
])('%s is rendered as an href: %s', (href, isRendered) => {
  expect('href' in linkProps({ href })).toBe(isRendered);
});
