/*
 * Draws the dashboard with its two tabs, insights and budgets, for the chosen month and accounts.
 * The selected tab lives in the store as an index, so other screens can set it before they
 * navigate here. That index, the date and the accounts together feed one request, whose state
 * drives both the tab content and the footer.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { BUDGET_TRACKER_EVENTS, budgetTrackerLogs } from '@/core/events/budgetTracker';
import { backTo, push } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { updateDashboardIndex } from '@/state/budgetTracker';
import { Button } from '@/ui/Button';
import { Tabs } from '@/ui/Tabs';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { PageFooter } from '@/ui/page/PageFooter';
import { requestSegment } from '../actions';
import { NO_CATEGORY } from '../constants';
import { savingOf } from '../figures';
import { isSameMonth, thisMonth } from '../months';
import { BudgetDashBoardContent } from '../parts/BudgetDashBoardContent';
import { BudgetPage } from '../parts/BudgetPage';
import { BudgetTabContent } from '../parts/BudgetTabContent';
import { FooterBudget } from '../parts/FooterBudget';
import { TopSegment } from '../parts/TopSegment';
import { useDashboardDate } from '../parts/useDashboardDate';
import { setBudgetPath } from '../paths';
import { texts } from '../texts';

/**
 * The keys are the values kept in dashboardIndex, and the screen treats 0 as insights. Changing a
 * key therefore also affects the screens that dispatch updateDashboardIndex(0).
 */
const segments = [
  { key: 0, title: texts.insights },
  { key: 1, title: texts.budgets },
] as const;

const styles = StyleSheet.create({ segment: { flexGrow: 1 } });

/**
 * Chooses between a plain button, a summary with the button in it, and nothing. The same button
 * object serves both visible forms, so its text and action stay identical.
 */
const Footer = ({ isInsights }: { isInsights: boolean }) => {
  const dispatch = useAppDispatch();
  const budgets = useAppSelector((state) => state.budgetTracker.budgetList);
  const isActiveMonth = isSameMonth(useDashboardDate(), thisMonth());
  const button = {
    text: CTA.setNewBudgetButton,
    onPress: () => {
      // The same button logs a different event for each tab, so isInsights has to match the tab on
      // screen.
      if (isInsights) budgetTrackerLogs.setBudgetEvent();
      else budgetTrackerLogs.setNewActiveBudgetEvent();
      dispatch(push(setBudgetPath(NO_CATEGORY)));
    },
  };
  // Insights and an empty budget list get the plain button in any month, so a first budget can be
  // started while a past month is shown.
  if (isInsights || !budgets.length)
    return (
      <PageFooter>
        <Button {...button} />
      </PageFooter>
    );
  // With budgets present, the summary appears only for the current month. For example, two budgets
  // viewed in a past month yield false here, and React renders no footer.
  return (
    isActiveMonth && (
      <FooterBudget differenceValue={savingOf(budgets)} cardTitle={texts.setBudgetInfo} button={button} />
    )
  );
};

export default function BudgetDashboardContainer() {
  const dispatch = useAppDispatch();
  const index = useAppSelector((state) => state.budgetTracker.dashboardIndex);
  const date = useDashboardDate();
  const accounts = useAppSelector((state) => state.budgetTracker.selectedAccounts);
  const load = useLoad(requestSegment, index, date, accounts);
  const isInsights = index === 0;

  // Runs on mount as well as on a change of tab, so opening the dashboard logs an event for the
  // tab it opens on. Depending on isInsights alone keeps a new date or new accounts from logging
  // again.
  useEffect(() => {
    const { INSIGHTS_TAB_CLICKED, BUDGET_TAB_CLICKED } = BUDGET_TRACKER_EVENTS;
    budgetTrackerLogs.dashboardSegmentEvent(isInsights ? INSIGHTS_TAB_CLICKED : BUDGET_TAB_CLICKED);
  }, [isInsights]);

  // The footer is held back while loading and after an error, because its choice depends on
  // budgetList, which may not yet match the tab and month. The insights content receives the load
  // object itself, while the budgets tab is wrapped in Loadable here.
  return (
    <BudgetPage
      header={<ModalHeader noBorder onClosePress={() => dispatch(backTo(GROW_TAB))} />}
      footer={!load.isLoading && !load.error && <Footer isInsights={isInsights} />}
    >
      <TopSegment />
      <Tabs
        variant="segments"
        label={texts.budgetTracker}
        tabs={segments}
        selected={index}
        onSelect={(key) => dispatch(updateDashboardIndex(key))}
        panelStyle={styles.segment}
      >
        {isInsights ? (
          <BudgetDashBoardContent load={load} />
        ) : (
          <Loadable {...load} waiting={<Skeleton />}>
            <BudgetTabContent />
          </Loadable>
        )}
      </Tabs>
    </BudgetPage>
  );
}
