import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { Button } from '@/ui/Button';
import { requestCurrentVerification, requestStartVerification } from '../actions';
import type { StartOptions } from '../actions';
import { ModeSelectionDialog } from '../parts/ModeSelectionDialog';
import { idnowVerificationSelector, MODES } from '../session';
import type { SessionOptions } from '../session';
import { IdentityVendorDialog } from './IdentityVendorDialog';

type IdnowVerificationProps = StartOptions & { buttonText: string; testID?: string };

/** The button that starts a photo-ID check. It shows the vendor's page on phones, so keep it mounted. */
export const IdnowVerification = (props: IdnowVerificationProps) => {
  const { buttonText, redirect, beforeStartAsyncAction, testID = 'start-idnow-verification-button' } = props;
  const dispatch = useAppDispatch();
  const session = useAppSelector(idnowVerificationSelector, shallowEqual);
  const [isDialogVisible, setDialogVisible] = useState(false);
  useOnMount(() => void dispatch(requestCurrentVerification()));

  const start = (options: SessionOptions) => {
    setDialogVisible(false);
    void dispatch(requestStartVerification({ ...options, redirect, beforeStartAsyncAction }));
  };
  const press = () =>
    session.shouldUseIdnowTestMode ? setDialogVisible(true) : start({ mode: session.verificationMode || MODES.LIVE });

  return (
    <>
      <Button text={buttonText} testID={testID} loading={session.isLoading} onPress={press} />
      <ModeSelectionDialog
        isVisible={isDialogVisible}
        handleClose={() => setDialogVisible(false)}
        handleStartVerification={start}
        identId={session.identId}
        isCurrentVerificationCompleted={session.isCurrentVerificationCompleted}
        isLoading={session.isLoading}
        mode={session.verificationMode}
        scenario={session.verificationScenario}
      />
      <IdentityVendorDialog />
    </>
  );
};
