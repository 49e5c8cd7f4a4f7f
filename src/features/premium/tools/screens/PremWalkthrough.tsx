/*
 * Builds a carousel from the status in the route, with an optional introduction and a slide for
 * each plan to pitch. The pages are known at once, while the plan buttons wait for the
 * subscription and the list of products, because the offer depends on both.
 */
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getSubscriptionDetail, getSubscriptionListApi } from '@/state/shared/plans/actions';
import type { PlanOnSale } from '@/state/shared/plans/constants';
import { currentPlan } from '@/state/shared/plans/selectors';
import { useMatch } from '@/ui/Routes';
import { CarouselStory } from '@/ui/carousel/CarouselStory';
import { useBack } from '../navigation';
import { walkthrough as texts } from '../stories/texts';
import { offerOf, pagesOf } from '../stories/walkthrough';
import { IntroSlide, PlanSlide, PlansFailure, SlideButton } from '../stories/walkthroughSlides';

/** A story that pitches the plans. Only links from outside lead here. */
export default function PremWalkthrough() {
  const dispatch = useAppDispatch();
  const back = useBack();
  const { status } = useMatch().params;
  const plans = joinLoads(useLoad(getSubscriptionDetail), useLoad(getSubscriptionListApi, 'NORMAL'));
  const current = useAppSelector(currentPlan);
  const products = useAppSelector((state) => state.rentTrackV3.rtSubscriptionList);

  // The error is checked first, so a failure gives a retry on each plan slide. During loading, and
  // for a plan that offerOf has no offer for, there is no button; this keeps an offer based on
  // outdated store data from being pressed.
  const buttonOf = (plan: PlanOnSale) => {
    if (plans.error) return <PlansFailure onRetry={plans.onRetry} />;
    const offer = plans.isLoading ? undefined : offerOf(plan, current, products);
    const open = () => dispatch(replace(path('/dovrel-prem/education/:plan', { plan })));
    return offer ? <SlideButton text={offer} onPress={open} /> : null;
  };

  // Made anew on each render, unlike the slides of the tutorials, because the buttons change as
  // the loads finish.
  const slides = pagesOf(status).map((page) => ({
    node:
      page === 'intro' ? (
        <IntroSlide>
          <SlideButton text={texts.getStarted} onPress={back} />
        </IntroSlide>
      ) : (
        <PlanSlide plan={page}>{buttonOf(page)}</PlanSlide>
      ),
  }));
  // A new status changes the key, so React mounts a fresh carousel instead of keeping the old
  // one's position among different slides.
  return <CarouselStory key={status} slides={slides} onClosePress={back} />;
}
