/*
 * Shows the requirements and the next steps of going deposit free, and ends with a button that
 * goes back to the lease card tab. The wording comes from two objects: nextSteps for the parts
 * about the steps, and texts for this page's own titles and button.
 */
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { FormPage } from '@/ui/page/FormPage';
import { nextSteps, whatYouNeedToKnow as texts } from '../infoTexts';
import { Section, Sections } from '../parts/layout';
import { NextSteps, NextStepsHeader } from '../parts/NextSteps';

/**
 * NextSteps receives these ids, and a test that finds an element by one of them breaks when its
 * string changes.
 */
const testIDs = {
  moving: 'moving-into-new-rental-property',
  alreadyPaid: 'already-paid-a-deposit',
  steps: 'deposit-free-steps',
};

export default function WhatYouNeedToKnowRedavavEvad() {
  const dispatch = useAppDispatch();
  return (
    <>
      <NextStepsHeader />
      <FormPage
        title={texts.header}
        text={nextSteps.requirements}
        hasBorderBottom={false}
        footer={
          <Button text={texts.buttonText} testID="passport-complete" onPress={() => dispatch(backTo(LEASECARD_TAB))} />
        }
      >
        <Sections>
          <Section title={nextSteps.title}>
            <NextSteps movingTitle={texts.movingTitle} testIDs={testIDs} />
          </Section>
        </Sections>
      </FormPage>
    </>
  );
}
