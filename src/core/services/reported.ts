import { reportCrash } from './reportCrash';

const report = async (error: unknown, errorInfo: string) => {
  try {
    await reportCrash({ error, errorInfo });
  } catch {
    // A failure to report must not mask the original error.
  }
};

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as { then?: unknown } | undefined)?.then === 'function';

/**
 * Runs an operation. A failure is reported with a line such as "[Local Storage]: Failed to getItem loginData", then
 * rethrown.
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

/** Runs a non-essential operation. A failure is reported and swallowed. */
export const attempt = async <Result>(errorInfo: string, work: () => Result | Promise<Result>) => {
  try {
    return await work();
  } catch (error) {
    await report(error, errorInfo);
    return undefined;
  }
};
