import { errors as sharedErrors } from '../texts/errors';
import { ToastController } from '../toasts';

type Loose = { [member: string]: unknown } | null | undefined;

/** The message in whatever was thrown: a reply of the back end, its error record, a form's refusal, a text. Our own exceptions have none. */
export const extractError = (failure: unknown): string => {
  if (typeof failure === 'string') return failure;
  if (typeof failure !== 'object' || failure === null || !Object.keys(failure).length) return '';
  const { errors, error, message } = failure as { errors?: Loose; error?: Loose; message?: unknown };
  const nested = error?.message as Loose | string;
  const found = errors?._error || (typeof nested === 'object' && nested?.error) || nested || message;
  return typeof found === 'string' ? found : '';
};

// What was said of each failure; the empty text marks one that nobody is to hear of.
const shown = new WeakMap<object, string>();

/** Marks a failure that has been dealt with, or that the renter caused and knows of. */
export const silence = <Failure extends object>(failure: Failure): Failure => {
  shown.set(failure, '');
  return failure;
};

export const isSilent = (failure: unknown) =>
  typeof failure === 'object' && failure !== null && shown.get(failure) === '';

/** A failure that ends the work and says nothing. */
export const silentError = (why: string) => silence(new Error(why));

/** Shows a failure once, however many hands it passes, and answers with its text: the empty one when it is silent. */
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

/** Notes that a failure stands on the screen already, with this text. */
export const markFailureShown = (failure: unknown, text: string) => {
  if (typeof failure === 'object' && failure !== null) shown.set(failure, text);
};
