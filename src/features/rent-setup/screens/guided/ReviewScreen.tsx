import { useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { currentPlan } from '@/state/shared/plans/selectors';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { Checkbox } from '@/ui/forms/Checkbox';
import { loadHome, reviewedSetup, submitSetup } from '../../guidedActions';
import { review as texts, upload } from '../../guidedTexts';
import { ReviewRows, dayText } from '../../parts/ReviewRows';
import { RtBottomDialog } from '../../parts/RtBottomDialog';
import { SetupPage } from '../../parts/SetupPage';
import { useGuidedStep } from '../../parts/frames';
import { resumePath } from '../../rules';

export const ReviewScreen = () => {
  const dispatch = useAppDispatch();
  const { frame } = useGuidedStep(upload.uploadDocuments);
  const load = useLoad(loadHome);
  useLoad(getSubscriptionDetail);
  const isStandard = useAppSelector(currentPlan) === 'STD';
  const { dateOfBirth, phone } = useAppSelector((state) => state.auth.user);
  const missing = [...(dayText(dateOfBirth) ? [] : [texts.dateOfBirth]), ...(phone ? [] : [texts.phoneNumber])];
  const hasDetails = missing.length === 0;
  // An edit that was left halfway has reopened a step.
  const openStep = useAppSelector(({ rentTrackV3: { nextStep, connectionId } }) =>
    nextStep === 'REVIEW' ? undefined : resumePath(nextStep, connectionId, true),
  );
  // What another tab has changed since is not confirmed.
  const shown = useAppSelector(reviewedSetup);
  const [confirmed, setConfirmed] = useState('');
  const isConfirmed = confirmed === shown;
  const [stage, setStage] = useState<'reviewing' | 'offering' | 'submitting'>('reviewing');

  useBusyLock(stage === 'submitting');

  const submit = (isUpgrade: boolean) => {
    setStage('submitting');
    dispatch(submitSetup(isConfirmed, isUpgrade)).catch((failure: unknown) => {
      reportUnexpected(failure);
      setStage('reviewing');
    });
  };
  return (
    <SetupPage
      {...frame}
      load={load}
      title={texts.title}
      message={{ text: texts.weMayAskYouToShare }}
      footer={
        <Button
          text={texts.confirmAndContinue}
          testID="continue-button"
          disabled={!hasDetails || !isConfirmed || Boolean(openStep)}
          loading={stage === 'submitting'}
          onPress={() => (isStandard ? setStage('offering') : submit(false))}
        />
      }
    >
      {openStep ? (
        <Message
          type="warn"
          text={texts.unfinished}
          mt={0}
          withButton
          buttonProps={{
            text: texts.finish,
            type: 'secondary',
            height: 'medium',
            fontSize: 14,
            onPress: () => dispatch(push(openStep)),
          }}
        />
      ) : null}
      <ReviewRows />
      {!hasDetails && <Message type="warn" text={texts.detailsMissing(missing)} />}
      <Checkbox
        label={texts.iConfirmThat}
        labelBefore={false}
        noBorder
        paddingVertical={20}
        input={{ value: isConfirmed, onChange: (isTicked: boolean) => setConfirmed(isTicked ? shown : '') }}
      />
      <RtBottomDialog isVisible={stage === 'offering'} onChoose={submit} />
    </SetupPage>
  );
};
