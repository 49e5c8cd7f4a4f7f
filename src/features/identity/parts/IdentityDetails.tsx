import { useState } from 'react';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Section } from '@/ui/forms/rows/Section';
import type { UserIdentityVerification } from '../api';
import { DetailRow } from '../shared/DetailRow';
import { documentName } from '../shared/documentTypes';
import { overview as texts } from '../texts';

const results: Partial<Record<UserIdentityVerification['status'], string>> = {
  VERIFIED: texts.pass,
  BLOCKED: texts.complete,
  NO_PHOTO_ID: '-',
};

/** The result of a finished check, and the way to change it. */
export const IdentityDetails = ({ status, documentType, additionalInfo }: UserIdentityVerification) => {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const result = results[status];
  if (!result) return null;

  const evidence = status === 'NO_PHOTO_ID' ? texts.noPhotoId : (documentName(documentType) ?? texts.unknown);
  const close = () => setAsking(false);
  const update = () => dispatch(push('/identity-verification/choose-id-verification'));
  return (
    <>
      <Section withBorder={false}>
        {status !== 'BLOCKED' && <DetailRow label={texts.evidence} value={evidence} />}
        <DetailRow label={texts.status} value={result} />
        {additionalInfo ? <DetailRow label={texts.additionalInfo} value={additionalInfo} isStacked /> : null}
      </Section>
      <Button type="tertiary" text={texts.somethingChanged} onPress={() => setAsking(true)} />
      <ConfirmationDialog
        isVisible={isAsking}
        title={texts.areYouSure}
        text={texts.confirmUpdate}
        onRequestClose={close}
        buttons={[
          { text: texts.updateEvidence, testID: 'update-evidence', onPress: update },
          { text: CTA.cancel, type: 'tertiary', testID: 'something-changed-cancel', onPress: close },
        ]}
      />
    </>
  );
};
