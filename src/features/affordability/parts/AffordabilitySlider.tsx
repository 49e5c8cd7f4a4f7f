/*
 * Shows the rent as a position on a bar that stands for the whole monthly income, and lets the
 * renter drag it. The parent owns the rent: a drag goes out through the callbacks and comes back
 * as a new prop. The shares worked out from rent, income and bills place the value box, the blue
 * real spend bar and its label. Those floating boxes also need their own widths, so the first
 * render measures them unseen and later ones put them in place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LayoutChangeEvent, ViewProps } from 'react-native';
import { formatPaymentLegacy } from '@/core/formatters';
import { Caption, P, Subtitle } from '@/ui/Text';
import { RangeSlider } from '@/ui/forms/RangeSlider';
import { createStyles } from '@/ui/theme';
import { figuresOf, realSpendLeft, realSpendWidth, valueBoxLeft } from '../rules';
import { calculator as texts } from '../texts';

type Props = {
  rent: number;
  /**
   * Monthly, like the rent, and the full width of the bar.
   */
  income: number;
  /** Their monthly total; undefined until the renter has saved any. */
  bills?: number;
  onChange: (rent: number) => void;
  /**
   * Separate from onChange so that a parent can follow each move but save just the final value.
   */
  onRelease: (rent: number) => void;
};

/** The slider's own track starts half a thumb from its edge. */
const INSET = 12;

/**
 * The realSpend style is laid over line, so its own width replaces the 100% and flex-end puts the
 * tick at the bar's right end. The slider's negative margin cancels the track's margin, which
 * lines the thumb's centre up with the ends of the line.
 */
const useStyles = createStyles((theme) => ({
  value: { alignSelf: 'flex-start', alignItems: 'center' },
  amount: { color: theme.black, fontVariant: ['tabular-nums'] },
  track: { justifyContent: 'center', marginHorizontal: INSET },
  line: { position: 'absolute', width: '100%', height: 4, borderRadius: 2, backgroundColor: theme.primaryGrey },
  realSpend: { alignItems: 'flex-end', justifyContent: 'center', backgroundColor: theme.rentBlue },
  tick: { width: 3, height: 18, backgroundColor: theme.rentBlue },
  slider: { marginHorizontal: -INSET },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  floating: { position: 'absolute', alignItems: 'center' },
  atEnd: { alignItems: 'flex-end' },
}));

/**
 * The const assertion keeps the type as a number followed by %, which React Native styles accept
 * for left and width; a plain string would not type-check.
 */
const percent = (share: number) => `${share}%` as const;

/**
 * The rest props carry the caller's onLayout and style to the outer View, so the measured width is
 * that of the whole label. Being accessible, it is read out as one element, name and amount
 * together.
 */
const Label = ({ name, amount, ...view }: ViewProps & { name: string; amount: number }) => (
  <View {...view} accessible>
    <Caption>{name}</Caption>
    <P style={useStyles().amount}>{formatPaymentLegacy(amount)}</P>
  </View>
);

type Box = 'row' | 'value' | 'rent' | 'realSpend' | 'income';

/** The rent on a bar of the whole income, followed by the bills. */
export const AffordabilitySlider = ({ rent, income, bills, onChange, onRelease }: Props) => {
  const styles = useStyles();
  // Partial, because the layout events come in one by one; a box without an entry counts as 0
  // wide.
  const [widths, setWidths] = useState<Partial<Record<Box, number>>>({});
  // Several boxes can report before the next render, so the updater adds to the newest widths.
  // Spreading the rendered widths instead would lose the other reports.
  const measure =
    (box: Box) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setWidths((others) => ({ ...others, [box]: layout.width }));
  // A box 60 wide in a row of 300 gives 20. Without a measured row the result is 0, which avoids a
  // division by zero.
  const shareOf = (box: Box) => (widths.row ? (100 * (widths[box] ?? 0)) / widths.row : 0);

  // Missing bills count as 0 in the sums, but the JSX still tests for undefined: a total of 0
  // shows the real spend marker, no total hides it.
  const { share, billsShare } = figuresOf(rent, income, bills ?? 0);
  const labels = { rent: shareOf('rent'), realSpend: shareOf('realSpend'), income: shareOf('income') };
  // Rounded for the text alone; the positions use the exact share, so the box doesn't jump from
  // one whole percent to the next.
  const shownShare = percent(Math.round(share));
  // Until they are measured, the floating boxes have no place.
  const opacity = widths.row ? 1 : 0;

  // The slider is narrowed by the bills' share and its max is lowered by the bills, so a pound is
  // as wide on it as on the full bar. With an income of 2000, bills of 500 and a billsShare of 25,
  // it covers 75% of the width for 1500 pounds. Its track is transparent to let the lines beneath
  // show. The value box is hidden from screen readers because the slider's valueText already tells
  // the same amount and percentage.
  return (
    <View onLayout={measure('row')}>
      <View
        aria-hidden
        onLayout={measure('value')}
        style={[styles.value, { opacity, left: percent(valueBoxLeft(share, shareOf('value'))) }]}
      >
        <Subtitle bold style={styles.amount}>
          {formatPaymentLegacy(rent)}
        </Subtitle>
        <Caption>{shownShare}</Caption>
      </View>
      <View style={styles.track}>
        <View style={styles.line} />
        {bills !== undefined && (
          <View style={[styles.line, styles.realSpend, { width: percent(realSpendWidth(share, billsShare)) }]}>
            <View style={styles.tick} />
          </View>
        )}
        <View style={{ width: percent(Math.max(100 - billsShare, 0)) }}>
          <RangeSlider
            label={texts.monthlyRent}
            valueText={texts.rentInWords(formatPaymentLegacy(rent), shownShare)}
            value={rent}
            max={income - (bills ?? 0)}
            step={50}
            trackColor="transparent"
            onChange={onChange}
            onRelease={onRelease}
            style={styles.slider}
          />
        </View>
      </View>
      <View style={styles.labels}>
        <Label name={texts.monthlyRent} amount={rent} onLayout={measure('rent')} />
        {bills !== undefined && (
          <Label
            name={texts.realSpend}
            amount={rent + bills}
            onLayout={measure('realSpend')}
            style={[styles.floating, { opacity, left: percent(realSpendLeft(share, billsShare, labels)) }]}
          />
        )}
        <Label name={texts.income} amount={income} onLayout={measure('income')} style={styles.atEnd} />
      </View>
    </View>
  );
};
