import type { PhotoResult } from './filePicker';

// Without the `expo-*` pickers, which measure each picture and come with code for phones.

type Options = { accept: string; multiple: boolean; capture?: string };

/** Opens the browser's own chooser. Resolves to an empty list when it is cancelled. */
const openChooser = ({ accept, multiple, capture }: Options) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept, multiple });
    if (capture) input.setAttribute('capture', capture);
    input.style.display = 'none';
    const end = () => {
      resolve([...(input.files ?? [])]);
      input.remove();
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    // In the document, or some browsers never report the choice.
    document.body.append(input);
    input.click();
  });

const describe = (file: File) => ({
  name: file.name,
  // Only phones read the file from it.
  uri: '',
  mimeType: file.type,
  size: file.size,
  file,
});

const pickPhotos = async (options: Omit<Options, 'accept'>): Promise<PhotoResult> => {
  const files = await openChooser({ ...options, accept: 'image/*' });
  if (files.length === 0) return { canceled: true, assets: null };
  const assets = files.map((file) => ({
    ...describe(file),
    fileName: file.name,
    fileSize: file.size,
    width: 0,
    height: 0,
  }));
  return { canceled: false, assets };
};

/** Browsers ask by themselves. */
export const requestCameraPermission = async () => true;

export const launchCamera = () => pickPhotos({ multiple: false, capture: 'environment' });

export const launchPhotoLibrary = (selectionLimit: number) => pickPhotos({ multiple: selectionLimit > 1 });

export const chooseFiles = async (accept: readonly string[], multiple: boolean) => {
  const files = await openChooser({ accept: accept.filter((type) => type.includes('/')).join(','), multiple });
  return files.map(describe);
};
