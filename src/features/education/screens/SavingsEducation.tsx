/*
 * Explains savings verification in three slides: what the section is for, why to fill it in and
 * who sees it, and the two ways to prove an amount. The wording is the same for every reader, so
 * nothing here depends on the guarantor status. Starting leads to the savings section.
 */
import bankPicture from '@/assets/pictures/education/connect-bank.png';
import picture from '@/assets/pictures/education/savings/savings.png';
import whyPicture from '@/assets/pictures/education/savings/why.png';
import { educationUrls } from '@/core/links';
import { Divider } from '@/ui/Divider';
import { ArticleLink, Note, Subsection, TimeNote } from '../parts/content';
import { DetailSlide, WalkthroughSlides } from '../parts/slides';
import { OpeningSlide } from '../shared/OpeningSlide';
import { savings as texts } from '../texts/evidence';

const { first, second, third } = texts.slides;

export default function SavingsEducation() {
  // The third slide sets the two ways side by side, each with its notation: "Connect your bank
  // (quickest)" and "Upload documents (takes longer)". Both notations and both subtitles come from
  // wording shared with the other evidence sections, so changing them there changes this slide as
  // well. Only the texts and the second link's wording are particular to savings.
  return (
    <WalkthroughSlides
      onMountEventName="lcSavingsWalkthruShown"
      begin={{ text: texts.btnText, path: '/savings' }}
      slides={[
        <OpeningSlide key="first" title={first.title} description={first.description} picture={picture}>
          <TimeNote>{first.minutes}</TimeNote>
        </OpeningSlide>,
        <DetailSlide key="second" picture={whyPicture} title={second.title} description={second.description}>
          <Note text={second.explanation} />
          <Divider mt={8} />
          <Subsection title={second.subtitle} text={second.text}>
            <ArticleLink href={educationUrls.dataUrl}>{second.learnMore}</ArticleLink>
          </Subsection>
        </DetailSlide>,
        <DetailSlide key="third" picture={bankPicture} title={third.title} description={third.description}>
          <Note text={third.explanation} />
          <Subsection title={third.subtitle} notation={third.fastWay} text={third.text}>
            <ArticleLink href={educationUrls.openBankUrl}>{third.learnMore}</ArticleLink>
          </Subsection>
          <Subsection title={third.subtitle2} notation={third.notFastWay} text={third.text2}>
            <ArticleLink href={educationUrls.manualVerificationSavings}>{third.learnMore2}</ArticleLink>
          </Subsection>
        </DetailSlide>,
      ]}
    />
  );
}
