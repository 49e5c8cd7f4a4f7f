import type { Action } from '@reduxjs/toolkit';
import { fieldErrorsOf, showFailure } from './failures';
import { SubmissionError } from '../forms/forms';
import type { AppDispatch } from '../store';

type ErrorTexts = { errorBackend: string };

type Report = {
  error: unknown;
  dispatch: AppDispatch;
  errors: ErrorTexts;
  /** Creates the slice's failure action from the message. */
  onFailure?: (message: string) => Action;
  subTitleMessage?: string;
  /** Also throws a `SubmissionError`, so that the form shows the message. */
  withSubmissionError?: boolean;
};

/** Shows a failure and records it in its slice. A silent failure only ends the slice's loading state. */
export const errorHandler = ({ error, dispatch, errors, onFailure, subTitleMessage, withSubmissionError }: Report) => {
  const title = showFailure(error, { subTitle: subTitleMessage, errors });
  if (onFailure) dispatch(onFailure(title));
  if (withSubmissionError) throw new SubmissionError({ _error: title });
};

type FormReport = Pick<Report, 'error' | 'dispatch' | 'onFailure'> & {
  errorTranslations: ErrorTexts & { checkOutFields: string };
};

/** `errorHandler` for form submissions: also lists the fields that the back end rejected. */
export const submitFormHandler = ({ errorTranslations: errors, error, ...report }: FormReport) => {
  const fields = fieldErrorsOf(error).map(({ path }) => path);
  const subTitleMessage = fields.length ? errors.checkOutFields + fields.join('\n') : undefined;
  errorHandler({ ...report, error, errors, subTitleMessage, withSubmissionError: true });
};
