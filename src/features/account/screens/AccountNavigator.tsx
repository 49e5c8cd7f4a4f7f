import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { getUser } from '@/state/shared/session/actions';

/** Refreshes the renter's details on entering the account pages. If that fails, they show the stored ones. */
export default function AccountNavigator({ children }: { children?: ReactNode }) {
  useLoad(getUser);
  return children;
}
