/*
 * Wires the shared invitation form to the `connectLeasecard` slice and gives it this screen's
 * texts and test IDs. Submitting sends `agentInvitation`; a success sets `pageData.success`, which
 * opens the confirmation dialog through `isSent`. The dialog's button leads to `LEASECARD_TAB` and
 * clears the page data. The form also clears that data when it mounts, so an earlier success
 * doesn't confirm a new visit.
 */
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppSelector } from '@/core/store';
import { agentInvitation, removePageData } from '@/state/connectLeasecard';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { FormPage } from '@/ui/page/FormPage';
import { create as texts } from '../screenTexts';
import { AgentInviteFields, AgentInviteForm, SendInviteButton } from '../shared/AgentInviteForm';

/** Invites an agent or landlord to see the Leasecard. */
export default function Create() {
  // The strict comparison gives a plain boolean for `isVisible`, also while `success` is unset.
  const isSent = useAppSelector((state) => state.connectLeasecard.pageData.success === true);
  return (
    <>
      <ConnectedDialogHeader title={texts.topBarText} options={{ onClose: () => backTo(LEASECARD_TAB) }} />
      <AgentInviteForm
        name="connectAgent"
        agentInvitation={agentInvitation}
        removePageData={removePageData}
        exitPath={LEASECARD_TAB}
        sent={{
          isVisible: isSent,
          text: texts.sent,
          titleTestID: 'connection-sent-invite-popup-title',
          doneTestID: 'connection-sent-invite-popup-done-button',
        }}
      >
        <FormPage
          title={texts.title}
          titleTestID="connection-leasecord-title"
          text={texts.text}
          footer={<SendInviteButton testID="connection-send-invite" />}
        >
          <AgentInviteFields
            agentName={{ testID: 'connection-name-input' }}
            agentCompany={{ testID: 'connection-company-input' }}
            agentPhone={{ testID: 'connection-phone-number' }}
            agentEmail={{ testID: 'connection-email-input' }}
          />
        </FormPage>
      </AgentInviteForm>
    </>
  );
}
