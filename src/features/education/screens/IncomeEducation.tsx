/*
 * Shows the income walkthrough on one page, first how to prove income and then why it is asked
 * for. Two separate facts shape it: guarantors get other wording, and users who certify their own
 * income are not shown the usual ways to verify. The second comes from the store, so the page
 * follows a change to it while open.
 */
import picture from '@/assets/pictures/education/income/income.png';
import plaid from '@/assets/pictures/plaid/powered-by-plaid.png';
import { educationUrls } from '@/core/links';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { P } from '@/ui/Text';
import { PlaidLogoLeft } from '@/ui/carousel/slideBoxes';
import { WalkthroughPage } from '../parts/WalkthroughPage';
import { ArticleLink, Note, Subsection } from '../parts/content';
import { Section } from '../parts/sections';
import { income as texts } from '../texts/evidence';

/**
 * Named by content because the page turns the slides' order round: the third is shown before the
 * second.
 */
const { first, second: why, third: how } = texts.slides;
const logoStyle = { width: 130, height: 20, marginVertical: 8 };

/**
 * Both routes are kept in one component, so a single condition removes the fast and the slower way
 * together, with their links and the logo.
 */
const WaysToVerify = () => (
  <>
    <Subsection level={3} title={how.subtitle} notation={how.fastWay} text={how.text}>
      <PlaidLogoLeft alt="Powered by Plaid" source={plaid} style={logoStyle} />
      <ArticleLink href={educationUrls.openBankEducation}>{how.learnMore}</ArticleLink>
    </Subsection>
    <Subsection level={3} title={how.subtitle2} notation={how.notFastWay} text={how.text2}>
      <ArticleLink href={educationUrls.manualVerificationUrl}>{how.learnMore2}</ArticleLink>
    </Subsection>
  </>
);

export default function IncomeEducation() {
  const isGuarantor = useIsGuarantor();
  // Hides `WaysToVerify` only. The note and the self-certification part stay, so a self-certified
  // user still has an explanation that applies to them.
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  // One key serves the introduction and the "why" section, whose texts both have the two variants.
  // The "why" section also drops its note and its article link for guarantors.
  const description = isGuarantor ? 'guarantorDescription' : 'description';
  return (
    <WalkthroughPage
      onMountEventName="lcIncomeWalkthruShown"
      title={first.title}
      intro={first[description]}
      minutes={first.minutes}
      picture={picture}
      begin={{ text: CTA.begin, testID: 'begin', height: 'medium', fontSize: 14, path: '/income' }}
    >
      <Section title={how.title}>
        <P small>{how.description}</P>
        {!isSelfCertified && <WaysToVerify />}
        <Note text={how.explanation} />
        <Subsection level={3} title={how.selfCertification} text={how.selfCertificationText}>
          <ArticleLink href={educationUrls.selfCertified}>{how.learnMoreSelf}</ArticleLink>
        </Subsection>
      </Section>
      <Section title={why.title} border={false}>
        <P small>{why[description]}</P>
        {!isGuarantor && <Note text={why.explanation} />}
        <Subsection level={3} title={why.subtitle} text={isGuarantor ? why.guarantorText : why.text}>
          {!isGuarantor && <ArticleLink href={educationUrls.dataUrl}>{why.learnMore}</ArticleLink>}
        </Subsection>
      </Section>
    </WalkthroughPage>
  );
}
