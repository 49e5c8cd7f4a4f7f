import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { CreditCheckError } from '@/state/creditCheck';
import { BAD_EXPERIAN_SCORES } from '@/state/shared/credit/scores';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { Divider } from '@/ui/Divider';
import { Caption, LinkText, P } from '@/ui/Text';
import { continueLeasecard } from '../actions';
import { describeError, retryPath } from '../rules';
import { CreditScoreBar } from '../shared/CreditScoreBar';
import { submit as texts, submitErrors } from '../texts';
import { Offers } from './Offers';
import { ExperianLogo, PageContainer, ResultTitle } from './PageContainer';

const smallLink = { fontSize: 14 };

export const SuccessResult = () => {
  const dispatch = useAppDispatch();
  const creditScore = useAppSelector((state) => state.statuses.passport.creditCheckState.creditScore);
  const isGuarantor = useIsGuarantor();
  return (
    <PageContainer
      withSuccessImage
      primaryButtonConfig={{ text: CTA.continue, onPress: () => dispatch(continueLeasecard()) }}
    >
      <CreditScoreBar dark withDivider={false} creditScore={creditScore} testID="credit-check-indicator" />
      {BAD_EXPERIAN_SCORES.includes(creditScore?.creditScoreRate ?? '') && <P small>{texts.badScore}</P>}
      <Divider />
      <ResultTitle>{isGuarantor ? texts.foundGuarantor : texts.found}</ResultTitle>
      <View>
        <P small align="center">
          {texts.looksDifferent}
        </P>
        <P small align="center">
          {texts.dontWorry}
          <LinkText href="/credit-check/why-score-diff" style={smallLink}>
            {texts.clickHere}
          </LinkText>
        </P>
      </View>
      <Offers section="credit_check" />
    </PageContainer>
  );
};

export const ErrorResult = ({ refusal }: { refusal?: CreditCheckError }) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.statuses.passport.creditCheckState.error);
  const isLimitReached = useAppSelector((state) => state.creditCheck.isLimitReached);
  const error = describeError(stored, refusal);
  return (
    <PageContainer
      primaryButtonConfig={{
        text: CTA.continue,
        testID: 'credit-check-skip-for-now',
        onPress: () => dispatch(continueLeasecard()),
      }}
      secondaryButtonConfig={{
        text: CTA.checkAndRetry,
        testID: 'credit-check-retry',
        onPress: () => dispatch(push(retryPath(isLimitReached))),
      }}
    >
      <ResultTitle withWarning>{(error ?? submitErrors.default).primaryMessage}</ResultTitle>
      <P align="center" testID="credit-check-error-message">
        {error?.secondaryMessage}
      </P>
      <Caption align="center" testID="credit-check-error-message">
        {error?.code}
      </Caption>
      <ExperianLogo />
    </PageContainer>
  );
};
