import { Image, StyleSheet, View } from 'react-native';
import noPayments from '@/assets/pictures/empty/payments.png';
import { useLoad } from '@/core/api/useLoad';
import { getStatusPresentation } from '@/core/domain/paymentStatuses';
import { backTo, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { dueDateOf, getProcessingPayment } from '@/state/shared/tracking/format';
import { requestLegacyHistory } from '@/state/shared/tracking/legacy';
import type { TrackedMonthRow } from '@/state/types/trackedRent';
import { P } from '@/ui/Text';
import { Section } from '@/ui/forms/rows/Section';
import { TrackingPaymentItem } from '@/ui/forms/rows/TrackingPaymentItem';
import { Page } from '@/ui/page/Page';
import { useTheme } from '@/ui/theme';
import { TrackerFrame } from '../parts/TrackerFrame';
import { OVERVIEW } from '../paths';
import { payments as texts } from '../texts';

const styles = StyleSheet.create({
  list: { paddingTop: 30 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 240, height: 180 },
});

const Months = ({ title, rows }: { title: string; rows: TrackedMonthRow[] }) => {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  if (rows.length === 0) return null;
  const open = (id: string) => dispatch(push(path('/rent-tracking/payment-processing/:id', { id })));
  return (
    <Section title={title}>
      {rows.map((row) => (
        <TrackingPaymentItem
          key={`${row.year}-${row.month}-${row.id}`}
          payment={{
            paymentDay: 1,
            ...row,
            paymentDate: row.paymentDate ?? dueDateOf(row) ?? '',
            // A month without a payment shows the rent that was due.
            amount: row.status === 'SEARCHING' ? row.amount : (row.amount ?? row.rentAmount),
          }}
          theme={theme}
          setSubtitle={(month) => getStatusPresentation(month)?.comment}
          onPress={() => row.id && open(row.id)}
        />
      ))}
    </Section>
  );
};

export default function Payments() {
  const dispatch = useAppDispatch();
  const page = useLoad(requestLegacyHistory);
  const rows = useAppSelector((state) => state.rentTracking.paymentsAll);
  const { currentPayments, restPayments } = getProcessingPayment(rows);
  const leave = () => dispatch(backTo(OVERVIEW));
  return (
    <TrackerFrame title={texts.title} page={page} onBack={leave} onClose={leave}>
      <Page scrollable>
        {rows.length > 0 ? (
          <View style={styles.list}>
            <Months title={texts.expected} rows={currentPayments} />
            <Months title={texts.previous} rows={restPayments} />
          </View>
        ) : (
          <View style={styles.empty}>
            <Image source={noPayments} alt="" style={styles.picture} />
            <P align="center">{texts.empty}</P>
          </View>
        )}
      </Page>
    </TrackerFrame>
  );
}
