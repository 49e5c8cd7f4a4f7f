import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableIcon } from './TouchableIcon';
import type { TouchableIconProps } from './TouchableIcon';

type Props = Omit<TouchableIconProps, 'icon' | 'label' | 'style' | 'ph' | 'pv' | 'hitSlop'> & {
  children: ReactNode;
  /** By default the icon shows only if it is pressable. */
  shouldRenderIcon?: boolean;
  /** The icon's accessible name. */
  label?: string;
  /** Applies to the row. */
  styles?: StyleProp<ViewStyle>;
};

const own = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, alignItems: 'center' },
  icon: { marginLeft: 5 },
});

/** Content followed by a small info icon. */
export const InfoIcon = ({ children, styles, ...props }: Props) => {
  const { onPress, shouldRenderIcon = Boolean(onPress), label = 'More information', iconSize = 14, ...icon } = props;
  return (
    <View style={[own.row, styles]}>
      {children}
      {shouldRenderIcon && (
        <TouchableIcon
          {...icon}
          icon="info"
          label={label}
          onPress={onPress}
          iconSize={iconSize}
          hitSlop={15}
          style={own.icon}
        />
      )}
    </View>
  );
};
