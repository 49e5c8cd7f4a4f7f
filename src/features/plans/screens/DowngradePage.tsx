import calendar from '@/assets/pictures/plans/cancel.png';
import { useLoad } from '@/core/api/useLoad';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { cancelSubscriptionApi } from '../actions';
import { Notice } from '../parts/Notice';
import { endIfCancelled, formatDay } from '../rules';
import { cancellation as texts, planNames, subscription } from '../texts';

/** Asks whether to cancel. The two answers look the same on purpose. */
export default function DowngradePage() {
  const dispatch = useAppDispatch();
  const page = useLoad(getSubscriptionDetail);
  const detail = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail);
  const end = endIfCancelled(detail);
  const name = detail?.subscription ? planNames[detail.subscription.name] : '';
  const back = () => dispatch(goBack(1, '/account/subscription'));
  return (
    <>
      <StepHeader whiteHeader onLeftBtnPress={back} />
      <Page scrollable whiteBackground>
        <Loadable {...page}>
          {end ? (
            <Notice level={1} picture={calendar} title={texts.title(name)} text={texts.text(name, formatDay(end))}>
              <Button
                type="secondary"
                text={subscription.cancelPlan}
                onPress={() => dispatch(cancelSubscriptionApi())}
              />
              <Button type="secondary" text={texts.keepPlan} onPress={back} />
            </Notice>
          ) : (
            <Redirect to="/account/subscription" />
          )}
        </Loadable>
      </Page>
    </>
  );
}
