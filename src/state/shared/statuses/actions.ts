import { extractError, reportUnexpected } from '@/core/api/failures';
import { inBackground, load, send } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import { deepEqual } from '@/core/deepEqual';
import { Analytics } from '@/core/services/analytics';
import { writeRecord } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { creditFindings } from '@/core/texts/creditCheck';
import { isWeb } from '@/platform/os';
import { getTenancyAgreementWithQuoteSuccessed } from '@/state/services';
import * as slice from '@/state/statuses';
import * as api from './api';
import {
  addLeasecardCompletedFlag,
  filterConnectionRequests,
  filterGuarantorRequests,
  formatCreditScoreForLC,
} from './formatters';

const emptyRecord = slice.initialState.passport;

/** Fills in the sections that the back end omitted. */
const withDefaults = (record: api.KeptStatuses) => ({
  ...emptyRecord,
  ...(Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as api.KeptStatuses),
});

const doAfterGettingStatuses =
  (record: api.KeptStatuses, source: 'backEnd' | 'device'): Thunk =>
  (dispatch) => {
    const passport = addLeasecardCompletedFlag(formatCreditScoreForLC(withDefaults(record), creditFindings));
    const { success } = source === 'device' ? slice.storedPassportStatuses : slice.passportStatuses;
    dispatch(success({ passport }));
    dispatch(getTenancyAgreementWithQuoteSuccessed(record.depositAgreement));
  };

/** Only called for the latest response, so a stale one never reaches the store or the cache. */
const storeStatuses =
  (sent: api.SentStatuses): Thunk =>
  (dispatch) => {
    const record = { ...sent, isGuarantor: sent.accountType === 'GUARANTOR' };
    void Analytics.setUserProperty('is_guarantor', String(record.isGuarantor));
    // Only a cache: a failed write is reported, and the statuses still render.
    writeRecord('leasecardData', record).catch(reportUnexpected);
    dispatch(doAfterGettingStatuses(record, 'backEnd'));
  };

const remote = { ...slice.passportStatuses, success: storeStatuses };

/** Loads the Leasecard statuses, for a screen that shows the error with a retry. */
export const loadPassportStatuses = (isBackground = false, callback?: () => void): AsyncAction<api.SentStatuses> => {
  const call = async () => {
    const sent = await api.getPassportStatuses();
    callback?.();
    return sent;
  };
  return load(inBackground(remote, isBackground), call);
};

/**
 * Refreshes the statuses after a change. Never rejects: on failure the old record is kept. Await it for work that must
 * follow either outcome; `callback` runs only on success.
 */
export const requestGetPassportStatuses =
  (callback?: () => void, isBackground = false): AsyncAction =>
  async (dispatch) => {
    await dispatch(loadPassportStatuses(isBackground, callback)).catch(reportUnexpected);
  };

/** Restores the cached statuses after a page reload, until the back end responds. */
export const getDataFromLocalStorage = (): AsyncAction => async (dispatch, getState) => {
  const isEmpty = () => deepEqual(getState().statuses.passport, emptyRecord);
  if (!isWeb || !isEmpty()) return;
  dispatch(slice.storedPassportStatuses.request());
  try {
    const record = await api.getLeasecardData();
    if (!record) dispatch(slice.storedPassportStatuses.failure(''));
    else if (isEmpty()) dispatch(doAfterGettingStatuses(record, 'device'));
  } catch (failure) {
    dispatch(slice.storedPassportStatuses.failure(extractError(failure)));
  }
};

/** For "mark as seen" requests, whose failures are not shown. */
const markSeen = <Result>(mark: Remote<Result>): Remote<Result> => ({ ...mark, isQuiet: true });

/** Marks an agent's guarantor request as seen. */
export const requestGuarantor =
  (requestId: string): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const review = async (id: string) => {
      await api.sendGuarantorRequest(id);
      return filterGuarantorRequests(getState().statuses.passport.guarantorRequests, id);
    };
    return dispatch(send(markSeen(slice.guarantorRequestReview), review, requestId));
  };

/** A guarantor has seen a renter's request. */
export const connectionReview =
  (id: string): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const review = async (renterId: string) => {
      await api.sendConnectionViewRequest(renterId);
      return filterConnectionRequests(getState().statuses.passport.guaranteedRenters, renterId);
    };
    return dispatch(send(markSeen(slice.guaranteedRenterReview), review, id));
  };

/** A guarantor declines a renter, who is removed from the statuses. */
export const declineConnectionRequest =
  (id: string): AsyncAction =>
  (dispatch, getState) => {
    const decline = async (renterId: string) => {
      await api.sendDeclineGuarantorRequest(renterId);
      try {
        await dispatch(loadPassportStatuses(true));
      } catch (failure) {
        reportUnexpected(failure);
        // The decline succeeded, so remove the renter locally or the request would reappear.
        const { passport } = getState().statuses;
        const guaranteedRenters = passport.guaranteedRenters.filter((renter) => renter.id !== renterId);
        dispatch(slice.updatePassportState({ ...passport, guaranteedRenters }));
      }
    };
    return dispatch(send(slice.guarantorDecline, decline, id));
  };

/** Marks an agent's right-to-rent request as seen. */
export const reviewRtrRequest =
  (requestId: string): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const review = async (id: string) => {
      await api.reviewRightToRentRequest(id);
      const requests = getState().statuses.passport.rightToRentPendingRequests;
      return requests.map((request) => (request.id === id ? { ...request, isReviewed: true } : request));
    };
    dispatch(slice.dismissRtrRequest(requestId));
    return dispatch(send(slice.rightToRentReview, review, requestId));
  };

export const getPDF = () => load(slice.pdfReport, api.getPDFReport);

export const getPushToConnectBankData = (isBackground = false) =>
  load(inBackground(slice.pushToConnectBank, isBackground), api.getPushToConnectBankSettings);
