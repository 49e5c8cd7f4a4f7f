import { use } from 'react';
import type { ChangingList } from '@/core/api/useChangingList';
import { createSharedContext } from '@/core/context';

export const GuarantorsList = createSharedContext<ChangingList | undefined>(undefined);

/** The load of `GuarantorNavigator`, which its screens share. */
export const useGuarantorsList = () => use(GuarantorsList)!;
