import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const variants = {
  success: { background: 'success01', foreground: 'successText' },
  default: { background: 'creamLighter', foreground: 'greyLight' },
  error: { background: 'error01', foreground: 'errorText' },
} satisfies Record<string, { background: ColorName; foreground: ColorName }>;

type Props = {
  text: string;
  type?: keyof typeof variants;
  icon?: IconName;
  label?: string;
  style?: StyleProp<ViewStyle>;
};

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
  const { background, foreground } = variants[type];
  return (
    <View
      role="listitem"
      accessible
      aria-label={label}
      style={[styles.chip, { backgroundColor: theme[background] }, style]}
    >
      <FontIcon name={icon} size={16} color={theme[foreground]} />
      <P small style={[styles.text, { color: theme[foreground] }]}>
        {text}
      </P>
    </View>
  );
};
