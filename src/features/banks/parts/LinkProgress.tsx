import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { FormFooter } from '@/ui/page/FormFooter';
import { ContentContainer } from '@/ui/page/containers';
import { restartTransactions, returnToStart, runExchange } from '../linkActions';
import { connecting as texts } from '../linkTexts';
import { OpenBankingConnector } from '../shared/OpenBankingConnector';
import { LoadingStep } from './LoadingStep';
import type { StageStatus } from './LoadingStep';
import type { LinkOrigin } from './useBankLinkFlow';

type Props = { origin?: LinkOrigin };

const statusOf = (error: string, isComplete: boolean, otherwise: StageStatus): StageStatus => {
  if (error) return 'error';
  return isComplete ? 'success' : otherwise;
};

const Buttons = ({ origin }: Props) => {
  const dispatch = useAppDispatch();
  const link = useAppSelector((state) => state.plaid);
  const { token, authError, cantRetry, refreshRequired, transactionsError } = link;
  const leave = () => dispatch(returnToStart());
  const retry = () => void dispatch(authError ? runExchange() : restartTransactions());

  if (!token) return <Button text={CTA.goBack} onPress={leave} />;
  if (!authError && !transactionsError) return null;
  const needsReauthorising = Boolean(authError) && refreshRequired;
  const canRetry = !needsReauthorising && !(authError && cantRetry);
  return (
    <>
      {needsReauthorising && origin && (
        <OpenBankingConnector
          text={CTA.reauthorizeBank}
          testID="verify-income-add-bank-account"
          connection={link.connection}
          successUrl={link.successUrl}
          shouldSetActiveConnection={link.shouldSetActiveConnection}
          flow={origin.flow}
          initUrl={origin.initialUrl}
          onSuccess={retry}
        />
      )}
      {canRetry && <Button text={CTA.retryConnection} onPress={retry} />}
      <Button type="tertiary" text={texts.startAgain} onPress={leave} />
    </>
  );
};

/** The two stages of a link, and what the renter can do when one fails. */
export const LinkProgress = ({ origin }: Props) => {
  const { authComplete, authError, transactionsComplete, transactionsError } = useAppSelector((state) => state.plaid);
  const stageOne = statusOf(authError, authComplete, 'loading');
  const afterStageOne = ({ success: 'loading', error: 'blocked' } as Record<string, StageStatus>)[stageOne] ?? '';
  const stageTwo = statusOf(transactionsError, transactionsComplete, afterStageOne);
  return (
    <>
      <ContentContainer>
        <P>{texts.waiting}</P>
      </ContentContainer>
      <LoadingStep text={texts.stageOne} status={stageOne} errorMessage={authError} />
      <LoadingStep text={texts.stageTwo} status={stageTwo} errorMessage={transactionsError} />
      <FormFooter>
        <Buttons origin={origin} />
      </FormFooter>
    </>
  );
};
