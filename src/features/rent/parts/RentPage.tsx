/*
 * Lays out one rent from top to bottom: messages, amount and frequency, evidence, and the footer.
 * The evidence object comes from the caller and the warning is made here, and the parts share
 * both. isWithoutBank lives here because the form, the evidence block and the submit button all
 * depend on it. The evidence block is shown once the rent has an amount.
 */
import { useState } from 'react';
import { Analytics } from '@/core/services/analytics';
import { EvidenceFooter } from '@/features/evidence/shared/EvidenceFooter';
import { hasAmount } from '@/features/evidence/shared/ItemAmount';
import { MessageCard } from '@/features/evidence/shared/MessageCard';
import { editIcon, problemMessage } from '@/features/evidence/shared/rules';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import { useWarnModal, WarnDialog } from '@/features/evidence/shared/useWarnModal';
import type { RentItem } from '@/state/types/rentRecords';
import { Divider } from '@/ui/Divider';
import type { StepHeaderProps } from '@/ui/headers/StepHeader';
import { StepPage } from '@/ui/page/StepPage';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { canStopSimpleFlow } from '../flows';
import { RentDialog } from '../shared/RentDialog';
import { rentDialog } from '../texts';
import { RentForm, rentFormOf } from './RentForm';
import { Verify } from './Verify';

type Props = { item: RentItem; evidence: Evidence<'rent'>; header: StepHeaderProps; leave: () => unknown };

/**
 * Keyed by the step that EvidenceFooter reports, so onDeleteStep can look the event up directly.
 */
const deleteEvents = {
  shown: 'lcRentDeleteRentConfirmShown',
  confirmed: 'lcRentDeleteRentSuccess',
  cancelled: 'lcRentDeleteRentCancel',
} as const;

/** A loaded rent: its details, its evidence, and the footer that deletes or submits it. */
export const RentPage = ({ item, evidence, header, leave }: Props) => {
  const { id, name = '', payee } = item;
  const warning = useWarnModal(item.status);
  const [isEditing, setEditing] = useState(false);
  // Goes from false to true and not back while the page is mounted.
  const [isWithoutBank, setWithoutBank] = useState(false);
  // Everything but EXTENDED, a missing type included, is laid out as SIMPLE. isHeld below reads
  // the raw type instead, so a missing type doesn't hold the submission.
  const flow = evidence.verificationFlowType === 'EXTENDED' ? 'EXTENDED' : 'SIMPLE';
  // With uploads or additional information, the EXTENDED flow goes on as if the bank had been
  // declined. The state is set during render, which makes React render again at once; without the
  // !isWithoutBank guard that would loop.
  const hasManualItemsOrMessage = evidence.hasUploads || Boolean(item.additionalInformation);
  // The document block stays open, even when its last document is removed.
  if (flow === 'EXTENDED' && hasManualItemsOrMessage && !isWithoutBank) setWithoutBank(true);
  // Blocks the submission even if readyForSubmit is true: a SIMPLE rent whose note passes
  // canStopSimpleFlow waits until the renter goes on without the bank, which sets isWithoutBank
  // and lifts the hold.
  const isHeld = evidence.verificationFlowType === 'SIMPLE' && canStopSimpleFlow(item.evidenceNote) && !isWithoutBank;

  // The footer refers to the form by rentFormOf(id), the name that RentForm gives it, so the two
  // must stay equal.
  return (
    <StepPage
      whiteBackground
      header={header}
      pageContent={{
        title: name,
        titleTestID: 'rent_name',
        documentTitle: rentDialog.title,
        subTitle: payee,
        subTitleTestID: 'rent_payee',
        ...editIcon(
          'rent_edit',
          warning.checkForWarning(() => setEditing(true)),
        ),
      }}
      message={problemMessage('rent', item)}
      preFooter={<PrivateSecure withShadow={false} />}
      pageFooter={
        <EvidenceFooter
          evidence={evidence}
          form={rentFormOf(id)}
          canSubmit={Boolean(item.readyForSubmit) && !isHeld}
          onDeleted={leave}
          onDeleteStep={(step) => Analytics.logEvent(deleteEvents[step])}
        />
      }
    >
      <MessageCard messages={item.messageHistory} />
      <Divider mt={18} mb={22} />
      <RentForm item={item} evidence={evidence} warning={warning} isWithoutBank={isWithoutBank} leave={leave} />
      <Divider mt={8} mb={22} />
      {hasAmount(item) && (
        <Verify
          item={item}
          evidence={evidence}
          warning={warning}
          flow={flow}
          isWithoutBank={isWithoutBank}
          onWithoutBank={() => setWithoutBank(true)}
        />
      )}
      <WarnDialog kind="rent" warning={warning} />
      <RentDialog
        type="edit"
        isVisible={isEditing}
        toggleModal={() => setEditing(false)}
        initialValues={{ id, name, payee }}
      />
    </StepPage>
  );
};
