/*
 * Builds a survey page, pulls out its script and runs it against a fake window and document. The
 * SDK never loads there, so the commands stay in the queue for the test to read.
 */
import { surveyPage } from './pageScript';

test('the page queues its commands for the SDK, and notifies the app when a survey opens', () => {
  // Unescaped, the "</script>" in the environment would cut the script short, and running it would
  // fail.
  const html = surveyPage({ script: 'https://surveys.test/load', environment: 'a</script>b', event: 'moved_in' });
  const scripts = [...html.matchAll(/<script>(.*?)<\/script>/gs)].map(([, text]) => text);
  expect(scripts).toHaveLength(1);

  const loader = { src: '' };
  const first = { parentNode: { insertBefore: jest.fn() } };
  const document = { createElement: () => loader, getElementsByTagName: () => [first] };
  const window: Record<string, unknown> = { parent: { postMessage: jest.fn() } };
  // oxlint-disable-next-line no-new-func, typescript/no-implied-eval
  new Function('window', 'document', scripts[0])(window, document);

  expect(loader.src).toBe('https://surveys.test/load?id=a%3C%2Fscript%3Eb');
  const { _queue: queue } = window.Sprig as { _queue: ArrayLike<unknown>[] };
  // Each entry is an arguments object: two listeners come first, then the tracked event.
  const [presented, , track] = queue.map((command) => Array.from(command));
  expect(track).toEqual(['track', 'moved_in']);
  (presented[2] as () => void)();
  expect((window.parent as Window).postMessage).toHaveBeenCalledWith({ name: 'survey.presented' }, '*');
});
