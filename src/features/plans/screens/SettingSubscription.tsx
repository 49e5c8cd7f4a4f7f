import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { ToastController } from '@/core/toasts';
import { UserProfileHeader } from '@/features/account/shared/UserProfileHeader';
import { openPlans } from '@/state/shared/plans/openPlans';
import { trackingPath } from '@/state/shared/tracking/selectors';
import type { SubscriptionDetail } from '@/state/types/subscriptionRecords';
import { Section } from '@/ui/forms/rows/Section';
import { BankItem, SectionItem } from '@/ui/forms/rows/SectionItem';
import { Loadable } from '@/ui/loading/Loadable';
import { loadPlan, loadTracking, resumeSubscriptionApi } from '../actions';
import { updateSubscriptionDetail } from '../checkout';
import { CurrentPlan } from '../parts/CurrentPlan';
import { PendingOrder } from '../parts/PendingOrder';
import { endIfCancelled } from '../rules';
import { subscription as texts } from '../texts';

const styles = StyleSheet.create({ plan: { gap: 16, paddingVertical: constants.safeArea } });

/** Loads by itself, so that its failure doesn't keep the renter from their plan. */
const TrackingRow = () => {
  const dispatch = useAppDispatch();
  const { isLoading, error, onRetry } = useLoad(loadTracking);
  const target = useAppSelector(trackingPath);
  if (error) return <BankItem title={texts.rentTracking} subTitle={texts.trackingFailed} onPress={onRetry} />;
  return <SectionItem title={texts.rentTracking} onPress={() => isLoading || dispatch(push(target))} />;
};

const Rows = ({ detail }: { detail: SubscriptionDetail }) => {
  const dispatch = useAppDispatch();
  const { subscription, paymentMethod, isUpgradeAvailable } = detail;
  return (
    <Section>
      {isUpgradeAvailable && (
        <SectionItem
          title={subscription ? texts.upgrade : texts.choosePlan}
          onPress={() => dispatch(openPlans('SETTINGS', subscription ? 'UPGRADE' : 'NORMAL', 'PREM'))}
        />
      )}
      <TrackingRow />
      {paymentMethod && <SectionItem title={texts.changeCard} onPress={() => dispatch(updateSubscriptionDetail())} />}
      <SectionItem title={texts.paymentHistory} onPress={() => dispatch(push('/account/payment-history'))} />
      {endIfCancelled(detail) ? (
        <SectionItem title={texts.cancelPlan} onPress={() => dispatch(push('/account/subscription-cancel'))} />
      ) : null}
    </Section>
  );
};

export default function SettingSubscription() {
  const dispatch = useAppDispatch();
  const page = useLoad(loadPlan);
  const detail = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail);
  const isOrderPending = useAppSelector((state) => state.rentTrackV3.isOrderPending);
  const resume = async () => {
    await dispatch(resumeSubscriptionApi());
    ToastController.showSuccess({ title: texts.resumed });
    await page.onRetry();
  };
  return (
    <UserProfileHeader
      documentTitle={texts.title}
      hasBackIcon
      options={{ onBack: () => dispatch(backTo('/account')) }}
      userNameTestID="account-user-name"
      closeButtonTestID="account-close-button"
    >
      <Loadable {...page}>
        {detail && (
          <>
            <View style={styles.plan}>
              <PendingOrder onSettled={page.onRetry} />
              {(detail.subscription || !isOrderPending) && <CurrentPlan detail={detail} onResume={resume} />}
            </View>
            <Rows detail={detail} />
          </>
        )}
      </Loadable>
    </UserProfileHeader>
  );
}
