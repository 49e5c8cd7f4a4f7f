import { stripePaymentURL } from '@/core/links';
import type { RootState } from '@/core/store';

/** Whether the private pages render. The phone's web view opens the payment page without a session. */
export const canEnter = ({ auth, router }: RootState) =>
  auth.isAuthenticated || router.location.pathname.startsWith(stripePaymentURL);
