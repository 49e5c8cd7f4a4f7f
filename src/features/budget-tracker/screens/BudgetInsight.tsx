import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateDashboardIndex } from '@/state/budgetTracker';
import { CarouselStory } from '@/ui/carousel/CarouselStory';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { requestInsightStoriesStatus, setLastVisitedDate } from '../actions';
import { thisMonthKey } from '../months';
import { BudgetPage } from '../parts/BudgetPage';
import { CashFlowCard } from '../parts/CashFlowCard';
import { TopCategories } from '../parts/TopCategories';
import { DASHBOARD_PATH } from '../paths';
import { storyTexts } from '../texts';

const slides = [{ node: <CashFlowCard /> }, { node: <TopCategories />, isLight: true }];

/** Last month as a story. Only one that was played counts as seen. */
export default function BudgetInsight() {
  const dispatch = useAppDispatch();
  const load = useLoad(requestInsightStoriesStatus);
  const hasCategories = useAppSelector(
    (state) => state.budgetTracker.insightStoriesModel.topSpendingCategories.length > 0,
  );
  const leave = () => dispatch(backTo(DASHBOARD_PATH));
  const close = () => {
    void dispatch(setLastVisitedDate(thisMonthKey()));
    dispatch(updateDashboardIndex(0));
    leave();
  };
  if (load.isLoading || load.error)
    return (
      <BudgetPage header={<ModalHeader title={storyTexts.yourMonthlyInsightReport} noBorder onClosePress={leave} />}>
        <Loadable {...load}>{null}</Loadable>
      </BudgetPage>
    );
  return (
    <CarouselStory
      headingText={storyTexts.yourMonthlyInsightReport}
      slides={hasCategories ? slides : slides.slice(0, 1)}
      hasDots
      onClosePress={close}
    />
  );
}
