/*
 * Drives two in-app web pages through a test store and a test web view. The first test presses a
 * slider entry and then renders the page it leads to; the second feeds addresses to the quiz's
 * view and watches the router.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { growBlog } from '@/state/dovrelGrow';
import { inStore } from '@/ui/testing/inStore';
import { webView } from '@/ui/testing/webView';
import { DGSlider } from './parts/DGSlider';
import CreditQuiz from './screens/CreditQuiz';
import { VideoPage } from './screens/blogPages';

test('a video opens in the app, and its page loads no insecure content', async () => {
  const { wrapper, dispatch, getState } = inStore();
  const blogList = [
    { title: 'Watch', image: 'https://blog.example/a.png', link: 'https://blog.example/a', type: 'VIDEO' },
  ];
  dispatch(growBlog.success({ show: true, blogList }));
  await render(<DGSlider />, { wrapper });
  await fireEvent.press(screen.getByText('Watch'));
  expect(getState().router.location.pathname).toBe('/dovrel-grow/video');

  // `VideoPage` takes no props, so the link has to reach it through the same wrapper the slider
  // used.
  await render(<VideoPage />, { wrapper });
  expect(webView.url()).toBe('https://blog.example/a');
  expect(webView.props().mixedContentMode).toBeUndefined();
});

test('the quiz stays in its view until it reaches the upsell', async () => {
  jest.spyOn(RemoteConfig, 'getParsedJSON').mockResolvedValue({ quizLink: 'https://quiz.example/1' });
  const { wrapper, getState } = inStore();
  await render(<CreditQuiz />, { wrapper });
  await screen.findByTestId('web-view');
  expect(await webView.navigate('https://quiz.example/2')).toBe(true);
  // The answer tells whether the view may load the address: `false` here, because the app's own
  // router takes over.
  expect(await webView.navigate('https://quiz.example/end?next=credit-quiz-premium')).toBe(false);
  expect(getState().router.location.pathname).toBe('/dovrel-grow/credit-quiz-premium');
});
