import { Linking } from 'react-native';
import { currentWebAppUrl } from '../links';
import { openGenericURL, openURL } from './openUrl';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);

beforeEach(() => open.mockClear());

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:x',
  'intent://x#https:',
  'file:///a',
  'data:,a',
])('%j is never opened', async (url) => {
  const navigate = jest.fn();
  openURL(url);
  await openGenericURL(url, navigate);
  expect([...open.mock.calls, ...navigate.mock.calls]).toEqual([]);
});

test.each([
  ['HTTPS://shop.test/a', { opened: 'HTTPS://shop.test/a' }],
  ['www.shop.test', { opened: 'https://www.shop.test' }],
  ['mailto:help@shop.test', { opened: 'mailto:help@shop.test' }],
  ['tel:+441234', { opened: 'tel:+441234' }],
  ['/home?next=https://shop.test', { navigated: '/home?next=https://shop.test' }],
  [`${currentWebAppUrl}/home`, { navigated: '/home' }],
  ['//shop.test', {}],
])('a link from content: %s', async (url, expected) => {
  const navigate = jest.fn();
  await openGenericURL(url, navigate);
  expect({ opened: open.mock.lastCall?.[0], navigated: navigate.mock.lastCall?.[0] }).toEqual(expected);
});
