import { errors as sharedErrors } from '../texts/errors';
import { ToastController } from '../toasts';

type Loose = { [member: string]: unknown } | null | undefined;

/** The message of a back-end response, an API error, a `SubmissionError` or a string. Empty for plain exceptions. */
export const extractError = (failure: unknown): string => {
  if (typeof failure === 'string') return failure;
  if (typeof failure !== 'object' || failure === null || !Object.keys(failure).length) return '';
  const { errors, error, message } = failure as { errors?: Loose; error?: Loose; message?: unknown };
  const nested = error?.message as Loose | string;
  const found = errors?._error || (typeof nested === 'object' && nested?.error) || nested || message;
  return typeof found === 'string' ? found : '';
};

// The message shown for each failure; an empty string marks it as silent.
const shown = new WeakMap<object, string>();

/** Marks a failure as silent: it was already handled, or the user caused it. */
export const silence = <Failure extends object>(failure: Failure): Failure => {
  shown.set(failure, '');
  return failure;
};

export const isSilent = (failure: unknown) =>
  typeof failure === 'object' && failure !== null && shown.get(failure) === '';

/** An error that aborts the work without showing anything. */
export const silentError = (why: string) => silence(new Error(why));

/** Shows a failure at most once, however often it is rethrown. Returns its message, or '' if it is silent. */
export const showFailure = (
  failure: unknown,
  { subTitle = '', errors = sharedErrors }: { subTitle?: string; errors?: { errorBackend: string } } = {},
) => {
  const key = typeof failure === 'object' && failure !== null ? failure : undefined;
  const before = key && shown.get(key);
  if (before !== undefined) return before;
  const title = extractError(failure) || errors.errorBackend;
  ToastController.showError({ title, subTitle });
  if (key) shown.set(key, title);
  return title;
};

/** Records that a failure is already on screen with this message. */
export const markFailureShown = (failure: unknown, text: string) => {
  if (typeof failure === 'object' && failure !== null) shown.set(failure, text);
};
