/*
 * Shows the identity verification walkthrough on one page: what the renter needs, as numbered
 * rows, then which photo documents count, as ticked rows. It passes no `minutes`, so the
 * introduction has no time row.
 */
import picture from '@/assets/pictures/education/identity-verification/idv-walkthrough.png';
import { IDV_VALID_DOCUMENTS } from '@/core/links';
import { LinkText } from '@/ui/Text';
import { WalkthroughPage } from '../parts/WalkthroughPage';
import { Section, SectionItems, SectionItemText } from '../parts/sections';
import { identityVerification as texts } from '../texts/checks';

/**
 * The closing paragraph is one sentence kept in three texts, so that only its middle part is a
 * link. Any spaces around the link have to be in the texts themselves.
 */
export default function IdentityVerificationEducation() {
  return (
    <WalkthroughPage
      onMountEventName="lcIdentityVerificationWalkthruShown"
      title={texts.title}
      intro={texts.subtitle}
      picture={picture}
      begin={{ text: texts.startButtonText, path: '/identity-verification/choose-id-verification' }}
    >
      <Section title={texts.whatINeedTitle}>
        <SectionItems marker="number" items={texts.whatINeedItems} />
      </Section>
      <Section title={texts.whatPhotoIdTitle} border={false}>
        <SectionItems marker="tick" items={texts.whatPhotoIdItems} />
        <SectionItemText>
          {texts.whatPhotoIdTextThirdPartOne}
          <LinkText href={IDV_VALID_DOCUMENTS}>{texts.whatPhotoIdTextThirdLink}</LinkText>
          {texts.whatPhotoIdTextThirdPartTwo}
        </SectionItemText>
      </Section>
    </WalkthroughPage>
  );
}
