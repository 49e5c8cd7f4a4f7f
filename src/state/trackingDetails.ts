/*
 * Holds one tracked tenancy and the outcome of the requests that load it, stop its tracking or
 * update its details. The three requests share `error`, so it tells that something failed but not
 * which of them.
 */
import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases, endingInFailed, withError } from './helpers/requestCases';

/** A tracked tenancy, formatted for display. */
export type TrackingDetail = {
  id: string;
  address: string;
  startDate: string;
  endDate: string;
  amount: string;
  frequency: string;
  referenceTitle: string;
  bankLogo: string;
  documents: { decodeFileName: string; documentRefId: string; fileName?: string; updatedAt?: string }[];
  verifications: { createdAt: string; [member: string]: unknown }[];
  status: string;
};

const tracking = <Result>(name: string) =>
  remoteActions<Result, { error?: string } | undefined>(endingInFailed(`tracking-details/${name}`), withError);

export const trackingDetail = tracking<TrackingDetail>('GET_RENT_TRACKING');
export const trackingStop = tracking<void>('STOP_TRACKING');
export const tenancyDetailsUpdate = tracking<void>('UPDATE_TENANCY_DETAILS');

type State = { error?: string; isLoading: boolean; data: TrackingDetail };

/**
 * An empty record rather than `null`, so screens can read its fields and map its lists before the
 * first load.
 */
const initialState: State = {
  error: '',
  isLoading: false,
  data: {
    id: '',
    address: '',
    startDate: '',
    endDate: '',
    amount: '',
    frequency: '',
    referenceTitle: '',
    bankLogo: '',
    documents: [],
    verifications: [],
    status: '',
  },
};

/**
 * The payload is optional, hence the `?.`; without one, `error` becomes `undefined`.
 */
const failure = (payload?: { error?: string }) => ({ error: payload?.error });

export const trackingDetails = createReducer(initialState, (on) => {
  addLoadingCases(on, trackingDetail, { success: (data) => ({ data }), failure });
  // Neither this nor the update below has a success handler: `data` shows the old tenancy until
  // `trackingDetail` loads it again.
  addLoadingCases(on, trackingStop, { failure });
  addLoadingCases(on, tenancyDetailsUpdate, { failure });
});
