import type { RootState } from '@/core/store';

/** The renter's plan code: "NOPLAN" for none, undefined until the subscription has loaded. */
export const currentPlan = ({ rentTrackV3: { rtSubscriptionDetail: detail } }: RootState) =>
  detail ? (detail.subscription?.name ?? 'NOPLAN') : undefined;

/** Also false until `getSubscriptionDetail` has loaded, so offer an upgrade only inside its `Loadable`. */
export const isPremium = (state: RootState) => currentPlan(state) === 'PREM';
