/*
 * Draws the bars above and below a document preview. The header shows the name and date of a file
 * with a close icon, and adds a coloured band once the review has a result; the footer shows the
 * document's type and amount between the page and two arrows. Neither keeps state: the entry and
 * the handlers come in as props, and either may be missing while the page loads.
 */
import { View } from 'react-native';
import { formatValue } from '@/core/formatters';
import { constants } from '@/core/theme';
import { isNative } from '@/platform/os';
import type { UploadedFile } from '@/state/fileUpload';
import { isValidDocumentStatus } from '@/state/shared/files/fileTypes';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { PageFooter } from '@/ui/page/PageFooter';
import { Caption, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { CloseIcon, TouchableIcon } from '@/ui/TouchableIcon';
import { preview as texts } from '../texts';

/**
 * The values of color and tint are theme keys, not colours, and "as const" keeps them literal so
 * that they can index the theme. Each status that isValidDocumentStatus lets through needs an
 * entry here, or reading its tint throws.
 */
const variants = {
  ACCEPTED: { icon: 'tick-circle', color: 'success', tint: 'successLight' },
  REJECTED: { icon: 'error', color: 'error', tint: 'errorLight' },
} as const;

/**
 * On native the bar adds the height of the status bar to its top padding, so that its content
 * starts below it. A minimum height, not a fixed one, lets the bar grow for a name of two lines.
 */
const useStyles = createStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 72,
    paddingTop: isNative ? constants.statusbarHeight : 0,
    paddingLeft: constants.safeArea,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.white,
  },
  textBlock: { flex: 1, gap: 2, paddingVertical: 8 },
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 45, paddingHorizontal: constants.safeArea },
}));

/** The document's name and date, and under them the result of its review. */
export const PreviewHeader = ({ entry, onClose }: { entry?: UploadedFile; onClose: () => unknown }) => {
  // Without an entry the text block is still drawn, empty, and its flex keeps the close icon at
  // the right edge, so the user can leave during a load.
  const styles = useStyles();
  const theme = useTheme();
  // Undefined when there is no entry. The band needs a status that is defined and valid, because
  // the same value then indexes both variants and texts.statuses.
  const status = entry?.file.status;
  return (
    <>
      <View style={styles.bar}>
        <View style={styles.textBlock}>
          {entry && (
            <>
              <Heading level={1} documentTitle={texts.title} as={P} bold numberOfLines={2} black>
                {entry.file.name}
              </Heading>
              {entry.date ? <Caption>{entry.date}</Caption> : null}
            </>
          )}
        </View>
        <CloseIcon onPress={onClose} />
      </View>
      {status !== undefined && isValidDocumentStatus(status) && (
        <View style={[styles.band, { backgroundColor: theme[variants[status].tint] }]}>
          <FontIcon name={variants[status].icon} size={23} color={theme[variants[status].color]} />
          <P small bold black>
            {texts.statuses[status]}
          </P>
        </View>
      )}
    </>
  );
};

/**
 * An amount of 0 is treated like a missing one and draws nothing. For an amount of 1200
 * formatValue gets true as its second argument, and for 1200.5 it gets false.
 */
type FooterProps = { typeName?: string; amount?: number; onPrevious?: () => unknown; onNext?: () => unknown };

/** The document's type, and the steps to its neighbours. A step without a handler is disabled. */
export const PreviewFooter = ({ typeName, amount, onPrevious, onNext }: FooterProps) => {
  const styles = useStyles();
  // Spread into both arrows, so that they can't drift apart in size or colour.
  const arrow = { size: 40, ph: 2, pv: 2, iconColor: useTheme().primary };
  return (
    <PageFooter>
      <View style={styles.textBlock}>
        <P bold black>
          {typeName}
        </P>
        {amount ? <P small>{formatValue(amount, Number.isInteger(amount))}</P> : null}
      </View>
      <TouchableIcon
        {...arrow}
        icon="chevron-left"
        label={texts.previous}
        disabled={!onPrevious}
        onPress={onPrevious}
      />
      <TouchableIcon {...arrow} icon="chevron-right" label={texts.next} disabled={!onNext} onPress={onNext} />
    </PageFooter>
  );
};
