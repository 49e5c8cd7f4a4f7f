import { showFailure } from '@/core/api/failures';

/** Runs a press handler and reports its failure: React's error boundaries don't see what a handler throws. */
export const runHandler = async (onPress?: () => unknown) => {
  try {
    await onPress?.();
  } catch (failure) {
    showFailure(failure);
  }
};
