import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store';
import { useAskBeforeUnload } from '@/platform/unload';
import { isAnyFileUploading } from '@/state/shared/files/selectors';

/** Has the browser ask before it leaves the app while a file uploads. Within the app, uploads outlive their page. */
export const UploadGuard = ({ children }: { children?: ReactNode }) => {
  useAskBeforeUnload(useAppSelector((state) => isAnyFileUploading(state.fileUpload)));
  return children;
};
