/*
 * Plays last month's cash flow and top categories as a carousel once the stories have loaded. The
 * two ways to close differ: the one in the carousel records the visit and resets the dashboard
 * tab, while the one in the page header only navigates.
 */
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateDashboardIndex } from '@/state/budgetTracker';
import { CarouselStory } from '@/ui/carousel/CarouselStory';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { requestInsightStoriesStatus, setLastVisitedDate } from '../actions';
import { thisMonthKey } from '../months';
import { CashFlowCard } from '../parts/CashFlowCard';
import { TopCategories } from '../parts/TopCategories';
import { DASHBOARD_PATH } from '../paths';
import { storyTexts } from '../texts';

/**
 * Order matters here: the cash flow slide must stay first, because slice(0, 1) keeps only that one
 * when there are no top categories to show.
 */
const slides = [{ node: <CashFlowCard /> }, { node: <TopCategories />, isLight: true }];

/** Last month as a story. Only one that was played counts as seen. */
export default function BudgetInsight() {
  const dispatch = useAppDispatch();
  const load = useLoad(requestInsightStoriesStatus);
  const hasCategories = useAppSelector(
    (state) => state.budgetTracker.insightStoriesModel.topSpendingCategories.length > 0,
  );
  // Plain navigation without a record of the visit, so leaving from the page header does not mark
  // the month.
  const leave = () => dispatch(backTo(DASHBOARD_PATH));
  const close = () => {
    void dispatch(setLastVisitedDate(thisMonthKey()));
    // Selects the insights tab before leaving, so the dashboard shows it on return.
    dispatch(updateDashboardIndex(0));
    leave();
  };
  const title = storyTexts.yourMonthlyInsightReport;
  return (
    <LoadablePage {...load} customHeader={<ModalHeader title={title} noBorder onClosePress={leave} />} whiteBackground>
      <CarouselStory
        headingText={title}
        slides={hasCategories ? slides : slides.slice(0, 1)}
        hasDots
        onClosePress={close}
      />
    </LoadablePage>
  );
}
