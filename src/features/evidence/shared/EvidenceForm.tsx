import { useState } from 'react';
import type { ReactNode } from 'react';
import { fieldOf, Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import type { EvidenceKind, VerificationDocument } from '@/state/itemVerification';
import { NoteInput } from '@/ui/forms/NoteInput';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { infoCard, textsOf } from '../texts';

/** `descriptions` is keyed by the document's id. */
type EvidenceTexts = { descriptions: Record<string, string>; additionalInformation: string };

const forms = {
  income: formName<EvidenceTexts>('verifyIncome'),
  rent: formName<EvidenceTexts>('verifyRent'),
  savings: formName<EvidenceTexts>('verifySaving'),
};

const Field = fieldOf<EvidenceTexts>();

type Loaded = { kind: EvidenceKind; item?: { additionalInformation?: string }; documents: VerificationDocument[] };

const prepareInitialData = ({ item, documents }: Loaded): EvidenceTexts => ({
  descriptions: Object.fromEntries(documents.map(({ id, description }) => [id, description ?? ''])),
  additionalInformation: item?.additionalInformation ?? '',
});

/**
 * The form of an item's message and document descriptions ("descriptions.<id>"). Render it once the item has loaded,
 * beside the amount's form and not inside it. Reloads don't refill it: the renter may have typed on.
 */
export const EvidenceForm = ({ evidence, children }: { evidence: Loaded; children: ReactNode }) => {
  const [initial] = useState(() => prepareInitialData(evidence));
  return (
    <Form name={forms[evidence.kind]} initial={initial} isAutosaved>
      {children}
    </Form>
  );
};

type CardProps = { kind: EvidenceKind; onEdit: (text: string) => void; onFocus?: () => void; children?: ReactNode };

/** The message to the referencing team, inside an `EvidenceForm`. */
export const AdditionalInformation = ({ kind, onEdit, onFocus, children }: CardProps) => (
  <VerifyCard title={infoCard.title} subTitle={textsOf(kind).information}>
    <Field
      name="additionalInformation"
      control={NoteInput}
      label={infoCard.textInputLabel}
      placeholder={infoCard.placeholder}
      scrollEnabled={false}
      onFocus={onFocus}
      onEdit={(text) => onEdit(text)}
    />
    {children}
  </VerifyCard>
);
