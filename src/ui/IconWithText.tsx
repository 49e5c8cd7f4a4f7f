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
  /** Space on both sides of the sign. */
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
  icon: { marginLeft: 3 },
  iconBetween: { marginHorizontal: 3 },
  word: { fontSize: 13 },
}));

/** A small sign with an optional word that can be pressed, as at the top right of a page's heading. */
export const IconWithText = memo((props: IconWithTextProps) => {
  const { onIconPress, iconName = 'info', iconSize = 19, iconColor, iconText, textColor, reverseIcon } = props;
  const { iconTextAlign, iconWithTextTestID, iconLabel = 'More information' } = props;
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.block, iconTextAlign === 'right' && styles.right]}>
      {onIconPress && (
        <Touchable
          label={iconText || iconLabel}
          testID={iconWithTextTestID}
          onPress={onIconPress}
          hitSlop={15}
          style={styles.row}
        >
          <FontIcon
            name={iconName}
            size={iconSize}
            color={iconColor || theme.primary}
            style={reverseIcon ? styles.iconBetween : styles.icon}
          />
          {iconText ? (
            <P small style={[styles.word, { color: textColor || iconColor || theme.primaryText }]}>
              {iconText}
            </P>
          ) : null}
        </Touchable>
      )}
    </View>
  );
});
