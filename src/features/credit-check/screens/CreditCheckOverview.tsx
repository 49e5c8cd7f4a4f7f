import { joinLoads, useLoad } from '@/core/api/useLoad';
import { backTo, goBack, replace } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useAdverseCredit } from '@/state/shared/credit/useAdverseCredit';
import { StepFormButton } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { StepPage } from '@/ui/page/StepPage';
import { goToNextStep, loadOverview } from '../actions';
import { ExperianLogo, PageContainer, ResultTitle } from '../parts/PageContainer';
import { Summary } from '../parts/Summary';
import { MANUAL_REVIEW_PATH, retryPath } from '../rules';
import { useGuardStatuses } from '../shared/useGuardStatuses';
import { notInUK, overview as texts } from '../texts';

const NotInUK = () => {
  const dispatch = useAppDispatch();
  const isLimitReached = useAppSelector((state) => state.creditCheck.isLimitReached);
  return (
    <PageContainer
      primaryButtonConfig={{ text: notInUK.skip, testID: 'credit-check-done', onPress: () => dispatch(goToNextStep()) }}
      secondaryButtonConfig={{
        text: notInUK.retry,
        testID: 'credit-check-update-details',
        onPress: () => dispatch(replace(retryPath(isLimitReached))),
      }}
    >
      <ResultTitle withWarning>{notInUK.title}</ResultTitle>
      <P align="center">{notInUK.text}</P>
      <ExplanationBlock text={notInUK.note} mt={0} />
      <ExperianLogo />
    </PageContainer>
  );
};

/** A link can open the overview of a check that has no summary, which must not read "Submitted". */
const redirects: Record<string, string | undefined> = {
  MANUAL_REVIEW: MANUAL_REVIEW_PATH,
  NO: '/credit-check/introduction',
  DRAFT: '/account-details/confirm',
  EXPIRED: '/credit-check/expired',
  ERROR: '/credit-check/submit?withoutExperianLoader=true',
  AUTO_REJECTED: '/credit-check/failed/NOT_FOUND',
  REJECTED: '/credit-check/failed/NOT_FOUND',
};

export default function CreditCheckOverview() {
  const dispatch = useAppDispatch();
  const adverse = useAdverseCredit();
  // The statuses decide the next step.
  const load = joinLoads(useLoad(loadOverview), adverse.page, useGuardStatuses());
  const isLoading = useAppSelector((state) => state.auth.isLoading) || load.isLoading;
  const { status = '', creditScoreRate } = useAppSelector((state) => state.creditCheck.data);
  const isReady = !isLoading && !load.error;

  const elsewhere = redirects[status];
  if (isReady && elsewhere) return <Redirect to={elsewhere} />;
  if (isReady && status === 'NOT_LIVED_IN_UK') return <NotInUK />;
  return (
    <StepPage
      whiteBackground
      header={{
        leftBtnText: texts.back,
        onLeftBtnPress: () => dispatch(goBack(1, LEASECARD_TAB)),
        whiteHeader: true,
      }}
      pageContent={{
        title: texts.title,
        stretch: true,
        rightContent: isReady && creditScoreRate ? <ExperianLogo isSmall /> : undefined,
      }}
      pageFooter={
        <StepFormButton text={CTA.done} testID="credit-check-done" onPress={() => dispatch(backTo(LEASECARD_TAB))} />
      }
    >
      <Loadable {...load} isLoading={isLoading} waiting={<Skeleton shape="text" count={8} />}>
        <Summary adverse={adverse.answer} />
      </Loadable>
    </StepPage>
  );
}
