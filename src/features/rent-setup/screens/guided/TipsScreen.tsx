import { Image, StatusBar, View } from 'react-native';
import picture from '@/assets/pictures/rent-setup/tips.png';
import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { AgencyLogos } from '@/features/plans/shared/AgencyLogos';
import { UpgradeCard } from '@/features/plans/shared/UpgradeCard';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { currentPlan } from '@/state/shared/plans/selectors';
import { requestRentTracking } from '@/state/shared/tracking/actions';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import { hasTracking } from '@/state/shared/tracking/selectors';
import { Button } from '@/ui/Button';
import { Error } from '@/ui/Error';
import { useMatch } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Page } from '@/ui/page/Page';
import { PageContent } from '@/ui/page/PageContent';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { tips as texts } from '../../guidedTexts';
import { Celebration } from '../../parts/Banner';
import { useFrame } from '../../parts/frames';

const useStyles = createStyles((theme) => ({
  banner: { marginBottom: 28, backgroundColor: theme.primary },
  upgrade: { marginTop: -56, marginBottom: 28, marginHorizontal: constants.safeArea, borderRadius: 8 },
  body: { gap: 20, paddingHorizontal: constants.safeArea, paddingBottom: 40 },
  agencies: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 11,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.divider,
  },
  tip: { flexDirection: 'row', gap: 12 },
  dot: { width: 8, height: 8, marginTop: 8, borderRadius: 4, backgroundColor: theme.primary },
  lines: { flex: 1 },
  picture: { width: '100%', height: 250 },
}));

/** Leads to the dashboard or to the setup. Right after a setup it is known which, even if the settings fail to load. */
const NextButton = ({ isAfterSetup }: { isAfterSetup: boolean }) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { isLoading, error, onRetry } = useLoad(requestRentTracking);
  const isTracking = useAppSelector((state) => hasTracking(state.rentTrackV3.settings)) || isAfterSetup;
  if (error && !isTracking)
    return (
      <View style={styles.lines}>
        <Error text={error} />
        <Button text={CTA.tryAgain} height="medium" fontSize={16} onPress={onRetry} />
      </View>
    );
  return (
    <Button
      text={isTracking ? texts.goToRentTracking : texts.setUpRentTracking}
      testID="get-started-button"
      height="medium"
      fontSize={16}
      loading={isLoading && !isTracking}
      onPress={() => dispatch(replace(isTracking ? DASHBOARD : '/rent-track'))}
    />
  );
};

export const TipsScreen = () => {
  const styles = useStyles();
  const { onClose } = useFrame();
  const isAfterSetup = useMatch().params.screenName === 'RT_SETUP';
  useLoad(getSubscriptionDetail, true);
  const isFree = useAppSelector(currentPlan) === 'STD';
  return (
    <>
      {isAfterSetup ? (
        <StatusBar barStyle="light-content" />
      ) : (
        <StepHeader whiteHeader withHelp={false} closeBtnTestID="close" onCloseBtnPress={onClose} />
      )}
      <Page scrollable whiteBackground withPH={false}>
        {isAfterSetup && <Celebration topInset={constants.statusbarHeight} onClose={onClose} style={styles.banner} />}
        {isAfterSetup && isFree && <UpgradeCard upgradeLocation="setup_rent_tracking" style={styles.upgrade} />}
        <View style={styles.body}>
          <PageContent title={texts.title} subTitle={texts.hereAreFewTips} />
          <View style={styles.agencies}>
            <P small>{texts.poweredBy}</P>
            <AgencyLogos showEquifax={!isFree} showTransUnion={!isFree} />
          </View>
          {texts.tipsData.map(({ title, subTitle }) => (
            <View key={title} style={styles.tip}>
              <View style={styles.dot} />
              <View style={styles.lines}>
                <P bold black>
                  {title}
                </P>
                <P small>{subTitle}</P>
              </View>
            </View>
          ))}
          {!isAfterSetup && <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}
        </View>
      </Page>
      <PageFooter>
        <NextButton isAfterSetup={isAfterSetup} />
      </PageFooter>
    </>
  );
};
