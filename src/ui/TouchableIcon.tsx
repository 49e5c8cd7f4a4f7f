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
  /** The same as `iconSize`, which comes first. */
  size?: number;
  /** Space around the sign, at the sides and above and below. */
  ph?: number;
  pv?: number;
  /** A disc behind the sign, so that it can be seen on a picture. */
  background?: string;
  /** Shows the wait in place of the sign, and hears no press. */
  isLoading?: boolean;
};

const styles = StyleSheet.create({
  touchable: { alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', alignSelf: 'center' },
});

const Disc = ({ color, size }: { color: string; size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]} />
);

/** A sign that can be pressed. A small one can be hit within a wider space. */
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

/** The cross in the corner of a picture or a dialog. */
export const CloseIcon = (props: Partial<TouchableIconProps>) => (
  <TouchableIcon label={CTA.close} icon="bigclose" iconSize={16} ph={20} pv={20} {...props} />
);
