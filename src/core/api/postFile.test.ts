import { abortRequestError, connectionLostError, postFileWithProgress } from './postFile';

test.each([
  ['stored', 204, false, undefined],
  ['refused', 403, false, '403'],
  ['stopped', 0, true, abortRequestError],
  ['lost on the way', 0, false, connectionLostError],
])('a file that is %s', async (_, status, isStopped, message) => {
  const listeners: Record<string, (event: object) => void> = {};
  const addEventListener = (name: string, listener: (event: object) => void) => (listeners[name] = listener);
  const request = { open: jest.fn(), setRequestHeader: jest.fn(), send: jest.fn(), abort: jest.fn(), status };
  const Request = jest.fn(() => ({ ...request, addEventListener, upload: { addEventListener } }));
  globalThis.XMLHttpRequest = Request as never;
  const onProgress = jest.fn();
  const onSetAbortFunc = (abort: () => void) => isStopped && abort();
  const upload = { url: 'https://store.test', data: new FormData(), fileName: 'a.pdf', onProgress, onSetAbortFunc };
  const work = postFileWithProgress(upload).catch((failure: Error) => failure.message);
  listeners.progress({ loaded: 1, total: 3 });
  listeners.loadend({});
  expect(await work).toBe(message);
  expect(onProgress).toHaveBeenCalledWith(33, 'a.pdf');
});
