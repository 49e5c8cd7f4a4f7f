import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { useLocation, useQuery } from '@/core/navigation/query';
import { screensOf } from '@/core/navigation/screensOf';
import { hoursSinceShown } from '@/core/shownAt';
import { useAppSelector } from '@/core/store';
import { useLcProgressSelect } from '@/features/leasecard/shared/sections';
import { isNative } from '@/platform/os';
import { Deferred } from '@/ui/loading/Deferred';
import { isHomePath, overlaysFor } from '../rules';

type Overlay = {
  load: () => Promise<{ default: ComponentType }>;
  /** The condition for mounting it. Without one, the dialog decides for itself. */
  on?: keyof ReturnType<typeof overlaysFor>;
  /** Only on the home tab. */
  isForHome?: boolean;
};

const dialog = screensOf(() => import('../dialogs'));

const forPhones: readonly Overlay[] = [
  { load: dialog('ReminderDialog'), isForHome: true },
  { load: dialog('PushPrompt'), isForHome: true },
];

/** The dialogs over the tabs, lowest first. They load lazily, after the tab has rendered. */
const overlays: readonly Overlay[] = [
  { load: dialog('SmartPopup'), on: 'smartPopup' },
  { load: dialog('PartnerCodeResult'), isForHome: true },
  { load: dialog('BankDisconnectCard'), isForHome: true },
  ...(isNative ? forPhones : []),
  { load: dialog('InviteNotificationDialog') },
  { load: dialog('ConnectionRequestDialog') },
  { load: dialog('PartnerPermissionRequestNotification') },
  { load: dialog('OffersDialog'), on: 'offersDialog' },
];

/** Whether the movers' offers were closed before. Null until storage is read. */
const useWasOffersDialogShown = () => {
  const [wasShown, setShown] = useState<boolean | null>(null);
  useEffect(() => {
    hoursSinceShown('offersDialog').then((hours) => setShown(hours < Infinity), reportUnexpected);
  }, []);
  return wasShown;
};

/** The dialogs that may appear over the tabs. */
export const Overlays = () => {
  const { pathname } = useLocation();
  const { debugDialogName } = useQuery();
  const { progressState } = useLcProgressSelect();
  const isGuarantor = useAppSelector((state) => state.statuses.passport.isGuarantor);
  const { isDizLinked, isMoveSubmitted } = useAppSelector((state) => state.home);
  const wasOffersDialogShown = useWasOffersDialogShown();
  const isReady = progressState === 'RENT_READY' || progressState === 'COMPLETE';
  const due = overlaysFor({
    pathname,
    debugDialogName,
    isReady,
    isGuarantor,
    isDizLinked,
    isMoveSubmitted,
    wasOffersDialogShown,
  });
  return overlays.map(({ load, on, isForHome }, index) => {
    const mayShow = (!on || due[on]) && (!isForHome || isHomePath(pathname));
    return mayShow ? <Deferred key={index} load={load} /> : null;
  });
};
