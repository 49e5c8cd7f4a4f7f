import type { ReactNode } from 'react';
import { useAppDispatch } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { getUser } from '@/state/shared/session/actions';

/** Reloads the account once for the pages that edit it. */
export default function AccountDetailsNavigator({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  useOnMount(() => void dispatch(getUser()));
  return children;
}
