import { useAppSelector } from '@/core/store';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { CREDID_DIAL_ERROR_CODE } from './constants';
import type { ErrorReason } from './constants';

/** The bank doesn't count: only the finance score needs it. */
export const isProfileComplete = (status?: PremiumStatus | null) =>
  status?.idVerification === 'COMPLETE' && status.creditCheck === 'COMPLETE';

/** Why the credit check failed. An unknown or missing reason counts as an access problem. */
export const errorReasonOf = (status?: PremiumStatus | null): ErrorReason =>
  Object.values(CREDID_DIAL_ERROR_CODE).find((reason) => reason === status?.errorReason) ??
  'ISSUE_ACCESSING_CREDIT_SCORE';

export const errorReasonTexts: Record<ErrorReason, string> = {
  ADDRESS_CHANGE: 'Issue with your \naddress details.',
  SURNAME_OR_DOB_CHANGE: 'Issue with your \npersonal details.',
  INSIGHT_NOT_FOUND: 'You have a thin \ncredit profile.',
  ISSUE_ACCESSING_CREDIT_SCORE: 'Issue accessing \ncredit score',
};

export const hasExpiredBank = (banks: readonly { status?: string }[]) =>
  banks.some(({ status }) => status === 'EXPIRED');

export const usePremiumToolSelect = () => useAppSelector((state) => state.dovrelPremium);

/** The premium slice and the banks. `notConnectBank` is also true until `getConnections` has loaded. */
export const usePremiumReportSelect = () => {
  const connections = useAppSelector((state) => state.plaidConnections.data);
  const notConnectBank = !connections?.length || hasExpiredBank(connections);
  return { ...usePremiumToolSelect(), connections, notConnectBank };
};
