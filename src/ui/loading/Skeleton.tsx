/*
 * Draws grey bars and circles that pulse in place of content still loading. The shapes share one
 * row layout: 'text' drops the circle, and 'cards' adds a frame to the row. Assistive technology
 * meets a single progress bar named "Loading".
 */
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pulse } from './Pulse';
import { cardFrame, createStyles } from '../theme';

const bar = '#e9e7f5';

const useStyles = createStyles((theme) => ({
  bars: { gap: 16, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  circle: { width: 40, height: 40, borderRadius: 20, backgroundColor: bar },
  lines: { flex: 1, gap: 8 },
  line: { height: 14, borderRadius: 7, backgroundColor: bar },
  short: { width: '55%' },
  card: { padding: 16, ...cardFrame(theme), backgroundColor: theme.white },
}));

type Props = {
  /** The shape to imitate: lines of text, rows with an icon, or cards. */
  shape?: 'text' | 'rows' | 'cards';
  /**
   * Three plain rows are 184 high: 3 × 40 for the circles, 2 × 16 for the gaps and 2 × 16 for the
   * padding. Match it to the expected content, or the layout jumps when that arrives.
   */
  count?: number;
  style?: StyleProp<ViewStyle>;
};

/** A placeholder in the shape of the content, to avoid layout shifts: `<Loadable waiting={<Skeleton />}>`. */
export const Skeleton = ({ shape = 'rows', count = 3, style }: Props) => {
  const styles = useStyles();
  return (
    <Pulse accessible role="progressbar" aria-label="Loading" style={[styles.bars, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.row, shape === 'cards' && styles.card]}>
          {shape !== 'text' && <View style={styles.circle} />}
          <View style={styles.lines}>
            <View style={styles.line} />
            <View style={[styles.line, styles.short]} />
          </View>
        </View>
      ))}
    </Pulse>
  );
};
