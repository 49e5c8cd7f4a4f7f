/*
 * Turns a chosen source into a list of picked files for the upload code. Camera and library picks
 * share one path that launches the picker and maps its assets, while document picks go straight to
 * `chooseFiles`. Failures end in a toast and an empty list instead of a rejection, so a caller
 * sees a failed pick and a cancelled one alike.
 */
import { reportCrash } from '@/core/services/reportCrash';
import { fileUploader } from '@/core/texts/fileUploader';
import { ToastController } from '@/core/toasts';
import { chooseFiles, launchCamera, launchPhotoLibrary, requestCameraPermission } from '@/platform/filePicker';
import type { PhotoResult } from '@/platform/filePicker';
import { isWeb } from '@/platform/os';
import type { PickedFile } from '@/state/fileUpload';

export type FileSource = 'camera' | 'library' | 'files';

const { errors, permissions } = fileUploader;

/** Reports and shows a failure; nothing is picked. */
const fail = (reason: string, subTitle: string, error?: unknown): PickedFile[] => {
  const errorInfo = `[FilesUpload]: ${reason}`;
  void reportCrash({ error: error ?? new Error(errorInfo), errorInfo });
  ToastController.showError({ subTitle });
  return [];
};

/**
 * Takes the launcher as a function so that a launch that throws or rejects lands in the `catch`
 * below. A cancelled pick returns quietly, while a missing result or missing assets goes through
 * `fail`.
 */
const pickPhotos = async (launch: () => Promise<PhotoResult | undefined>): Promise<PickedFile[]> => {
  try {
    const result = await launch();
    if (!result) return fail('Did not get the response object', errors.somethingWentWrong);
    if (result.canceled) return [];
    if (!result.assets) return fail('Did not get the assets array', errors.somethingWentWrong);
    // A uri ending in `/tmp/a1.jpg` gives the name `a1.jpg`. Without a slash, `lastIndexOf`
    // returns -1, the slice starts at 0 and the whole uri becomes the name.
    return result.assets.map(({ fileName, fileSize, mimeType, uri, file }) => ({
      // With limited access to the library, iOS gives no name.
      name: fileName || uri.slice(uri.lastIndexOf('/') + 1),
      size: fileSize,
      mimeType,
      uri,
      file,
    }));
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    return code
      ? fail(`${code} ${message}`, `${errors.somethingWentWrong} Code: ${code}`, error)
      : fail('Image picker callback error', errors.somethingWentWrong, error);
  }
};

const takePhoto = async () => {
  try {
    // Browsers open their picker only during the tap, so nothing is awaited there.
    const isAllowed = isWeb || (await requestCameraPermission(permissions.camera));
    // A refusal is an ordinary answer, not an exception, so it has its own message here.
    if (!isAllowed) return fail(errors.cameraNotGranted, errors.cameraNotGranted);
  } catch (error) {
    return fail('Failed to checkCameraPermission', errors.somethingWentWrong, error);
  }
  return pickPhotos(launchCamera);
};

type Options = { accept: readonly string[]; multiple: boolean; maxFileNumber: number };

/** Opens a source. Resolves to no files when it is cancelled, or after showing why it failed. */
export const pickFiles = (source: FileSource, { accept, multiple, maxFileNumber }: Options): Promise<PickedFile[]> => {
  if (source === 'camera') return takePhoto();
  if (source === 'library') return pickPhotos(() => launchPhotoLibrary(maxFileNumber));
  // This path skips `fail`: the user sees the error's own message, or the general one when that is
  // empty.
  return chooseFiles(accept, multiple).catch((error: Error) => {
    ToastController.showError({ subTitle: error.message || errors.somethingWentWrong });
    return [];
  });
};
