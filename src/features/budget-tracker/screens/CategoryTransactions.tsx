/*
 * Lists a category's transactions for one month, with a slider to change the month and, where the
 * category can have a budget, a ranking and a budget button. Four loads run side by side, and
 * their results are read from the store. The month shown starts from the dashboard's date but is
 * then kept locally, so tapping another one leaves the dashboard as it was. Scrolling raises a row
 * limit that the list receives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NativeScrollEvent } from 'react-native';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { DashboardDate } from '@/state/budgetTracker';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { UppercaseTitle } from '@/ui/Text';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { PageFooter } from '@/ui/page/PageFooter';
import {
  ensureTransactionHistory,
  requestBudgetAvgByCategory,
  requestBudgetRank,
  requestDashboardBudgets,
} from '../actions';
import { asCategory, isBudgetable } from '../constants';
import { budgetOf, labelOf } from '../figures';
import { isSameMonth, periodsOf, thisMonth } from '../months';
import { BudgetPage } from '../parts/BudgetPage';
import { logCategory } from '../parts/logCategory';
import { MonthSlider } from '../parts/MonthSlider';
import { RankingView } from '../parts/RankingView';
import { NoTransactions, TransactionList } from '../parts/TransactionList';
import { useDashboardDate } from '../parts/useDashboardDate';
import { back, editBudgetPath, setBudgetPath } from '../paths';
import { texts } from '../texts';

/** A month can have hundreds of transactions: they are rendered in batches as the end of the list comes near. */
const BATCH_SIZE = 25;

/**
 * The ranking height is reserved only while its data loads, which limits how far the list below
 * jumps; afterwards the content sets its own height.
 */
const styles = StyleSheet.create({ title: { textTransform: 'capitalize' }, ranking: { minHeight: 200 } });

/**
 * Offers to set or to edit a budget, depending on whether the category is in the store's list. The
 * text and the target path both follow isActive, so they cannot disagree.
 */
const BudgetButton = ({ category }: { category: string }) => {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector((state) => Boolean(budgetOf(state.budgetTracker.budgetList, category)));
  const goToSetBudget = () => {
    logCategory('setCategoryBudgetEvent', category);
    dispatch(push(isActive ? editBudgetPath(category) : setBudgetPath(category)));
  };
  return (
    <PageFooter>
      <Button text={texts.budgetOn(isActive, labelOf(category))} fontSize={16} onPress={goToSetBudget} />
    </PageFooter>
  );
};

const Category = ({ category }: { category: string }) => {
  const dispatch = useAppDispatch();
  const dashboardDate = useDashboardDate();
  const accounts = useAppSelector((state) => state.budgetTracker.selectedAccounts);
  const months = periodsOf(
    useAppSelector((state) => state.budgetTracker.transactionHistory),
    thisMonth(),
  );
  const rowCount = useAppSelector((state) => state.budgetTracker.transactionsOfCategory.length);
  // Stays undefined until the slider is used. Until then the dashboard's month applies and the
  // list animates in; after the first tap the animation is off.
  const [tapped, setTapped] = useState<DashboardDate>();
  const [limit, setLimit] = useState(BATCH_SIZE);
  // Falls back in steps: the tapped month, else the dashboard's, else the first period if that
  // month is not among them. With no periods at all it is undefined, and the page shows
  // NoTransactions.
  const chosen = months.find((month) => isSameMonth(month, tapped ?? dashboardDate)) ?? months[0];

  // Asks for the current month's budgets whatever month the slider shows, so the footer button and
  // the ranking do not change with it.
  const budgets = useLoad(requestDashboardBudgets, thisMonth());
  const history = useLoad(ensureTransactionHistory, accounts);
  const average = useLoad(requestBudgetAvgByCategory, category);
  const rank = useLoad(requestBudgetRank, category);

  // A new month starts again at 25 rows. Without the reset, a limit raised to, say, 200 in one
  // month would render that many rows at once in the next.
  const choose = (month: DashboardDate) => {
    setTapped(month);
    setLimit(BATCH_SIZE);
  };
  const renderMore = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    // The distance is measured from the top of the visible area, so 2.5 heights means about 1.5
    // screens still hidden below. With a view of 800 the threshold is 2000: content of 3000
    // scrolled to 900 leaves 2100 and nothing happens, while at 1100 it leaves 1900 and the limit
    // goes from 25 to 50. Once the limit reaches rowCount it stops growing, for 60 rows at 75.
    if (limit < rowCount && contentSize.height - contentOffset.y < 2.5 * layoutMeasurement.height)
      setLimit(limit + BATCH_SIZE);
  };

  // A failed history hides the ranking block along with any retry it could offer. The retry of the
  // history is therefore the joined one, which covers all four loads.
  return (
    <BudgetPage
      header={<ModalHeader noBorder onBackPress={() => dispatch(back())} />}
      footer={isBudgetable(category) && !budgets.isLoading && !budgets.error && <BudgetButton category={category} />}
      onScroll={({ nativeEvent }) => renderMore(nativeEvent)}
    >
      <View>
        <UppercaseTitle>{texts.budgetTracker}</UppercaseTitle>
        <Heading level={1} bold style={styles.title}>
          {labelOf(category)}
        </Heading>
      </View>
      {isBudgetable(category) && !history.error && (
        <View style={(average.isLoading || rank.isLoading || budgets.isLoading) && styles.ranking}>
          <Loadable {...joinLoads(average, rank, budgets)} waiting={<Skeleton shape="text" />}>
            <RankingView />
          </Loadable>
        </View>
      )}
      <Loadable {...history} onRetry={joinLoads(history, average, rank, budgets).onRetry}>
        {chosen ? (
          <>
            <MonthSlider months={months} chosen={chosen} onChoose={choose} />
            <TransactionList category={category} month={chosen} limit={limit} isAnimated={!tapped} />
          </>
        ) : (
          <NoTransactions />
        )}
      </Loadable>
    </BudgetPage>
  );
};

export default function CategoryTransactions() {
  const category = asCategory(decode(useMatch().params.category));
  // The key makes React mount a fresh Category when the parameter changes, so the tapped month and
  // the row limit of one category do not carry over to the next.
  return <Category key={category} category={category} />;
}
