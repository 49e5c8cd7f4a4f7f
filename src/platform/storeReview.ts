import { isNative } from './os';

// The browser never loads it.
const kit = () => import('expo-store-review');

/** The app store's review prompt. */
export const storeReview = {
  isAvailable: async () => isNative && (await kit()).isAvailableAsync(),
  /** Resolves to whether the flow completed. Stores don't reveal whether the renter left a review. */
  request: async () => {
    const { requestReview } = await kit();
    return requestReview().then(
      () => true,
      () => false,
    );
  },
};
