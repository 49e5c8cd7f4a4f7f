import { View } from 'react-native';
import { formatDateStringMonth } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { CTA } from '@/core/texts/CTA';
import type { MissedPaymentTransaction } from '@/state/missingRentPayment';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, P, PrimaryText } from '@/ui/Text';
import { Choice } from '@/ui/forms/Choice';
import { RadioCircle } from '@/ui/forms/RadioCircle';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { list as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  list: { borderBottomWidth: 1, borderColor: theme.divider },
  title: { marginBottom: 12, color: theme.black },
  empty: { paddingVertical: 40 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 74,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: theme.divider,
  },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  name: { gap: 4 },
  dark: { color: theme.black, fontVariant: ['tabular-nums'] },
}));

type RowProps = {
  transaction: MissedPaymentTransaction;
  isChosen: boolean;
  isSplit: boolean;
  onPress: (id: string) => void;
};

/** A component, so that a choice renders only the rows that it changes. */
const Row = ({ transaction, isChosen, isSplit, onPress }: RowProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const column = useTextColumn();
  const { id, name, amount, timestamp } = transaction;
  const [date, pounds] = [formatDateStringMonth(timestamp), formatValue(amount / 100)];
  const row = { label: `${date}, ${name}, ${pounds}`, onPress: () => onPress(id), style: styles.row };
  const words = (
    <View style={styles.words}>
      <View style={[styles.name, column(120)]}>
        <Caption>{date}</Caption>
        <P style={styles.dark}>{name}</P>
      </View>
      <PrimaryText style={styles.dark}>{pounds}</PrimaryText>
    </View>
  );
  // A single row is a button, since the chosen one can be tapped again.
  return isSplit ? (
    <Choice {...row} kind="checkbox" isChosen={isChosen} testID={id}>
      {words}
      <FontIcon
        name={isChosen ? 'checkbox-fill' : 'checkbox-default'}
        size={24}
        color={isChosen ? theme.primary : theme.grey}
      />
    </Choice>
  ) : (
    <Touchable {...row}>
      {words}
      <RadioCircle isChosen={isChosen} />
    </Touchable>
  );
};

type Props = Pick<RowProps, 'isSplit' | 'onPress'> & {
  transactions: readonly MissedPaymentTransaction[];
  chosenIds: readonly string[];
};

/** The month's transactions: several can be ticked if the rent was split, otherwise a tap picks one. */
export const Transactions = ({ transactions, chosenIds, isSplit, onPress }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {transactions.length === 0 && (
        <P align="center" style={styles.empty}>
          {texts.noTransactions}
        </P>
      )}
      {transactions.length > 0 && !isSplit && (
        <P bold style={styles.title}>
          {CTA.chooseOne}
        </P>
      )}
      {transactions.map((transaction) => (
        <Row
          key={transaction.id}
          transaction={transaction}
          isChosen={chosenIds.includes(transaction.id)}
          isSplit={isSplit}
          onPress={onPress}
        />
      ))}
    </View>
  );
};
