/*
 * Explains on one page what a Right to Rent check needs, first in general, then with a photo ID
 * and then without one. Several sentences are assembled from text pieces with a link or a bold
 * term between them. Some pieces carry their own spaces and others rely on the markup for them, so
 * texts and markup have to be changed together.
 */
import picture from '@/assets/pictures/education/right-to-rent/rtr-walkthrough.png';
import { RTR_FAQ_LINK, RTR_VALID_DOCUMENTS_LINK } from '@/core/links';
import { Message } from '@/ui/Message';
import { LinkText, StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';
import { WalkthroughPage } from '../parts/WalkthroughPage';
import { Section, SectionItems, SectionItemText } from '../parts/sections';
import { rightToRent as texts } from '../texts/checks';

const useStyles = createStyles((theme) => ({ term: { ...faces.bold, color: theme.black } }));

/**
 * The spaces around the link are part of the texts here: the piece before it ends with one and the
 * piece after it begins with one. Each tick list is followed by the message that qualifies it.
 */
const WithPhotoId = () => (
  <Section title={texts.whatPhotoIdTitle}>
    <SectionItems marker="tick" items={texts.whatPhotoIdItemsFirst} />
    <Message text={texts.messageFirst} mt={0} mb={8} />
    <SectionItems marker="tick" items={texts.whatPhotoIdItemsSecond} />
    <Message text={texts.messageSecond} mt={0} mb={8} />
    <SectionItemText>
      {texts.whatPhotoIdTextThirdPartOne}
      <LinkText href={RTR_VALID_DOCUMENTS_LINK}>{texts.whatPhotoIdTextThirdLink}</LinkText>
      {texts.whatPhotoIdTextThirdPartTwo}
    </SectionItemText>
  </Section>
);

/**
 * These pieces have no spaces beside the first link, so the markup adds them. The explicit {' '}
 * is needed because JSX drops whitespace that contains a line break. The last sentence gets its
 * full stop from the markup too.
 */
const WithoutPhotoId = () => (
  <Section title={texts.noPhotoIdTitle} border={false}>
    <SectionItemText>{texts.noPhotoIdMessageFirst}</SectionItemText>
    <SectionItemText>{texts.noPhotoIdText}</SectionItemText>
    <SectionItemText>
      {texts.noPhotoIdTextFirst} <LinkText href={RTR_VALID_DOCUMENTS_LINK}>{texts.noPhotoIdTextLing}</LinkText>{' '}
      {texts.noPhotoIdTextSecond}
    </SectionItemText>
    <SectionItemText>
      {texts.noPhotoIdMessageSecondPartOne}
      <LinkText href={RTR_FAQ_LINK}>{texts.noPhotoIdMessageSecondPartTwo}</LinkText>.
    </SectionItemText>
  </Section>
);

export default function RightToRentEducation() {
  const styles = useStyles();
  // The title appears twice, as the heading and as the bold term inside the intro, where the
  // template string adds a space on both sides: "must check your Right to Rent status."
  return (
    <WalkthroughPage
      onMountEventName="lcRightToRentWalkthruShown"
      title={texts.title}
      intro={
        <>
          {texts.subtitleFirstPart}
          <StyledText style={styles.term}>{` ${texts.title} `}</StyledText>
          {texts.subtitleSecondPart}
        </>
      }
      picture={picture}
      begin={{ text: texts.startButtonText, path: '/right-to-rent/allow-access' }}
    >
      <Section title={texts.whatINeedTitle}>
        <SectionItems marker="number" items={texts.whatINeedItems} />
        <SectionItemText>{texts.whatINeedParagraph}</SectionItemText>
      </Section>
      <WithPhotoId />
      <WithoutPhotoId />
    </WalkthroughPage>
  );
}
