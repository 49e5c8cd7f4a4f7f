import { useEffect } from 'react';
import { View } from 'react-native';
import cardSaved from '@/assets/pictures/plans/card-saved.png';
import welcome from '@/assets/pictures/plans/welcome.png';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SurveyLayer } from '@/features/surveys/shared/SurveyLayer';
import { SPRIG_TRACK_EVENT, sprigTrack } from '@/features/surveys/shared/sprigTrack';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { Redirect } from '@/ui/Routes';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { useBottomBleed } from '@/ui/page/bottomInset';
import { createStyles } from '@/ui/theme';
import { useParams } from '../parts/useParams';
import { planNames, success as texts } from '../texts';

const useStyles = createStyles((theme) => ({ backdrop: { flex: 1, backgroundColor: theme.primary } }));

/** Confirms a new plan or a new card. The plan is the back end's, not the URL's. */
export default function SubscriptionSuccess() {
  const styles = useStyles();
  const bleed = useBottomBleed();
  const dispatch = useAppDispatch();
  const { flowType, planCode } = useParams();
  const page = useLoad(getSubscriptionDetail);
  const plan = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail?.subscription?.name);
  const isSurveyShown = useAppSelector((state) => state.sprig.isSurveyPresented);
  useEffect(() => {
    if (planCode === 'STD') dispatch(sprigTrack(SPRIG_TRACK_EVENT.subscriptionDovrelStandard)).catch(reportUnexpected);
  }, [dispatch, planCode]);

  const isCard = flowType === 'UPDATE';
  const leave = () => dispatch(backTo(isCard ? '/account/subscription' : GROW_TAB));
  return (
    <>
      {page.error ? <StepHeader onCloseBtnPress={leave} /> : null}
      <Page withPH={false}>
        <Loadable {...page}>
          {plan ? (
            <View style={[styles.backdrop, bleed]}>
              <PictureDialog
                isVisible={!isSurveyShown}
                onClose={leave}
                picture={isCard ? cardSaved : welcome}
                pictureWidth={200}
                title={isCard ? texts.cardTitle : texts.title(planNames[plan])}
                text={isCard ? texts.cardText : texts.text}
                buttons={[{ text: texts.button, onPress: leave }]}
              />
            </View>
          ) : (
            <Redirect to="/account/subscription" />
          )}
        </Loadable>
      </Page>
      <SurveyLayer />
    </>
  );
}
