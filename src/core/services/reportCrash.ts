import { crashReporter } from '@/platform/crashReporter';
import { isSilent } from '../api/failures';

type CrashReport = {
  error: unknown;
  /** One line that names the service and the operation, as "[Local Storage]: Failed to getItem loginData". */
  errorInfo: string;
  userId?: string;
};

/** Sends a caught failure to the crash reports, with the line that explains it attached. One that has been dealt with is none. */
export const reportCrash = async ({ error, errorInfo, userId }: CrashReport) => {
  if (isSilent(error)) return;
  await crashReporter.setUserId(String(userId ?? ''));
  await crashReporter.log(errorInfo);
  crashReporter.recordError(error);
};
