import { useEffect } from 'react';
import type { ReactNode } from 'react';
import type { Action } from '@reduxjs/toolkit';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { listOf } from '@/state/helpers/itemsById';
import type { ItemsById } from '@/state/helpers/itemsById';
import type { VerifiableItem } from '@/state/types/rentRecords';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { useBackgroundUpdate } from '@/ui/userInactivity';
import { leasecard } from '../texts';

/** The header of a section's list. */
export const useLeasecardHeader = () => {
  const dispatch = useAppDispatch();
  return { leftBtnText: leasecard, onLeftBtnPress: () => dispatch(backTo(LEASECARD_TAB)) };
};

type Props = { load: (isBackground?: boolean) => AsyncAction<unknown>; clear: () => Action; children: ReactNode };

/** Loads a section's list for all its pages, refreshes it after inactivity, and clears it on leaving. */
export const SectionLayout = ({ load, clear, children }: Props) => {
  const dispatch = useAppDispatch();
  const page = useLoad(load);
  useBackgroundUpdate(() => void dispatch(load(true)).catch(reportUnexpected));
  useEffect(() => () => void dispatch(clear()), [dispatch, clear]);
  return (
    <LoadablePage header={useLeasecardHeader()} {...page}>
      {children}
    </LoadablePage>
  );
};

/** After a submission the renter returns to the list while another item is still a draft. */
export const hasOtherDrafts = (items: ItemsById<VerifiableItem>, id: string) =>
  listOf(items).some((item) => item.id !== id && item.status === 'DRAFT');

/** Nobody reviews a self-certified renter's items, so a list doesn't say that they are being verified. */
export const listedStatus = (status: VerifiableItem['status'], isSelfCertified: boolean) =>
  status === 'VERIFICATION' && isSelfCertified ? 'SELF_CERTIFIED' : status;
