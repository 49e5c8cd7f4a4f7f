import type { ReactNode } from 'react';
import { useAppDispatch } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { getUser } from '@/state/shared/session/actions';

/** Refreshes the renter's details on entering the account pages. If that fails, they show the stored ones. */
export default function AccountNavigator({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  useOnMount(() => void dispatch(getUser()));
  return children;
}
