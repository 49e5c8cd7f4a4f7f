import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from './FontIcon';
import { Spinner } from './loading/Spinner';
import { Touchable } from './Touchable';
import type { TouchableProps } from './Touchable';
import { useTheme } from './theme';

export type TouchableIconProps = Omit<TouchableProps, 'children'> & {
  icon: IconName;
  iconColor?: string;
  iconSize?: number;
  /** An alias of `iconSize`, which takes precedence. */
  size?: number;
  /** Horizontal and vertical padding. */
  ph?: number;
  pv?: number;
  /** Adds a disc behind the icon, for contrast on pictures. */
  background?: string;
  /** Shows a spinner in place of the icon and ignores presses. */
  isLoading?: boolean;
};

const styles = StyleSheet.create({
  touchable: { alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', alignSelf: 'center' },
});

const Disc = ({ color, size }: { color: string; size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]} />
);

/** A pressable icon. Small ones get a larger hit area. */
export const TouchableIcon = (props: TouchableIconProps) => {
  const { icon, iconColor, size = 20, iconSize = size, ph = 0, pv = 0, background, isLoading, ...rest } = props;
  const theme = useTheme();
  const color = iconColor ?? theme.grey;
  return (
    <Touchable
      hitSlop={ph || pv ? undefined : 10}
      {...rest}
      isBusy={isLoading}
      style={[styles.touchable, { paddingHorizontal: ph, paddingVertical: pv }, rest.style]}
    >
      {background ? <Disc color={background} size={iconSize + 16} /> : null}
      {isLoading ? (
        <Spinner size={iconSize} color={color} trackColor="transparent" />
      ) : (
        <FontIcon name={icon} size={iconSize} color={color} />
      )}
    </Touchable>
  );
};

/** The close button in the corner of a picture or dialog. */
export const CloseIcon = (props: Partial<TouchableIconProps>) => (
  <TouchableIcon label={CTA.close} icon="bigclose" iconSize={16} ph={20} pv={20} {...props} />
);
