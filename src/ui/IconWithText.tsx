import { memo } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { isAndroid } from '@/platform/os';
import { FontIcon } from './FontIcon';
import { P } from './Text';
import { Touchable } from './Touchable';
import { createStyles, useTheme } from './theme';

export type IconWithTextProps = {
  /** Nothing renders without it; pass a no-op for a purely informative icon. */
  onIconPress?: () => unknown;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
  iconText?: string;
  /** The text colour, if it differs from the icon's. */
  textColor?: string;
  /** Puts the text first in reading order. Visually the icon stays on the left. */
  reverseIcon?: boolean;
  iconTextAlign: 'left' | 'right';
  iconWithTextTestID?: string;
  /** The accessible name when there is no text. */
  iconLabel?: string;
};

const useStyles = createStyles(() => ({
  block: { flexGrow: 1, alignItems: 'flex-start', ...(isAndroid && { top: -5 }) },
  right: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center' },
  // The text comes first in the tree, but appears on the right.
  reversed: { flexDirection: 'row-reverse' },
  icon: { marginLeft: 3 },
  besideWord: { marginRight: 3 },
  word: { fontSize: 13 },
}));

/** A small pressable icon with optional text, as at the top right of a page heading. */
export const IconWithText = memo((props: IconWithTextProps) => {
  const { onIconPress, iconName = 'info', iconSize = 19, iconColor, iconText, textColor, reverseIcon } = props;
  const { iconTextAlign, iconWithTextTestID, iconLabel = 'More information' } = props;
  const styles = useStyles();
  const theme = useTheme();
  const icon = (
    <FontIcon
      key="icon"
      name={iconName}
      size={iconSize}
      color={iconColor || theme.primary}
      style={[styles.icon, (iconText || reverseIcon) && styles.besideWord]}
    />
  );
  const word = iconText ? (
    <P key="word" small style={[styles.word, { color: textColor || iconColor || theme.primaryText }]}>
      {iconText}
    </P>
  ) : null;
  return (
    <View style={[styles.block, iconTextAlign === 'right' && styles.right]}>
      {onIconPress && (
        <Touchable
          label={iconText || iconLabel}
          testID={iconWithTextTestID}
          onPress={onIconPress}
          hitSlop={15}
          style={[styles.row, reverseIcon && styles.reversed]}
        >
          {reverseIcon ? [word, icon] : [icon, word]}
        </Touchable>
      )}
    </View>
  );
});
