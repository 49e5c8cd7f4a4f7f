/*
 * Draws an optional header and an optional block of rows under it. The header exists only if there
 * is a title, a status or something for the far end, and the error is drawn inside it, beside the
 * title. The colour of the status is looked up by the status itself, then resolved through the
 * current theme. The section keeps no state: what it shows follows from its props and the theme.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { sectionStatuses } from '@/core/domain/statuses';
import { constants } from '@/core/theme';
import type { ColorName } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { InfoIcon } from '@/ui/InfoIcon';
import { ErrorText, StyledText, UppercaseTitle } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  /**
   * A non-empty string becomes a level 2 heading with its own style and `titleTestID`. Other nodes
   * are drawn as they are, so they bring their own heading role, style and test ID.
   */
  title?: ReactNode;
  /** One of `sectionStatuses`. */
  status?: string;
  /** At the far end of the header. */
  right?: ReactNode;
  /** Shown with the title. */
  error?: string;
  /** Shows an info icon after the title. */
  onInfoIconPress?: () => unknown;
  /** Applies to the title, its error and its icon. */
  styles?: StyleProp<ViewStyle>;
  titleTestID?: string;
  statusTestID?: string;
  /**
   * Off by default, while the bottom margin is on, so stacked sections stand 30 apart. Flex
   * margins don't collapse: switching this on below another section makes the gap 60.
   */
  hasTopMargin?: boolean;
  hasBottomMargin?: boolean;
  /** Lines above and below the rows. */
  withBorder?: boolean;
  /**
   * Without children there is neither a white block nor its lines. An empty array is truthy and
   * still draws the block, so pass null for "no rows".
   */
  children?: ReactNode;
};

/**
 * The values are names of theme colours, not colours, so they follow a change of theme. A status
 * that isn't listed gets `greyLight`.
 */
const statusColors: { [status: string]: ColorName | undefined } = {
  [sectionStatuses.NOT_STARTED]: 'primaryText',
  [sectionStatuses.REQUIRED]: 'errorText',
  [sectionStatuses.COMPLETE]: 'successText',
  [sectionStatuses.IN_PROGRESS]: 'textColor',
  [sectionStatuses.OPTIONAL]: 'black',
  [sectionStatuses.SELF_CERTIFIED]: 'successText',
};

/**
 * The negative margin of `rows` cancels a screen padding of `constants.safeArea`, so that the rows
 * reach the edges. `clip` needs the `overflow: 'hidden'` of `lines` to cut off the overlapping
 * pixel, which is why `withBorder` switches both together. `minWidth: 0` lets a long title wrap
 * rather than push the status out.
 */
const useStyles = createStyles((theme) => ({
  above: { marginTop: 30 },
  below: { marginBottom: 30 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
  titleGroup: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, minWidth: 0, color: theme.black, fontSize: 16, lineHeight: 20 },
  error: { flexShrink: 1 },
  status: { ...faces.medium, alignSelf: 'flex-end', lineHeight: 15 },
  right: { marginLeft: 'auto' },
  rows: { marginHorizontal: -constants.safeArea, paddingBottom: 5, backgroundColor: theme.white },
  // Overlaps the first row's border, which would double the section's.
  clip: { marginTop: -1 },
  lines: { overflow: 'hidden', borderTopWidth: 1, borderBottomWidth: 1, borderColor: theme.divider },
}));

/** A full-width group of rows with a header. */
export const Section = (props: Props) => {
  const { title, status, right, error, onInfoIconPress, titleTestID, statusTestID, children } = props;
  const { hasTopMargin = false, hasBottomMargin = true, withBorder = true } = props;
  const styles = useStyles();
  const theme = useTheme();
  const isTitled = Boolean(title);
  return (
    <View style={[hasTopMargin && styles.above, hasBottomMargin && styles.below]}>
      {isTitled || status || right ? (
        <View style={styles.head}>
          <InfoIcon onPress={onInfoIconPress} iconSize={16} styles={[styles.titleGroup, props.styles]}>
            {typeof title === 'string' && title ? (
              <Heading level={2} as={StyledText} testID={titleTestID} style={styles.title}>
                {title}
              </Heading>
            ) : (
              title
            )}
            {error ? (
              <ErrorText small style={styles.error}>
                {error}
              </ErrorText>
            ) : null}
          </InfoIcon>
          {status ? (
            <UppercaseTitle
              testID={statusTestID}
              style={[styles.status, { color: theme[statusColors[status] ?? 'greyLight'] }]}
            >
              {status}
            </UppercaseTitle>
          ) : null}
          {right ? <View style={styles.right}>{right}</View> : null}
        </View>
      ) : null}
      {children ? (
        <View style={[styles.rows, withBorder && styles.lines]}>
          <View style={withBorder && styles.clip}>{children}</View>
        </View>
      ) : null}
    </View>
  );
};
