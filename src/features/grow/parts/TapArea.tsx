import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode };

const styles = StyleSheet.create({ pressed: { opacity: 0.85 } });

/**
 * Extends a button's target to the card around it. Keyboards and screen readers use that button, so the card's text
 * stays readable and no button sits inside another.
 */
export const TapArea = ({ onPress, style, ...props }: Props) => (
  <Pressable
    {...props}
    accessible={false}
    tabIndex={-1}
    onPress={onPress}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  />
);
