/*
 * Lays out numbered steps under an info header, with a help button in the footer; it holds no
 * state and takes its wording from infoTexts.
 */
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { FormPage } from '@/ui/page/FormPage';
import { whatHappensAcceptInvite as texts } from '../infoTexts';
import { HelpButton, InfoHeader } from '../parts/layout';

export default function WhatHappensAcceptInvite() {
  return (
    <>
      <InfoHeader title={texts.header} />
      <FormPage title={texts.title} hasBorderBottom={false} footer={<HelpButton text={texts.questionsText} />}>
        <NumberedSteps steps={texts.listText} />
      </FormPage>
    </>
  );
}
