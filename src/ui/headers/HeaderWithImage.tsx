/*
 * Draws a picture across the full width, with optional back and close buttons pinned to its top
 * corners below the status bar. Each button appears only when its handler is given. The caller's
 * `style` is applied last and so overrides the height and background.
 */
import { ImageBackground, StyleSheet } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { CTA } from '@/core/texts/CTA';
import { colors, constants } from '@/core/theme';
import { CloseIcon, TouchableIcon } from '@/ui/TouchableIcon';
import { useTheme } from '@/ui/theme';

type HeaderWithImageProps = {
  source: ImageSourcePropType;
  /**
   * Defaults to 0, so a caller sets the height here or through `style`.
   */
  height?: number;
  /** The background: "white", or light blue by default. */
  backgroundColor?: string;
  resizeMode?: ImageStyle['resizeMode'];
  style?: StyleProp<ViewStyle>;
  /** Shows the back button. */
  onLeftBtnPress?: () => unknown;
  leftBtnIcon?: IconName;
  leftBtnTestID?: string;
  /**
   * Defaults to the fixed grey of `colors`, which does not follow the current theme as the
   * backgrounds do.
   */
  backIconColor?: string;
  backIconSize?: number;
  /**
   * Used both horizontally and vertically, so the space around the icon stays even.
   */
  backIconPadding?: number;
  /** Shows the close button. */
  onPress?: () => unknown;
  closeTestID?: string;
};

const styles = StyleSheet.create({
  header: { width: '100%', alignItems: 'center', paddingTop: constants.statusbarHeight },
  button: { position: 'absolute', top: constants.statusbarHeight },
  left: { left: 0 },
  right: { right: 0 },
});

/** A picture header with back and close buttons on top. */
export const HeaderWithImage = (props: HeaderWithImageProps) => {
  const { source, height = 0, backgroundColor, resizeMode = 'cover', style, onLeftBtnPress, onPress } = props;
  const { leftBtnIcon = 'keyboard_arrow_left', leftBtnTestID, backIconColor = colors.grey } = props;
  const { backIconSize = 20, backIconPadding = 20, closeTestID } = props;
  const theme = useTheme();
  // Only the exact string 'white' is recognised. Another colour, such as 'red', is not used but
  // gives light blue, as does leaving it out.
  const ground = backgroundColor === 'white' ? theme.white : theme.blueLight;
  return (
    <ImageBackground
      source={source}
      resizeMode={resizeMode}
      style={[styles.header, { height, backgroundColor: ground }, style]}
    >
      {onLeftBtnPress && (
        <TouchableIcon
          label={CTA.goBack}
          icon={leftBtnIcon}
          iconColor={backIconColor}
          iconSize={backIconSize}
          ph={backIconPadding}
          pv={backIconPadding}
          background={theme.white}
          testID={leftBtnTestID}
          onPress={onLeftBtnPress}
          style={[styles.button, styles.left]}
        />
      )}
      {onPress && (
        <CloseIcon
          testID={closeTestID}
          background={theme.white}
          onPress={onPress}
          style={[styles.button, styles.right]}
        />
      )}
    </ImageBackground>
  );
};
