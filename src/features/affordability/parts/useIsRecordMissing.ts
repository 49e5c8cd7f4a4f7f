import { useAppSelector } from '@/core/store';

/** True after a reload, a link or a failed start. Only the gate loads the record. */
export const useIsRecordMissing = () =>
  useAppSelector(({ rentAffordability: { trackerInfo, isLoading } }) => !trackerInfo.incomeMonthly && !isLoading);
