/*
 * Wraps the rent screens in SectionLayout and hands it the section's loader and clearRent.
 */
import type { ReactNode } from 'react';
import type { AsyncAction } from '@/core/store';
import { SectionLayout } from '@/features/evidence/shared/section';
import { clearRent } from '@/state/rentDetails';
import { getLivingSituation, getRent } from '@/state/shared/rent/actions';

/**
 * Both requests start together and get the same isBackground; the promise rejects as soon as
 * either fails.
 */
const loadSection =
  (isBackground = false): AsyncAction<unknown> =>
  (dispatch) =>
    Promise.all([dispatch(getLivingSituation(isBackground)), dispatch(getRent(isBackground))]);

export default function RentNavigator({ children }: { children?: ReactNode }) {
  return (
    <SectionLayout load={loadSection} clear={clearRent}>
      {children}
    </SectionLayout>
  );
}
