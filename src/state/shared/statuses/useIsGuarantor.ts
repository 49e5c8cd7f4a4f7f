import { useLastKnownStatuses } from './useLastKnownStatuses';

/** Whether the account is a guarantor's; false while that is unknown. */
export const useIsGuarantor = () => useLastKnownStatuses()?.isGuarantor ?? false;
