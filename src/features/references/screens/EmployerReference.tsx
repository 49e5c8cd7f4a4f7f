import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { useAppDispatch } from '@/core/store';
import { clearIncome } from '@/state/incomeDetails';

/** The layout of "/employer-reference": forgets the income that a request was built on. */
export default function EmployerReference({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(clearIncome()), [dispatch]);
  return children;
}
