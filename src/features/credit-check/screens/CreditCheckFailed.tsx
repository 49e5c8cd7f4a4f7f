import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Redirect, useMatch } from '@/ui/Routes';
import { continueLeasecard, loadOutcome } from '../actions';
import { Limits, NotFound } from '../parts/failures';
import { PageContainer } from '../parts/PageContainer';
import { PendingPage } from '../parts/PendingPage';
import { retryPath } from '../rules';

/** No credit profile was found, or no attempts are left. */
export default function CreditCheckFailed() {
  const dispatch = useAppDispatch();
  const { type } = useMatch().params;
  const isNotFound = type === 'NOT_FOUND';
  const page = useLoad(loadOutcome, isNotFound);
  const isLimitReached = useAppSelector((state) => state.creditCheck.isLimitReached);

  if (!isNotFound && type !== 'LIMITS') return <Redirect to="/credit-check/submit" />;
  if (page.isLoading || page.error) return <PendingPage {...page} />;
  const retry = {
    text: CTA.checkAndRetry,
    testID: 'credit-check-retry',
    onPress: () => dispatch(replace(retryPath(isLimitReached))),
  };
  return (
    <PageContainer
      primaryButtonConfig={{
        text: CTA.continue,
        testID: 'credit-check-skip-for-now',
        onPress: () => dispatch(continueLeasecard()),
      }}
      secondaryButtonConfig={isNotFound ? retry : undefined}
    >
      {isNotFound ? <NotFound /> : <Limits />}
    </PageContainer>
  );
}
