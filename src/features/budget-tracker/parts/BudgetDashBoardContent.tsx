import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { deepEqual } from '@/core/deepEqual';
import { formatValue } from '@/core/formatters';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import { updateSelectedAccounts } from '@/state/budgetTracker';
import { Heading } from '@/ui/Heading';
import { BicycletteBold, P, UppercaseTitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Entrance } from '@/ui/lists/Entrance';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { requestAllAccounts, requestImportStatus, updateReCategorisationStatus } from '../actions';
import type { OfferAnswer } from '../api';
import { BUDGET_CATEGORIES_MAP, BUDGET_CATEGORIES_OUT_BOUND, RE_CATEGORISATION_STATUS } from '../constants';
import { cashFlowOf, incomeText, labelOf, spentText } from '../figures';
import { categoryPath } from '../paths';
import { texts } from '../texts';
import { AccountFilter } from './AccountFilter';
import { Donut } from './Donut';
import { logCategory } from './logCategory';
import { CategoryIcon } from './pieces';
import { useRowStyles } from './styles';

const INBOUND_DELAY_MS = 450;

const useStyles = createStyles((theme) => ({
  totals: { gap: 4, alignItems: 'flex-start' },
  total: { color: theme.black, fontSize: 22, lineHeight: 28 },
  section: { marginTop: 24, marginBottom: 4 },
}));

const CategoryRow = ({ category, amount }: { category: string; amount: number }) => {
  const rows = useRowStyles();
  return (
    <Touchable
      label={`${labelOf(category)}, ${formatValue(amount)}`}
      href={categoryPath(category)}
      onPress={() => logCategory('insightsEvents', category)}
      style={[rows.row, rows.line]}
    >
      <CategoryIcon category={category} />
      <View style={[rows.fill, rows.ends]}>
        <P style={rows.name}>{labelOf(category)}</P>
        <P bold style={rows.amount}>
          {formatValue(amount)}
        </P>
      </View>
      <ArrowIcon />
    </Touchable>
  );
};

const ReCategorisationOffer = () => {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector((state) => state.budgetTracker.reCategorisationStatus);
  const recategorisationId = useAppSelector((state) => state.budgetTracker.reCategorisationId);
  const answer = (status: OfferAnswer['status']) =>
    dispatch(updateReCategorisationStatus({ recategorisationId, status }));
  return (
    <ConfirmationDialog
      isVisible={isOffered}
      isQueued
      title={texts.offerTitle}
      text={texts.offerText}
      withDivider
      buttons={[
        { text: CTA.yes, onPress: () => answer(RE_CATEGORISATION_STATUS.YES) },
        { text: CTA.no, type: 'tertiary', onPress: () => answer(RE_CATEGORISATION_STATUS.NO) },
      ]}
    />
  );
};

/** The dashboard's insights segment. `load` is that of the month's figures. */
export const BudgetDashBoardContent = ({ load }: { load: ReturnType<typeof useLoad> }) => {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const { isNarrow, hasLargeText } = useWindowFit();
  const tracker = useAppSelector((state) => state.budgetTracker);
  useOnMount(() => void dispatch(requestImportStatus()).catch(reportUnexpected));
  const accounts = useLoad(requestAllAccounts);
  // Filtered figures can't be shown without the names of their accounts.
  const needed = tracker.selectedAccounts.length ? joinLoads(load, accounts) : load;

  const { spentOn, totalIncomeValue, totalSpentValue, outer, inner } = cashFlowOf(tracker);
  const shares = BUDGET_CATEGORIES_OUT_BOUND.filter((category) => spentOn(category) > 0).map(
    (category) => `${labelOf(category)} ${Math.round((spentOn(category) * 100) / totalSpentValue)}%`,
  );
  const filter = (allSelectedAccounts: string[]) => {
    if (deepEqual(allSelectedAccounts, tracker.selectedAccounts)) void load.onRetry();
    else dispatch(updateSelectedAccounts({ allSelectedAccounts }));
  };

  return (
    <Loadable {...needed} waiting={<Skeleton count={6} />}>
      <Entrance style={rows.row}>
        <View style={[rows.fill, styles.totals]}>
          <View style={[rows.row, { maxWidth: '100%' }]}>
            <AccountFilter load={accounts} onConfirm={filter} />
          </View>
          <View accessible testID="total-income">
            <P small>{texts.income}</P>
            <BicycletteBold style={styles.total}>{incomeText(totalIncomeValue)}</BicycletteBold>
          </View>
          <View accessible testID="total-spent">
            <P small>{texts.outgoings}</P>
            <BicycletteBold style={styles.total}>{spentText(totalSpentValue)}</BicycletteBold>
          </View>
        </View>
        <Donut outer={outer} inner={inner} radius={isNarrow || hasLargeText ? 58 : 72} label={texts.donut(shares)} />
      </Entrance>
      <Entrance order={1} style={styles.section}>
        <Heading level={3} as={UppercaseTitle}>
          {texts.outgoings}
        </Heading>
      </Entrance>
      {BUDGET_CATEGORIES_OUT_BOUND.map((category, index) => (
        <Entrance key={category} order={index + 2}>
          <CategoryRow category={category} amount={spentOn(category)} />
        </Entrance>
      ))}
      <Entrance after={INBOUND_DELAY_MS} style={styles.section}>
        <Heading level={3} as={UppercaseTitle}>
          {texts.inbound}
        </Heading>
      </Entrance>
      <Entrance after={INBOUND_DELAY_MS} order={1}>
        <CategoryRow category={BUDGET_CATEGORIES_MAP.INCOME} amount={totalIncomeValue} />
      </Entrance>
      <ReCategorisationOffer />
    </Loadable>
  );
};
