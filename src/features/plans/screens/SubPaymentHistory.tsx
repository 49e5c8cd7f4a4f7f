import { View } from 'react-native';
import noPayments from '@/assets/pictures/empty/payments.png';
import { useLoad } from '@/core/api/useLoad';
import { formatPayment } from '@/core/formatters';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { SubscriptionPayment } from '@/state/types/subscriptionRecords';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { createStyles, useTheme } from '@/ui/theme';
import { getSubPaymentHistory } from '../actions';
import { Notice } from '../parts/Notice';
import { formatDay } from '../rules';
import { payments as texts, subscription } from '../texts';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  icon: { padding: 8, borderRadius: 20, backgroundColor: theme.primaryVeryLight },
  date: { flex: 1, color: theme.black },
  amount: { color: theme.black, fontVariant: ['tabular-nums'] },
}));

const timeOf = ({ date }: SubscriptionPayment) => Date.parse(date ?? '') || 0;

const Payments = () => {
  const styles = useStyles();
  const theme = useTheme();
  const payments = useAppSelector((state) => state.rentTrackV3.rtSubPaymentHistoryList);
  if (payments.length === 0) return <Notice picture={noPayments} title={texts.noneTitle} text={texts.noneText} />;
  const newestFirst = [...payments].sort((a, b) => timeOf(b) - timeOf(a));
  return (
    <View role="list">
      {newestFirst.map(({ date, amount }, index) => (
        <View key={index} role="listitem" style={[styles.row, index > 0 && styles.line]}>
          <View style={styles.icon}>
            <FontIcon name="credit-card" size={20} color={theme.primary} />
          </View>
          <P style={styles.date}>{formatDay(date)}</P>
          <P bold style={styles.amount}>
            {formatPayment({ amount, isCents: true })}
          </P>
        </View>
      ))}
    </View>
  );
};

export default function SubPaymentHistory() {
  const dispatch = useAppDispatch();
  const page = useLoad(getSubPaymentHistory);
  return (
    <FlowPage title={subscription.paymentHistory} onBack={() => dispatch(goBack(1, '/account/subscription'))}>
      <Loadable {...page}>
        <Payments />
      </Loadable>
    </FlowPage>
  );
}
