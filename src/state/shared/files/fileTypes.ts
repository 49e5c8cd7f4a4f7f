import type { PickedFile } from '../../fileUpload';

export const IMAGE_UPLOAD_FILE_TYPES = ['image/jpg', 'image/jpeg', 'image/png', 'image/heif', 'image/heic'];
export const DOCUMENTS_FILE_TYPES = ['application/pdf'];
export const GIF_UPLOAD_TYPE = 'image/gif';
export const IMAGE_UPLOAD_FILE_TYPES_FOR_IOS = [
  'public.png',
  'public.jpeg',
  'public.heif',
  'public.heic',
  'com.adobe.pdf',
];

export const DEFAULT_ACCEPTED_TYPES = [
  ...IMAGE_UPLOAD_FILE_TYPES,
  ...DOCUMENTS_FILE_TYPES,
  GIF_UPLOAD_TYPE,
  ...IMAGE_UPLOAD_FILE_TYPES_FOR_IOS,
];

/** The extensions that the viewer shows as images. */
export const IMAGE_FILE_TYPES = ['.jpeg', '.jpg', '.png', '.heif', '.heic'];
/** All extensions that can be previewed. */
export const IMAGE_FILE_TYPES_FOR_WINDOWS = ['.jpeg', '.jpg', '.png', '.pdf', '.heif', '.heic'];

export const MAX_DOCUMENT_SIZE = { bytes: 50_000_000, label: '50MB' };

/** The review statuses that are shown; any other shows as none. */
export const VALID_DOCUMENT_STATUSES = { ACCEPTED: 'ACCEPTED', REJECTED: 'REJECTED' } as const;

export type DocumentStatus = keyof typeof VALID_DOCUMENT_STATUSES;

export const isValidDocumentStatus = (status = ''): status is DocumentStatus =>
  Object.hasOwn(VALID_DOCUMENT_STATUSES, status);

/** The end of a name from its last ".", as written; '' without one. */
export const extensionOf = (name: string) => /\.[^.]*$/.exec(name)?.[0] ?? '';

const MIME_TYPES: Record<string, string | undefined> = {
  '.gif': 'image/gif',
  '.heic': 'image/heic',
  '.heif': 'image/heif',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
};

/** The extension comes first: browsers on Windows report no type for HEIC. */
export const mimeTypeOf = ({ name, mimeType }: PickedFile) =>
  MIME_TYPES[extensionOf(name).toLowerCase()] ?? (mimeType || 'application/octet-stream');
