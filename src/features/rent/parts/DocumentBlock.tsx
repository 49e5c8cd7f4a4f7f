import { View } from 'react-native';
import { Field } from '@/core/forms/Form';
import { useAppSelector } from '@/core/store';
import { UploadWrapper } from '@/features/documents/shared/UploadWrapper';
import { AdditionalInformation, EvidenceForm } from '@/features/evidence/shared/EvidenceForm';
import { fileUploadSectionIDs } from '@/features/evidence/shared/rules';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import { NoteInput } from '@/ui/forms/NoteInput';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { Message } from '@/ui/Message';
import { documentCard as texts } from '../texts';

type Props = { evidence: Evidence<'rent'>; warning: Warning };

const FileUpload = ({ evidence, warning }: Props) => {
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  const renderDescription = ({ id, disabledDescField }: { id: string; disabledDescField: boolean }) => (
    <Field
      name={`descriptions.${id}`}
      control={NoteInput}
      label={texts.description}
      placeholder={texts.placeholder}
      testID={fileUploadSectionIDs.description}
      numberOfLines={2}
      scrollEnabled={false}
      disabled={disabledDescField}
      onFocus={warning.checkForWarning()}
      onEdit={(text) => evidence.saveDescription(id, text ?? '')}
    />
  );
  return (
    <VerifyCard
      title={texts.title}
      info={isSelfCertified ? undefined : texts.info}
      infoIcon="hourglass"
      infoFontSize={12}
      headerTestID="income-upload-document-container"
    >
      <Message text={texts.requirements} mt={0} mb={16} />
      <UploadWrapper
        isNewFlow
        uploadBtnHeight="medium"
        iconSize={14}
        buttonTestID={fileUploadSectionIDs.uploadBtn}
        withDivider={false}
        checkForWarning={warning.checkForWarning}
        onDrop={(file) => evidence.upload(file)}
        onRemove={evidence.removeDocument}
        contentAfterItem={renderDescription}
      />
    </VerifyCard>
  );
};

/** A rent's documents, uploaded and described in place, and the message to our team. */
export const DocumentBlock = ({ evidence, warning }: Props) => (
  <EvidenceForm evidence={evidence}>
    <View style={{ gap: 16 }}>
      <FileUpload evidence={evidence} warning={warning} />
      <AdditionalInformation kind="rent" onEdit={evidence.saveMessage} onFocus={warning.checkForWarning()} />
    </View>
  </EvidenceForm>
);
