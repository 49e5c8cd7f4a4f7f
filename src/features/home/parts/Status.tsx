import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { FontIcon } from '@/ui/FontIcon';
import { StyledText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { progress } from '../texts';

type Variant = { icon: IconName; color: 'success' | 'white'; label: string };

const inProgress: Variant = { icon: 'rt-clock', color: 'white', label: progress.inProgress };
const variants: Readonly<Record<string, Variant | undefined>> = {
  PASS: { icon: 'complete', color: 'success', label: progress.complete },
  SELF_CERTIFIED: { icon: 'complete', color: 'white', label: progress.rentReady },
};

const useStyles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  big: { marginRight: 11, transform: [{ scale: 1.2 }] },
  label: { fontSize: 15, lineHeight: 22 },
}));

/** The Leasecard's progress, on a dark background. */
export const Status = ({ status, isBig }: { status: string; isBig?: boolean }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { icon, color, label } = variants[status] ?? inProgress;
  return (
    <View style={[styles.row, isBig && styles.big]}>
      <FontIcon name={icon} size={color === 'success' ? 13 : 15} color={theme[color]} />
      <StyledText style={[styles.label, { color: theme[color] }]}>{label}</StyledText>
    </View>
  );
};
