/*
 * Draws three labelled steps along a line that fills up with progress. One list of steps feeds
 * both rows, so a circle and its label turn to the reached look together.
 */
import { View } from 'react-native';
import { Caption } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { dfiInviteToRent as texts } from '../texts';

/**
 * The line is 1 high and starts at 4, which leaves 4 above and 4 below within a circle of 9 and so
 * runs through its middle. Changing the circle's size means moving the line.
 */
const useStyles = createStyles((theme) => ({
  bar: { gap: 8, paddingTop: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { position: 'absolute', top: 4, width: '100%', height: 1, backgroundColor: theme.greyLight },
  circle: {
    width: 9,
    height: 9,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: theme.greyLight,
    backgroundColor: theme.white,
  },
  done: { borderColor: theme.primary, backgroundColor: theme.primary },
  label: { flex: 1, textTransform: 'uppercase' },
  doneLabel: { color: theme.primaryText },
}));

/**
 * Matches the steps by index. The labels share the width equally, so aligning them left, centre
 * and right puts them under circles that stand at the two ends and the middle.
 */
const ALIGNMENTS = ['left', 'center', 'right'] as const;

/** `progress` is a percentage; the three steps stand at 0, 50 and 100. */
export const InviteToRentProgressBar = ({ progress }: { progress: number }) => {
  const styles = useStyles();
  // The comparison includes the limit: 50 reaches the first two steps, 49 just the first. Progress
  // also becomes the width of the filled line unclamped, so it has to stay between 0 and 100. The
  // circles are drawn after the lines and cover them.
  const steps = texts.steps.map((label, index) => ({
    label,
    align: ALIGNMENTS[index],
    isReached: progress >= index * 50,
  }));
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.line} />
        <View style={[styles.line, styles.done, { width: `${progress}%` }]} />
        {steps.map(({ label, isReached }) => (
          <View key={label} style={[styles.circle, isReached && styles.done]} />
        ))}
      </View>
      <View style={styles.row}>
        {steps.map(({ label, align, isReached }) => (
          <Caption key={label} align={align} bold={isReached} style={[styles.label, isReached && styles.doneLabel]}>
            {label}
          </Caption>
        ))}
      </View>
    </View>
  );
};
