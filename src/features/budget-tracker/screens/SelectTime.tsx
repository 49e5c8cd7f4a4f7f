/*
 * Lists the months of the transaction history, grouped by year with income and spending totals,
 * and makes the tapped one the dashboard's month. The history is loaded for the selected accounts
 * and read from the store, then turned into periods and those into years. Choosing a month writes
 * it to the store and goes back, so the result reaches the dashboard through the store and not
 * through navigation.
 */
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { formatValue } from '@/core/formatters';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateDashboardDate } from '@/state/budgetTracker';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Entrance } from '@/ui/lists/Entrance';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { requestTransactionHistory } from '../actions';
import { incomeText, spentText } from '../figures';
import { monthAndYear, monthName, periodsOf, thisMonth, yearsOf } from '../months';
import type { Period } from '../months';
import { BudgetPage } from '../parts/BudgetPage';
import { useRowStyles } from '../parts/styles';
import { NoTransactions } from '../parts/TransactionList';
import { back } from '../paths';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  year: {
    minHeight: 48,
    marginHorizontal: -8,
    paddingLeft: 8,
    paddingRight: 36,
    borderRadius: 8,
    alignContent: 'center',
    backgroundColor: theme.cream,
  },
  totals: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, justifyContent: 'flex-end', columnGap: 6 },
  stacked: { flexDirection: 'column' },
  total: { minWidth: 80, fontVariant: ['tabular-nums'] },
  income: { color: theme.successText },
}));

/**
 * The income and spending pair, used by both the year headings and the month rows so that their
 * columns line up. The minimum width of 80 and the tabular figures keep amounts of different
 * length aligned.
 */
const Totals = ({ income, spent }: Pick<Period, 'income' | 'spent'>) => {
  const styles = useStyles();
  const { isNarrow } = useWindowFit();
  // The stacked style comes later in the array, so on a narrow window its column direction
  // overrides the row and the amounts sit one above the other.
  return (
    <View style={[styles.totals, isNarrow && styles.stacked]}>
      <P small align="right" style={[styles.total, styles.income]}>
        {incomeText(income)}
      </P>
      <P small align="right" black style={styles.total}>
        {spentText(spent)}
      </P>
    </View>
  );
};

/**
 * One month as a single touch target. Its label names the month with its year and says which
 * amount is income and which is outgoings, a difference that the visible row shows without those
 * words.
 */
const MonthRow = ({ period }: { period: Period }) => {
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const choose = () => {
    // Stores the date before going back, so the screen underneath already has the new month when
    // it reappears.
    dispatch(updateDashboardDate(period));
    dispatch(back());
  };
  return (
    <Touchable
      label={`${monthAndYear(period)}, ${texts.income} ${formatValue(period.income)}, ${texts.outgoings} ${formatValue(period.spent)}`}
      onPress={choose}
      style={[rows.row, rows.line]}
    >
      <View style={[rows.fill, rows.ends, { columnGap: 0 }]}>
        <P style={rows.name}>{monthName(period)}</P>
        <Totals income={period.income} spent={period.spent} />
      </View>
      <ArrowIcon />
    </Touchable>
  );
};

/** Picks the month that the dashboard shows. */
export default function SelectTime() {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  // The accounts are passed to the request as an argument, so the totals cover the same selection
  // of accounts that the dashboard uses.
  const accounts = useAppSelector((state) => state.budgetTracker.selectedAccounts);
  const load = useLoad(requestTransactionHistory, accounts);
  // Derived again on each render from the stored history and the current month, so there is no
  // second copy of the periods to keep in step.
  const periods = periodsOf(
    useAppSelector((state) => state.budgetTracker.transactionHistory),
    thisMonth(),
  );
  // Counts entrance positions from the end of the list: with five periods, index 4 gets 1 and
  // index 0 gets 5. A year heading takes the position of its first month minus one, so it appears
  // just before that row. The lookup compares by identity, so yearsOf has to hand on the same
  // period objects; a copy would give -1 and a position past the end.
  const orderOf = (period: Period) => periods.length - periods.indexOf(period);
  // An empty history shows NoTransactions, and the loop over the years then adds nothing. Each
  // year must hold at least one period, because its heading reads the first one. The month is
  // enough as a key, since it only has to be unique within its year.
  return (
    <BudgetPage header={<ModalHeader noBorder onClosePress={() => dispatch(back())} />}>
      <Heading level={1} bold>
        {texts.selectTimePeriod}
      </Heading>
      <Loadable {...load} waiting={<Skeleton shape="text" count={6} />}>
        {!periods.length && <NoTransactions />}
        {yearsOf(periods).map((year) => (
          <View key={year.year}>
            <Entrance order={orderOf(year.periods[0]) - 1} style={[rows.ends, styles.year]}>
              <Heading level={2} as={P} bold style={rows.name}>
                {`${year.year}`}
              </Heading>
              <Totals income={year.income} spent={year.spent} />
            </Entrance>
            {year.periods.map((period) => (
              <Entrance key={period.month} order={orderOf(period)}>
                <MonthRow period={period} />
              </Entrance>
            ))}
          </View>
        ))}
      </Loadable>
    </BudgetPage>
  );
}
