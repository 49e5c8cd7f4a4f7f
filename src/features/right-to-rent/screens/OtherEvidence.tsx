import { use } from 'react';
import picture from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-more.png';
import { Form } from '@/core/forms/Form';
import { backTo } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { CheckPage } from '@/features/identity/shared/CheckPage';
import { DetailRow } from '@/features/identity/shared/DetailRow';
import { StatusPanel } from '@/features/identity/shared/StatusPanel';
import { Section } from '@/ui/forms/rows/Section';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { Message } from '@/ui/Message';
import { Redirect, useMatch } from '@/ui/Routes';
import { verifyManuallyRtr, verifyRtrDocuments } from '../actions';
import { DocumentFields, ShareCodeFields } from '../parts/evidenceFields';
import { AccessRow } from '../parts/rows';
import { SectionLoad } from '../parts/sectionLoad';
import { needsShareCode, otherEvidenceForm, typeOfProofOf } from '../rules';
import type { OtherEvidenceValues } from '../rules';
import { details, otherEvidence as texts, title } from '../texts';

const initial: OtherEvidenceValues = { rtrSharecode: '', additionalInfo: '' };

/** A share code or documents, for a check without the identity vendor. */
export default function OtherEvidence() {
  const dispatch = useAppDispatch();
  const load = use(SectionLoad);
  const evidenceType = decode(useMatch().params.evidenceType);
  const check = useAppSelector((state) => state.rightToRent.currentRequest);
  const uploads = useAppSelector((state) => state.fileUpload.data);
  const isLoaded = !load.isLoading && !load.error;
  // An old link or history entry must not add evidence to the vendor's check.
  if (isLoaded && check && check.type !== 'MANUAL') return <Redirect to="/right-to-rent/overview" />;

  const isShareCode = needsShareCode(evidenceType);
  const typeOfProof = typeOfProofOf(evidenceType);
  const documents = uploads.flatMap(({ responseData: docRefId, category: documentType }) =>
    docRefId ? [{ docRefId, documentType }] : [],
  );
  const hasDocuments = documents.length > 0 && documents.length === uploads.length;
  const submit = ({ rtrSharecode, additionalInfo }: OtherEvidenceValues): Promise<unknown> =>
    isShareCode
      ? dispatch(verifyManuallyRtr({ rtrSharecode, typeOfProof }))
      : dispatch(verifyRtrDocuments({ additionalInfo, documents, evidenceType }));
  return (
    <Form
      name={otherEvidenceForm}
      isKept
      initial={initial}
      onSubmit={submit}
      onSuccess={() => dispatch(backTo('/right-to-rent/overview'))}
    >
      <CheckPage
        title={title}
        walkthrough="/education/right-to-rent"
        backText={texts.back}
        withPaddingBottom={false}
        pageFooter={<SubmitButton text={CTA.submit} disabled={!isLoaded || (!isShareCode && !hasDocuments)} />}
      >
        <Loadable {...load}>
          <Message text={isShareCode ? texts.shareCodeMessage : texts.documentsMessage} />
          <StatusPanel picture={picture} />
          <Section>
            <DetailRow label={details.evidence} value={texts.evidence[typeOfProof]} />
            <DetailRow label={details.verified} value={texts.showInPerson} />
            <AccessRow />
          </Section>
          {isShareCode && <ShareCodeFields />}
          {!isShareCode && check && <DocumentFields evidenceType={evidenceType} verificationId={check.id} />}
        </Loadable>
      </CheckPage>
    </Form>
  );
}
