import { Image, StatusBar, View } from 'react-native';
import growLogo from '@/assets/pictures/dovrel-grow/dovrel-grow.png';
import stars from '@/assets/pictures/rent-setup/stars.png';
import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { constants } from '@/core/theme';
import { updateHasShownEduSubscription } from '@/state/dovrelGrow';
import { getKestrumCreditFirebaseKey } from '@/state/shared/kestrum/actions';
import { getSubscriptionDetail, getSubscriptionListApi } from '@/state/shared/plans/actions';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { PrimaryLightText, PrimaryTitle } from '@/ui/Text';
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { success as texts } from '../../guidedTexts';
import { Banner } from '../../parts/Banner';
import { useFrame } from '../../parts/frames';

const useStyles = createStyles((theme) => ({
  lead: { color: theme.white075 },
  logo: { width: 159, height: 25, marginTop: 10 },
  plan: { color: theme.white, textTransform: 'uppercase' },
  body: { gap: 4, padding: constants.safeArea, paddingBottom: 40 },
  steps: { marginTop: 24 },
}));

/** Brings the store up to date with the plan that was just chosen. */
const refreshPlan = (): AsyncAction<unknown> => (dispatch) => {
  dispatch(updateHasShownEduSubscription(true));
  return Promise.all([dispatch(getSubscriptionDetail(true)), dispatch(getSubscriptionListApi('NORMAL'))]);
};

/** Confirms a chosen plan, and leads on to what it needs set up. */
export const SuccessScreen = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { onClose } = useFrame();
  const code = useMatch().params.subscriptionCode;
  useLoad(refreshPlan);
  const flag = useLoad(getKestrumCreditFirebaseKey);
  const isPartner = useAppSelector((state) => Boolean(state.kestrumCredit.isZavodoEnable)) && code === 'PREM';
  const steps = code === 'STD' || code === 'PLUS' ? texts.subSuccessStdData : texts.subSuccessPremKestrumCreditData;
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Page scrollable whiteBackground withPH={false}>
        <Banner picture={stars} topInset={constants.statusbarHeight} onClose={onClose}>
          <PrimaryLightText align="center" style={styles.lead}>
            {texts.greatYouveSelected}
          </PrimaryLightText>
          {isPartner && <Image source={growLogo} accessible aria-label="Dovrel Grow" style={styles.logo} />}
          <PrimaryTitle bold align="center" style={styles.plan}>
            {isPartner ? texts.premium : texts.rtSubName.get(code)}
          </PrimaryTitle>
        </Banner>
        <View style={styles.body}>
          <PrimaryLightText dark>{texts.nextStep}</PrimaryLightText>
          <Heading level={1} bold>
            {isPartner ? texts.setUpKestrumCredit : texts.firstThingsFirstYou}
          </Heading>
          <NumberedSteps steps={steps} style={styles.steps} />
        </View>
      </Page>
      <PageFooter>
        <Button
          text={isPartner ? texts.setUpKestrumBtn : texts.setupRentTracking}
          testID="setup-rent-tracking-button"
          loading={flag.isLoading}
          onPress={() => dispatch(replace(isPartner ? '/kestrum-credit/education/PREM' : '/rent-track'))}
        />
      </PageFooter>
    </>
  );
};
