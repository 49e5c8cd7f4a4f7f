/*
 * Presents one payment as a row, either plain or pressable. The date and amount are each formatted
 * by one helper, which both the visible row and the accessible description use, so that what is
 * read out matches what is shown. The pressable version adds only the touchable and its label
 * around the plain row.
 */
import { View } from 'react-native';
import { D_MMM_YYYY, formatDate } from '@/core/dates';
import { formatPayment } from '@/core/formatters';
import { P, StyledText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';

export type Payment = {
  /** A timestamp from the back end. */
  paymentDate: string;
  reference: string;
  /** In pence. */
  amount: number;
  currency: string;
};

/**
 * Kept apart from `Payment` so that the row can split them off and treat the remaining props as
 * the payment.
 */
export type PaymentTestIDs = { titleTestID?: string; subtitleTestID?: string; amountTestID?: string };

/**
 * The row wraps, so an amount that doesn't fit beside the text moves below it instead of
 * shrinking.
 */
const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    rowGap: 4,
    minHeight: 76,
    paddingVertical: 12,
  },
  textBlock: { gap: 4 },
  date: { color: theme.textColor, fontSize: 12, lineHeight: 14 },
  amount: { flexShrink: 0, color: theme.blackLight, fontSize: 20, fontVariant: ['tabular-nums'] },
}));

const dateOf = ({ paymentDate }: Payment) => formatDate(paymentDate, D_MMM_YYYY).toUpperCase();
/**
 * `isCents` tells the formatter that the amount is in the minor unit: 1250 stands for 12.50.
 */
const amountOf = ({ amount, currency }: Payment) => formatPayment({ amount, currency, isCents: true });

/** A payment's accessible description. */
export const describePayment = (payment: Payment) => [dateOf(payment), payment.reference, amountOf(payment)].join(', ');

/** A bank payment: date, description and amount. */
export const PaymentRow = ({ titleTestID, subtitleTestID, amountTestID, ...payment }: Payment & PaymentTestIDs) => {
  const styles = useStyles();
  const column = useTextColumn();
  return (
    <View style={styles.row}>
      <View style={[styles.textBlock, column(120)]}>
        <StyledText testID={titleTestID} style={styles.date}>
          {dateOf(payment)}
        </StyledText>
        <P testID={subtitleTestID} black>
          {payment.reference}
        </P>
      </View>
      <StyledText testID={amountTestID} style={styles.amount}>
        {amountOf(payment)}
      </StyledText>
    </View>
  );
};

/**
 * `onPress` and `testID` belong to the touchable. The rest, including the three inner test IDs,
 * goes on to the row.
 */
type Props = Payment & PaymentTestIDs & { onPress?: () => unknown; testID?: string };

/** The same as a pressable row. */
export const PaymentRadioLabel = ({ onPress, testID, ...payment }: Props) => (
  <Touchable label={describePayment(payment)} onPress={onPress} testID={testID}>
    <PaymentRow {...payment} />
  </Touchable>
);
