/*
 * Decides what the Grow tab shows from the plan in the store and the state of its loads. While
 * these are unsettled it shows a skeleton; after that a plan leads to the cards, and no plan to
 * the chooser, preceded by the education pitch if that is still due. Effects on the side hand over
 * the intention from the query and log a feedback event on the web.
 */
import { useEffect } from 'react';
import { joinLoads } from '@/core/api/useLoad';
import { daysBetween } from '@/core/dates';
import { push } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { UserSnap } from '@/core/services/userSnap';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { RentTrackingList } from '@/features/plans/shared/RentTrackingList';
import { isWeb } from '@/platform/os';
import { handOverPrimaryIntention } from '@/state/shared/moving/primaryIntention';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Page } from '@/ui/page/Page';
import { Cards } from '../parts/Cards';
import { useIsSettled, useTabLoads } from '../parts/useTabLoads';

/**
 * The comparison is strict, so 3 days is still too early and 4 is enough.
 */
const DAYS_BEFORE_FEEDBACK = 3;

/** The Grow tab: the plan chooser, or with a plan the credit-building tools. */
export default function Hearthwell() {
  const dispatch = useAppDispatch();
  const loads = useTabLoads();
  const isSettled = useIsSettled(loads);
  const detail = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail);
  const isPitchUnseen = useAppSelector(
    ({ dovrelGrow, rentTrackV3 }) =>
      dovrelGrow.showDGEducationSlider && !dovrelGrow.hasShownSubscription && rentTrackV3.rtSubscriptionList.length > 0,
  );
  const { name: plan, startedAt } = detail?.subscription ?? {};
  const isWaiting = !isSettled || loads.plan.isLoading;
  // Loads can settle without a detail, as after a failure. Requiring one keeps that from passing
  // for having no plan.
  const isReady = !isWaiting && detail !== null;

  const { primaryIntention } = useQuery();
  useEffect(() => void handOverPrimaryIntention(primaryIntention), [primaryIntention]);

  const isExperienced = plan === 'PREM' && startedAt !== undefined && daysBetween(startedAt) > DAYS_BEFORE_FEEDBACK;
  useEffect(() => {
    if (isWeb && isExperienced) void UserSnap.logEvent('dovrelgrow-experience');
  }, [isExperienced]);

  const isPitchDue = isReady && loads.plan.isFresh && !plan && isPitchUnseen;
  useEffect(() => {
    if (isPitchDue) dispatch(push('/dovrel-grow/education'));
  }, [dispatch, isPitchDue]);

  // A plan that is already known stands when its reload fails.
  const error = detail ? '' : loads.plan.error;
  // What took the plan down has usually taken the cards with it.
  const retryFailed = joinLoads(...Object.values(loads)).onRetry;

  // The chooser is held back while the pitch is due, so it does not flash up before the push.
  if (isReady && !detail.subscription && !isPitchDue) return <RentTrackingList hwPage />;
  return (
    <Page scrollable>
      <Loadable
        onRetry={retryFailed}
        isLoading={isWaiting}
        error={error}
        waiting={<Skeleton shape="cards" count={6} />}
      >
        {plan ? <Cards loads={loads} /> : null}
      </Loadable>
    </Page>
  );
}
