import { isAnswered, isObject, isReported, isSilent, setShownText, shownTextOf } from './failureMarks';
import { reportCrash } from '../services/reportCrash';
import { errors as sharedErrors } from '../texts/errors';
import { ToastController } from '../toasts';

export { isSilent };

/** A field that the back end refused. */
type FieldError = { path: string; message?: string };

/** The `error` of a response. A failed request throws the whole body or this alone: read it with the functions below. */
export type ApiError = { status?: number; message?: string; details?: object; errors?: FieldError[] };

/** An `Error` that is no bug: a response that can't be read, a failed upload, a refused sign-in. */
export class ExpectedError extends Error {}

/** For `throw`: fails as a refused request does, so that the renter reads this message. */
export const failureWith = (message: string, status?: number): { error: ApiError } => ({
  error: { message, ...(status && { status }) },
});

type Loose = { [member: string]: unknown } | null | undefined;

/** The message of a failure: a response body, its error, a form's refusal or a string. A plain `Error` has none. */
export const extractError = (failure: unknown): string => {
  if (typeof failure === 'string') return failure;
  if (!isObject(failure) || !Object.keys(failure).length) return '';
  const { errors, error, message } = failure as { errors?: Loose; error?: Loose; message?: unknown };
  const nested = error?.message as Loose | string;
  const found = errors?._error || (typeof nested === 'object' && nested?.error) || nested || message;
  return typeof found === 'string' ? found : '';
};

const apiErrorOf = (failure: unknown): Record<string, unknown> => {
  if (!isObject(failure)) return {};
  return isObject(failure.error) ? failure.error : failure;
};

/** The status that the back end gave its error. Undefined when no response came, or one that isn't the back end's. */
export const statusOf = (failure: unknown): number | undefined => {
  const { status } = apiErrorOf(failure);
  return typeof status === 'number' ? status : undefined;
};

/** The back end has refused the request, so it has changed nothing. */
export const isRefusal = (failure: unknown) => (statusOf(failure) ?? 500) < 500;

/** A gateway's statuses: the back end itself may have received the request. */
export const isGatewayStatus = (status?: number) => status === 502 || status === 504;

/** No response came, or only a gateway's, so the back end may have done the work all the same. */
export const isUnanswered = (failure: unknown) => {
  const status = statusOf(failure);
  return !isSilent(failure) && !isAnswered(failure) && (status === undefined || isGatewayStatus(status));
};

const isFieldError = (entry: unknown): entry is FieldError => isObject(entry) && typeof entry.path === 'string';

/** The fields that the back end refused; empty for any other failure. */
export const fieldErrorsOf = (failure: unknown): FieldError[] => {
  const { errors } = apiErrorOf(failure);
  return Array.isArray(errors) ? errors.filter(isFieldError) : [];
};

/** Marks a failure that has been handled, or that the renter caused and knows of. It is neither shown nor reported. */
export const silence = <Failure extends object>(failure: Failure): Failure => {
  setShownText(failure, '');
  return failure;
};

/** A failure that stops the work and shows nothing. */
export const silentError = (why: string, status?: number) => silence(Object.assign(new Error(why), { status }));

/** Requests fail with plain objects or an `ExpectedError`, so any other `Error` comes from our code or the device. */
const isUnexpected = (failure: unknown) =>
  failure instanceof Error && !(failure instanceof ExpectedError) && !isSilent(failure);

/**
 * For work that may fail without a message: `work.catch(reportUnexpected)`, never an empty catch. A failed request
 * ends here; a bug goes to the crash reports, once, and to the console in development.
 */
export const reportUnexpected = (failure: unknown): undefined => {
  if (!isUnexpected(failure) || isReported(failure)) return;
  if (__DEV__) console.error(failure);
  void reportCrash({ error: failure, errorInfo: '[App]: Unexpected error' });
};

type ErrorTexts = { errorBackend: string };

/** What the renter reads of a failure. A bug isn't blamed on the back end. */
export const failureMessage = (failure: unknown, errors: ErrorTexts = sharedErrors) =>
  isUnexpected(failure) ? sharedErrors.unknownError : extractError(failure) || errors.errorBackend;

/**
 * Shows a failure in a toast, once however many callers catch it, and reports it if it is a bug. Returns the text,
 * which is empty for a silent failure.
 */
export const showFailure = (
  failure: unknown,
  { subTitle = '', errors }: { subTitle?: string; errors?: ErrorTexts } = {},
) => {
  reportUnexpected(failure);
  const before = shownTextOf(failure);
  if (before !== undefined) return before;
  const title = failureMessage(failure, errors);
  ToastController.showError({ title, subTitle });
  setShownText(failure, title);
  return title;
};

/** Notes that the screen shows a failure itself, with this text, so that no toast follows. A bug is still reported. */
export const markFailureShown = (failure: unknown, text: string) => {
  reportUnexpected(failure);
  setShownText(failure, text);
};
