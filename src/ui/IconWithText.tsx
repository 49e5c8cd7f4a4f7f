import { memo } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { isAndroid } from '@/platform/os';
import { FontIcon } from './FontIcon';
import { P } from './Text';
import { Touchable } from './Touchable';
import { createStyles, useTheme } from './theme';

export type IconWithTextProps = {
  /** Without it nothing shows; a sign that only tells something is given one that does nothing. */
  onIconPress?: () => unknown;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
  iconText?: string;
  /** The colour of the word, where it differs from the sign's. */
  textColor?: string;
  /** Writes the word first. On screen the sign still stands to its left. */
  reverseIcon?: boolean;
  iconTextAlign: 'left' | 'right';
  iconWithTextTestID?: string;
  /** What a screen reader calls it where there is no word. */
  iconLabel?: string;
};

const useStyles = createStyles(() => ({
  block: { flexGrow: 1, alignItems: 'flex-start', ...(isAndroid && { top: -5 }) },
  right: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center' },
  // The word comes first, yet stands to the right.
  reversed: { flexDirection: 'row-reverse' },
  icon: { marginLeft: 3 },
  besideWord: { marginRight: 3 },
  word: { fontSize: 13 },
}));

/** A small sign with an optional word that can be pressed, as at the top right of a page's heading. */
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
