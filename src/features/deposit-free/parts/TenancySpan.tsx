/*
 * Draws a tenancy as a line between two dots, with the start and end dates below it.
 */
import { View } from 'react-native';
import { createStyles } from '@/ui/theme';
import { tenancy as texts } from '../texts';
import { Fact } from './layout';

const useStyles = createStyles((theme) => ({
  span: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  dates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, rowGap: 8 },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: theme.primaryDark },
  line: { flex: 1, height: 3, backgroundColor: theme.primaryDark },
}));

/**
 * The dates are shown as given, so the caller formats them. An empty one leaves only its label. If
 * both don't fit side by side, the end date wraps but stays on the right.
 */
export const TenancySpan = ({ start, end }: { start: string; end: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.span}>
      <View style={styles.row}>
        <View style={styles.dot} />
        <View style={styles.line} />
        <View style={styles.dot} />
      </View>
      <View style={styles.dates}>
        <Fact label={texts.startDate} value={start} />
        <Fact label={texts.endDate} value={end} isAtEnd />
      </View>
    </View>
  );
};
