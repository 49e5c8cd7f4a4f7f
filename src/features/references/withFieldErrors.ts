import { submitFormHandler } from '@/core/api/errorHandler';
import type { AppDispatch } from '@/core/store';
import { errors } from '@/core/texts/errors';

/** On failure, shows a toast that lists the refused fields, and rejects with the error for the form. */
export const withFieldErrors = <Result>(dispatch: AppDispatch, request: Promise<Result>) =>
  request.catch((error: unknown) => {
    submitFormHandler({ error, dispatch, errorTranslations: errors });
    throw error;
  });
