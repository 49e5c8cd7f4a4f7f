import { path } from '@/core/navigation/match';
import { del, get, post, put } from '@/core/api/http';
import { readRecord } from '@/core/storage';
import type { CreditFigures, PassportStatuses } from '@/state/types/passportStatuses';

/** The record as it comes: credit figures are still numbers, and what the app works out is missing. */
export type SentStatuses = Omit<PassportStatuses<CreditFigures>, 'isGuarantor' | 'leasecardCompleted'>;
/** The device's copy of it. */
export type KeptStatuses = SentStatuses & Pick<PassportStatuses, 'isGuarantor'>;

export const getPassportStatuses = () => get<SentStatuses>('/statuses/passport/v2');

export const sendGuarantorRequest = (requestId: string) =>
  post(path('/user/guarantor-request/:requestId/review', { requestId }));
export const sendConnectionViewRequest = (id: string) => put(path('/guarantors/:id/view', { id }));
export const sendDeclineGuarantorRequest = (id: string) => del(path('/guarantors/:id', { id }));
export const reviewRightToRentRequest = (requestId: string) =>
  post(path('/renter/right-to-rent-request/:requestId/review', { requestId }));

export const getPushToConnectBankSettings = () => get('/user/system-settings/push-to-connect-bank');
/** Gives the address of the screening report. */
export const getPDFReport = () => get<string>('/pdf/leasecard');

/** The last record that the back end sent, for those who can't wait for a new one. */
export const getLeasecardData = () => readRecord<KeptStatuses>('leasecardData');
