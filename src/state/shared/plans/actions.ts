import { getSubscription, getSubscriptionProducts } from './api';
import { inBackground, load } from '@/core/api/requests';
import { subscriptionDetail, subscriptionProducts } from '@/state/rentTrackV3';

/** Loads the renter's plan. The home screen and the Grow tab identify themselves, to get expiry details. */
export const getSubscriptionDetail = (isForHome = false, isBackground = false) =>
  load(inBackground(subscriptionDetail, isBackground), getSubscription, isForHome);
/** Loads the plans on sale for a flow: "NORMAL" where the renter comes without an offer. */
export const getSubscriptionListApi = (type: string) => load(subscriptionProducts, getSubscriptionProducts, type);
