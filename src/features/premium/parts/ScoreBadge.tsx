import { View } from 'react-native';
import type { ColorName } from '@/core/theme';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: theme.primaryVeryLight,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { flexShrink: 1, color: theme.black },
}));

/** A grade or its range. The colour is a dot, as most grades' colours are too pale to carry text. */
export const ScoreBadge = ({ text, color }: { text: string; color: ColorName }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.badge}>
      <View style={[styles.dot, { backgroundColor: theme[color] }]} />
      <P small bold style={styles.text}>
        {text}
      </P>
    </View>
  );
};
