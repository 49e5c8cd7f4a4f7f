/*
 * Wraps an invitation form around the explanation of the next steps. The form component is shared:
 * this screen gives it the action that sends the invitation, the one that clears the page data,
 * the path to leave by and the texts of the confirmation. The result comes back through
 * state.preQualifiedForRedavavEvad, whose success flag makes the confirmation visible.
 */
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AgentInviteFields, AgentInviteForm, SendInviteButton } from '@/features/connections/shared/AgentInviteForm';
import { agentInvitation, removePageData } from '@/state/preQualifiedForRedavavEvad';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { FormPage } from '@/ui/page/FormPage';
import { Subtitle } from '@/ui/Text';
import { nextSteps, preQualified as texts } from '../infoTexts';
import { NextSteps, NextStepsHeader } from '../parts/NextSteps';
import { SERVICES_PATH } from '../paths';

/** A pre-qualified renter asks their agent or landlord for a deposit-free tenancy. */
export default function PreQualifiedForRedavavEvad() {
  const dispatch = useAppDispatch();
  // Compared with true, so a missing value counts as not sent and the confirmation stays hidden.
  const isSent = useAppSelector((state) => state.preQualifiedForRedavavEvad.pageData.success === true);
  // SendInviteButton gets no handler or form name here. It is rendered as the footer of FormPage,
  // inside AgentInviteForm, and should stay within that form when the layout changes.
  const footer = (
    <>
      <SendInviteButton testID="invite-to-dovrel-send-invitation" />
      <Button
        type="tertiary"
        text={texts.notNow}
        testID="invite-to-dovrel-not-now"
        onPress={() => dispatch(goBack(1, SERVICES_PATH))}
      />
    </>
  );

  // The form encloses the whole page so that the fields and the footer button share it. In
  // agentEmail the texts are spread after testID, so a testID among those texts would replace the
  // one given here.
  return (
    <>
      <NextStepsHeader />
      <AgentInviteForm
        name="preQualified"
        agentInvitation={agentInvitation}
        removePageData={removePageData}
        exitPath={SERVICES_PATH}
        sent={{
          isVisible: isSent,
          text: texts.modalText,
          titleTestID: 'send-invitation-title',
          doneTestID: 'send-invitation-done',
        }}
      >
        <FormPage title={texts.header} text={nextSteps.requirements} hasBorderBottom={false} footer={footer}>
          <NextSteps movingTitle={texts.movingTitle} />
          <Divider mt={30} mb={24} />
          <Heading level={2} as={Subtitle}>
            {texts.formTitle}
          </Heading>
          <AgentInviteFields
            agentName={{ testID: 'invite-to-dovrel-name' }}
            agentCompany={{ testID: 'invite-to-dovrel-company' }}
            agentPhone={{ testID: 'invite-to-dovrel-phone' }}
            agentEmail={{ testID: 'invite-to-dovrel-email', ...texts.email }}
          />
        </FormPage>
      </AgentInviteForm>
    </>
  );
}
