/*
 * Tests the upload list through its rendered interface and a store, with the image picker and the
 * error toast mocked. The list starts with two documents that share the name "a.pdf", so only
 * their references tell them apart. The tests follow removal, the reporting of references, the
 * rejected state, the guard and the camera permission.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';
import { ToastController } from '@/core/toasts';
import { setInitialDocuments } from '@/state/fileUpload';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { UploadWrapper } from './UploadWrapper';
import type { UploadWrapperProps } from './UploadWrapper';

// The factory replaces the whole module, so both launchers return undefined until a test gives
// them a result.
jest.mock('expo-image-picker', () => ({ launchCameraAsync: jest.fn(), launchImageLibraryAsync: jest.fn() }));

const toast = jest.spyOn(ToastController, 'showError').mockImplementation();
// Clears the recorded calls but keeps the implementations, so the toast stays silenced and each
// test sees only its own calls.
beforeEach(() => jest.clearAllMocks());

const attached = (...references: string[]) =>
  setInitialDocuments(references.map((documentRefId) => ({ decodeFileName: 'a.pdf', documentRefId })));

/**
 * The documents are dispatched before rendering, so the first reported references are already
 * "first" and "second". Returns `dispatch` for tests that change the list afterwards.
 */
const renderPicker = async (props: Partial<UploadWrapperProps>) => {
  const { wrapper, dispatch } = inStore();
  dispatch(attached('first', 'second'));
  await render(
    <DialogHost onModalVisible={jest.fn()}>
      <UploadWrapper onDrop={jest.fn()} {...props} />
    </DialogHost>,
    { wrapper },
  );
  return dispatch;
};

/**
 * Opens the sheet first, then waits with `findByText` for the source to appear in it.
 */
const choose = async (source: string) => {
  await fireEvent.press(screen.getByText('Upload Documents'));
  await fireEvent.press(await screen.findByText(source));
};

test('a file stays until the server has deleted it, and its namesake stays for good', async () => {
  const getValues = jest.fn();
  // Only the first removal is rejected. The second call returns undefined, which counts as a
  // success.
  const onRemove = jest.fn().mockRejectedValueOnce({ message: 'Not now' });
  await renderPicker({ onRemove, getValues });

  await fireEvent.press(screen.getAllByLabelText('Delete a.pdf')[0]);
  await waitFor(() => expect(toast).toHaveBeenCalledWith(expect.objectContaining({ title: 'Not now' })));
  expect(screen.getAllByText('a.pdf')).toHaveLength(2);

  await fireEvent.press(screen.getAllByLabelText('Delete a.pdf')[0]);
  // Two calls in all: one for the initial list and one after the successful removal. The failed
  // attempt in between must not report anything.
  await waitFor(() => expect(getValues.mock.calls).toEqual([[['first', 'second']], [['second']]]));
});

test('reports references that change without changing in number, and deletes nothing for a reload', async () => {
  const [getValues, onRemove] = [jest.fn(), jest.fn()];
  const dispatch = await renderPicker({ getValues, onRemove });
  // A new list with the same references, which must not cause another report. The next one keeps
  // the count at two but swaps a reference, and must.
  await act(() => void dispatch(attached('first', 'second')));
  await act(() => void dispatch(attached('first', 'third')));
  expect(getValues.mock.calls).toEqual([[['first', 'second']], [['first', 'third']]]);
  expect(onRemove).not.toHaveBeenCalled();
});

test('a refused document among others says so', async () => {
  const dispatch = await renderPicker({});
  const documents = ['ACCEPTED', 'REJECTED'].map((status) => ({ decodeFileName: 'a', documentRefId: status, status }));
  await act(() => void dispatch(setInitialDocuments(documents)));
  expect(screen.getAllByTestId('document-text-details').map(({ children }) => children)).toEqual([
    ['Uploaded'],
    ['Document Rejected'],
  ]);
});

test('the guard holds back both the picker and a removal', async () => {
  const onRemove = jest.fn();
  // This guard returns a function that never runs the action it was given, so neither the sheet
  // nor the removal may come through.
  await renderPicker({ onRemove, checkForWarning: () => jest.fn() });
  await fireEvent.press(screen.getByText('Upload Documents'));
  await fireEvent.press(screen.getAllByLabelText('Delete a.pdf')[0]);
  expect(screen.queryByText('Choose File')).toBeNull();
  expect(onRemove).not.toHaveBeenCalled();
});

test('on Android, a refused permission blocks the camera but not the library', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  // The asset has no file name of its own, so the "42.jpg" expected below has to come from the end
  // of its uri.
  const assets = [{ uri: 'file:///cache/42.jpg', width: 1, height: 1 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  const onDrop = jest.fn();
  await renderPicker({ onDrop });

  await choose('Take a photo');
  const refusal = expect.objectContaining({ subTitle: 'Camera permission was not granted' });
  await waitFor(() => expect(toast).toHaveBeenCalledWith(refusal));
  expect(launchCameraAsync).not.toHaveBeenCalled();

  await choose('Photo Library');
  await waitFor(() => expect(onDrop).toHaveBeenCalledWith(expect.objectContaining({ name: '42.jpg' })));
});
