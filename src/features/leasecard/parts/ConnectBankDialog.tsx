import { useEffect, useState } from 'react';
import picture from '@/assets/pictures/bank/connect-bank-header.png';
import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import { hoursSinceShown, markShown } from '@/core/shownAt';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { isIos } from '@/platform/os';
import { Button } from '@/ui/Button';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { OnShown } from '@/ui/dialogs/OnShown';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { connectBankDialog as texts } from '../texts';

/** Hours until it may be shown again. */
const PAUSE_HOURS = 24;

/** Whether to suggest connecting a bank: the back end asks for it, there is none, and it wasn't suggested recently. */
const useIsDue = () => {
  const renterId = useAppSelector((state) => state.auth.user.id);
  const isWanted = useAppSelector(({ statuses, auth }) => {
    const isFresh = !statuses.isLoading && !statuses.isPushToConnectLoading;
    const hasBank = Boolean(statuses.passport.openBankingConnections);
    return isFresh && Boolean(statuses.pushToConnectBankData) && !hasBank && !auth.user.selfCertified;
  });
  const [isDue, setDue] = useState(false);

  useEffect(() => {
    if (!isWanted || !renterId) return undefined;
    let isCurrent = true;
    const decide = async () => {
      const hours = await hoursSinceShown(`${renterId}-connectedBankShown`);
      if (isCurrent && hours > PAUSE_HOURS) setDue(true);
    };
    // If storage is unreadable, don't prompt: the answer couldn't be saved either.
    decide().catch(reportUnexpected);
    return () => {
      isCurrent = false;
    };
  }, [isWanted, renterId]);

  return [isDue, () => setDue(false)] as const;
};

const logConnect = () => void Analytics.logEvent('overlayPushObSuccess');

/** Suggests to connect a bank, so that sections are verified at once. */
export const ConnectBankDialog = () => {
  const dispatch = useAppDispatch();
  const renterId = useAppSelector((state) => state.auth.user.id);
  const [isDue, close] = useIsDue();

  const remember = () => {
    void Analytics.logEvent('overlayPushObShown');
    // If this write fails, the dialog just returns sooner.
    markShown(`${renterId}-connectedBankShown`).catch(reportUnexpected);
  };
  const cancel = () => {
    void Analytics.logEvent('overlayPushObCancel');
    close();
  };
  const learnMore = () => {
    void Analytics.logEvent('overlayPushObLearnMoreTap');
    dispatch(push('/help/bank-connect'));
  };
  const openBanks = () => {
    logConnect();
    dispatch(push(`/account/banks${makeQuery({ successUrl: LEASECARD_TAB, from: LEASECARD_TAB })}`));
  };
  const look = { text: CTA.letsGo, testID: 'add-bank-account', height: 'medium', fontSize: 16 } as const;
  return (
    <PictureDialog
      isVisible={isDue}
      isQueued
      onClose={cancel}
      closeTestID="close-overlay-button"
      picture={picture}
      title={texts.title}
      text={texts.text}
      mainButton={
        isIos ? (
          <Button {...look} onPress={openBanks} />
        ) : (
          <OpenBankingConnector {...look} mt={5} mb={5} successUrl={LEASECARD_TAB} onPress={logConnect} />
        )
      }
      buttons={[{ text: CTA.notNow, testID: 'not-now-button', onPress: cancel }]}
      footer={<PrivateSecure withShadow={false} />}
    >
      <OnShown run={remember} />
      <Button
        type="tertiary"
        height="small"
        shouldGrow={false}
        text={CTA.learnMore}
        testID="learn-more-button"
        onPress={learnMore}
      />
    </PictureDialog>
  );
};
