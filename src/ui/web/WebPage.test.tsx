import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { webAppUrl } from '@/core/config';
import { APP_WEB_VIEW } from '@/platform/appWebView';
import { webView } from '../testing/webView';
import { WebPage } from './WebPage';

const QUIZ = 'https://quiz.example/start';

test.each([
  ['a network error', undefined],
  ['an HTTP error', 500],
])('shows a failure view after %s, and a loader until the retry has loaded', async (_, status) => {
  await render(<WebPage url={QUIZ} title="Quiz" />);
  await webView.fail(status);
  expect(screen.queryByTestId('spinner')).toBeNull();
  expect(screen.queryByTestId('web-view')).toBeNull();

  await fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByTestId('spinner')).toBeTruthy();
  await webView.load();
  expect(screen.queryByTestId('spinner')).toBeNull();
  expect(webView.url()).toBe(QUIZ);
});

test.each(['', 'file:///data/secrets'])('does not open %j', async (url) => {
  await render(<WebPage url={url} title="Quiz" />);
  expect(screen.queryByTestId('web-view')).toBeNull();
  expect(screen.getByRole('alert')).toBeTruthy();
});

test('onNavigate sees each later URL once and can refuse it', async () => {
  const onNavigate = jest.fn((url: string) => !url.includes('refused'));
  await render(<WebPage url={QUIZ} title="Quiz" onNavigate={onNavigate} />);
  expect(await webView.navigate(QUIZ)).toBe(true);
  expect(await webView.navigate(`${QUIZ}/refused`)).toBe(false);
  expect(screen.queryByTestId('spinner')).toBeNull();
  expect(await webView.navigate(`${QUIZ}/2`)).toBe(true);
  expect(webView.stopLoading).not.toHaveBeenCalled();
  await webView.changeUrl(`${QUIZ}#refused`);
  expect(webView.stopLoading).toHaveBeenCalledTimes(1);
  expect(onNavigate.mock.calls.flat()).toEqual([`${QUIZ}/refused`, `${QUIZ}/2`, `${QUIZ}#refused`]);
});

test('opens e-mail links and new windows outside the app', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await render(<WebPage url={QUIZ} title="Quiz" />);
  expect(await webView.navigate('mailto:help@quiz.example')).toBe(false);
  await webView.openWindow('https://other.example/');
  expect(open.mock.calls.flat()).toEqual(['mailto:help@quiz.example', 'https://other.example/']);
});

test('ignores messages from other origins', async () => {
  const onMessage = jest.fn();
  await render(<WebPage url={QUIZ} title="Quiz" onMessage={onMessage} />);
  await webView.postMessage('forged', 'https://quiz.example.evil.example/start');
  await webView.postMessage('done', 'https://quiz.example/end');
  expect(onMessage.mock.calls).toEqual([['done']]);
});

test('only a view of our own web app says so in its user agent', async () => {
  const { rerender } = await render(<WebPage url={`${webAppUrl}/pay`} title="Payment" />);
  expect(webView.props().applicationNameForUserAgent).toBe(APP_WEB_VIEW);
  await rerender(<WebPage url={`${webAppUrl}.evil.example/`} title="Quiz" />);
  expect(webView.props().applicationNameForUserAgent).toBeUndefined();
});
