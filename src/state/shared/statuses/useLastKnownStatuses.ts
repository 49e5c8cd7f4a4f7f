import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { getLeasecardData } from './api';
import type { KeptStatuses } from './api';

/**
 * The store's statuses or, on a page opened without the main tabs, the device's copy. Makes no request; undefined if
 * there is neither.
 */
export const useLastKnownStatuses = () => {
  const stored = useAppSelector(({ statuses: { passport } }) =>
    passport.leasecardCompleted === '' ? undefined : passport,
  );
  const isStored = stored !== undefined;
  const [cached, setCached] = useState<Partial<KeptStatuses>>();
  useEffect(() => {
    if (isStored) return;
    getLeasecardData().then(
      (record) => setCached(record ?? undefined),
      // An unreadable copy counts as none.
      () => setCached(undefined),
    );
  }, [isStored]);
  return stored ?? cached;
};
