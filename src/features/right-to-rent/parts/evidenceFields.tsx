import { StyleSheet, View } from 'react-native';
import { fieldOf, trim } from '@/core/forms/Form';
import { GOW_UK_PROVE_IMMIGRATION_STATUS } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { placeholders } from '@/core/texts/placeholders';
import { isRequired } from '@/core/validation/fieldValidators';
import { categorizationPath, uploadPath } from '@/features/documents/shared/paths';
import { FilesUploadSection } from '@/features/evidence/shared/FilesUploadSection';
import { Input } from '@/ui/forms/Input';
import { NoteInput } from '@/ui/forms/NoteInput';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { LinkText, P } from '@/ui/Text';
import type { OtherEvidenceValues } from '../rules';
import { details, otherEvidence as texts } from '../texts';
import { BlockTitle } from './ReadyToVerify';

const Field = fieldOf<OtherEvidenceValues>();

const styles = StyleSheet.create({ stack: { gap: 8 }, blocks: { gap: 24 } });

export const ShareCodeFields = () => (
  <View style={styles.stack}>
    <BlockTitle>{texts.proofDetails}</BlockTitle>
    <P>
      {texts.shareCodeText} <LinkText href={GOW_UK_PROVE_IMMIGRATION_STATUS}>{texts.shareCodeLink}</LinkText>.
    </P>
    <Field
      name="rtrSharecode"
      control={Input}
      label={texts.shareCodeLabel}
      placeholder={placeholders.input.typeHere}
      isRequired
      checks={[isRequired]}
      formatOnBlur={trim}
    />
  </View>
);

type DocumentProps = { evidenceType: string; verificationId: string };

export const DocumentFields = ({ evidenceType, verificationId }: DocumentProps) => {
  const dispatch = useAppDispatch();
  const area = { source: evidenceType, frequency: 'OTHER', section: 'right-to-rent', sectionItemId: verificationId };
  return (
    <View style={styles.blocks}>
      <FilesUploadSection
        source={area.source}
        frequency={area.frequency}
        goToDocumentsCategories={() => dispatch(push(categorizationPath(area)))}
        goToUploadedDocuments={(type) => dispatch(push(uploadPath(area, type)))}
      />
      <VerifyCard title={details.additionalInfo} subTitle={texts.noteText}>
        <Field
          name="additionalInfo"
          control={NoteInput}
          label={details.message}
          placeholder={texts.notePlaceholder}
          formatOnBlur={trim}
        />
      </VerifyCard>
    </View>
  );
};
