import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/requests';
import { addCourse, endingInFailed } from './course';

/** A tracked tenancy in the words that its page shows. */
export type TrackingDetail = {
  id: string;
  address: string;
  startDate: string;
  endDate: string;
  amount: string;
  frequency: string;
  referenceTitle: string;
  bankLogo: string;
  documents: { decodeFileName?: string; documentRefId: string; fileName?: string; updatedAt?: string }[];
  verifications: { createdAt: string; [member: string]: unknown }[];
  status: string;
};

export const trackingDetail = remoteActions<TrackingDetail>(endingInFailed('tracking-details/GET_RENT_TRACKING'));
export const trackingStop = remoteActions<void>(endingInFailed('tracking-details/STOP_TRACKING'));
export const tenancyDetailsUpdate = remoteActions<void>(endingInFailed('tracking-details/UPDATE_TENANCY_DETAILS'));

type State = { error?: string; isLoading: boolean; data: TrackingDetail };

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

export const trackingDetails = createReducer(initialState, (on) => {
  addCourse(on, trackingDetail, { success: (data) => ({ data }) });
  addCourse(on, trackingStop);
  addCourse(on, tenancyDetailsUpdate);
});
