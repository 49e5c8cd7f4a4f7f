import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { getStatusPresentation } from '@/core/domain/paymentStatuses';
import { goBack, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { setMissedAnswer } from '@/state/missingRentPayment';
import { getProcessingPayment } from '@/state/shared/tracking/format';
import { requestLegacyHistory } from '@/state/shared/tracking/legacy';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import type { TrackedMonthRow } from '@/state/types/trackedRent';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { MonthRow } from '@/ui/forms/rows/TrackingPaymentItem';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { createStyles, useTheme } from '@/ui/theme';
import { describeRow, monthPath } from '../rules';
import { rentPayment as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  section: { marginTop: 20, borderBottomWidth: 1, borderColor: theme.divider },
  heading: { marginBottom: 12, marginHorizontal: constants.safeArea, color: theme.black },
}));

const Months = ({ title, rows }: { title: string; rows: TrackedMonthRow[] }) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const open = (row: TrackedMonthRow) => {
    dispatch(setMissedAnswer(null));
    dispatch(replace(monthPath(row)));
  };
  return (
    <View style={styles.section}>
      <Heading level={2} as={P} bold style={styles.heading}>
        {title}
      </Heading>
      {rows.map((row) => {
        const { date, amount } = describeRow(row);
        return (
          <MonthRow
            key={`${row.year}-${row.month}-${row.id}`}
            month={row.month}
            year={row.year}
            status={row.status}
            amount={amount}
            subtitle={getStatusPresentation({ theme, status: row.status, date })?.comment}
            onPress={() => open(row)}
          />
        );
      })}
    </View>
  );
};

export default function RentPaymentList() {
  const dispatch = useAppDispatch();
  const page = useLoad(requestLegacyHistory);
  const { currentPayments, restPayments } = getProcessingPayment(
    useAppSelector((state) => state.rentTracking.paymentsAll),
  );
  return (
    <StepPage
      withPH={false}
      header={{
        onLeftBtnPress: () => dispatch(goBack(1, DASHBOARD)),
        leftBtnText: texts.rentTracking,
        withHelp: false,
      }}
      pageContent={{ title: texts.rentPayments, contentWithPH: true }}
    >
      <Loadable {...page}>
        {currentPayments.length > 0 && <Months title={texts.nextPaymentDue} rows={currentPayments} />}
        <Months title={texts.previousRentalPayments} rows={restPayments} />
      </Loadable>
    </StepPage>
  );
}
