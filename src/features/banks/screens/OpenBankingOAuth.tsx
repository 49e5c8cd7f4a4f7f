import { useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { webAppUrl } from '@/core/config';
import { log } from '@/core/events/logs';
import { replace } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { bankLink } from '@/platform/bankLink';
import { Button } from '@/ui/Button';
import { FormFooter } from '@/ui/page/FormFooter';
import { GenericError } from '@/ui/page/GenericError';
import { Page } from '@/ui/page/Page';
import { SuccessContent } from '@/ui/page/SuccessContent';
import { returnToStart } from '../linkActions';
import { connecting, oauthReturn as texts } from '../linkTexts';
import { LaunchLink } from '../shared/LaunchLink';
import { BANK_CONNECTING_PATH, pendingLink, savePlaidToken } from '../shared/handOff';
import type { PendingLink } from '../shared/handOff';
import { BANK_LIST_PATH } from '../shared/paths';

/** Where a bank's OAuth redirect returns. That reloads the web app, so the link resumes from what the device kept. */
export default function OpenBankingOAuth() {
  const dispatch = useAppDispatch();
  const { pathname, search } = useLocation();
  const hasHandOff = useAppSelector((state) => Boolean(state.plaid.token));
  const [resumed, setResumed] = useState<PendingLink>();
  const [hasFailed, setFailed] = useState(false);

  const resume = async () => {
    log('plaidLinkFlowBankConnectingContinue');
    if (hasHandOff) {
      dispatch(replace(BANK_CONNECTING_PATH));
      return;
    }
    const link = bankLink.oauthStateIdOf(search) ? await pendingLink.read().catch(reportUnexpected) : undefined;
    if (link) setResumed(link);
    // It was completed here before, or begun in another browser. The list tells which.
    else dispatch(replace(BANK_LIST_PATH));
  };

  if (hasFailed) {
    return (
      <GenericError
        title={texts.unfinishedTitle}
        description={texts.unfinishedText}
        primaryButton={{ text: connecting.startAgain, onPress: () => dispatch(returnToStart()) }}
      />
    );
  }
  return (
    <Page scrollable whiteBackground>
      <SuccessContent title={texts.title} text={texts.text} />
      <FormFooter>
        <Button text={CTA.continue} testID="continue-open-banking-oauth" onPress={resume} />
      </FormFooter>
      {resumed && (
        <LaunchLink
          linkToken={resumed.linkToken}
          receivedRedirectUri={webAppUrl + pathname + search}
          onSuccess={(publicToken) => {
            pendingLink.clear().catch(reportUnexpected);
            dispatch(savePlaidToken(publicToken, resumed.handOff, true));
          }}
          // The link stays: it may be a newer one, whose bank hasn't sent the renter back yet.
          onExit={() => setFailed(true)}
        />
      )}
    </Page>
  );
}
