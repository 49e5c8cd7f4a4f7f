import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { backTo, leavePage } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { FlowPage } from '@/ui/page/FlowPage';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { requestGetOrderStatus, requestSaveSlothData } from '../order';
import { Summary } from '../parts/Summary';
import { TermsDialog } from '../parts/TermsDialog';
import { EXIT_PATH, LANDING_PATH, stepPaths } from '../paths';
import { isComplete } from '../request';
import { texts } from '../texts';

/** The last step, and the page to which a cancelled checkout returns. */
export default function ConfirmYourDetails() {
  const dispatch = useAppDispatch();
  const move = useAppSelector((state) => state.services);
  const earlierOrder = useLoad(requestGetOrderStatus);
  const [isAsking, setAsking] = useState(false);
  const [isOrdering, setOrdering] = useState(false);
  useBusyLock(isOrdering);
  const close = () => dispatch(backTo(EXIT_PATH));
  if (!isComplete(move)) {
    return (
      <LoadablePage
        {...earlierOrder}
        isLoading={earlierOrder.isLoading || isOrdering}
        header={{ onCloseBtnPress: close, withHelp: false, whiteHeader: true }}
      >
        <Redirect to={LANDING_PATH} />
      </LoadablePage>
    );
  }

  const askForTerms = async () => {
    setOrdering(true);
    // The last order may have been paid since the page was opened, for example in another tab.
    const isPaid = await dispatch(requestGetOrderStatus()).finally(() => setOrdering(false));
    if (!isPaid) setAsking(true);
  };
  const order = () => {
    setAsking(false);
    setOrdering(true);
    // In the browser this resolves only if Back restores the page, by when the order may have been paid.
    return dispatch(requestSaveSlothData(move))
      .then(() => (isWeb ? earlierOrder.onRetry() : undefined))
      .finally(() => setOrdering(false));
  };
  return (
    <FlowPage
      title={texts.confirm.title}
      message={{ text: texts.confirm.message }}
      onBack={() => dispatch(leavePage(stepPaths.aboutYou('create')))}
      onClose={close}
      footer={
        <Button text={texts.confirm.goToPayment} loading={isOrdering || earlierOrder.isLoading} onPress={askForTerms} />
      }
    >
      <Summary move={move} />
      <TermsDialog isVisible={isAsking} onAccept={order} onDecline={() => setAsking(false)} />
    </FlowPage>
  );
}
