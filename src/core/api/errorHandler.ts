import type { Action } from '@reduxjs/toolkit';
import { showFailure } from './failures';
import { SubmissionError } from '../forms/forms';
import type { AppDispatch } from '../store';

type ErrorTexts = { errorBackend: string };

type Report = {
  error: unknown;
  dispatch: AppDispatch;
  errors: ErrorTexts;
  /** Makes the slice's failure action of the message. */
  onFailure?: (message: string) => Action;
  subTitleMessage?: string;
  /** Ends the submission of a form, which then shows the message under its fields. */
  withSubmissionError?: boolean;
};

/** Shows a failure and records it in its slice. One that has been dealt with only ends the slice's loading. */
export const errorHandler = ({ error, dispatch, errors, onFailure, subTitleMessage, withSubmissionError }: Report) => {
  const title = showFailure(error, { subTitle: subTitleMessage, errors });
  if (onFailure) dispatch(onFailure(title));
  if (withSubmissionError) throw new SubmissionError({ _error: title });
};

type FormReport = Pick<Report, 'error' | 'dispatch' | 'onFailure'> & {
  errorTranslations: ErrorTexts & { checkOutFields: string };
};

const fieldsIn = (failure: unknown) =>
  (failure as { error?: { errors?: { path: string }[] } } | undefined)?.error?.errors?.map(({ path }) => path);

/** The same for the submission of a form: it names the fields that the back end refused. */
export const submitFormHandler = ({ errorTranslations: errors, error, ...report }: FormReport) => {
  const fields = fieldsIn(error);
  const subTitleMessage = fields && errors.checkOutFields + fields.join('\n');
  errorHandler({ ...report, error, errors, subTitleMessage, withSubmissionError: true });
};
