import { useEffect, useState } from 'react';
import failed from '@/assets/pictures/plans/card-failed.png';
import waiting from '@/assets/pictures/plans/card-waiting.png';
import { backTo, replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { paymentNotFound } from '@/features/checkout/shared/paymentNotFound';
import { planListPath } from '@/state/shared/plans/paths';
import { Button } from '@/ui/Button';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { requestUpdateStatus, requestUpdateStatusUpdatePaymentDetails } from '../checkout';
import type { Outcome } from '../checkout';
import { Notice } from '../parts/Notice';
import { useParams } from '../parts/useParams';
import { processing as texts } from '../texts';

/** Polls from the mount, and again after `checkAgain`. */
const useConfirmation = () => {
  const dispatch = useAppDispatch();
  const { flowType, planCode: subscriptionCode, frequency, subscriptionOrderId } = useParams();
  const [status, setStatus] = useState<'waiting' | Exclude<Outcome, 'done'>>('waiting');
  useEffect(() => {
    if (status !== 'waiting') return;
    const controller = new AbortController();
    const wait = flowType === 'UPDATE' ? requestUpdateStatusUpdatePaymentDetails : requestUpdateStatus;
    const purchase = { flowType, subscriptionCode, frequency, subscriptionOrderId };
    void dispatch(wait(purchase, controller.signal)).then((outcome) => {
      if (outcome !== 'done' && !controller.signal.aborted) setStatus(outcome);
    });
    return () => controller.abort();
  }, [dispatch, status, flowType, subscriptionCode, frequency, subscriptionOrderId]);
  return { status, checkAgain: () => setStatus('waiting') };
};

/** Where the hosted checkout returns to. It waits until the back end confirms the order or the new card. */
export default function PaymentProcessing() {
  const dispatch = useAppDispatch();
  const { flowType, planCode } = useParams();
  const { status, checkAgain } = useConfirmation();
  const isCard = flowType === 'UPDATE';
  const isOnlyButton = status === 'notFound' || (status === 'failed' && isCard);
  const toSubscription = () => dispatch(backTo('/account/subscription'));
  const toChooser = () => dispatch(replace(planListPath('HOME', 'NORMAL', planCode === 'PLUS' ? 'PLUS' : 'PREM')));
  return (
    <>
      <StepHeader whiteHeader onCloseBtnPress={toSubscription} />
      <Page scrollable whiteBackground>
        <Notice
          level={1}
          picture={status === 'failed' ? failed : waiting}
          {...(status === 'notFound' ? paymentNotFound : texts[isCard ? 'card' : 'order'][status])}
        >
          {status === 'waiting' && <Loader />}
          {status === 'unconfirmed' && <Button text={texts.checkAgain} onPress={checkAgain} />}
          {status === 'failed' && !isCard && <Button text={texts.choosePlan} onPress={toChooser} />}
          <Button type={isOnlyButton ? 'primary' : 'tertiary'} text={texts.toSubscription} onPress={toSubscription} />
        </Notice>
      </Page>
    </>
  );
}
