import { useLoad } from '@/core/api/useLoad';
import { goBack, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getFirebaseCreditQuizDGData } from '@/state/shared/grow/actions';
import { Loadable } from '@/ui/loading/Loadable';
import { WebScreen } from '@/ui/web/WebScreen';
import { pageTitles } from '../texts';

/** The quiz is a web page, whose last link leads to our upsell. */
export default function CreditQuiz() {
  const dispatch = useAppDispatch();
  // The tab has usually read it already, but a link can open this page too.
  const config = useLoad(getFirebaseCreditQuizDGData);
  const url = useAppSelector((state) => state.dovrelGrow.creditQuizData?.quizLink);
  const onNavigate = (next: string) => {
    const isFinished = next.includes('credit-quiz-premium');
    if (isFinished) dispatch(replace('/dovrel-grow/credit-quiz-premium'));
    return !isFinished;
  };
  return (
    <Loadable {...config} isKnown={Boolean(url)}>
      <WebScreen
        title={pageTitles.quiz}
        url={url}
        onNavigate={onNavigate}
        onBack={() => dispatch(goBack(1, GROW_TAB))}
      />
    </Loadable>
  );
}
