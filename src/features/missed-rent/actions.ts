/*
 * Holds the requests and navigation behind the missed-rent screens. Most actions pair a slice of
 * the store with an API call, so that screens read the outcome from the store. `loadMonth` picks
 * the loads that a month's flag calls for, and `waitForPayment` polls the back end and then
 * navigates by the result.
 */
import { poll } from '@/core/api/poll';
import { load, send } from '@/core/api/requests';
import { backTo, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { RESOLVE_MISSING_PAYMENT_TIMEOUT } from '@/core/services/remoteKeys';
import type { AsyncAction } from '@/core/store';
import * as slice from '@/state/missingRentPayment';
import { requestTrackerSettings } from '@/state/shared/tracking/dashboard';
import { requestHistoryDetails } from '@/state/shared/tracking/legacy';
import { getMissingPaymentStatus } from '@/state/shared/tracking/missed';
import * as api from '@/state/shared/tracking/missedApi';
import { needsMissedPayment } from './rules';

/**
 * Prefers the payment with the requested id and otherwise takes the first one returned. An empty
 * list gives undefined, not an error.
 */
const findMissed = async (id: string) => {
  const payments = await api.getMissedRentPaymentID(id);
  return payments.find((payment) => payment.id === id) ?? payments.at(0);
};

const getMissedRentIdPayment = (id: string) => load({ ...slice.missedRent, isQuiet: true }, findMissed, id);

/** Loads what the route doesn't say about its month. */
export const loadMonth =
  (paymentId: string, rentFlag: string): AsyncAction =>
  async (dispatch) => {
    // The questions depend on whether the tracking still runs.
    if (needsMissedPayment(rentFlag))
      await Promise.all([dispatch(getMissedRentIdPayment(paymentId)), dispatch(requestTrackerSettings(false))]);
    // Runs after the block above, so if one of those loads rejects, the history is not requested.
    if (rentFlag === 'PAID') await dispatch(requestHistoryDetails(paymentId));
  };

export const updateMissedRentPaymentStatus = (actionTaken: api.MissedRentOutcome, paymentId: string) =>
  send(slice.missedRentAction, api.updateStatusMissedRentPayment, { actionTaken }, paymentId);

export const getTransactionListStatus = (month: string, isSplit: boolean, paymentId: string) =>
  load({ ...slice.missedRentTransactions, isQuiet: true }, api.getTransactionList, month, isSplit, paymentId);

export const postTransactionListStatus = (body: api.ManualTrack) =>
  send(slice.missedRentSubmission, api.updateStatusTransactionManually, body);

const POLL_INTERVAL_MS = 3000;
/**
 * Used both when the configured number is missing or not positive and when reading it fails.
 */
const DEFAULT_TIMEOUT_MS = 10_000;

const readTimeout = async () => {
  const seconds = await RemoteConfig.getNumber(RESOLVE_MISSING_PAYMENT_TIMEOUT);
  // The setting is in seconds, the poll in milliseconds: 4 becomes 4000, while 0 or a negative
  // number gives 10000.
  return seconds > 0 ? seconds * 1000 : DEFAULT_TIMEOUT_MS;
};

/** Opens the Grow tab once the back end has found the rent by itself, or `listPath` when the time is up. */
export const waitForPayment =
  (listPath: string, signal: AbortSignal): AsyncAction =>
  async (dispatch, getState) => {
    // If the store already says that the payment was resolved, there is nothing to wait for and no
    // request is made.
    if (getState().missingRentPayment.autoResolvePaymentStatus) return dispatch(backTo(GROW_TAB));
    // A failure to read the setting must not stop the wait, so it is turned into the default here.
    const timeout = await dispatch(load(slice.missedRentTimeout, readTimeout)).catch(() => DEFAULT_TIMEOUT_MS);
    const check = () => dispatch(getMissingPaymentStatus({ isQuiet: true }));
    // With no limit on failures, a failed check counts as "not found yet" and the polling goes on
    // until the time is up.
    const options = { timeout, signal, toleratedFailures: Infinity };
    const isFound = await poll(check, POLL_INTERVAL_MS, options).untilOrTimeout(Boolean);
    // `replace` puts the list in the place of the waiting screen, so that going back from the list
    // doesn't start the wait again.
    return dispatch(isFound ? backTo(GROW_TAB) : replace(listPath));
  };
