/*
 * Lists evidence, status and extra information of a finished check, followed by the control for
 * changing the evidence; a status without a result text renders nothing.
 */
import { Section } from '@/ui/forms/rows/Section';
import type { UserIdentityVerification } from '../api';
import { ChangeEvidence } from '../shared/ChangeEvidence';
import { DetailRow } from '../shared/DetailRow';
import { documentName } from '../shared/documentTypes';
import { overview as texts } from '../texts';

/**
 * This table also decides what counts as finished: a status missing here, such as IN_PROGRESS,
 * hides the whole block.
 */
const results: Partial<Record<UserIdentityVerification['status'], string>> = {
  VERIFIED: texts.pass,
  BLOCKED: texts.complete,
  NO_PHOTO_ID: '-',
};

/** The result of a finished check, and the way to change it. */
export const IdentityDetails = ({ status, documentType, additionalInfo }: UserIdentityVerification) => {
  const result = results[status];
  if (!result) return null;

  // The status is looked at first, so NO_PHOTO_ID never depends on a document type. Otherwise a
  // type without a name falls back to the unknown text. For BLOCKED the value goes unused, as its
  // evidence row is left out.
  const evidence = status === 'NO_PHOTO_ID' ? texts.noPhotoId : (documentName(documentType) ?? texts.unknown);
  return (
    <>
      <Section withBorder={false}>
        {status !== 'BLOCKED' && <DetailRow label={texts.evidence} value={evidence} />}
        <DetailRow label={texts.status} value={result} />
        {additionalInfo ? <DetailRow label={texts.additionalInfo} value={additionalInfo} isStacked /> : null}
      </Section>
      <ChangeEvidence warning={texts.confirmUpdate} to="/identity-verification/choose-id-verification" />
    </>
  );
};
