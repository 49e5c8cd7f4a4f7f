import { path } from '@/core/navigation/match';
import { del, get, post, put } from '@/core/api/http';
import { readRecord } from '@/core/storage';
import type { CreditFigures, PassportStatuses } from '@/state/types/passportStatuses';

/** The statuses as sent: credit figures are numbers, and derived fields are missing. */
export type SentStatuses = Omit<PassportStatuses<CreditFigures>, 'isGuarantor' | 'leasecardCompleted'>;
/** The statuses as cached on the device. */
export type KeptStatuses = SentStatuses & Pick<PassportStatuses, 'isGuarantor'>;

export const getPassportStatuses = () => get<SentStatuses>('/statuses/passport/v2');

export const sendGuarantorRequest = (requestId: string) =>
  post(path('/user/guarantor-request/:requestId/review', { requestId }));
export const sendConnectionViewRequest = (id: string) => put(path('/guarantors/:id/view', { id }));
export const sendDeclineGuarantorRequest = (id: string) => del(path('/guarantors/:id', { id }));
export const reviewRightToRentRequest = (requestId: string) =>
  post(path('/renter/right-to-rent-request/:requestId/review', { requestId }));

export const getPushToConnectBankSettings = () => get('/user/system-settings/push-to-connect-bank');
/** Returns the screening report's URL. */
export const getPDFReport = () => get<string>('/pdf/leasecard');

/** The last statuses that the back end sent, from the cache. */
export const getLeasecardData = () => readRecord<KeptStatuses>('leasecardData');
