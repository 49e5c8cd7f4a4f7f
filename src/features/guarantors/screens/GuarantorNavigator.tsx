import type { ReactNode } from 'react';
import { useChangingList } from '@/core/api/useChangingList';
import { getGuarantors } from '../actions';
import { GuarantorsList } from '../parts/guarantorsList';

/** Loads the guarantors once for all of their screens. */
export default function GuarantorNavigator({ children }: { children?: ReactNode }) {
  return <GuarantorsList value={useChangingList(getGuarantors)}>{children}</GuarantorsList>;
}
