import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import type { AsyncAction, Thunk } from '@/core/store';
import { updateComingFromCardDGNav } from '@/state/dovrelPremium';
import type { GrowCard } from '@/state/dovrelPremium';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import * as grow from '@/state/shared/grow/actions';
import { getKestrumCreditData, getKestrumCreditFirebaseKey } from '@/state/shared/kestrum/actions';
import { getSubscriptionDescription } from '@/state/shared/plans/actions';
import { getDovrelPremStatusApi } from '@/state/shared/premium/actions';
import { getRentTAndC, requestGetHistory, requestRentTracking } from '@/state/shared/tracking/actions';
import { getMissingPaymentStatus, updateMissingPaymentStatus } from '@/state/shared/tracking/missed';
import { getRentTrackingSession } from '@/state/shared/tracking/session';

/** The remote config that decides which cards there are. */
export const loadTabConfig = (): AsyncAction<unknown> => (dispatch) =>
  Promise.all([
    dispatch(getSubscriptionDescription()),
    dispatch(grow.getGovrelGrowEducationSliderShow()),
    dispatch(getKestrumCreditFirebaseKey()),
    dispatch(grow.getFirebaseBlogData()),
    dispatch(grow.getFirebasePillarDGData()),
    dispatch(grow.getFirebaseCreditQuizDGData()),
    dispatch(grow.getFirebaseMonthlyRoundupDGData()),
  ]);

export const loadTracking = (): AsyncAction<unknown> => (dispatch) =>
  Promise.all([dispatch(requestGetHistory()), dispatch(requestRentTracking()), dispatch(getRentTAndC())]);

export const loadKestrumCredit = (): AsyncAction => async (dispatch) => {
  if (await dispatch(getKestrumCreditFirebaseKey())) await dispatch(getKestrumCreditData());
};

export const loadPremiumStatus =
  (isPremium: boolean): AsyncAction =>
  async (dispatch) => {
    if (isPremium) await dispatch(getDovrelPremStatusApi());
  };

export const loadRoundup =
  (isPremium: boolean): AsyncAction =>
  async (dispatch) => {
    if (isPremium) await dispatch(grow.getMonthlyRoundupAPI());
  };

/** No card waits for these: they serve a dialog and the flows that the cards lead to. */
export const preload = (): Thunk => (dispatch) => {
  const loads: AsyncAction<unknown>[] = [
    getMissingPaymentStatus(),
    grow.getUserDataDGApi(),
    getRentTrackingSession(),
    requestAddressHistory(),
  ];
  for (const action of loads) dispatch(action).catch(reportUnexpected);
};

/** Opens a tool. The premium pages read `from` to know which card led there. */
export const openTool =
  (path: string, from?: GrowCard): Thunk =>
  (dispatch) => {
    if (from) dispatch(updateComingFromCardDGNav(from));
    dispatch(push(path));
  };

/** Dismisses the notice that a missed rent was found, and shows that rent. */
export const openFoundRent = (): AsyncAction => async (dispatch) => {
  await dispatch(updateMissingPaymentStatus());
  dispatch(push('/simplified-rt/rent-detail'));
};
