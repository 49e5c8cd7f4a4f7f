/*
 * Supplies sample components that show the evidence screens filled with made-up data, grouped in
 * the exported section. Some samples are pure markup with empty handlers, while others need state:
 * one keeps a payment list locally, one seeds the file upload state in the app store, and one
 * shares a warning object between a field and its dialog. Seeded documents are removed again when
 * their sample unmounts, because the store outlives the sample.
 */
import { useEffect, useState } from 'react';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppDispatch } from '@/core/store';
import { wait } from '@/core/wait';
import { AutomaticSources } from '@/features/evidence/shared/AutomaticSources';
import { BankTransactionsCard, MVButton, OBButton } from '@/features/evidence/shared/buttons';
import { EvidenceFooter } from '@/features/evidence/shared/EvidenceFooter';
import { AdditionalInformation, EvidenceForm } from '@/features/evidence/shared/EvidenceForm';
import { FilesUploadSection } from '@/features/evidence/shared/FilesUploadSection';
import { ItemVerification } from '@/features/evidence/shared/ItemVerification';
import { MessageCard } from '@/features/evidence/shared/MessageCard';
import { ReminderOB } from '@/features/evidence/shared/ReminderOB';
import { useWarnModal, WarnDialog } from '@/features/evidence/shared/useWarnModal';
import { setInitialDocuments } from '@/state/fileUpload';
import { clearFileUpload } from '@/state/shared/files/actions';
import { PageFooter } from '@/ui/page/PageFooter';
import type { Section } from '../section';

const noop = () => {};

/**
 * Its amount of 2416 equals the amount of the payment that contains it in Payments, so the total
 * and its single transaction agree.
 */
const salary = { id: 'pay', name: 'HOLLOWAY DESIGN SALARY', amount: 2416 };
const payslip = { decodeFileName: 'Payslip.pdf', categorization: { documentType: 'PAYSLIP' } };
/**
 * Two entries share the payslip's file name and category and differ only in documentRefId, so the
 * id is what tells them apart. The scan has no categorization, which covers a document without a
 * type.
 */
const documents = [
  { ...payslip, documentRefId: 'march' },
  { ...payslip, documentRefId: 'april' },
  { decodeFileName: 'Scan.pdf', documentRefId: 'scan' },
];
/**
 * Form and EvidenceFooter both receive this one name, which ties the footer to the form around it.
 * Give both the same value if it changes.
 */
const amountForm = formName('GalleryEvidence');

const Start = () => (
  <ItemVerification title="Verify this Income" evidenceNote={{ note: 'Show three months of pay.' }} withLightning>
    <OBButton onPress={noop} />
    <MVButton onPress={noop} />
    <BankTransactionsCard onPress={noop} />
  </ItemVerification>
);

const Payments = () => {
  // Local state makes deletion visible: onDelete ignores which payment was meant and empties the
  // whole list, which is enough while there is one entry.
  const [payments, setPayments] = useState([{ id: 'one', connectionId: 'bank', amount: 2416, transactions: [salary] }]);
  return (
    <ItemVerification
      title="Verify this Income"
      status="Under 3 Months"
      evidenceNote={{ type: 'warn', note: 'Please add more payments.' }}
    >
      <AutomaticSources payments={payments} onAddPress={noop} onDelete={() => setPayments([])} />
    </ItemVerification>
  );
};

/** Needs a signed-in renter to load the document types for. */
const Documents = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Fills the store after the first render, so FilesUploadSection renders once before these
    // documents are there.
    dispatch(setInitialDocuments(documents));
    // Without this cleanup the sample documents would stay in the shared store after leaving the
    // sample.
    return () => dispatch(clearFileUpload());
  }, [dispatch]);
  return (
    <FilesUploadSection
      source="EMPLOYED"
      frequency="MONTHLY"
      goToDocumentsCategories={noop}
      goToUploadedDocuments={noop}
    />
  );
};

const Verified = () => {
  // One warning object serves both sides: checkForWarning() runs during render and its result
  // becomes the onFocus handler, while WarnDialog gets the object itself. A second useWarnModal
  // call for the dialog would give it separate state.
  const warning = useWarnModal('AUTO_VERIFIED');
  return (
    <EvidenceForm evidence={{ kind: 'income', documents: [] }}>
      <ItemVerification title="Verification" badge={{ status: 'AUTO_VERIFIED', texts: { AUTO_VERIFIED: 'COMPLETE' } }}>
        <AdditionalInformation kind="income" onEdit={noop} onFocus={warning.checkForWarning()}>
          <ReminderOB onPress={noop} />
        </AdditionalInformation>
      </ItemVerification>
      <WarnDialog kind="income" warning={warning} />
    </EvidenceForm>
  );
};

const Messages = () => <MessageCard messages={[{ createdAt: '2026-03-07', message: 'Please add a payslip.' }]} />;

const Footer = () => (
  <Form name={amountForm} onSubmit={() => wait(1000)}>
    <PageFooter>
      <EvidenceFooter
        evidence={{ kind: 'rent', isBusy: false, isUnsaved: true, finish: () => wait(1000), remove: () => wait(1000) }}
        form={amountForm}
        canSubmit
        onDeleted={noop}
      />
    </PageFooter>
  </Form>
);

export const section: Section = {
  title: 'Evidence',
  samples: {
    'No evidence yet': Start,
    'Bank evidence': Payments,
    'Documents by type': Documents,
    'A verified item warns': Verified,
    "The team's messages": Messages,
    'Delete and submit': Footer,
  },
};
