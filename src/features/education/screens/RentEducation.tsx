/*
 * Explains rent verification in three slides, with separate wording for guarantors on the first
 * two. The guarantor status picks the description of the first slide and the whole block of texts
 * for the second, while the third slide reads the same for both. Starting leads to the rent list,
 * with this route passed along as state.
 */
import bankPicture from '@/assets/pictures/education/connect-bank.png';
import picture from '@/assets/pictures/education/rent/rent-full.png';
import whyPicture from '@/assets/pictures/education/rent/why.png';
import { educationUrls } from '@/core/links';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { Divider } from '@/ui/Divider';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { ArticleLink, Note, Subsection, TimeNote } from '../parts/content';
import { DetailSlide, WalkthroughSlides } from '../parts/slides';
import { OpeningSlide } from '../shared/OpeningSlide';
import { rent as texts } from '../texts/evidence';

const { first, second, third } = texts.slides;

export default function RentEducation() {
  const isGuarantor = useIsGuarantor();
  // On medium screens the first slide's text keeps to 60% of the width; on others it may take the
  // full width.
  const { isMediumScreen } = useEducationSliderDimensions();
  // Both choices have a title, a description and two subtitles with texts, so the second slide can
  // read those from here without a further check. The explanation and the link text exist only on
  // the renter's side. They are therefore read from second itself, behind !isGuarantor, and a
  // guarantor sees neither them nor the divider.
  const why = isGuarantor ? second.guarantor : second;
  return (
    <WalkthroughSlides
      onMountEventName="lcRentWalkthruShown"
      onCloseFirebaseEvent="lcVerifyRentCancel"
      // The rent list asks for the living situation straight away when the renter comes from here.
      begin={{ text: texts.btnText, path: '/rent', state: { from: '/education/rent' } }}
      slides={[
        <OpeningSlide
          key="first"
          title={first.title}
          description={isGuarantor ? first.guarantorDescription : first.description}
          maxTextWidth={isMediumScreen ? '60%' : '100%'}
          picture={picture}
        >
          <TimeNote>{first.minutes}</TimeNote>
        </OpeningSlide>,
        <DetailSlide key="second" picture={whyPicture} title={why.title} description={why.description}>
          {!isGuarantor && (
            <>
              <Note text={second.explanation} />
              <Divider mt={8} />
            </>
          )}
          <Subsection title={why.subtitle} text={why.text}>
            {!isGuarantor && <ArticleLink href={educationUrls.dataUrl}>{second.learnMore}</ArticleLink>}
          </Subsection>
          <Subsection title={why.subtitle2} text={why.text2} />
        </DetailSlide>,
        <DetailSlide key="third" picture={bankPicture} title={third.title} description={third.description}>
          <Note text={third.explanation} />
          <Subsection title={third.subtitle} notation={third.fastWay} text={third.text}>
            <ArticleLink href={educationUrls.openBankUrl}>{third.learnMore}</ArticleLink>
          </Subsection>
          <Subsection title={third.subtitle2} text={third.text2}>
            <ArticleLink href={educationUrls.selfCertification}>{third.learnMore2}</ArticleLink>
          </Subsection>
        </DetailSlide>,
      ]}
    />
  );
}
