/*
 * Draws a small rounded button whose look picks the background and whose spoken label can say more
 * than its text. The look is used directly as a style name, so a new one needs a style of the same
 * name.
 */
import type { IconName } from '@/assets/icons/glyphs';
import { FontIcon } from '@/ui/FontIcon';
import { MAX_FONT_SCALE, StyledText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  text: string;
  /** What the button belongs to, for screen readers: several pills read "View". */
  about?: string;
  /**
   * Typed to return anything, so that a handler can pass on the result of a dispatch.
   */
  onPress: () => unknown;
  /** `outline` and `light` are for coloured grounds. */
  look?: 'primary' | 'error' | 'outline' | 'light';
  /**
   * Drawn in white whatever the look, so it needs a ground other than that of light.
   */
  icon?: IconName;
  testID?: string;
};

const useStyles = createStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 64,
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 20,
  },
  primary: { backgroundColor: theme.primary },
  error: { backgroundColor: theme.errorText },
  outline: { borderWidth: 1, borderColor: theme.white },
  light: { backgroundColor: theme.white },
  text: { ...faces.medium, flexShrink: 1, color: theme.white, fontSize: 13, lineHeight: 17, textAlign: 'center' },
  onLight: { color: theme.primaryText },
}));

/** The small button of a card. */
export const Pill = ({ text, about, onPress, look = 'primary', icon, testID }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  // With text "View" and about "Quiz", a screen reader gets "View: Quiz". The hitSlop adds 6 above
  // and below the minimum height of 32, which makes a touch target of 44. The light look also
  // recolours the text, as white would vanish on its white ground.
  return (
    <Touchable
      label={about ? `${text}: ${about}` : text}
      onPress={onPress}
      hitSlop={6}
      testID={testID}
      style={[styles.pill, styles[look]]}
    >
      {icon && <FontIcon name={icon} size={16} color={theme.white} />}
      <StyledText
        maxFontSizeMultiplier={MAX_FONT_SCALE.label}
        style={[styles.text, look === 'light' && styles.onLight]}
      >
        {text}
      </StyledText>
    </Touchable>
  );
};
