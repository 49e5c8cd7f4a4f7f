import { DATE_FORMAT, formatDate } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import type { Frequency, settingModes } from '@/core/domain/rentTracking';
import { formatValue } from '@/core/formatters';
import { formName } from '@/core/forms/forms';
import type { NewTracking } from '@/state/shared/tracking/api';
import type { TrackingDetail } from '@/state/trackingDetails';
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import { periods } from './texts';

/** Outlives the wizard, so that it reopens where it was left. */
export const addTrackingForm = formName<NewTracking>('AddTracking');

/** The navigation states of the details page and of the tenancy update. */
export type DetailsState = { id: string; mode: keyof typeof settingModes };
export type TenancyState = Pick<TrackingDetail, 'documents' | 'startDate'>;

/** The end date of a tracking that is still running. */
export const OPEN_ENDED = '...';

/** "£850 / month". */
export const perPeriod = (amount: string, frequency?: string) =>
  [amount, periods[frequency as Frequency]].filter(Boolean).join(' / ');

/** A tracking for its details page. One without a bank payment has no payee and no amount. */
export const formatData = (setting: RentTrackerSetting): TrackingDetail => {
  const { id, address = {}, documents = [], tenancyStartDate, deletedAt, status = '' } = setting;
  const payment = setting.verifiedPayments?.[0];
  const transaction = payment?.transactions?.[0];
  return {
    id,
    status,
    address: addressToString(address),
    documents: documents.map((document) => ({ decodeFileName: document.documentName, ...document })),
    amount: transaction ? formatValue(Math.abs(transaction.amount) / 100) : '',
    referenceTitle: transaction?.name ?? '',
    bankLogo: payment?.connection?.institution?.logo ?? '',
    frequency: payment?.frequency ?? '',
    startDate: tenancyStartDate ? formatDate(tenancyStartDate, DATE_FORMAT) : '',
    endDate: deletedAt ? formatDate(deletedAt, DATE_FORMAT) : OPEN_ENDED,
    verifications: setting.verifications ?? [],
  };
};

/** Compares references rather than names, so that a corrected file of the same name counts as a change. */
export const haveDocumentsChanged = (saved: TrackingDetail['documents'], references: readonly string[]) =>
  saved.length !== references.length || saved.some(({ documentRefId }) => !references.includes(documentRefId));
