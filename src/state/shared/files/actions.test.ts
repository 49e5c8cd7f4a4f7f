import { ExpectedError } from '@/core/api/failures';
import { setToken } from '@/core/api/http';
import { forgetRequests } from '@/core/api/perRenter';
import { abortRequestError, connectionLostError, postFileWithProgress } from '@/core/api/postFile';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { hostToasts } from '@/core/toasts';
import { inStore } from '@/ui/testing/inStore';
import { clearFileUpload, getFile, uploadFile } from './actions';
import type { UploadOptions } from './actions';

jest.mock('@/core/api/postFile', () => ({
  ...jest.requireActual('@/core/api/postFile'),
  postFileWithProgress: jest.fn(),
}));

const toast = jest.fn();
hostToasts(toast);

const setUp = () => {
  jest.clearAllMocks();
  const store = inStore();
  const calls = fakeBackEnd();
  const transfers: Record<string, (failure?: Error) => void> = {};
  jest.mocked(postFileWithProgress).mockImplementation(
    ({ fileName, onSetAbortFunc }) =>
      new Promise((resolve, reject) => {
        transfers[fileName] = (failure) => (failure ? reject(failure) : resolve());
        onSetAbortFunc(() => reject(new ExpectedError(abortRequestError)), fileName);
      }),
  );
  const start = async (name: string, options?: UploadOptions, fields = {}) => {
    void store.dispatch(uploadFile({ name, uri: 'file:///x' }, options));
    await settle();
    await calls.at(-1)!.answer(200, ok([{ id: `tmp-${name}`, form: { url: 'https://store.test', fields } }]));
  };
  const finish = (name: string, failure?: Error) => {
    transfers[name](failure);
    return settle();
  };
  return { ...store, calls, start, finish, slice: () => store.getState().fileUpload };
};

const register =
  ({ refId }: { refId: string }) =>
  async () => ({ id: `item-${refId}`, docRefId: `doc-${refId}` });

test('posts the presigned fields in order, then its own, and the file last', async () => {
  const { start, calls } = setUp();
  const append = jest.spyOn(FormData.prototype, 'append');
  await start('my rent.may.PDF', {}, { acl: 'public', bucket: 'b', key: 'k' });
  expect(calls[0].body).toEqual({ fileNames: ['my rent.may.PDF'], manualType: 'verification' });
  expect(append.mock.calls).toEqual([
    ['acl', 'private'],
    ['Bucket', 'b'],
    ['key', 'k'],
    ['Content-Type', 'application/pdf'],
    ['Content-Disposition', 'my%20rent.may.PDF'],
    ['file', { uri: 'file:///x', name: 'my rent.may.PDF', type: 'application/pdf' }],
  ]);
});

test('every file of a pick reaches onSuccess, and onSettled waits for the last, even one that is aborted', async () => {
  const { start, finish, slice } = setUp();
  const options = { sendDocumentOnServer: register, onSuccess: jest.fn(), onSettled: jest.fn() };
  for (const name of ['a', 'b', 'c']) await start(name, options);
  await finish('a');
  await finish('b');
  expect(options.onSuccess).toHaveBeenCalledTimes(2);
  expect(options.onSettled).not.toHaveBeenCalled();

  slice().data[2].abortFunc();
  await settle();
  expect(options.onSettled).toHaveBeenCalledTimes(1);
  expect(slice().data.map(({ file }) => [file.id, file.documentRefId])).toEqual([
    ['item-tmp-a', 'doc-tmp-a'],
    ['item-tmp-b', 'doc-tmp-b'],
  ]);
  expect(toast).not.toHaveBeenCalled();
});

test('an abort before the transfer stops it, and its error does not reach the next preview', async () => {
  const { dispatch, calls, slice } = setUp();
  void dispatch(uploadFile({ name: 'a' }));
  await settle();
  dispatch(clearFileUpload());
  await calls[0].answer(200, ok([{ id: 'tmp', form: { url: 'https://store.test', fields: {} } }]));
  expect(postFileWithProgress).not.toHaveBeenCalled();
  expect(slice()).toMatchObject({ data: [], error: abortRequestError });

  void dispatch(getFile('doc'));
  await settle();
  await calls[1].answer(200, ok('https://store.test/doc'));
  expect(slice()).toMatchObject({ error: '', currentFile: { url: 'https://store.test/doc' } });
});

test('a registration that gives no item fails the upload', async () => {
  const { start, finish, slice } = setUp();
  await start('a', { sendDocumentOnServer: () => async () => undefined });
  await finish('a');
  expect(slice().data).toEqual([]);
  expect(toast.mock.calls).toMatchObject([[{ type: 'error', subTitle: 'a' }]]);
});

test("a transfer that outlives its session isn't registered in the next", async () => {
  const { start, finish } = setUp();
  const sendDocumentOnServer = jest.fn(register);
  setToken('one renter');
  await start('a', { sendDocumentOnServer });
  setToken('another');
  await finish('a');
  expect(sendDocumentOnServer).not.toHaveBeenCalled();
});

test('a transfer that fails after a sign-out tells the next renter nothing', async () => {
  const { start, finish } = setUp();
  await start('payslip of Ada');
  forgetRequests();
  await finish('payslip of Ada', new ExpectedError(connectionLostError));
  expect(toast).not.toHaveBeenCalled();
});
