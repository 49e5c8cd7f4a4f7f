/*
 * Lets the renter set the amount of one kind of bill with a slider, under its name, amount and
 * animated icon. It keeps no state: the amount comes in as a prop, and each slide is logged and
 * then handed to the parent, whose new value redraws the row.
 */
import { View } from 'react-native';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { formatPaymentLegacy } from '@/core/formatters';
import { LottieView } from '@/ui/LottieView';
import { P, PrimaryText } from '@/ui/Text';
import { RangeSlider } from '@/ui/forms/RangeSlider';
import { createStyles, useTheme } from '@/ui/theme';
import { NO_AMOUNT } from '../rules';
import type { BillKind } from '../rules';
import { bills as texts } from '../texts';
import { billKinds } from './billKinds';

type Props = { kind: BillKind; billValue: number; onSlide: (kind: BillKind, amount: number) => void };

/**
 * Half of it, 150, is also where the thumb rests before an amount is chosen; it lies on one of the
 * steps of 10.
 */
const MAX = 300;

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  activeName: { color: theme.primaryText },
  activeAmount: { color: theme.black, fontVariant: ['tabular-nums'] },
}));

export const BillSlider = ({ kind, billValue, onSlide }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const { name, down, up, animation } = billKinds[kind];
  // An amount of 0 counts as inactive too: the prompt replaces the figure, the icon resets and the
  // slider turns grey.
  const isActive = billValue > 0;
  const amount = isActive ? formatPaymentLegacy(billValue) : texts.chooseValue;

  const slide = (value: number) => {
    // Compared with the amount before the slide, so going from 100 to 90 logs down. An unchanged
    // value logs nothing but is still passed on.
    if (value !== billValue) logs.billsSlide(value < billValue ? down : up);
    onSlide(kind, value);
  };

  return (
    <View>
      <P small style={isActive && styles.activeName}>
        {name}
      </P>
      <View style={styles.row}>
        <PrimaryText style={isActive && styles.activeAmount}>{amount}</PrimaryText>
        <LottieView source={animation} animationStatus={isActive ? 'play' : 'reset'} />
      </View>
      <RangeSlider
        label={name}
        valueText={amount}
        value={billValue === NO_AMOUNT ? MAX / 2 : billValue}
        max={MAX}
        step={10}
        color={isActive ? theme.primary : theme.primaryGrey}
        trackColor={theme.primaryGrey}
        onChange={slide}
      />
    </View>
  );
};
