import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const looks = {
  success: { back: 'success01', ink: 'successText' },
  default: { back: 'creamLighter', ink: 'greyLight' },
  error: { back: 'error01', ink: 'errorText' },
} satisfies Record<string, { back: ColorName; ink: ColorName }>;

type Props = { text: string; type?: keyof typeof looks; icon?: IconName; label?: string; style?: StyleProp<ViewStyle> };

const useStyles = createStyles(() => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
  },
  text: { fontSize: 13 },
}));

/** One validation rule and its state. `label` conveys the state to screen readers. */
export const FieldValidation = ({ text, type = 'default', icon = 'tick', label, style }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const { back, ink } = looks[type];
  return (
    <View role="listitem" accessible aria-label={label} style={[styles.chip, { backgroundColor: theme[back] }, style]}>
      <FontIcon name={icon} size={16} color={theme[ink]} />
      <P small style={[styles.text, { color: theme[ink] }]}>
        {text}
      </P>
    </View>
  );
};
