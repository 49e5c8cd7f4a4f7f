import { showFailure } from '@/core/api/failures';
import { trackWork } from '@/core/api/sentWork';
import { errorsSoFar } from '@/core/errorToasts';

const report = (failure: unknown) => void showFailure(failure);

/**
 * Runs a press handler and reports its failure: React's error boundaries don't see what a handler throws. Returns the work
 * that is pending, if any.
 */
export const runHandler = (onPress?: () => unknown) => {
  const hideEarlierErrors = errorsSoFar();
  try {
    const work = onPress && trackWork(onPress);
    // Without a promise, it isn't known to have succeeded.
    return work instanceof Promise ? work.then(hideEarlierErrors, report) : undefined;
  } catch (failure) {
    return report(failure);
  }
};
