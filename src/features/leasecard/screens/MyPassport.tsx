import { useEffect, useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isNative } from '@/platform/os';
import { handOverPrimaryIntention } from '@/state/shared/moving/primaryIntention';
import { getPushToConnectBankData, requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { statusesSelector } from '@/state/shared/statuses/selectors';
import { usePassportStatuses } from '@/state/shared/statuses/usePassportStatuses';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Button } from '@/ui/Button';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { Entrance } from '@/ui/lists/Entrance';
import { createStyles } from '@/ui/theme';
import { useBackgroundUpdate } from '@/ui/userInactivity';
import { ConnectBankDialog } from '../parts/ConnectBankDialog';
import { ConnectSection } from '../parts/ConnectSection';
import { MainSection } from '../parts/MainSection';
import { RequirementsRequestDialog } from '../parts/RequirementsRequestDialog';
import { RightToRentRequestDialog } from '../parts/RightToRentRequestDialog';
import { UsefulToolsSection } from '../parts/UsefulToolsSection';
import { InstantScreeningNavigator } from '../shared/InstantScreeningNavigator';
import { report } from '../texts';

const useStyles = createStyles((theme) => ({
  column: { paddingBottom: 40 },
  inset: { paddingHorizontal: theme.constants.safeArea },
  waitingStep: { height: 226, marginTop: 20, borderRadius: 16, backgroundColor: theme.primaryVeryLight },
  band: { backgroundColor: theme.white, borderBottomWidth: 1, borderBottomColor: 'transparent' },
  line: { borderBottomColor: theme.divider },
  report: { alignItems: 'center', paddingVertical: 12 },
}));

/** A skeleton of the content. */
const LeasecardSkeleton = () => {
  const styles = useStyles();
  return (
    <View style={styles.inset}>
      <View style={styles.waitingStep} />
      <Skeleton shape="text" count={6} />
    </View>
  );
};

const useHasReport = () =>
  useAppSelector((state) => {
    const { instantStatus } = statusesSelector(state);
    const isScreened = instantStatus === 'PASS' || instantStatus === 'CONSIDER';
    return isScreened && Boolean(state.statuses.passport.canDownloadReport);
  });

/** The sections, who may see them, and the report once there is one. */
const MyPassportStatus = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const hasReport = useHasReport();
  return (
    <View style={[styles.band, hasReport && styles.line]}>
      <Entrance after={200}>
        <MainSection />
      </Entrance>
      <Entrance after={200} order={1}>
        <ConnectSection />
      </Entrance>
      {hasReport && (
        <Entrance after={200} order={2} style={styles.report}>
          <Button
            type="tertiary"
            height="medium"
            fontSize={14}
            icon="download-alt"
            iconSize={14}
            shouldGrow={false}
            nounderline
            text={report.button}
            testID="download-pdf-btn"
            onPress={() => dispatch(push('/passport-details/report'))}
          />
        </Entrance>
      )}
    </View>
  );
};

/** Runs when the tab opens or regains focus. */
const useStart = (isConfirmed: boolean) => {
  const dispatch = useAppDispatch();
  const { primaryIntention } = useQuery();
  const isScreeningComplete = useAppSelector(({ statuses }) =>
    ['PASS', 'CONSIDER'].includes(statuses.passport.leasecardInstantState.status ?? ''),
  );
  const refresh = () => void dispatch(getPushToConnectBankData(true));

  useEffect(() => void handOverPrimaryIntention(primaryIntention), [primaryIntention]);
  useLoad(getPushToConnectBankData, true);
  useBackgroundUpdate(refresh);
  useEffect(() => {
    if (isConfirmed && isScreeningComplete) void Analytics.logEvent('lcDownloadReportButtonShown');
  }, [isConfirmed, isScreeningComplete]);
};

const usePullToRefresh = () => {
  const dispatch = useAppDispatch();
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    void Analytics.logEvent('lcDataRefreshTriggerManual');
    void dispatch(getPushToConnectBankData(true));
    await dispatch(requestGetPassportStatuses());
    setRefreshing(false);
  };
  return isNative ? <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} /> : undefined;
};

/** The tab of the Leasecard: the next step, all sections, and offers that help. */
export default function MyPassport() {
  const styles = useStyles();
  const refreshControl = usePullToRefresh();
  const record = usePassportStatuses();
  useStart(record.isConfirmed);
  return (
    <Page scrollable withPH={false} refreshControl={refreshControl}>
      <Loadable {...record} waiting={<LeasecardSkeleton />}>
        <View style={styles.column}>
          <Entrance style={styles.inset}>
            <InstantScreeningNavigator />
          </Entrance>
          <MyPassportStatus />
          <UsefulToolsSection />
        </View>
        {record.isConfirmed && (
          <>
            <RequirementsRequestDialog />
            <RightToRentRequestDialog />
            <ConnectBankDialog />
          </>
        )}
      </Loadable>
    </Page>
  );
}
