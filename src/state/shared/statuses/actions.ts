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

/** The record with its empty sections, where the back end left them out. */
const whole = (record: api.KeptStatuses) => ({
  ...emptyRecord,
  ...(Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as api.KeptStatuses),
});

const doAfterGettingStatuses =
  (record: api.KeptStatuses, source: 'backEnd' | 'device'): Thunk =>
  (dispatch) => {
    const passport = addLeasecardCompletedFlag(formatCreditScoreForLC(whole(record), creditFindings));
    const { success } = source === 'device' ? slice.storedPassportStatuses : slice.passportStatuses;
    dispatch(success({ passport }));
    dispatch(getTenancyAgreementWithQuoteSuccessed(record.depositAgreement));
  };

/** Only the newest answer comes here, so an older one never gets into the store or onto the device. */
const arrived =
  (sent: api.SentStatuses): Thunk =>
  (dispatch) => {
    const record = { ...sent, isGuarantor: sent.accountType === 'GUARANTOR' };
    void Analytics.setUserProperty('is_guarantor', String(record.isGuarantor));
    // Only a copy: a full device reports it, and the renter sees the record all the same.
    writeRecord('leasecardData', record).catch(reportUnexpected);
    dispatch(doAfterGettingStatuses(record, 'backEnd'));
  };

const remote = { ...slice.passportStatuses, success: arrived };

/** Loads how far the Leasecard has come, for a screen that shows a failure and offers to try again. */
export const loadPassportStatuses = (isBackground = false, callback?: () => void): AsyncAction<api.SentStatuses> => {
  const call = async () => {
    const sent = await api.getPassportStatuses();
    callback?.();
    return sent;
  };
  return load(inBackground(remote, isBackground), call);
};

/**
 * The same after something has changed. It never fails: the old record stays. What has to follow a failure too, such
 * as the end of a refresh, waits for the promise; `callback` runs only when there is an answer.
 */
export const requestGetPassportStatuses =
  (callback?: () => void, isBackground = false): AsyncAction =>
  async (dispatch) => {
    await dispatch(loadPassportStatuses(isBackground, callback)).catch(reportUnexpected);
  };

/** Restores the record after the page was loaded anew in a browser, until the back end answers. */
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

/** Marks that somebody has seen something: they are not to hear of a failure. */
const quietly = <Result>(mark: Remote<Result>): Remote<Result> => ({ ...mark, isQuiet: true });

/** The renter has seen an agent's wish for a guarantor. */
export const requestGuarantor =
  (requestId: string): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const review = async (id: string) => {
      await api.sendGuarantorRequest(id);
      return filterGuarantorRequests(getState().statuses.passport.guarantorRequests, id);
    };
    return dispatch(send(quietly(slice.guarantorRequestReview), review, requestId));
  };

/** A guarantor has seen a renter's request. */
export const connectionReview =
  (id: string): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const review = async (renterId: string) => {
      await api.sendConnectionViewRequest(renterId);
      return filterConnectionRequests(getState().statuses.passport.guaranteedRenters, renterId);
    };
    return dispatch(send(quietly(slice.guaranteedRenterReview), review, id));
  };

/** A guarantor declines a renter, who is gone from the record when this ends. */
export const declineConnectionRequest =
  (id: string): AsyncAction =>
  (dispatch, getState) => {
    const decline = async (renterId: string) => {
      await api.sendDeclineGuarantorRequest(renterId);
      try {
        await dispatch(loadPassportStatuses(true));
      } catch (failure) {
        reportUnexpected(failure);
        // The renter is declined all the same, and would otherwise seem to ask again.
        const { passport } = getState().statuses;
        const guaranteedRenters = passport.guaranteedRenters.filter((renter) => renter.id !== renterId);
        dispatch(slice.updatePassportState({ ...passport, guaranteedRenters }));
      }
    };
    return dispatch(send(slice.guarantorDecline, decline, id));
  };

/** The renter has seen an agent's wish to see the right to rent. */
export const reviewRtrRequest =
  (requestId: string): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const review = async (id: string) => {
      await api.reviewRightToRentRequest(id);
      const requests = getState().statuses.passport.rightToRentPendingRequests;
      return requests.map((request) => (request.id === id ? { ...request, isReviewed: true } : request));
    };
    return dispatch(send(slice.rightToRentReview, review, requestId));
  };

export const getPDF = () => load(slice.pdfReport, api.getPDFReport);

export const getPushToConnectBankData = (isBackground = false) =>
  load(inBackground(slice.pushToConnectBank, isBackground), api.getPushToConnectBankSettings);
