import { useLoad } from '@/core/api/useLoad';
import { useQuery } from '@/core/navigation/query';
import { useAppSelector } from '@/core/store';
import { Redirect } from '@/ui/Routes';
import { loadResult } from '../actions';
import { Loading } from '../parts/Loading';
import { PendingPage } from '../parts/PendingPage';
import { ErrorResult, SuccessResult } from '../parts/results';
import { MANUAL_REVIEW_PATH, outcomeOf } from '../rules';
import { submit as texts } from '../texts';

const waiting = <Loading title={texts.waitingTitle} description={texts.waitingText} />;

const Outcome = () => {
  const page = useLoad(loadResult);
  const isQuiet = useQuery().withoutExperianLoader === 'true';
  const result = useAppSelector((state) => state.statuses.passport.creditCheckState);
  const { error, isSuccessful } = useAppSelector((state) => state.creditCheck);
  const refusal = typeof error === 'object' ? error : undefined;

  if (page.isLoading && !isQuiet) return waiting;
  if (page.isLoading || page.error) {
    return <PendingPage {...page} error={page.error && isSuccessful ? texts.resultFailed : page.error} />;
  }
  const outcome = outcomeOf(result, refusal);
  if (outcome === 'review') return <Redirect to={MANUAL_REVIEW_PATH} />;
  if (outcome === 'notFound') return <Redirect to="/credit-check/failed/NOT_FOUND" />;
  return outcome === 'success' ? <SuccessResult /> : <ErrorResult refusal={refusal} />;
};

/** Waits for a running check and shows the outcome. It never sends one itself, so a reload costs no attempt. */
export default function CreditCheckSubmit() {
  return useAppSelector((state) => state.creditCheck.isSubmitting) ? waiting : <Outcome />;
}
