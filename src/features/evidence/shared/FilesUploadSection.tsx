import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { counted } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { fileUploader } from '@/core/texts/fileUploader';
import { requestCategorizationData } from '@/state/shared/documents/actions';
import { FontIcon } from '@/ui/FontIcon';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Heading } from '@/ui/Heading';
import { Loadable } from '@/ui/loading/Loadable';
import { P, PrimaryText } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { documentCard as texts } from '../texts';
import { TallButton } from './buttons';
import { groupDocuments } from './groupDocuments';
import type { DocumentGroup } from './groupDocuments';

type Props = {
  /** "OTHER" for savings and right to rent. */
  frequency: string;
  /** An income source, "SAVINGS", or a right-to-rent evidence type. */
  source: string;
  goToDocumentsCategories: () => unknown;
  /** Receives a document type, or `UNKNOWN`. */
  goToUploadedDocuments: (key: string) => unknown;
};

const useStyles = createStyles((theme) => ({
  stack: { gap: 10 },
  title: { color: theme.black, fontSize: 16 },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    padding: 12,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    height: 55,
    borderRadius: 28,
    backgroundColor: theme.primary01,
  },
  textBlock: { flex: 1 },
}));

const UploadedFilesGroupItem = ({ group, onPress }: { group: DocumentGroup; onPress: () => unknown }) => {
  const styles = useStyles();
  const theme = useTheme();
  const details = [
    group.amount > 0 && counted(group.amount, texts.document, texts.documents),
    group.isUploading && fileUploader.uploading,
  ].filter((text) => text !== false);
  return (
    <Touchable label={[group.title, ...details].join(' ')} onPress={onPress} style={styles.group}>
      <View style={styles.disc}>
        <FontIcon name="file" size={26} color={theme.primary} />
      </View>
      <View style={styles.textBlock}>
        <P small bold numberOfLines={2} black>
          {group.title}
        </P>
        {details.map((text) => (
          <P key={text} small>
            {text}
          </P>
        ))}
      </View>
      <ArrowIcon />
    </Touchable>
  );
};

/** The upload list by document type, and the button that leads to the documents area. Loads the types. */
export const FilesUploadSection = (props: Props) => {
  const { frequency, source, goToDocumentsCategories } = props;
  const styles = useStyles();
  const load = useLoad(requestCategorizationData, { frequency, source });
  const types = useAppSelector((state) => state.documents.categorizationData);
  const uploads = useAppSelector((state) => state.fileUpload.data);
  const documents = uploads.map(({ file, isLoading }) => ({ ...file, isLoading }));
  const isEmpty = documents.length === 0;
  return (
    <View style={styles.stack}>
      <Heading level={3} as={PrimaryText} style={styles.title}>
        {texts.title}
      </Heading>
      <P small>{texts.subtitle}</P>
      <Loadable {...load}>
        {groupDocuments(documents, types).map((group) => (
          <UploadedFilesGroupItem
            key={group.key}
            group={group}
            onPress={() => props.goToUploadedDocuments(group.key)}
          />
        ))}
      </Loadable>
      {!load.isLoading && (
        <TallButton
          icon="upload-button"
          iconSize={14}
          type={isEmpty ? 'primary' : 'secondary'}
          text={isEmpty ? texts.uploadDocuments : texts.moreDocuments}
          onPress={goToDocumentsCategories}
        />
      )}
    </View>
  );
};
