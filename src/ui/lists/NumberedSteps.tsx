/*
 * Draws steps as rows, with a rail of markers on the left and the texts on the right. Each step is
 * first brought to the object form; its heading then decides both the marker and whether a caption
 * is shown. The rail stretches to the height of its row, which is how the line reaches the next
 * marker.
 */
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Caption, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

/**
 * `isHighlighted` changes only the subheading, to bold and accented; the heading is accented
 * either way.
 */
type Step = { heading: string; subHeading?: string; content?: string; isHighlighted?: boolean };

type Props = {
  /** A step with a heading of its own, such as "STEP 1", gets a dot instead of a number. */
  steps?: readonly (string | Step)[];
  /**
   * Applies to the subheading; `content` is small regardless.
   */
  smallText?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The gap between steps is the `spaced` padding inside the texts, not a margin between rows. As a
 * margin it would lie outside the rail and break the line.
 */
const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 16 },
  rail: { alignItems: 'center' },
  disc: {
    minWidth: 28,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: theme.primaryVeryLight,
  },
  dot: {
    width: 10,
    height: 10,
    marginTop: 5,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: theme.primary,
    backgroundColor: theme.white,
    boxShadow: `0 0 0 3px ${theme.primary02}`,
  },
  line: { flex: 1, width: 2, marginVertical: 4, borderRadius: 1, backgroundColor: theme.primary02 },
  texts: { flex: 1, gap: 2, paddingTop: 3 },
  spaced: { paddingBottom: 20 },
  accent: { color: theme.primaryText },
}));

/** Steps in order, joined by a line. */
export const NumberedSteps = ({ steps, smallText, style, testID }: Props) => {
  const styles = useStyles();
  if (!steps?.length) return null;
  return (
    <View role="list" testID={testID} style={style}>
      {steps.map((step, index) => {
        // A string has no heading, so it takes the numbered branch. Numbers follow the position
        // and count steps with a dot too: after one step with a heading, a string at index 1 shows
        // 2.
        const { heading, subHeading, content, isHighlighted }: Step =
          typeof step === 'string' ? { heading: '', subHeading: step } : step;
        // The last step has neither a line nor the bottom padding; a single step is also the last.
        const isLast = index === steps.length - 1;
        return (
          <View key={index} accessible role="listitem" style={styles.row}>
            <View style={styles.rail}>
              {heading ? (
                <View style={styles.dot} />
              ) : (
                <View style={styles.disc}>
                  <P small bold style={styles.accent}>
                    {index + 1}
                  </P>
                </View>
              )}
              {!isLast && <View style={styles.line} />}
            </View>
            <View style={[styles.texts, !isLast && styles.spaced]}>
              {heading ? (
                <Caption bold style={styles.accent}>
                  {heading}
                </Caption>
              ) : null}
              {subHeading ? (
                <P small={smallText} bold={isHighlighted} black={!isHighlighted} style={isHighlighted && styles.accent}>
                  {subHeading}
                </P>
              ) : null}
              {content ? <P small>{content}</P> : null}
            </View>
          </View>
        );
      })}
    </View>
  );
};
