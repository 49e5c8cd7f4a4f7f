/*
 * Draws one month's rent as a row, in two layers. The outer component decides from the status
 * which date the subtitle is about and whether the row reacts to a press; the inner one draws the
 * result and can be used without it. The status also picks the icon and, through a separate table,
 * the colour of the subtitle, so a new status may need a change in several places.
 */
import { View } from 'react-native';
import { getDate, MMMM_YYYY, formatDate } from '@/core/dates';
import type { DatePart, DateValue } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { getStatusPresentation } from '@/core/domain/paymentStatuses';
import type { Theme } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { StyledText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { ArrowIcon, ItemWrapper, TextWrapper } from './ItemWrapper';

type Payment = {
  id?: string;
  /** Counts from 1. */
  month: DatePart;
  year: DatePart;
  /** The day on which the rent is due. */
  paymentDay: DatePart;
  /**
   * The date handed to `setSubtitle`, except for a late payment, which uses the due date instead.
   */
  paymentDate: DateValue;
  /**
   * A missing or null amount is shown as zero.
   */
  amount?: DatePart | null;
  status: string;
};

type Props = {
  payment: Payment;
  /** Only paid months can be pressed. */
  onPress: () => unknown;
  /**
   * Called during rendering, so it must only compute a text and not set state. An empty result
   * leaves the subtitle out.
   */
  setSubtitle: (payment: { theme: Theme; status: string; date: DateValue }) => string | null | undefined;
  /**
   * Only passed on to `setSubtitle`. The row itself reads the theme from its hook.
   */
  theme: Theme;
};

/**
 * `tabular-nums` gives all digits the same width, so the amounts of successive months line up.
 */
const useStyles = createStyles((theme) => ({
  large: { color: theme.black, fontSize: 18, lineHeight: 21 },
  amount: { marginHorizontal: 10, fontVariant: ['tabular-nums'] },
  subtitle: { marginTop: 4, color: theme.grey, fontSize: 13, lineHeight: 16 },
  open: { color: theme.primaryText },
  missed: { color: theme.errorText },
  // As wide as the chevron of a row that can be pressed.
  noArrow: { width: 16 },
}));

/**
 * The values are names of styles above, so rename them together. A status that isn't listed, such
 * as "PAID", keeps the grey of `subtitle`.
 */
const tones: Record<string, 'missed' | 'open' | undefined> = {
  PENDING: 'open',
  SEARCHING: 'open',
  READY_TO_TRACK: 'open',
  MISSED: 'missed',
};

type RowProps = Pick<Payment, 'amount' | 'month' | 'status' | 'year'> & {
  subtitle?: string | null;
  onPress?: () => unknown;
};

/** One month of a tracked rent, with its amount in pounds and its status. */
export const MonthRow = ({ month, year, amount, status, subtitle, onPress }: RowProps) => {
  const styles = useStyles();
  const look = getStatusPresentation({ theme: useTheme(), status });
  const tone = tones[status];
  // Months count from 1 in the data and from 0 in `getDate`: month 1 of 2021 becomes 0 and reads
  // "January 2021". Day 1 exists in every month, so the date can't roll over into the next one.
  return (
    <ItemWrapper onPress={onPress}>
      <TextWrapper>
        <StyledText style={styles.large}>{formatDate(getDate(1, Number(month) - 1, year), MMMM_YYYY)}</StyledText>
        {subtitle ? <StyledText style={[styles.subtitle, tone && styles[tone]]}>{subtitle}</StyledText> : null}
      </TextWrapper>
      <StyledText style={[styles.large, styles.amount]}>{formatValue(amount ?? 0, true)}</StyledText>
      {look && <FontIcon name={look.icon} size={24} color={look.sectionColor} />}
      {onPress ? <ArrowIcon /> : <View style={styles.noArrow} />}
    </ItemWrapper>
  );
};

/** The legacy tracker's month. */
export const TrackingPaymentItem = ({ payment, onPress, setSubtitle, theme }: Props) => {
  const { month, year, paymentDay, paymentDate, status } = payment;
  // For day 28, month 2 of 2021, a late payment gives 28 February, even if `paymentDate` is 5
  // March.
  const date = status === 'LATE' ? getDate(paymentDay, Number(month) - 1, year) : paymentDate;
  // The spread comes first, so the subtitle and the handler set here can't be replaced by fields
  // of the payment.
  return (
    <MonthRow
      {...payment}
      subtitle={setSubtitle({ theme, status, date })}
      onPress={status === 'PAID' ? onPress : undefined}
    />
  );
};
