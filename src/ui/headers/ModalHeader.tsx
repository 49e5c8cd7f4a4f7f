import { memo } from 'react';
import { StatusBar, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { isAndroid } from '@/platform/os';
import { useTheme } from '@/ui/theme';
import { HeaderBar } from './HeaderBar';

type ModalHeadContentProps = {
  title?: string;
  /** Font size of the title. */
  titleFS?: number;
  onBackPress?: () => unknown;
  withoutBackButton?: boolean;
  /** Uses a large back icon. */
  newIcon?: boolean;
  onClosePress?: () => unknown;
  withoutCloseButton?: boolean;
  /** Removes the bottom border. */
  noBorder?: boolean;
  helpIcon?: boolean;
};

const height = { minHeight: 61 };

/** The row of `ModalHeader` alone, for the card of a dialog. */
export const ModalHeadContent = memo((props: ModalHeadContentProps) => {
  const { title, titleFS, onBackPress, withoutBackButton, newIcon, onClosePress, withoutCloseButton } = props;
  const hasBack = typeof onBackPress === 'function' && !withoutBackButton;
  const hasClose = typeof onClosePress === 'function' && !withoutCloseButton;
  return (
    <HeaderBar
      title={title}
      titleTestID="top-title"
      titleFS={titleFS}
      back={hasBack ? { onPress: onBackPress, testID: 'top-back-button' } : undefined}
      hasLargeBack={newIcon}
      close={hasClose ? { onPress: onClosePress, testID: 'top-close-button' } : undefined}
      hasHelp={props.helpIcon}
      hasLine={!props.noBorder}
      style={height}
    />
  );
});

export type ModalHeaderProps = ModalHeadContentProps & {
  /** Set inside a dialog, which on Android already starts below the status bar. */
  isInModal?: boolean;
  /** Defaults to white. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The header of full-page dialogs, wizards and standalone pages. */
export const ModalHeader = memo(({ isInModal, color, style, ...row }: ModalHeaderProps) => {
  const theme = useTheme();
  const paddingTop = isInModal && isAndroid ? 0 : constants.statusbarHeight;
  return (
    <View style={[{ paddingTop, backgroundColor: color || theme.white }, style]}>
      <StatusBar barStyle="dark-content" />
      <ModalHeadContent {...row} />
    </View>
  );
});
