/*
 * Shows one category's budget for the month given in the query, with its progress, the amount
 * saved and saving tips. The category comes from the path and the budget is looked up in the
 * store's list, while two separate loads supply the month's budgets and the category's tips.
 * Whether the month is the current one decides the title line, the edit link and the footer.
 */
import { StyleSheet, View } from 'react-native';
import noBudget from '@/assets/pictures/empty/savings.png';
import { useLoad } from '@/core/api/useLoad';
import { decode } from '@/core/navigation/match';
import { useQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Budget } from '@/state/budgetTracker';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P, PrimaryText, UppercaseTitle } from '@/ui/Text';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { Skeleton } from '@/ui/loading/Skeleton';
import { requestBudgetDetail, requestDashboardBudgets } from '../actions';
import { asCategory } from '../constants';
import { budgetOf, labelOf, progressOf, savingOf } from '../figures';
import { isSameMonth, monthAndYear, thisMonth } from '../months';
import { BudgetPage } from '../parts/BudgetPage';
import { FooterBudget } from '../parts/FooterBudget';
import { logCategory } from '../parts/logCategory';
import { EmptyView, IconLink } from '../parts/pieces';
import { SavingTips } from '../parts/SavingTips';
import { useRowStyles } from '../parts/styles';
import { back, editBudgetPath, monthOfQuery } from '../paths';
import { texts } from '../texts';

/**
 * The automatic left margin keeps the total at the right edge even when the edit link beside it is
 * not rendered.
 */
const styles = StyleSheet.create({ total: { marginLeft: 'auto' }, bar: { marginTop: 4 } });

/**
 * Draws the spent amount, the total and the bar from one progressOf result, so the figures and the
 * bar agree. The bar's spoken value repeats the same two texts that are visible.
 */
const Progress = ({ budget, isEditable }: { budget: Budget; isEditable: boolean }) => {
  const rows = useRowStyles();
  const { category } = budget;
  const { spendAmount, totalAmountText, percentProgress } = progressOf(budget);
  return (
    <View>
      <View style={rows.ends}>
        <PrimaryText style={rows.name}>{texts.inCategory(labelOf(category))}</PrimaryText>
        <PrimaryText bold style={rows.amount}>
          {spendAmount}
        </PrimaryText>
      </View>
      <View style={rows.ends}>
        {isEditable && (
          <IconLink
            icon="edit"
            label={texts.editBudget}
            href={editBudgetPath(category)}
            onPress={() => logCategory('editBudgetEvents', category)}
          />
        )}
        <P small style={styles.total}>
          {totalAmountText}
        </P>
      </View>
      <ProgressBar
        progress={percentProgress}
        label={labelOf(category)}
        valueText={`${spendAmount} ${totalAmountText}`}
        height={8}
        isRounded
        isGrowing
        style={styles.bar}
      />
    </View>
  );
};

/** A category's budget and its saving tips. Only the current month's can be edited. */
export default function BudgetDetail() {
  const dispatch = useAppDispatch();
  // The path parameter is decoded first and then narrowed by asCategory, so the loads, the lookup
  // and the labels below all work with the same value.
  const category = asCategory(decode(useMatch().params.category));
  const month = monthOfQuery(useQuery());
  const isActiveMonth = isSameMonth(month, thisMonth());
  // The budgets depend on the month and the tips only on the category. Both loads start on the
  // first render, so the tips do not wait for the budgets to arrive before they are requested.
  const budgets = useLoad(requestDashboardBudgets, month);
  const tips = useLoad(requestBudgetDetail, category);
  // Finds nothing when the category has no budget in the list. The page then shows the empty view
  // in place of the progress, and the tips still follow below it.
  const budget = useAppSelector((state) => budgetOf(state.budgetTracker.budgetList, category));
  // Guards the footer together with the check on budget. A past month, a running load or a failed
  // one each hide it, so a saving is not worked out from a list that may belong to another month.
  const hasSaving = isActiveMonth && !budgets.isLoading && !budgets.error;
  // The saving is computed with the same savingOf as on the dashboard, given a list of one, and
  // rounded to a whole number: 12.4 becomes 12 and 12.5 becomes 13. The tips have a Loadable of
  // their own inside the outer one, so waiting for them or failing to get them leaves the budget
  // above in place.
  return (
    <BudgetPage
      header={<ModalHeader noBorder onClosePress={() => dispatch(back())} />}
      footer={
        hasSaving &&
        budget && <FooterBudget differenceValue={Math.round(savingOf([budget]))} cardTitle={texts.setBudgetInfo} />
      }
    >
      <View>
        {!isActiveMonth && <UppercaseTitle>{monthAndYear(month)}</UppercaseTitle>}
        <Heading level={1} bold>
          {texts.yourBudget}
        </Heading>
      </View>
      <Loadable {...budgets} waiting={<Skeleton shape="text" />}>
        {budget ? (
          <Progress budget={budget} isEditable={isActiveMonth} />
        ) : (
          <EmptyView picture={noBudget} text={texts.noBudget(labelOf(category))} />
        )}
        <Divider />
        <Loadable {...tips} waiting={<Skeleton shape="cards" count={2} />}>
          <SavingTips />
        </Loadable>
      </Loadable>
    </BudgetPage>
  );
}
