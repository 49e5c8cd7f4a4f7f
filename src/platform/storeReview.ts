import { isNative } from './os';

// The browser never loads it.
const kit = () => import('expo-store-review');

/** The store's own dialog in which a renter rates the app. */
export const storeReview = {
  isAvailable: async () => isNative && (await kit()).isAvailableAsync(),
  /** Answers whether the store's flow ended well. What the renter did in it, no store tells. */
  request: async () => {
    const { requestReview } = await kit();
    return requestReview().then(
      () => true,
      () => false,
    );
  },
};
