import { crashReporter } from '@/platform/crashReporter';
import { isSilent, markReported } from '../api/failureMarks';

type CrashReport = {
  error: unknown;
  /** One line that names the service and the operation, as "[Local Storage]: Failed to getItem loginData". */
  errorInfo: string;
  userId?: string;
};

/** Sends a caught error to the crash reports, with a line of context. Silent failures are skipped. */
export const reportCrash = async ({ error, errorInfo, userId }: CrashReport) => {
  if (isSilent(error)) return;
  markReported(error);
  await crashReporter.setUserId(String(userId ?? ''));
  await crashReporter.log(errorInfo);
  crashReporter.recordError(error);
};
