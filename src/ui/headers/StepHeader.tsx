import { memo } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { isAndroid, isIos } from '@/platform/os';
import { FontIcon } from '../FontIcon';
import { HelpIcon } from '../HelpIcon';
import { Caption } from '../Text';
import { Touchable } from '../Touchable';
import { createStyles, useTheme } from '../theme';

export type StepHeaderProps = {
  /** Shows the back button. */
  onLeftBtnPress?: () => unknown;
  leftBtnIcon?: IconName;
  leftBtnText?: string;
  leftBtnTestID?: string;
  /** A logo beside the back button. */
  image?: ReactNode;
  /** Goes at the right, before help and close. */
  aside?: ReactNode;
  /** Shows the close button. */
  onCloseBtnPress?: () => unknown;
  closeBtnIcon?: IconName;
  closeBtnText?: string;
  closeBtnTestID?: string;
  withHelp?: boolean;
  /** White instead of cream. */
  whiteHeader?: boolean;
  /** Top padding; 0 uses the platform default. */
  pt?: number;
  /** Something above the header already clears the status bar. */
  isBelowBanner?: boolean;
};

const useStyles = createStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 18,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.cream,
  },
  white: { backgroundColor: theme.white },
  button: { flexDirection: 'row', flexShrink: 1, alignItems: 'center' },
  leftIcon: { marginLeft: -5 },
  closeIcon: { marginLeft: 5 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: 'auto' },
  caption: { flexShrink: 1, minWidth: 0, fontSize: 11, lineHeight: 13, textTransform: 'uppercase' },
}));

const platformTop = isAndroid ? constants.statusbarHeight : 18;
// On iOS the app extends under the status bar, so the row adds its own padding.
const aboveHeader = isIos ? constants.statusbarHeight : 0;

const LeftButton = (props: StepHeaderProps) => {
  const { onLeftBtnPress, leftBtnIcon = 'keyboard_arrow_left', leftBtnText, leftBtnTestID, image } = props;
  const styles = useStyles();
  const { textColor } = useTheme();
  const content = (
    <>
      {onLeftBtnPress && <FontIcon name={leftBtnIcon} size={22} color={textColor} style={styles.leftIcon} />}
      {leftBtnText ? <Caption style={styles.caption}>{leftBtnText}</Caption> : null}
      {image}
    </>
  );
  // A logo on its own isn't pressable.
  if (!onLeftBtnPress) return <View style={styles.button}>{content}</View>;
  return (
    <Touchable
      label={leftBtnText || CTA.goBack}
      testID={leftBtnTestID}
      onPress={onLeftBtnPress}
      hitSlop={10}
      style={styles.button}
    >
      {content}
    </Touchable>
  );
};

const CloseButton = (props: StepHeaderProps & { onCloseBtnPress: () => unknown }) => {
  const { onCloseBtnPress, closeBtnIcon = 'bigclose', closeBtnText, closeBtnTestID } = props;
  const styles = useStyles();
  const { textColor } = useTheme();
  return (
    <Touchable
      label={closeBtnText || CTA.close}
      testID={closeBtnTestID}
      onPress={onCloseBtnPress}
      hitSlop={{ top: 12, right: 20, bottom: 12, left: 5 }}
      style={styles.button}
    >
      {closeBtnText ? <Caption style={styles.caption}>{closeBtnText}</Caption> : null}
      <FontIcon name={closeBtnIcon} size={16} color={textColor} style={styles.closeIcon} />
    </Touchable>
  );
};

/** The header of step pages: back on the left, help and close on the right. Renders nothing without back or close. */
export const StepHeader = memo((props: StepHeaderProps) => {
  const { onLeftBtnPress, image, onCloseBtnPress, withHelp = true, whiteHeader, pt = 0, isBelowBanner } = props;
  const styles = useStyles();
  if (!onLeftBtnPress && !onCloseBtnPress) return null;
  const paddingTop = isBelowBanner ? 18 : aboveHeader + (pt || platformTop);
  return (
    <View style={[styles.header, whiteHeader && styles.white, { paddingTop }]}>
      {(onLeftBtnPress || image) && <LeftButton {...props} />}
      <View style={styles.right}>
        {props.aside}
        {withHelp && <HelpIcon />}
        {onCloseBtnPress && <CloseButton {...props} onCloseBtnPress={onCloseBtnPress} />}
      </View>
    </View>
  );
});
