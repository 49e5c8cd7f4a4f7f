import { View } from 'react-native';
import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { constants } from '@/core/theme';
import type { RentTransaction } from '@/state/types/rentRecords';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, P } from '@/ui/Text';
import { Choice } from '@/ui/forms/Choice';
import { RadioCircle } from '@/ui/forms/RadioCircle';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  transaction: RentTransaction;
  /** A radio picks one payment; a checkbox keeps or drops a match. */
  kind: 'checkbox' | 'radio';
  isChosen: boolean;
  onPress: () => void;
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
  },
  dropped: {
    marginHorizontal: -constants.safeArea,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.cream,
  },
  lines: { flex: 1, gap: 2 },
  dark: { color: theme.black },
  struck: { color: theme.textColor, textDecorationLine: 'line-through' },
  amount: { fontVariant: ['tabular-nums'] },
  turned: { transform: [{ rotate: '45deg' }] },
}));

export const TransactionItem = ({ transaction: { id, name, amount, timestamp }, kind, isChosen, onPress }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const date = formatDate(timestamp.slice(0, 10), DD_MMM_YYYY).toUpperCase();
  const paid = `-${formatValue(amount / 100)}`;
  const isDropped = kind === 'checkbox' && !isChosen;
  const textStyle = isDropped ? styles.struck : styles.dark;
  return (
    <Choice
      {...{ kind, isChosen, onPress }}
      group="payments"
      label={`${date}, ${name}, ${paid}`}
      testID={`payment-${id}`}
      style={[styles.row, isDropped && styles.dropped]}
    >
      <View style={styles.lines}>
        <Caption>{date}</Caption>
        <P small style={textStyle}>
          {name}
        </P>
      </View>
      <P bold style={[textStyle, styles.amount]}>
        {paid}
      </P>
      {kind === 'radio' ? (
        <RadioCircle isChosen={isChosen} />
      ) : (
        <FontIcon
          name="rt-cancel"
          size={22}
          color={isDropped ? theme.primary : theme.textColor}
          style={isDropped && styles.turned}
        />
      )}
    </Choice>
  );
};
