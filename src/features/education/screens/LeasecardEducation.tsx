/*
 * Introduces the Leasecard in two or three slides, depending on whether the reader is a guarantor.
 * The wording and slides come from the leasecard texts, while the query decides where the
 * walkthrough leads at its end. On mount the screen also dispatches a request whose result it
 * doesn't use itself, so a failure is reported without holding up the slides.
 */
import firstPicture from '@/assets/pictures/education/leasecard/lc-1.png';
import secondPicture from '@/assets/pictures/education/leasecard/lc-2.png';
import thirdPicture from '@/assets/pictures/education/leasecard/lc-3.png';
import { reportUnexpected } from '@/core/api/failures';
import { educationUrls } from '@/core/links';
import { useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import { getPushToConnectBankData } from '@/state/shared/statuses/actions';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { ArticleLink, TimeNote } from '../parts/content';
import { WalkthroughSlides } from '../parts/slides';
import { OpeningSlide } from '../shared/OpeningSlide';
import { leasecard as texts } from '../texts/leasecard';

const { first, second, third } = texts.slides;

export default function LeasecardEducation() {
  const dispatch = useAppDispatch();
  const isGuarantor = useIsGuarantor();
  const { isMobile } = useEducationSliderDimensions();
  const { url } = useQuery();
  // For the Leasecard tab, which decides from it whether to suggest connecting a bank.
  useOnMount(() => void dispatch(getPushToConnectBankData()).catch(reportUnexpected));

  // The second text holds just a title and a description, so it can be spread into the props. The
  // first is passed field by field because it has two descriptions to choose from and a time note.
  // A fixed title size of 35 or 60 replaces the slide's usual one.
  const forEveryone = [
    <OpeningSlide
      key="first"
      title={first.title}
      description={isGuarantor ? first.guarantorDescription : first.description}
      picture={firstPicture}
    >
      <TimeNote>{first.tenMinutes}</TimeNote>
    </OpeningSlide>,
    <OpeningSlide key="second" {...second} titleSize={isMobile ? 35 : 60} picture={secondPicture} />,
  ];
  // Spreading the third text also brings in its preTitle, which the slide puts above the title.
  const sharing = (
    <OpeningSlide {...third} picture={thirdPicture}>
      <ArticleLink href={educationUrls.leasecard}>{CTA.learnMore}</ArticleLink>
    </OpeningSlide>
  );
  // Guarantors get two slides, others three. With url equal to 'home' the end leads to the
  // Leasecard tab; another value, or none, leads on to the income walkthrough.
  return (
    <WalkthroughSlides
      onMountEventName="lcWalkthruShown"
      begin={{ text: texts.btnText, path: url === 'home' ? LEASECARD_TAB : '/education/income' }}
      slides={isGuarantor ? forEveryone : [...forEveryone, sharing]}
    />
  );
}
