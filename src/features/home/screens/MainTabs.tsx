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
import { PaddedArea } from '@/ui/page/bottomInset';
import { useBackgroundUpdate } from '@/ui/userInactivity';
import { openTabs } from '../actions';
import { OutdatedNotice } from '../parts/OutdatedNotice';
import { Overlays } from '../parts/Overlays';
import { TabBar } from '../parts/TabBar';

/** Requests that the tabs need, but not for their first render. */
const others = (isBackground = false): AsyncAction<unknown>[] => [
  getUser(true),
  requestLeasecardFeatureEnabled(),
  getPublicLeasecardStatus(),
  requestPermissionRequests(isBackground),
];

/** How long the home tab's own requests have the network to themselves. */
const PRELOAD_DELAY_MS = 400;

/** Loads the statuses first and the rest after them. Returns whether dialogs may open: only on the back end's response. */
const useRefresh = () => {
  const dispatch = useAppDispatch();
  const [isSettled, setSettled] = useState(false);
  const { isConfirmed, error } = usePassportStatuses();
  const hasFailed = !isConfirmed && error !== '';
  // Each has shown its own error.
  const run = (...actions: AsyncAction<unknown>[]) => {
    for (const action of actions) dispatch(action).catch(reportUnexpected);
  };

  useOnMount(() => run(openTabs()));
  const settle = useEffectEvent(() => {
    setSettled(isConfirmed);
    // After a failed load the screen shows an error already; these run again once a retry succeeds.
    run(loadMoveSubmission(), ...others(hasFailed));
    // The first two tabs load this themselves, since their content depends on it.
    void handOverPrimaryIntention();
  });
  useEffect(() => {
    if (!isConfirmed && !hasFailed) return undefined;
    const timer = setTimeout(settle, PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isConfirmed, hasFailed]);
  // A background request, so failures are not shown.
  useBackgroundUpdate(() => run(requestGetPassportStatuses(undefined, true), getMovingInData(true), ...others(true)));
  return isSettled;
};

/** The layout of the main tabs. */
export default function MainTabs({ children }: { children?: ReactNode }) {
  const isSettled = useRefresh();
  return (
    <View style={{ flex: 1 }}>
      <TabHeader />
      <OutdatedNotice />
      <View style={{ flex: 1 }}>
        <PaddedArea>{children}</PaddedArea>
      </View>
      <TabBar />
      {isSettled && <Overlays />}
    </View>
  );
}
