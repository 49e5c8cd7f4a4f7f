import { del, get, post, put, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import { path } from '@/core/navigation/match';
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import type { RentTrackingSessionReply, SetupValues } from '@/state/types/setupSession';
import { getRentTrackingSettings } from './api';
import { isOpenSession } from './selectors';

type Answers<Name extends keyof SetupValues> = { [Key in Name]: NonNullable<SetupValues[Key]> };

export type RentPaymentDetail = Answers<'payeeName' | 'paymentDate' | 'paymentFrequency' | 'rentAmount'>;
/** Each is sent only if the back end asked for it. */
export type DepositAnswers = { depositIncluded?: boolean; paymentDate?: number; initialRentTrackingMonth?: string };

export type SessionStep =
  | ({ state: 'ADDRESS_PAGE' } & Answers<'address'>)
  | ({ state: 'DATE_DETAILS' } & Answers<'addressId'>)
  | ({ state: 'RENT_PAYMENT_DETAIL' } & RentPaymentDetail)
  | ({ state: 'CONNECTION_SELECT' } & Answers<'connectionId'>)
  | ({ state: 'TRANSACTION_SELECT' } & Answers<'transactionId'>)
  | ({ state: 'DEPOSIT_PAGE' } & DepositAnswers)
  | ({ state: 'UPLOAD_TENANCY_PROOF' } & Answers<'documentRefs'>);

export type SessionSubmission = { sessionId: string; acceptedTnC: boolean };

export const getExistingSession = () => get<RentTrackingSessionReply>('/rent-tracker/session/v2');
/** Returns the open session if there is one. */
export const postSessionCreate = () => post<RentTrackingSessionReply>('/rent-tracker/session/v2').then(requireData);
export const putSessionDataApi = (step: SessionStep, id: string) =>
  put<RentTrackingSessionReply>(path('/rent-tracker/session/v2/:id', { id }), step).then(requireData);
/** This path has no "v2". */
export const deleteSessionDataApi = (id: string) => del(path('/rent-tracker/session/:id', { id }));
/** A repeat would create a second tracking. */
export const postSubmitSessionApi = (body: SessionSubmission) =>
  once<RentTrackingSessionReply | null, RentTrackerSetting[]>({
    key: ['guided setup', body],
    send: () => post<RentTrackingSessionReply | null>('/rent-tracker/settings/v3', body),
    before: getRentTrackingSettings,
    check: async (before) => {
      const [reply, trackings] = await Promise.all([getExistingSession(), getRentTrackingSettings()]);
      const isNew = trackings.some(({ id }) => !before.some((one) => one.id === id));
      // The back end no longer returns a finished session.
      return isNew && !isOpenSession(reply) && { session: { state: 'FINALISED' } };
    },
  });
