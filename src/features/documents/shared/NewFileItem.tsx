/*
 * Renders an uploaded or uploading file as a single pressable card, coloured by what the user
 * still has to do or by the file's review status. The status is looked up in a config that the
 * caller supplies, which yields the icon, an optional text and a colour type. The row offers no
 * removal; a press just hands the file to `onFileItemPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { formatPayment } from '@/core/formatters';
import { fileUploader } from '@/core/texts/fileUploader';
import type { ListedFile, UploadedFile } from '@/state/fileUpload';
import { isValidDocumentStatus } from '@/state/shared/files/fileTypes';
import type { DocumentStatus } from '@/state/shared/files/fileTypes';
import { FontIcon } from '@/ui/FontIcon';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { P } from '@/ui/Text';
import { useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { FileSummary, isUploaded, useRowStyles } from './FileSummary';

/**
 * The values are keys of the theme, looked up when the row renders. `as const` keeps them as
 * literal types, without which `theme[colors.background]` wouldn't type-check.
 */
const ROW_COLORS = {
  default: { background: 'white', icon: 'primary', text: 'textColor' },
  warning: { background: 'warningLighter', icon: 'black', text: 'warningText' },
  error: { background: 'error01', icon: 'error', text: 'errorText' },
} as const;

/**
 * `type` colours the row and `iconType` colours the status icon, so the two can differ. An
 * `iconType` of "default" is shown in the theme's `primary`.
 */
type StatusStyle = {
  type: keyof typeof ROW_COLORS;
  iconName: IconName;
  iconType: 'default' | 'success' | 'warning' | 'error';
  textKey?: keyof typeof fileUploader.messages;
};

/** How each review status looks. One that is left out isn't shown. */
export type DocumentStatusConfig = Partial<Record<DocumentStatus, StatusStyle>>;

/**
 * Gives undefined both for a status that isn't valid and for one that the config leaves out. The
 * row then has no status icon and no status text.
 */
const statusStyleOf = ({ status }: ListedFile, config?: DocumentStatusConfig) =>
  isValidDocumentStatus(status) ? config?.[status] : undefined;

/**
 * A missing category outranks the review status. A file that needs one and has a status configured
 * as "error" still gets the warning colours, though its icon and text remain those of the status.
 */
const getType = (file: ListedFile, config?: DocumentStatusConfig) =>
  file.needsCategory && !file.categorization ? 'warning' : (statusStyleOf(file, config)?.type ?? 'default');

/**
 * A finished file with an amount of 250 shows that amount formatted. An amount of 0 is falsy, so
 * it leads to the prompt to enter one, as does a finished file without a categorization. An
 * unfinished file says that it is uploading until it has a categorization, and prompts from then
 * on.
 */
const detailsOf = ({ categorization }: ListedFile, isDone: boolean) => {
  if (isDone && categorization?.amount) return formatPayment({ amount: categorization.amount, digits: false });
  return isDone || categorization ? fileUploader.clickToEnter : fileUploader.uploading;
};

const styles = StyleSheet.create({ icons: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 8 } });

export type NewFileItemOptions = {
  onFileItemPress?: (file: ListedFile) => unknown;
  documentStatusConfig?: DocumentStatusConfig;
};

type Props = NewFileItemOptions & { upload: UploadedFile; testID?: string; isNewFlow?: boolean };

/** A file of the upload list as one pressable row, with its review status and amount. */
export const NewFileItem = ({ upload, testID, isNewFlow, onFileItemPress, documentStatusConfig }: Props) => {
  const { row, card } = useRowStyles();
  const theme = useTheme();
  const { file } = upload;
  const isDone = isUploaded(upload);
  const status = statusStyleOf(file, documentStatusConfig);
  // Stays undefined without a `textKey`. The filter in the label then drops it, so no stray comma
  // is read out after the details.
  const statusText = status?.textKey && fileUploader.messages[status.textKey];
  const colors = ROW_COLORS[getType(file, documentStatusConfig)];
  const details = detailsOf(file, isDone);
  return (
    <Touchable
      label={[file.name, details, statusText].filter(Boolean).join(', ')}
      testID={testID}
      disabled={isNewFlow && !isDone}
      onPress={() => onFileItemPress?.(file)}
      style={[row, card, { backgroundColor: theme[colors.background] }]}
    >
      <FileSummary
        name={file.name}
        details={details}
        progress={isDone ? undefined : upload.progress}
        iconColor={theme[colors.icon]}
        badgeColor={theme[colors.background]}
      >
        {statusText && (
          <P small style={{ color: theme[colors.text] }}>
            {statusText}
          </P>
        )}
      </FileSummary>
      <View style={styles.icons}>
        {status && (
          <FontIcon
            name={status.iconName}
            size={20}
            color={theme[status.iconType === 'default' ? 'primary' : status.iconType]}
          />
        )}
        <ArrowIcon />
      </View>
    </Touchable>
  );
};
