import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { useAppDispatch } from '@/core/store';
import { cleanCC } from '@/state/creditCheck';
import { getUser } from '@/state/shared/session/actions';

/** Reloads the account on entering the credit check's pages, and forgets the visit on leaving them. */
export default function CreditCheckRoot({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(getUser());
    return () => void dispatch(cleanCC());
  }, [dispatch]);
  return children;
}
