/*
 * Holds what the file rows have in common: the row and card styles, the test for a finished
 * upload, the wording of the upload date, and the block with badge, name and details.
 * `FileSummary` returns a fragment, so its caller has to supply the horizontal container, usually
 * with `row` from `useRowStyles`. Passing a `progress` is what switches the block to its uploading
 * look.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { fileUploader } from '@/core/texts/fileUploader';
import type { UploadedFile } from '@/state/fileUpload';
import { FontIcon } from '@/ui/FontIcon';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { P } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';

/**
 * `card` adds the frame and spacing but no layout, so it is combined with `row`. Its background
 * comes after the `cardFrame` spread and therefore wins over one set there.
 */
export const useRowStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  card: {
    marginBottom: 10,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 4,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
}));

/**
 * A radius of 28 is just over half of the badge's 55, which makes it a circle. `flex: 1` gives the
 * texts the width that the badge and the buttons leave.
 */
const useStyles = createStyles((theme) => ({
  badge: { width: 55, height: 55, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4, marginLeft: 12, marginRight: 4 },
  name: { color: theme.black, fontSize: 15 },
  details: { fontSize: 13, lineHeight: 18 },
  wrong: { color: theme.errorText },
}));

/**
 * A progress of 100 isn't enough: while `isLoading` is still true the upload counts as unfinished,
 * and rows keep treating it as such.
 */
export const isUploaded = ({ progress, isLoading }: UploadedFile) => progress === 100 && !isLoading;

export const uploadedOn = (date?: string) => (date ? `${fileUploader.uploaded}: ${date}` : fileUploader.uploaded);

type Props = {
  name: string;
  details: string;
  /** Renders the details as an error. */
  isWrong?: boolean;
  /** In percent, while the file uploads. */
  progress?: number;
  iconColor?: string;
  badgeColor?: string;
  nameTestID?: string;
  detailsTestID?: string;
  /** Rendered under the details. */
  children?: ReactNode;
};

/** What every file row starts with: a badge, the name and a line of details. */
export const FileSummary = (props: Props) => {
  const { name, details, isWrong, progress, iconColor, badgeColor, children } = props;
  const { nameTestID = 'document-name', detailsTestID = 'document-text-details' } = props;
  const styles = useStyles();
  const theme = useTheme();
  // Compares with undefined because 0 is a valid progress: a file at 0 percent already gets its
  // bar. The grey icon then takes precedence over `iconColor`.
  const isUploading = progress !== undefined;
  return (
    <>
      <View style={[styles.badge, { backgroundColor: badgeColor ?? theme.primaryVeryLight }]}>
        <FontIcon name="file" size={26} color={isUploading ? theme.greyMedium : (iconColor ?? theme.primary)} />
      </View>
      <View style={styles.texts}>
        <P numberOfLines={2} testID={nameTestID} style={styles.name}>
          {name}
        </P>
        {isUploading && <ProgressBar progress={progress} label={`${fileUploader.uploading} ${name}`} />}
        <P testID={detailsTestID} style={[styles.details, isWrong && styles.wrong]}>
          {details}
        </P>
        {children}
      </View>
    </>
  );
};
