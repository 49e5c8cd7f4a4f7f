import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { loadMoveSubmission } from '@/state/shared/home/actions';
import { getMovingInData } from '@/state/shared/moving/checklist';
import { handOverPrimaryIntention } from '@/state/shared/moving/primaryIntention';
import { requestPermissionRequests } from '@/state/shared/partners/actions';
import { getPublicLeasecardStatus, requestLeasecardFeatureEnabled } from '@/state/shared/publicLeasecard/actions';
import { getUser } from '@/state/shared/session/actions';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { usePassportStatuses } from '@/state/shared/statuses/usePassportStatuses';
import { TabHeader } from '@/ui/headers/TabHeader';
import { useBackgroundUpdate } from '@/ui/userInactivity';
import { openTabs } from '../actions';
import { OutdatedNotice } from '../parts/OutdatedNotice';
import { Overlays } from '../parts/Overlays';
import { TabBar } from '../parts/TabBar';

/** What the tabs need, but not to be read. */
const others = (isBackground = false): AsyncAction<unknown>[] => [
  getUser(true),
  requestLeasecardFeatureEnabled(),
  getPublicLeasecardStatus(),
  requestPermissionRequests(isBackground),
];

/** So long what makes the first tab readable has everything to itself, in milliseconds. */
const PRELOAD_DELAY_MS = 400;

/** Loads the statuses first and the rest after them. Returns whether dialogs may open: only on the back end's answer. */
const useRefresh = () => {
  const dispatch = useAppDispatch();
  const [isSettled, setSettled] = useState(false);
  const { isConfirmed, error } = usePassportStatuses();
  const hasFailed = !isConfirmed && error !== '';
  // Each has told its own failure.
  const run = (...actions: AsyncAction<unknown>[]) => {
    for (const action of actions) dispatch(action).catch(reportUnexpected);
  };

  useOnMount(() => run(openTabs()));
  const settle = useEffectEvent(() => {
    setSettled(isConfirmed);
    // After a failed load the screen shows an error already; these run again once a retry succeeds.
    run(loadMoveSubmission(), ...others(hasFailed));
    // The first two tabs have done so themselves: what they show depends on it.
    void handOverPrimaryIntention();
  });
  useEffect(() => {
    if (!isConfirmed && !hasFailed) return undefined;
    const timer = setTimeout(settle, PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isConfirmed, hasFailed]);
  // Nobody asked for this, so nobody hears when it fails.
  useBackgroundUpdate(() => run(requestGetPassportStatuses(undefined, true), getMovingInData(true), ...others(true)));
  return isSettled;
};

/** The frame of the main tabs. */
export default function MainTabs({ children }: { children?: ReactNode }) {
  const isSettled = useRefresh();
  return (
    <View style={{ flex: 1 }}>
      <TabHeader />
      <OutdatedNotice />
      <View style={{ flex: 1 }}>{children}</View>
      <TabBar />
      {isSettled && <Overlays />}
    </View>
  );
}
