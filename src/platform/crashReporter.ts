/*
 * Hands crash-report calls to the shared recorder. An Error is reduced to its name and message, as
 * in "TypeError: x is null"; other values go on unchanged.
 */
import { recordServiceCall } from './outside';

/** The client of the crash-report service. */
export const crashReporter = {
  setUserId: async (id: string) => recordServiceCall('crash reports', 'setUserId', id),
  log: async (line: string) => recordServiceCall('crash reports', 'log', line),
  recordError: (error: unknown) =>
    recordServiceCall(
      'crash reports',
      'recordError',
      error instanceof Error ? `${error.name}: ${error.message}` : error,
    ),
};
