import { getSubscriptionDataAPI, getSubscriptionListUrl } from './api';
import { inBackground, load } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { SUBSCRIPTION_DESCRIPTION } from '@/core/services/remoteKeys';
import { subscriptionDescription, subscriptionDetail, subscriptionProducts } from '@/state/rentTrackV3';

/** Loads the renter's plan. The home screen and the Grow tab identify themselves, to get expiry details. */
export const getSubscriptionDetail = (isForHome = false, isBackground = false) =>
  load(inBackground(subscriptionDetail, isBackground), getSubscriptionDataAPI, isForHome);
/** Loads the plans on sale for a flow: "NORMAL" where the renter comes without an offer. */
export const getSubscriptionListApi = (type: string, isBackground = false) =>
  load(inBackground(subscriptionProducts, isBackground), getSubscriptionListUrl, { type });
export const getSubscriptionDescription = () =>
  load(subscriptionDescription, RemoteConfig.getParsedJSON<object>, SUBSCRIPTION_DESCRIPTION);
