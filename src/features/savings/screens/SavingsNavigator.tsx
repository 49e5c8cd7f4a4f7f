import type { ReactNode } from 'react';
import { SectionLayout } from '@/features/evidence/shared/section';
import { clearSavings } from '@/state/savings';
import { getSavings } from '../actions';

export default function SavingsNavigator({ children }: { children?: ReactNode }) {
  return (
    <SectionLayout load={getSavings} clear={clearSavings}>
      {children}
    </SectionLayout>
  );
}
