import { requireUnchanged } from '@/core/api/requireUnchanged';
import { deepEqual } from '@/core/deepEqual';
import { goBack, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import type { AsyncAction, RootState, Thunk } from '@/core/store';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { formatAddress, toPostalAddress } from '@/state/shared/addresses/format';
import { getConnections } from '@/state/shared/banks/connections';
import { getFirebaseSubscriptionData } from '@/state/shared/grow/actions';
import { openPlans } from '@/state/shared/plans/openPlans';
import { getRentTAndC, requestRentTracking } from '@/state/shared/tracking/actions';
import { hasOpenSession, hasTracking } from '@/state/shared/tracking/selectors';
import * as session from '@/state/shared/tracking/session';
import { loadRecentTransactions } from '@/state/shared/tracking/transactions';
import type { PostalAddress } from '@/state/types/address';

/** The session's home in the address history, if it is there. */
export const savedAddress = ({ addressHistory, rentTrackV3 }: RootState) =>
  addressHistory.addresses.find(({ id }) => id === rentTrackV3.addressId);

/** Only "accepted" is final: the store's "not accepted" is also what a reload starts with. */
const ensureTerms = (): AsyncAction => async (dispatch, getState) => {
  if (!getState().rentTrackV3.tAndCStatus) await dispatch(getRentTAndC());
};

/** The plan chooser has loaded these, unless the renter came by a link. */
export const ensurePlanTexts = (): AsyncAction => async (dispatch, getState) => {
  if (!getState().dovrelGrow.firebaseSubTextData?.link) await dispatch(getFirebaseSubscriptionData());
};

export const ensureBanks = (): AsyncAction => async (dispatch, getState) => {
  if (!getState().plaidConnections.isLoaded) await dispatch(getConnections());
};

/** Creates or resumes the session, whether or not the terms are accepted. */
export const enterSetup = (): AsyncAction<unknown> => (dispatch, getState) =>
  Promise.all([dispatch(ensureTerms()), hasOpenSession(getState()) || dispatch(session.postRentTrackingSession())]);

/** Returns to the page from which the setup was opened, past all of its steps. After a reload that page is unknown. */
const leaveSetup = (): Thunk => (dispatch, getState) => {
  const { paths } = getState().router;
  let steps = 0;
  while (/^\/rent-track(\/|$)/.test(paths.at(-1 - steps) ?? '')) steps += 1;
  if (steps > 0) dispatch(paths.at(-1 - steps) ? goBack(steps) : replace(GROW_TAB));
};

/** Lets a step show only with an open session and accepted terms; a link or a reload brings neither. */
export const requireSession = (): AsyncAction => async (dispatch, getState) => {
  await Promise.all([
    dispatch(ensureTerms()),
    hasOpenSession(getState()) || dispatch(session.getRentTrackingSession()),
  ]);
  if (!hasOpenSession(getState())) {
    // Going back from a submission must not begin another setup.
    await dispatch(requestRentTracking());
    dispatch(hasTracking(getState().rentTrackV3.settings) ? leaveSetup() : replace('/rent-track'));
  } else if (!getState().rentTrackV3.tAndCStatus) dispatch(replace('/rent-track'));
};

/** Loads the address history, and takes the home and its move-in date from it. Else the session's own address stays. */
export const loadHome = (): AsyncAction => async (dispatch, getState) => {
  await dispatch(requestAddressHistory());
  const entry = savedAddress(getState());
  if (entry) dispatch(session.updateAddressInStoreFromSession(entry));
};

/**
 * An edit corrects the entry of the address history. Another address from the search is a new home, which gets an entry
 * and a move-in date of its own.
 */
export const saveAddress =
  (values: PostalAddress, mode: { isEdit: boolean; isPicked: boolean }): AsyncAction =>
  (dispatch, getState) => {
    const { startDate: _startDate, ...address } = formatAddress(values);
    const { movingDate } = getState().rentTrackV3;
    const entry = savedAddress(getState());
    const isCorrection = mode.isEdit && (!mode.isPicked || deepEqual(toPostalAddress(entry), values));
    return dispatch(
      isCorrection && entry && movingDate
        ? session.postAddAddress({ address, movingDate, addressId: entry.id })
        : session.putAddressInSession(address, mode.isEdit),
    );
  };

/** Loads a page of a bank's payments. A bank that was linked or repaired on the way is recorded first. */
export const loadCandidates =
  (connectionId: string, page = 1): AsyncAction =>
  async (dispatch, getState) => {
    const { rentAmount: amount, paymentDate: paymentDay, rtSessionData } = getState().rentTrackV3;
    if (!amount || !paymentDay) return dispatch(replace('/rent-track'));
    if (rtSessionData?.session?.connectionId !== connectionId || rtSessionData.nextStep === 'CONNECTION_SELECT')
      await dispatch(session.putBankAccountIdInSessionBankConnect(connectionId));
    return dispatch(loadRecentTransactions({ connectionId, amount, paymentDay }, page));
  };

/** What the review shows of the setup, which all tabs and devices of a renter share. */
export const reviewedSetup = ({ rentTrackV3 }: RootState) => {
  const { addressId, rentAmount, paymentFrequency, paymentDate, payeeName, connectionId, transactionId } = rentTrackV3;
  return [addressId, rentAmount, paymentFrequency, paymentDate, payeeName, connectionId, transactionId].join('\n');
};

const reloadReview = (): AsyncAction => async (dispatch) => {
  await dispatch(session.rereadSession());
  await dispatch(loadHome());
};

/** Submits the setup; then shows the tips, or the plans to a renter who wants to upgrade. */
export const submitSetup =
  (acceptedTnC: boolean, isUpgrade: boolean): AsyncAction =>
  async (dispatch) => {
    await dispatch(requireUnchanged(reloadReview, reviewedSetup));
    await dispatch(session.putSubmitSessionData(acceptedTnC, !isUpgrade));
    if (isUpgrade) dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'RT_premium_slide_up', replace));
  };
