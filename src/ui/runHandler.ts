import { showFailure } from '@/core/api/failures';
import { trackWork } from '@/core/api/sentWork';
import { errorsSoFar } from '@/core/errorToasts';

/** Runs a press handler and reports its failure: React's error boundaries don't see what a handler throws. */
export const runHandler = async (onPress?: () => unknown) => {
  const hideEarlierErrors = errorsSoFar();
  try {
    const work = onPress && trackWork(onPress);
    // Without a promise, it isn't known to have succeeded.
    if (!(work instanceof Promise)) return;
    await work;
    hideEarlierErrors();
  } catch (failure) {
    showFailure(failure);
  }
};
