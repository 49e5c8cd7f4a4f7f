import { RENT_TRACKING_FAQ_URL } from '@/core/domain/rentTracking';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { WebScreen } from '@/ui/web/WebScreen';
import { education } from '../../guidedTexts';
import { useFrame } from '../../parts/frames';

// For phones: the browser opens both pages in a window of their own.

export const RtFaqPage = () => (
  <WebScreen title={education.faq} url={RENT_TRACKING_FAQ_URL} onBack={useFrame().onBack} />
);

/** The page that the plan chooser's remote content links to. */
export const RtLearnMore = () => {
  const link = useAppSelector((state) => state.dovrelGrow.firebaseSubTextData?.link);
  return <WebScreen title={CTA.learnMore} url={link} onBack={useFrame().onBack} />;
};
