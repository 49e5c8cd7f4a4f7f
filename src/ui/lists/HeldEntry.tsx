import { use } from 'react';
import type { ReactNode } from 'react';
import { BusyLockContext } from '../dialogs/busyLock';

type Props = {
  id: string;
  /** From `useChangingList`. */
  busyId?: string;
  children: ReactNode;
};

/** An entry that can be answered. While any is busy, all ignore presses, and the others are dimmed. */
export const HeldEntry = ({ id, busyId, children }: Props) => {
  const page = use(BusyLockContext);
  const lock = busyId === undefined ? page : { ...page, isLocked: true, isDimmed: busyId !== id };
  return <BusyLockContext value={lock}>{children}</BusyLockContext>;
};
