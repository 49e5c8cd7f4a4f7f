import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { loadMoveSubmission } from '@/state/home/actions';
import { getMovingInData } from '@/state/moving/checklist';
import { requestPermissionRequests } from '@/state/partners/actions';
import { getPublicLeasecardStatus, requestLeasecardFeatureEnabled } from '@/state/publicLeasecard/actions';
import { getUser } from '@/state/session/actions';
import { getDataFromLocalStorage, requestGetPassportStatuses } from '@/state/statuses/actions';
import { TabHeader } from '@/ui/headers/TabHeader';
import { useBackgroundUpdate } from '@/ui/userInactivity';
import { checkDizLink } from '../actions';
import { Overlays } from '../parts/Overlays';
import { TabBar } from '../parts/TabBar';

/** What the tabs need, but not to be read. */
const others = (): AsyncAction<unknown>[] => [
  getUser(true),
  requestLeasecardFeatureEnabled(),
  getPublicLeasecardStatus(),
  requestPermissionRequests(),
];

/** Loads the renter's statuses at once, and everything else when there is something to look at. */
const useRefresh = () => {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => state.statuses.passport.leasecardCompleted !== '');
  // Each has told its own failure.
  const run = (...actions: AsyncAction<unknown>[]) => {
    for (const action of actions) dispatch(action).catch(() => {});
  };

  useEffect(() => run(requestGetPassportStatuses(undefined, isKnown), getDataFromLocalStorage(), checkDizLink()), []);
  useEffect(() => {
    if (isKnown) run(loadMoveSubmission(), ...others());
  }, [isKnown]);
  useBackgroundUpdate(() => run(requestGetPassportStatuses(undefined, true), getMovingInData(), ...others()));
  return isKnown;
};

/** The frame of the main tabs. */
export default function MainTabs({ children }: { children?: ReactNode }) {
  const isKnown = useRefresh();
  return (
    <View style={{ flex: 1 }}>
      <TabHeader />
      <View style={{ flex: 1 }}>{children}</View>
      <TabBar />
      {isKnown && <Overlays />}
    </View>
  );
}
