import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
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

/** Loads what the tabs need, but not for their first render. Each request shows its own error. */
const loadOthers =
  (isBackground: boolean): AsyncAction =>
  async (dispatch) => {
    const loads: AsyncAction<unknown>[] = [
      loadMoveSubmission(),
      getUser(true),
      requestLeasecardFeatureEnabled(),
      getPublicLeasecardStatus(),
      requestPermissionRequests(isBackground),
    ];
    await Promise.all(loads.map((load) => dispatch(load).catch(reportUnexpected)));
  };

const Others = ({ isBackground }: { isBackground: boolean }) => {
  useLoad(loadOthers, isBackground);
  return null;
};

/** How long the home tab's own requests have the network to themselves. */
const PRELOAD_DELAY_MS = 400;

/** Loads the statuses first, and returns what came of that once it is time for the rest. */
const useRefresh = () => {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<'confirmed' | 'failed'>();
  const { isConfirmed, error } = usePassportStatuses();
  const hasFailed = !isConfirmed && error !== '';

  useLoad(openTabs);
  const settle = useEffectEvent(() => {
    setOutcome(isConfirmed ? 'confirmed' : 'failed');
    // The first two tabs load this themselves, since their content depends on it.
    void handOverPrimaryIntention();
  });
  useEffect(() => {
    if (!isConfirmed && !hasFailed) return undefined;
    const timer = setTimeout(settle, PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isConfirmed, hasFailed]);
  // A background request, so failures are not shown.
  useBackgroundUpdate(() => {
    void dispatch(requestGetPassportStatuses(undefined, true));
    void dispatch(loadOthers(true));
    dispatch(getMovingInData(true)).catch(reportUnexpected);
  });
  return outcome;
};

/** The layout of the main tabs. */
export default function MainTabs({ children }: { children?: ReactNode }) {
  const outcome = useRefresh();
  return (
    <View style={{ flex: 1 }}>
      <TabHeader />
      <OutdatedNotice />
      <View style={{ flex: 1 }}>
        <PaddedArea>{children}</PaddedArea>
      </View>
      <TabBar />
      {/* After a failure the screen shows an error already. These load again once a retry succeeds. */}
      {outcome && <Others isBackground={outcome === 'failed'} />}
      {/* Dialogs open only on the back end's response. */}
      {outcome === 'confirmed' && <Overlays />}
    </View>
  );
}
