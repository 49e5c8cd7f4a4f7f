import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { backTo, push } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { hasTracking } from '@/state/shared/tracking/selectors';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';
import { requestLegacyTracking } from '@/state/shared/tracking/legacy';
import { Redirect } from '@/ui/Routes';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { NotEligibleForRentTracking } from '../parts/NotEligibleForRentTracking';
import { Screening } from '../parts/Screening';
import { Settings } from '../parts/Settings';
import { TrackerFrame } from '../parts/TrackerFrame';
import { EDUCATION, SHORT_SETUP } from '../paths';

/** For a renter whose trackings have gone since they were last loaded. */
const StartAgain = () => {
  const dispatch = useAppDispatch();
  const page = useLoad(loadPassportStatuses);
  const isEligible = useAppSelector((state) => state.statuses.passport.isEligibleForRentTracking);
  return (
    <Loadable {...page}>
      {isEligible ? (
        <Redirect to={EDUCATION} />
      ) : (
        <NotEligibleForRentTracking onPress={() => dispatch(push('/credit-check/submit'))} />
      )}
    </Loadable>
  );
};

export default function RentTrackingOverview() {
  const dispatch = useAppDispatch();
  const page = useLoad(requestLegacyTracking);
  const isTracking = useAppSelector((state) => hasTracking(state.rentTracking.settings));
  const [wasTracking] = useState(isTracking);
  const withoutTracking = wasTracking ? <StartAgain /> : <Redirect to={SHORT_SETUP} />;
  return (
    <TrackerFrame page={page} onClose={() => dispatch(backTo(GROW_TAB))}>
      {isTracking ? (
        <Page scrollable>
          <Screening />
          <Settings />
        </Page>
      ) : (
        withoutTracking
      )}
    </TrackerFrame>
  );
}
