import { StyleSheet, View } from 'react-native';
import noBudgets from '@/assets/pictures/empty/savings.png';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { Budget, DashboardDate } from '@/state/budgetTracker';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { P, UppercaseTitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Entrance } from '@/ui/lists/Entrance';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { labelOf, progressOf } from '../figures';
import { isSameMonth, thisMonth } from '../months';
import { budgetDetailPath } from '../paths';
import { texts } from '../texts';
import { logCategory } from './logCategory';
import { CategoryIcon, EmptyView } from './pieces';
import { useRowStyles } from './styles';
import { useDashboardDate } from './useDashboardDate';

const styles = StyleSheet.create({ heading: { marginTop: 8 }, budget: { gap: 6, paddingBottom: 16 } });

const ActiveBudget = ({ budget, date }: { budget: Budget; date: DashboardDate }) => {
  const rows = useRowStyles();
  const name = labelOf(budget.category);
  const { spendAmount, totalAmountText, percentProgress, warning } = progressOf(budget);
  return (
    <Touchable
      label={[name, `${spendAmount} ${totalAmountText}`, warning].filter(Boolean).join('. ')}
      href={budgetDetailPath(budget.category, date)}
      onPress={() => logCategory('activeBudgetEvents', budget.category)}
      style={[rows.line, styles.budget]}
    >
      <View style={rows.row}>
        <CategoryIcon category={budget.category} />
        <View style={[rows.fill, rows.ends]}>
          <P style={rows.name}>{name}</P>
          <P bold style={rows.amount}>
            {spendAmount}
          </P>
        </View>
        <ArrowIcon />
      </View>
      <P small align="right">
        {totalAmountText}
      </P>
      <ProgressBar progress={percentProgress} label={name} height={8} isRounded isGrowing />
      {warning ? <Message type="error" iconName="warning" bold text={warning} mt={8} mb={0} /> : null}
    </Touchable>
  );
};

/** The dashboard's budgets segment, once the month's budgets have loaded. */
export const BudgetTabContent = () => {
  const budgets = useAppSelector((state) => state.budgetTracker.budgetList);
  const date = useDashboardDate();
  if (!budgets.length) return <EmptyView picture={noBudgets} text={CTA.notSetAnyBudgetThisMonth} />;
  return (
    <>
      <Entrance style={styles.heading}>
        <Heading level={3} as={UppercaseTitle}>
          {isSameMonth(date, thisMonth()) ? texts.yourActiveBudgets : texts.yourPastBudgets}
        </Heading>
      </Entrance>
      {budgets.map((budget, index) => (
        <Entrance key={budget.id} after={100} order={index}>
          <ActiveBudget budget={budget} date={date} />
        </Entrance>
      ))}
    </>
  );
};
