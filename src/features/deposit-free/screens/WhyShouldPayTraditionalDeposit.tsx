/*
 * Explains the traditional deposit as a page of fixed text: an opening paragraph, a divider, a
 * titled section with numbered steps and a closing paragraph. It has no state and no footer, so
 * the header is the way out.
 */
import { Divider } from '@/ui/Divider';
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { FormPage } from '@/ui/page/FormPage';
import { P } from '@/ui/Text';
import { whyShouldPayTraditionalDeposit as texts } from '../infoTexts';
import { InfoHeader, Section, Sections } from '../parts/layout';

export default function WhyShouldPayTraditionalDeposit() {
  return (
    <>
      <InfoHeader title={texts.header} />
      <FormPage title={texts.title} text={texts.description} hasBorderBottom={false}>
        <Sections>
          <P>{texts.firstText}</P>
          <Divider />
          <Section title={texts.subTitle}>
            <NumberedSteps steps={texts.listText} />
          </Section>
          <P>{texts.text}</P>
        </Sections>
      </FormPage>
    </>
  );
}
