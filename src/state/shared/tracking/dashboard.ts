import { load, send } from '@/core/api/requests';
import { push, replace } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import type { AsyncAction, Thunk } from '@/core/store';
import { missedRent, setMissedAnswer } from '@/state/missingRentPayment';
import type { MissedRentPayment } from '@/state/missingRentPayment';
import * as slice from '@/state/simplifiedRT';
import { trackingStop } from '@/state/trackingDetails';
import { requestGetPassportStatuses } from '../statuses/actions';
import * as api from './api';
import { DASHBOARD } from './paths';

const readCurrentDetail = async () => {
  const [current] = await api.getRentTrackingSettings();
  return current ? api.getSettingsDetail(current.id) : {};
};

/** Loads the trackings, and with `withDetail` the current one in full. */
export const requestTrackerSettings =
  (withDetail: boolean): AsyncAction<unknown> =>
  (dispatch) =>
    Promise.all([
      dispatch(load(slice.trackerSettings, api.getRentTrackingSettings)),
      withDetail && dispatch(load(slice.settingDetails, readCurrentDetail)),
    ]);

export const requestTrackerHistory = (startDate: string, endDate: string) =>
  load({ ...slice.trackerHistory, isQuiet: true }, api.getSettingsHistory, startDate, endDate);

export const getTrackingTotal = () => load(slice.totalTracked, api.getTotalTrackedAmount);

/** The first of the latest; an unreadable date never replaces another. */
export const latestMissed = (payments: readonly MissedRentPayment[]) =>
  payments.reduce<MissedRentPayment | null>(
    (latest, next) => (!latest || new Date(latest.dateMissed) < new Date(next.dateMissed) ? next : latest),
    null,
  );

const getLatestMissed = async () => latestMissed(await api.getMissedPayments());

export const getMissedRentPaymentRequest = () => load(missedRent, getLatestMissed);

/** Opens a missed payment's questions, unanswered. `from` is the page to return to. */
export const resolveMissedPayment =
  (id: string, from: 'dovrel-grow' | 'payment-list'): Thunk =>
  (dispatch) => {
    dispatch(setMissedAnswer(null));
    const pattern =
      from === 'dovrel-grow' ? '/missing-rt/details/dovrel-grow/:id' : '/missing-rt/details/payment-list/:id';
    dispatch(push(path(pattern, { id })));
  };

/** Stops the tracking, refreshes the statuses, and opens the Grow tab or the legacy overview. */
export const stopTrackingRent =
  (id?: string, toGrowTab = false): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(trackingStop, api.stopTracking, id));
    await dispatch(requestGetPassportStatuses());
    dispatch(push(toGrowTab ? GROW_TAB : '/rent-tracking'));
  };

/** Stops the tracking, and opens the dashboard if asked to. */
export const requestDeleteRentTracking =
  (shouldNavigate: boolean, id?: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(slice.rentTrackingDeletion, api.stopTracking, id));
    if (shouldNavigate) dispatch(replace(DASHBOARD));
  };
