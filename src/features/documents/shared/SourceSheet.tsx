/*
 * Asks the user for a file source and reports the answer, without picking any files itself. A
 * choice doesn't close the sheet: visibility belongs to the parent, so `onChoose` has to see to
 * that. The backdrop, a close request and the cancel button all go to `onClose`.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { fileUploader } from '@/core/texts/fileUploader';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import type { FileSource } from './pickFiles';

/**
 * The order here is the order on screen. The first value of a pair is passed to `onChoose` and is
 * also the key of its label in `actionSheetBtns`, so a new source needs a text there too.
 */
const SOURCES: [FileSource, IconName][] = [
  ['camera', 'camera'],
  ['library', 'images'],
  ['files', 'file'],
];

const useStyles = createStyles((theme) => ({
  // The padding leaves room for the focus ring.
  list: { gap: 8, padding: 4 },
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.primaryVeryLight,
  },
}));

type Props = { isVisible: boolean; onChoose: (source: FileSource) => unknown; onClose: () => void };

/** The action sheet that asks where files come from. */
export const SourceSheet = ({ isVisible, onChoose, onClose }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const { actionSheetBtns: labels, buttonText } = fileUploader;
  return (
    <ConfirmationDialog label={buttonText} isVisible={isVisible} onRequestClose={onClose} onBackdropPress={onClose}>
      <View style={styles.list}>
        {SOURCES.map(([source, icon]) => (
          <Touchable key={source} label={labels[source]} onPress={() => onChoose(source)} style={styles.source}>
            <FontIcon name={icon} size={24} color={theme.primaryText} />
            <P black>{labels[source]}</P>
          </Touchable>
        ))}
        <Button type="tertiary" text={labels.cancel} onPress={onClose} />
      </View>
    </ConfirmationDialog>
  );
};
