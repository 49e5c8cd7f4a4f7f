import { tellOutside } from './outside';

/** The client of the crash-report service. */
export const crashReporter = {
  setUserId: async (id: string) => tellOutside('crash reports', 'setUserId', id),
  log: async (line: string) => tellOutside('crash reports', 'log', line),
  recordError: (error: unknown) =>
    tellOutside('crash reports', 'recordError', error instanceof Error ? `${error.name}: ${error.message}` : error),
};
