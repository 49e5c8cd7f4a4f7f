/*
 * Maps four message tones to an icon and three theme colour names, and draws a tone's icon on a
 * round disc. Colours stay names until `ToneIcon` looks them up in the theme at render.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { useTheme } from '@/ui/theme';

type ToneStyle = { icon: IconName; fill: ColorName; foreground: ColorName; tint: ColorName };

/**
 * `satisfies` checks each entry but keeps the literal keys, so `Tone` is a union of four names and
 * not `string`.
 */
export const tones = {
  good: { icon: 'tick-circle', fill: 'success', foreground: 'successText', tint: 'greenLimeLight' },
  warning: { icon: 'error', fill: 'warning', foreground: 'warningText', tint: 'lightestYellow' },
  watch: { icon: 'help', fill: 'pink', foreground: 'errorText', tint: 'errorLight' },
  neutral: { icon: 'info', fill: 'primary', foreground: 'primaryText', tint: 'primaryVeryLight' },
} satisfies Record<string, ToneStyle>;

export type Tone = keyof typeof tones;

const styles = StyleSheet.create({
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});

/** An icon on a tinted disc, at the start of a row. */
export const ToneIcon = ({ tone = 'neutral', icon = tones[tone].icon }: { tone?: Tone; icon?: IconName }) => {
  const theme = useTheme();
  // A passed `icon` replaces only the glyph: "search" with tone "warning" keeps the warning
  // colours.
  const { foreground, tint } = tones[tone];
  return (
    <View style={[styles.disc, { backgroundColor: theme[tint] }]}>
      <FontIcon name={icon} size={20} color={theme[foreground]} />
    </View>
  );
};
