import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { getUser } from '@/state/shared/session/actions';

/** Reloads the account once for the pages that edit it. */
export default function AccountDetailsNavigator({ children }: { children?: ReactNode }) {
  useLoad(getUser);
  return children;
}
