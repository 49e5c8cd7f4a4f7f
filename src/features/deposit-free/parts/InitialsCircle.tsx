/*
 * Draws a person as initials in a circle, with an optional status dot, and a status as a coloured
 * pill. Both look the status up in the same table of tones, which then picks the matching styles
 * by name. A status without a tone keeps the neutral colours.
 */
import { View } from 'react-native';
import type { DepositStatus } from '@/state/types/tenancyRecords';
import { faces } from '@/ui/fonts';
import { Caption, MAX_FONT_SCALE, StyledText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

/**
 * Partial and keyed by string, so looking up an unlisted status, or the '' that stands in for a
 * missing one, gives undefined instead of a type error.
 */
const tones: Partial<Record<string, 'good' | 'bad'>> = {
  ACCEPTED: 'good',
  ACTIVE: 'good',
  DECLINED: 'bad',
  REFUNDED: 'bad',
};

/**
 * The names goodDot, badDot, goodPill, badPill, goodText and badText are built from the tone at
 * run time, as in `${tone}Pill`. Renaming one, or adding a tone, means keeping this pattern.
 */
const useStyles = createStyles((theme) => ({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 100, backgroundColor: theme.greyDark },
  renter: { backgroundColor: theme.primaryDark },
  initials: { ...faces.medium, color: theme.white },
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: theme.white,
    backgroundColor: theme.divider,
  },
  goodDot: { backgroundColor: theme.success },
  badDot: { backgroundColor: theme.error },
  pill: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 20, backgroundColor: theme.primaryVeryLight },
  goodPill: { backgroundColor: theme.greenLimeLight },
  badPill: { backgroundColor: theme.errorLight },
  text: { color: theme.primaryText },
  goodText: { color: theme.successText },
  badText: { color: theme.errorText },
}));

type Props = {
  text: string;
  size?: number;
  isRenter?: boolean;
  /** Adds a dot in the colour of the status. */
  status?: DepositStatus;
  /** What screen readers say in place of the initials. */
  label?: string;
};

/**
 * The font size follows the circle: 60 gives 21, and 34 gives 11.9, rounded to 12. The circle
 * doesn't grow with the system's text size, so the font scale is capped to keep the initials
 * inside. With a label the whole circle becomes one image for screen readers; without one those
 * props are left off entirely.
 */
export const InitialsCircle = ({ text, size = 60, isRenter, status, label }: Props) => {
  const styles = useStyles();
  const tone = tones[status ?? ''];
  return (
    <View
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : {})}
      style={[styles.circle, isRenter && styles.renter, { width: size, height: size }]}
    >
      <StyledText
        maxFontSizeMultiplier={MAX_FONT_SCALE.label}
        style={[styles.initials, { fontSize: Math.round(size * 0.35) }]}
      >
        {text}
      </StyledText>
      {status ? <View style={[styles.dot, tone && styles[`${tone}Dot`]]} /> : null}
    </View>
  );
};

/**
 * Shows the status value itself as the text, untranslated. Without a status nothing is rendered,
 * so callers can pass an optional one straight through.
 */
export const StatusPill = ({ status }: { status?: DepositStatus }) => {
  const styles = useStyles();
  if (!status) return null;
  const tone = tones[status];
  return (
    <View style={[styles.pill, tone && styles[`${tone}Pill`]]}>
      <Caption bold style={[styles.text, tone && styles[`${tone}Text`]]}>
        {status}
      </Caption>
    </View>
  );
};
