import { reportUnexpected } from '@/core/api/failures';
import { pageOf } from '@/core/api/asyncActions';
import { requireUnchanged } from '@/core/api/requireUnchanged';
import { load, send } from '@/core/api/requests';
import { backTo } from '@/core/navigation/actions';
import { navigationCount } from '@/core/navigation/router';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { SUPPRESS_FREE } from '@/core/services/remoteKeys';
import type { AsyncAction } from '@/core/store';
import { updateHasShownEduSubscription } from '@/state/dovrelGrow';
import {
  subscriptionCancellation,
  subscriptionPayments,
  subscriptionResumption,
  updateRtUpdateSubPriceList,
  updateRtUpdateSubPriceSelected,
} from '@/state/rentTrackV3';
import { getFirebaseSubscriptionData, getUserDataDGApi } from '@/state/shared/grow/actions';
import { getSubscriptionDetail, getSubscriptionListApi } from '@/state/shared/plans/actions';
import { cancelSubscriptionAPI, getSubPaymentHistoryAPI, resumeSubscriptionAPI } from '@/state/shared/plans/api';
import { getRentTAndC, requestRentTracking } from '@/state/shared/tracking/actions';
import type { PlanData, SubscriptionPrice } from '@/state/types/subscriptionRecords';
import { postSubscription, postSubscriptionUpgradeApi } from './checkout';
import { logBeginCheckout } from './events';
import { checkPendingOrder } from './pendingOrder';
import { currentTerms, termsOf } from './rules';
import type { Offer } from './rules';

export const readSuppressFree = () => RemoteConfig.getBoolean(SUPPRESS_FREE);

/** Loads the renter's plan, and whether the payment for another is unconfirmed. */
export const loadPlan = (): AsyncAction => async (dispatch) => {
  await dispatch(checkPendingOrder());
  await dispatch(getSubscriptionDetail());
};

/** Loads what is on sale, and the renter's plan. */
const loadOffers = (): AsyncAction<unknown> => (dispatch) =>
  Promise.all([dispatch(getSubscriptionListApi('NORMAL')), dispatch(getSubscriptionDetail(true))]);

export const loadBill = (): AsyncAction => async (dispatch) => {
  await dispatch(checkPendingOrder());
  await dispatch(loadOffers());
};

export const loadChooser = (): AsyncAction<unknown> => (dispatch) =>
  Promise.all([
    dispatch(loadBill()),
    readSuppressFree().then((isSuppressed) => dispatch(getFirebaseSubscriptionData(isSuppressed))),
    // The account only decides on the flash offer's banner.
    dispatch(getUserDataDGApi()).catch(reportUnexpected),
  ]);

const storeChoice = ({ id, type, code }: Offer, price: PlanData['price']) =>
  updateRtUpdateSubPriceSelected({ state: 'CHOOSE_PLAN', selectedPlanData: { product: { id, type, code }, price } });

export const takeStandard =
  (product: Offer): AsyncAction =>
  async (dispatch) => {
    dispatch(storeChoice(product, {}));
    dispatch(updateHasShownEduSubscription(true));
    await dispatch(postSubscription('NORMAL', product.code, product.id, null, 'NONE'));
  };

/** Orders a paid plan. The renter's own plan decides between a first order and an upgrade, since a link can be stale. */
export const buyPlan =
  (start: string, product: Offer, price: SubscriptionPrice): AsyncAction =>
  async (dispatch, getState) => {
    // A sale may have ended, or the renter has bought something in another tab.
    await dispatch(requireUnchanged(loadBill, (state) => termsOf(state, product, price)));
    // Whoever has gone back meanwhile is charged nothing.
    if (pageOf(dispatch) !== navigationCount()) return;
    const { subscription, paymentMethod } = getState().rentTrackV3.rtSubscriptionDetail ?? {};
    dispatch(updateRtUpdateSubPriceList(product));
    dispatch(storeChoice(product, price));
    logBeginCheckout(product.code, price);
    await dispatch(
      subscription || paymentMethod
        ? postSubscriptionUpgradeApi(start, product.code, product.id, price)
        : postSubscription('NORMAL', product.code, product.id, price.id, price.frequency),
    );
  };

/** The settings decide where the link to rent tracking leads, and the setup relies on the terms' status. */
export const loadTracking = (): AsyncAction<unknown> => (dispatch) =>
  Promise.all([dispatch(requestRentTracking()), dispatch(getRentTAndC())]);

export const getSubPaymentHistory = () => load(subscriptionPayments, getSubPaymentHistoryAPI);

/** The requests below name no plan, and would hit one that was bought in another tab. */
const requireSamePlan = () => requireUnchanged(getSubscriptionDetail, currentTerms);

/** Cancels the plan from the end of its period. */
export const cancelSubscriptionApi = (): AsyncAction => async (dispatch) => {
  await dispatch(requireSamePlan());
  await dispatch(send(subscriptionCancellation, cancelSubscriptionAPI));
  dispatch(backTo('/account/subscription'));
};

/** Withdraws a cancellation. Reload the subscription afterwards. */
export const resumeSubscriptionApi = (): AsyncAction => async (dispatch) => {
  await dispatch(requireSamePlan());
  await dispatch(send(subscriptionResumption, resumeSubscriptionAPI));
};
