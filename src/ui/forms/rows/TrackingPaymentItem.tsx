import { View } from 'react-native';
import { getDate, MMMM_YYYY, formatDate } from '@/core/dates';
import type { DatePart, DateValue } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { getStatusPresentation } from '@/core/domain/paymentStatuses';
import type { Theme } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { StyledText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { ArrowIcon, ItemWrapper, TextWrapper } from './ItemWrapper';

type Payment = {
  id?: string;
  /** Counts from 1. */
  month: DatePart;
  year: DatePart;
  /** The day on which the rent is due. */
  paymentDay: DatePart;
  paymentDate: DateValue;
  amount?: DatePart | null;
  status: string;
};

type Props = {
  payment: Payment;
  /** Only paid months can be pressed. */
  onPress: () => unknown;
  setSubtitle: (payment: { theme: Theme; status: string; date: DateValue }) => string | null | undefined;
  theme: Theme;
};

const useStyles = createStyles((theme) => ({
  large: { color: theme.black, fontSize: 18, lineHeight: 21 },
  amount: { marginHorizontal: 10, fontVariant: ['tabular-nums'] },
  subtitle: { marginTop: 4, color: theme.grey, fontSize: 13, lineHeight: 16 },
  pending: { color: theme.primaryText },
  // As wide as the chevron of paid months.
  noArrow: { width: 14 },
}));

/** One month of a tracked rent. */
export const TrackingPaymentItem = ({ payment, onPress, setSubtitle, theme }: Props) => {
  const { month, year, paymentDay, paymentDate, amount, status } = payment;
  const styles = useStyles();
  const isPaid = status === 'PAID';
  const date = status === 'LATE' ? getDate(paymentDay, Number(month) - 1, year) : paymentDate;
  const subtitle = setSubtitle({ theme, status, date });
  const look = getStatusPresentation({ theme, status });
  return (
    <ItemWrapper onPress={onPress} disabled={!isPaid}>
      <TextWrapper>
        <StyledText style={styles.large}>{formatDate(getDate(1, Number(month) - 1, year), MMMM_YYYY)}</StyledText>
        {subtitle ? (
          <StyledText style={[styles.subtitle, status === 'PENDING' && styles.pending]}>{subtitle}</StyledText>
        ) : null}
      </TextWrapper>
      <StyledText style={[styles.large, styles.amount]}>{formatValue(amount ?? 0, true)}</StyledText>
      {look && <FontIcon name={look.icon} size={24} color={look.sectionColor} />}
      {isPaid ? <ArrowIcon /> : <View style={styles.noArrow} />}
    </ItemWrapper>
  );
};
