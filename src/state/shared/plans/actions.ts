import { getSubscriptionDataAPI, getSubscriptionListUrl } from './api';
import { inBackground, load } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { SUBSCRIPTION_DESCRIPTION } from '@/core/services/remoteKeys';
import type { AsyncAction } from '@/core/store';
import { subscriptionDescription, subscriptionDetail, subscriptionProducts } from '@/state/rentTrackV3';
import { currentPlan } from './selectors';

/** Loads the renter's plan. The home screen and the Grow tab identify themselves, to get expiry details. */
export const getSubscriptionDetail = (isForHome = false, isBackground = false) =>
  load(inBackground(subscriptionDetail, isBackground), getSubscriptionDataAPI, isForHome);
/** Loads the plan only if it is unknown, as after a link or a reload. */
export const ensurePlan =
  (isBackground = false): AsyncAction =>
  async (dispatch, getState) => {
    if (!currentPlan(getState())) await dispatch(getSubscriptionDetail(false, isBackground));
  };

/** Loads the plans on sale for a flow: "NORMAL" where the renter comes without an offer. */
export const getSubscriptionListApi = (type: string, isBackground = false) =>
  load(inBackground(subscriptionProducts, isBackground), getSubscriptionListUrl, { type });
export const getSubscriptionDescription = () =>
  load(subscriptionDescription, RemoteConfig.getParsedJSON<object>, SUBSCRIPTION_DESCRIPTION);
