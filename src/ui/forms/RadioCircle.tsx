import { View } from 'react-native';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  isChosen: boolean;
  /** The diameters of the ring and of its dot. */
  size?: number;
  dotSize?: number;
  /** The ring's colour while unselected. */
  color?: string;
};

const useStyles = createStyles((theme) => ({
  ring: { flexShrink: 0, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 50 },
  dot: { borderRadius: 50, backgroundColor: theme.primary },
}));

/** A radio indicator. The selected one has the test id "selected". */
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
