import { useLoad } from '@/core/api/useLoad';
import { RENT_TRACKING_FAQ_URL } from '@/core/domain/rentTracking';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { WebScreen } from '@/ui/web/WebScreen';
import { ensurePlanTexts } from '../../guidedActions';
import { education } from '../../guidedTexts';
import { useFrame } from '../../parts/frames';

// For phones: the browser opens both pages in a window of their own.

export const RtFaqPage = () => (
  <WebScreen title={education.faq} url={RENT_TRACKING_FAQ_URL} onBack={useFrame().onBack} />
);

/** The page that the plan chooser's remote content links to. */
export const RtLearnMore = () => {
  const link = useAppSelector((state) => state.dovrelGrow.firebaseSubTextData?.link);
  const { onBack } = useFrame();
  return (
    <LoadablePage {...useLoad(ensurePlanTexts)} header={{ onLeftBtnPress: onBack, withHelp: false, whiteHeader: true }}>
      <WebScreen title={CTA.learnMore} url={link} onBack={onBack} />
    </LoadablePage>
  );
};
