/*
 * Shows the credit check walkthrough as one scrolling page, with wording that depends on whether
 * the account is a guarantor's. The texts are still grouped by slide, so the sections draw on
 * those groups in an order of their own. Its button replaces the walkthrough in the history, so
 * going back from the confirmation screen does not reopen it.
 */
import { View } from 'react-native';
import picture from '@/assets/pictures/education/credit-check/credit-check.png';
import experian from '@/assets/pictures/experian/small/small-dark.png';
import { educationUrls } from '@/core/links';
import { replace } from '@/core/navigation/actions';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { P } from '@/ui/Text';
import { ExperianLogoRight, MarginWrapper } from '@/ui/carousel/slideBoxes';
import { List } from '@/ui/lists/List';
import { WalkthroughPage } from '../parts/WalkthroughPage';
import { ArticleLink, Note } from '../parts/content';
import { Section } from '../parts/sections';
import { creditCheck as texts } from '../texts/checks';

const { first, second, third, fourth } = texts.slides;
/**
 * Fixed dimensions, since the logo shares a row with the time note.
 */
const logoSize = { width: 125, height: 18 };

export default function CreditCheckEducation() {
  // Guarantors get their own introduction and skip the section made from the second slide's
  // description. The lists of that same slide have a separate section further down, under its
  // subtitle, and are shown to both kinds of account.
  const isGuarantor = useIsGuarantor();
  return (
    <WalkthroughPage
      onMountEventName="lcCCWalkthruShown"
      title={first.title}
      intro={isGuarantor ? first.guarantorDescription : first.description}
      minutes={first.minutes}
      logo={<ExperianLogoRight alt="Experian" source={experian} style={logoSize} />}
      picture={picture}
      navigate={replace}
      begin={{
        text: texts.btnText,
        testID: 'credit-check-begin',
        height: 'medium',
        fontSize: 14,
        path: '/account-details/confirm',
      }}
    >
      {!isGuarantor && (
        <Section title={second.title}>
          <P small>{second.description}</P>
          <Note text={second.explanation} />
        </Section>
      )}
      <Section title={third.title}>
        <P small>{third.description}</P>
        <Note text={third.explanation} />
      </Section>
      <Section title={second.subtitle}>
        <View>
          <List items={second.list} mt={0} />
          <MarginWrapper>
            <List items={second.secondList} mt={0} />
          </MarginWrapper>
        </View>
      </Section>
      <Section title={fourth.title} border={false}>
        <P small>{fourth.description}</P>
        <ArticleLink href={educationUrls.dataUrl}>{fourth.learnMore}</ArticleLink>
      </Section>
    </WalkthroughPage>
  );
}
