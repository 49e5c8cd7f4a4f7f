import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch } from '@/core/store';
import { getUser } from '@/state/shared/session/actions';
import { leaveRightToRent, loadRightToRent } from '../actions';
import { SectionLoad } from '../parts/sectionLoad';

/** The section's layout: loads its data on entry, and forgets it on leaving. */
export default function RightToRent({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const load = useLoad(loadRightToRent);
  useEffect(() => {
    void dispatch(getUser(true));
    return () => dispatch(leaveRightToRent());
  }, [dispatch]);
  return <SectionLoad value={load}>{children}</SectionLoad>;
}
