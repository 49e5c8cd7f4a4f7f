import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useLcProgressSelect } from '../shared/sections';
import type { ProgressState } from '../shared/sections';
import { progressIndicator } from '../texts';

const variants: Record<ProgressState, { icon: IconName; foreground: ColorName; background: ColorName }> = {
  NOT_STARTED: { icon: 'icon-play', foreground: 'grey', background: 'primaryBgLighten' },
  IN_PROGRESS: { icon: 'rt-clock-fill', foreground: 'primaryText', background: 'primaryVeryLight' },
  RENT_READY: { icon: 'rt-tick', foreground: 'successText', background: 'greenLimeLight' },
  COMPLETE: { icon: 'rt-tick', foreground: 'successText', background: 'greenLimeLight' },
};

const useStyles = createStyles(() => ({
  pill: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28, paddingHorizontal: 12, borderRadius: 14 },
  text: { fontSize: 13, lineHeight: 16 },
}));

/** The Leasecard's progress label. */
export const ProgressStatus = () => {
  const styles = useStyles();
  const theme = useTheme();
  const { progressState } = useLcProgressSelect();
  const { icon, foreground, background } = variants[progressState];
  return (
    <View style={[styles.pill, { backgroundColor: theme[background] }]}>
      <P style={[styles.text, { color: theme[foreground] }]}>{progressIndicator.labels[progressState]}</P>
      <FontIcon name={icon} size={16} color={theme[foreground]} />
    </View>
  );
};
