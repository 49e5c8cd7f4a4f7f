import { get } from '@/core/api/http';
import { inBackground, load } from '@/core/api/requests';
import { subscriptionDetail, subscriptionProducts } from '@/state/rentTrackV3';
import type { SubscriptionDetail, SubscriptionProduct } from '@/state/types/subscriptionRecords';

const askForDetail = (isForHome: boolean) =>
  get<SubscriptionDetail>('/subscription', isForHome ? { screen: 'HOME_HW' } : undefined);
const askForProducts = (type: string) => get<SubscriptionProduct[]>('/subscription/products', { type });

/** Loads the renter's plan. The home screen and the Grow tab say so: the back end then tells more of its end. */
export const getSubscriptionDetail = (isForHome = false, isBackground = false) =>
  load(inBackground(subscriptionDetail, isBackground), askForDetail, isForHome);
/** Loads the plans on sale for a flow: "NORMAL" where the renter comes without an offer. */
export const getSubscriptionListApi = (type: string) => load(subscriptionProducts, askForProducts, type);
