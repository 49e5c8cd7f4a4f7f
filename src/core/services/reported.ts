import { reportCrash } from './reportCrash';

const report = async (error: unknown, errorInfo: string) => {
  try {
    await reportCrash({ error, errorInfo });
  } catch {
    // What went wrong in the first place matters more than that nobody can be told.
  }
};

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as { then?: unknown } | undefined)?.then === 'function';

/**
 * Does something and passes its outcome on, a failure too: that one becomes a crash report first, with a line such as
 * "[Local Storage]: Failed to getItem loginData".
 */
export const reported = <Result>(errorInfo: string, work: () => Result): Result => {
  let result: Result;
  try {
    result = work();
  } catch (error) {
    void report(error, errorInfo);
    throw error;
  }
  if (!isPromise(result)) return result;
  return result.catch(async (error: unknown) => {
    await report(error, errorInfo);
    throw error;
  }) as Result;
};

/** Does something that its caller can do without: a failure becomes a crash report and nothing more. */
export const attempt = async <Result>(errorInfo: string, work: () => Result | Promise<Result>) => {
  try {
    return await work();
  } catch (error) {
    await report(error, errorInfo);
    return undefined;
  }
};
