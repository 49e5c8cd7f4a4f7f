import { View } from 'react-native';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  isChosen: boolean;
  /** Across the ring, and across the dot in it. */
  size?: number;
  dotSize?: number;
  /** Of the ring while it is empty. */
  color?: string;
};

const useStyles = createStyles((theme) => ({
  ring: { flexShrink: 0, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 50 },
  dot: { borderRadius: 50, backgroundColor: theme.primary },
}));

/** The round sign of a choice out of several. The chosen one can be found by the identifier "selected". */
export const RadioCircle = ({ isChosen, size = 24, dotSize = 12, color }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const borderColor = isChosen ? theme.primary : (color ?? theme.greyLight);
  return (
    <View testID={isChosen ? 'selected' : undefined} style={[styles.ring, { width: size, height: size, borderColor }]}>
      {isChosen && <View style={[styles.dot, { width: dotSize, height: dotSize }]} />}
    </View>
  );
};
