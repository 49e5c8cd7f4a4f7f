/*
 * Shows what a deposit-free quote costs, once as a chart against the average deposit and once as a
 * list of costs. Both take the same `Quote` and draw their main sums through `Amount`, while the
 * smaller rows go through `AmountRow`. The saving isn't a field of the quote: `savingOf` works it
 * out on each render.
 */
import { View } from 'react-native';
import { formatPayment, formatPaymentLegacy, formatValue } from '@/core/formatters';
import { faces } from '@/ui/fonts';
import { Caption, P, PrimaryText, StyledText, Subtitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { savingOf } from '../quote';
import type { Quote } from '../quote';
import { quotaDetails as texts } from '../quoteTexts';
import { AmountRow } from './layout';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bracket: {
    flex: 1,
    minWidth: 12,
    height: 14,
    marginTop: 14,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.primaryGrey,
  },
  left: { borderLeftWidth: 1 },
  right: { borderRightWidth: 1 },
  block: { gap: 6 },
  rest: { flex: 1 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: theme.primaryVeryLight,
  },
  payBox: { backgroundColor: theme.primaryDark },
  amount: { color: theme.primaryDark, fontSize: 24 },
  white: { color: theme.white },
  pence: { fontSize: 18 },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
}));

/** An amount with smaller pence. A negative one keeps its sign. */
const Amount = ({ amount, isLight }: { amount?: number; isLight?: boolean }) => {
  const styles = useStyles();
  // The split takes the point out and the markup below puts it back, so the formatted text must
  // contain one. For example, "£180.50" becomes "£180" and "50", and only the "50" gets the
  // smaller font.
  const [pounds, pence] = formatPayment({ amount }).split('.');
  return (
    <Subtitle bold style={[styles.amount, isLight && styles.white]}>
      {pounds}.<StyledText style={[faces.bold, styles.pence]}>{pence}</StyledText>
    </Subtitle>
  );
};

/** Not drawn to scale. */
export const AverageDepositChart = ({ quote }: { quote: Quote }) => {
  // The two halves of the dashed bracket draw only their top and outer edges, so with the title
  // between them they span both boxes. The box to pay is as wide as its content needs and the
  // saving takes the rest, whatever the sums are. For a deposit of 1200 and a price of 180.5, the
  // saving shown is 1019.5.
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <View style={[styles.bracket, styles.left]} />
        <P small bold align="center">{`${texts.chartMainTitle} ${formatPaymentLegacy(quote.cashDepositAmount)}`}</P>
        <View style={[styles.bracket, styles.right]} />
      </View>
      <View style={styles.row}>
        <View style={styles.block}>
          <View style={[styles.box, styles.payBox]}>
            <Amount amount={quote.amount} isLight />
          </View>
          <Caption align="center">{texts.youPay}</Caption>
        </View>
        <View style={[styles.block, styles.rest]}>
          <View style={styles.box}>
            <Amount amount={savingOf(quote)} />
          </View>
          <Caption align="center">{texts.yourSavings}</Caption>
        </View>
      </View>
    </View>
  );
};

/**
 * The total is the quote's own `amount`, not a sum of the three rows above it, so a new kind of
 * cost needs a row here or the list no longer explains the total.
 */
export const CostRows = ({ quote }: { quote: Quote }) => (
  <>
    <AmountRow label={texts.total.premiumValue} amount={formatValue(quote.insuranceAmount)} />
    <AmountRow label={texts.total.tax} amount={formatValue(quote.taxesAmount)} />
    <AmountRow label={texts.total.dovrelFee} amount={formatValue(quote.adminFees)} />
    <View style={useStyles().total}>
      <PrimaryText dark>{texts.total.cost}</PrimaryText>
      <Amount amount={quote.amount} />
    </View>
  </>
);
