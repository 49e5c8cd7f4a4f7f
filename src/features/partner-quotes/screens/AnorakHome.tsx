/*
 * Shows the landing page of the income protection flow, with a pitch, a picture and a button fixed
 * below the scrolling part. The button goes straight to the consent page, and the terms are a side
 * path behind a link. The button's path is read from the anorak object, while the header takes its
 * data from useThemeData.
 */
import { StyleSheet, View } from 'react-native';
import picture from '@/assets/pictures/services/back-anorak.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { PartnerList } from '@/features/marketplace/shared/PartnerPage';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LinkText, P, PrimaryLightText } from '@/ui/Text';
import { FootPicture } from '@/ui/page/FootPicture';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { anorak } from '../partners';
import { HeaderWithIconImage } from '../parts/HeaderWithIconImage';
import { serviceAnorak as texts } from '../texts';

/**
 * The shrinking lets a long bullet wrap beside its marker. Aligning the link to the start keeps it
 * as wide as its text, not as wide as the block.
 */
const styles = StyleSheet.create({
  textBlock: { gap: 12, padding: constants.safeArea },
  bullet: { flexShrink: 1 },
  terms: { alignSelf: 'flex-start' },
});

export default function AnorakHome() {
  const dispatch = useAppDispatch();
  // Each entry is a plain beginning and a bold end. Nesting one P in the other lets both flow as a
  // single paragraph. The plain part is the key, so no two bullets may share it.
  const bullets = texts.bullets.map(([plain, bold]) => (
    <P key={plain} style={styles.bullet}>
      {plain}
      <P bold>{bold}</P>
    </P>
  ));
  // This is the flow's first page, so the header has no back button, just close.
  return (
    <>
      <HeaderWithIconImage backBtnVisibility={false} dividerVisible={false} />
      <Page scrollable whiteBackground withPH={false}>
        <View style={styles.textBlock}>
          <Heading level={1} bold>
            {texts.getCoverInCaseOfIllnessOrInjury}
          </Heading>
          <PrimaryLightText>{texts.everThoughtAboutWhatWould}</PrimaryLightText>
          <PartnerList items={bullets} marker="dots" />
          <LinkText href="/services/income_protection/service-tc" style={styles.terms}>
            {texts.seeFullTermsConditions}
          </LinkText>
        </View>
        <FootPicture source={picture} height={302} withPH={false} />
      </Page>
      <PageFooter>
        <Button text={CTA.getStarted} onPress={() => dispatch(push(anorak.infoPagePath))} />
      </PageFooter>
    </>
  );
}
