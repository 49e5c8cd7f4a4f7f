import { View } from 'react-native';
import noTransactions from '@/assets/pictures/empty/payments.png';
import { useLoad } from '@/core/api/useLoad';
import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import { pounds } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import type { BudgetTransaction, DashboardDate } from '@/state/budgetTracker';
import { Caption, P, UppercaseTitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Entrance } from '@/ui/lists/Entrance';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { useTextColumn } from '@/ui/useTextColumn';
import { requestTransactionByCategory } from '../actions';
import { BUDGET_CATEGORIES_MAP, isBudgetable } from '../constants';
import { transactionPath } from '../paths';
import { texts } from '../texts';
import { EmptyView } from './pieces';
import { useRowStyles } from './styles';

/** Rows further down are out of sight while the list enters. */
const ANIMATED_ROWS = 10;

const TransactionRow = ({ category, transaction }: { category: string; transaction: BudgetTransaction }) => {
  const rows = useRowStyles();
  const column = useTextColumn();
  const name = transaction.name || texts.unnamed;
  const date = formatDate(transaction.date, DD_MMM_YYYY);
  const amount = pounds(transaction.amount);
  const content = (
    <View style={[rows.fill, rows.ends]}>
      <View style={column(120)}>
        <Caption>{date}</Caption>
        <P style={rows.name}>{name}</P>
      </View>
      <P bold style={rows.amount}>
        {amount}
      </P>
    </View>
  );
  if (category === BUDGET_CATEGORIES_MAP.INCOME)
    return (
      <View accessible style={[rows.row, rows.line]}>
        {content}
      </View>
    );
  return (
    <Touchable
      label={`${name}, ${date}, ${amount}`}
      href={transactionPath(category, transaction)}
      style={[rows.row, rows.line]}
    >
      {content}
      <ArrowIcon />
    </Touchable>
  );
};

export const NoTransactions = () => <EmptyView picture={noTransactions} text={texts.noTransactions} />;

type Props = {
  category: string;
  month: DashboardDate;
  /** How many rows to render. */
  limit: number;
  isAnimated: boolean;
};

export const TransactionList = ({ category, month, limit, isAnimated }: Props) => {
  const rows = useRowStyles();
  const accounts = useAppSelector((state) => state.budgetTracker.selectedAccounts);
  const transactions = useAppSelector((state) => state.budgetTracker.transactionsOfCategory);
  const total = useAppSelector((state) => state.budgetTracker.totalSpentOfCategory);
  const load = useLoad(requestTransactionByCategory, month, category, accounts);
  return (
    <Loadable {...load} waiting={<Skeleton shape="text" count={4} />}>
      {transactions.length ? (
        <View>
          {!isBudgetable(category) && (
            <View style={[rows.ends, rows.line]}>
              <UppercaseTitle bold style={rows.amount}>{`${texts.totalSpent} ${pounds(total)}`}</UppercaseTitle>
              <UppercaseTitle>{texts.transactionCount(transactions.length)}</UppercaseTitle>
            </View>
          )}
          {transactions.slice(0, limit).map((transaction, index) =>
            isAnimated && index < ANIMATED_ROWS ? (
              <Entrance key={transaction.id} order={index}>
                <TransactionRow category={category} transaction={transaction} />
              </Entrance>
            ) : (
              <TransactionRow key={transaction.id} category={category} transaction={transaction} />
            ),
          )}
        </View>
      ) : (
        <NoTransactions />
      )}
    </Loadable>
  );
};
