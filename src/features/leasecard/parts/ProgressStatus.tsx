import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useLcProgressSelect } from '../shared/sections';
import type { ProgressState } from '../shared/sections';
import { progressIndicator } from '../texts';

const looks: Record<ProgressState, { icon: IconName; ink: ColorName; ground: ColorName }> = {
  NOT_STARTED: { icon: 'icon-play', ink: 'grey', ground: 'primaryBgLighten' },
  IN_PROGRESS: { icon: 'rt-clock-fill', ink: 'primaryText', ground: 'primaryVeryLight' },
  RENT_READY: { icon: 'rt-tick', ink: 'successText', ground: 'greenLimeLight' },
  COMPLETE: { icon: 'rt-tick', ink: 'successText', ground: 'greenLimeLight' },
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
  const { icon, ink, ground } = looks[progressState];
  return (
    <View style={[styles.pill, { backgroundColor: theme[ground] }]}>
      <P style={[styles.text, { color: theme[ink] }]}>{progressIndicator.labels[progressState]}</P>
      <FontIcon name={icon} size={16} color={theme[ink]} />
    </View>
  );
};
