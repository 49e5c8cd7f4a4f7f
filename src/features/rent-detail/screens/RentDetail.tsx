import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import type { LoadState } from '@/core/api/useLoad';
import { rentTrackDetailLogs } from '@/core/events/rentTracking';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import { agenciesOf } from '@/features/plans/shared/AgencyLogos';
import { SubscriptionCard } from '@/features/plans/shared/SubscriptionCard';
import { UpgradeCard } from '@/features/plans/shared/UpgradeCard';
import { SPRIG_TRACK_EVENT, sprigTrack } from '@/features/surveys/shared/sprigTrack';
import { SurveyLayer } from '@/features/surveys/shared/SurveyLayer';
import { requestTrackerHistory } from '@/state/shared/tracking/dashboard';
import { currentTracking } from '@/state/shared/tracking/selectors';
import { Heading } from '@/ui/Heading';
import { LinkText, P, PrimaryText } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { loadDashboard } from '../actions';
import { ActionBar } from '../parts/ActionBar';
import { ContentDialog } from '../parts/ContentDialog';
import { CreditSlides } from '../parts/CreditSlides';
import { MidPageUpgradeCard } from '../parts/MidPageUpgradeCard';
import { MonthStrip } from '../parts/MonthStrip';
import { RentCardTop } from '../parts/RentCardTop';
import { TenancyPanel } from '../parts/TenancyPanel';
import { historyWindow } from '../rules';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  screen: { flex: 1 },
  banner: { paddingTop: constants.statusbarHeight, backgroundColor: theme.primaryDark },
  content: { gap: 32, paddingBottom: 40 },
  inset: { marginHorizontal: constants.safeArea },
  top: { gap: 16 },
  section: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
}));

const Dashboard = ({ canUpgrade, months }: { canUpgrade: boolean; months: LoadState }) => {
  const styles = useStyles();
  const tracking = useAppSelector(currentTracking);
  const plan = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail?.subscription?.name);
  const isActive = tracking?.trackingStatus === 'ACTIVE';
  return (
    <View style={styles.content}>
      <View style={[styles.inset, styles.top]}>
        <RentCardTop />
        {canUpgrade && isActive && <MidPageUpgradeCard />}
      </View>
      <View style={styles.section}>
        <View style={[styles.inset, styles.row]}>
          <Heading level={2} as={PrimaryText} bold black>
            {texts.yourRent}
          </Heading>
          <LinkText small href="/simplified-rt/rent-payments" onPress={rentTrackDetailLogs.rtDetailPageViewAll}>
            {texts.viewAll}
          </LinkText>
        </View>
        <P small style={styles.inset}>
          {texts.paidInfo}
        </P>
        {isActive && <MonthStrip load={months} />}
      </View>
      {tracking && <TenancyPanel isStopped={tracking.trackingStatus === 'STOPPED'} />}
      <View style={styles.section}>
        <Heading level={2} as={PrimaryText} bold black style={styles.inset}>
          {texts.rentTrackingTips}
        </Heading>
        <CreditSlides />
      </View>
      {plan ? <SubscriptionCard subscriptionName={plan} {...agenciesOf(plan)} style={styles.inset} /> : null}
      <ContentDialog />
    </View>
  );
};

/** The tracked tenancy, whichever setup created it. */
export default function RentDetail() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const page = useLoad(loadDashboard);
  // Beside the rest, though only a running tracking shows it.
  const [startDate, endDate] = historyWindow();
  const months = useLoad(requestTrackerHistory, startDate, endDate);
  const isUpgradeAvailable = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail?.isUpgradeAvailable);
  // Fixed on arrival, so that the banner never pushes the page down.
  const [canUpgrade] = useState(isUpgradeAvailable === true);
  useOnMount(() => void dispatch(sprigTrack(SPRIG_TRACK_EVENT.rentTrackingFlow)));
  return (
    <View style={styles.screen}>
      {canUpgrade && (
        <View style={styles.banner}>
          <UpgradeCard upgradeLocation="rent_tracking_detail_page" />
        </View>
      )}
      <StepHeader onLeftBtnPress={() => dispatch(backTo(GROW_TAB))} withHelp={false} isBelowBanner={canUpgrade} />
      <Page scrollable withPH={false}>
        <Loadable {...page}>
          <Dashboard canUpgrade={canUpgrade} months={months} />
        </Loadable>
      </Page>
      {!page.isLoading && !page.error && <ActionBar />}
      <SurveyLayer />
    </View>
  );
}
