import { useState } from 'react';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/rent-setup/walkthrough.png';
import { DOVREL_DEALING_WITH_RENT_ARREARS_LINK as ADVICE_LINK } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { openURL } from '@/core/navigation/openUrl';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { AgencyLogos } from '@/features/plans/shared/AgencyLogos';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { LinkText, P, Subtitle } from '@/ui/Text';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { FlowPage } from '@/ui/page/FlowPage';
import { createStyles, useTheme } from '@/ui/theme';
import { walkthrough as texts } from '../shortTexts';
import { rentTracking } from '../texts';
import { useFrame } from './frames';

const useStyles = createStyles((theme) => ({
  top: { alignItems: 'center', gap: 4 },
  picture: { width: 280, height: 210 },
  section: { gap: 12, marginTop: 24, paddingTop: 24, borderTopWidth: 1, borderTopColor: theme.divider },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { minHeight: 44 },
  text: { flex: 1, color: theme.black },
  link: { minWidth: 0 },
}));

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={useStyles().section}>
    <Heading level={2} as={Subtitle} bold>
      {title}
    </Heading>
    {children}
  </View>
);

const FrequentQuestion = ({ heading, content, hasAdviceLink }: (typeof texts.faqDataList)[number]) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(false);
  const header = (
    <View style={[styles.row, styles.question]}>
      <P bold={isOpen} style={styles.text}>
        {heading}
      </P>
      <FontIcon
        name={isOpen ? 'chevron-up' : 'chevron-down'}
        size={16}
        color={isOpen ? theme.primary : theme.textColor}
      />
    </View>
  );
  return (
    <AccordionSection isOpen={isOpen} setIsOpen={setOpen} header={header} withPH={false}>
      <P small>{content}</P>
      {hasAdviceLink && (
        <LinkText small onPress={() => openURL(ADVICE_LINK)} style={styles.link}>
          {ADVICE_LINK}
        </LinkText>
      )}
    </AccordionSection>
  );
};

/** Explains rent tracking before the short setup asks for anything. */
export const WalkThroughScreen = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  return (
    <FlowPage
      title={rentTracking}
      text={texts.improveYourCreditHistory}
      onClose={useFrame().onClose}
      footer={<Button text={CTA.getStarted} onPress={() => dispatch(push('/simplified-rt/terms-condition'))} />}
    >
      <View style={styles.top}>
        <Image source={picture} alt="" style={styles.picture} />
        <P small>{texts.wellReportYourCreditTo}</P>
        <AgencyLogos showEquifax />
      </View>
      <Section title={texts.whatSoGreatAboutIt}>
        {texts.benefits.map((benefit) => (
          <View key={benefit} style={styles.row}>
            <FontIcon name="rt-tick" size={20} color={theme.successText} />
            <P style={styles.text}>{benefit}</P>
          </View>
        ))}
      </Section>
      <Section title={texts.howDoesItWork}>
        <NumberedSteps steps={texts.steps} />
      </Section>
      <Section title={texts.frequentlyAskedQuestions}>
        {texts.faqDataList.map((question) => (
          <FrequentQuestion key={question.heading} {...question} />
        ))}
      </Section>
    </FlowPage>
  );
};
