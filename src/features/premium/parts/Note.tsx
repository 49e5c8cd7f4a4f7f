import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { tones } from './tones';
import type { Tone } from './tones';

const useStyles = createStyles(() => ({
  note: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 12 },
  text: { flex: 1 },
}));

/** A standing explanation. It is quieter than a `Message`, which would outshout the figures beside it. */
export const Note = ({ text, tone = 'neutral' }: { text: string; tone?: Tone }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { icon, foreground, tint } = tones[tone];
  return (
    <View style={[styles.note, { backgroundColor: theme[tint] }]}>
      <FontIcon name={icon} size={18} color={theme[foreground]} />
      <P small style={[styles.text, { color: theme[foreground] }]}>
        {text}
      </P>
    </View>
  );
};
