import { Pressable, StyleSheet, View } from 'react-native';
import type { Insets, PressableProps, StyleProp, ViewStyle } from 'react-native';
import type { ReactNode } from 'react';
import { showFailure } from '@/core/api/failures';
import { isWeb } from '@/platform/os';

type Replaced = 'aria-label' | 'accessibilityLabel' | 'children' | 'style' | 'onPress';

export type TouchableProps = Omit<PressableProps, Replaced> & {
  /** The accessible name. */
  label: string;
  onPress?: () => unknown;
  /** Ignores presses but keeps the focus, which `disabled` would lose in browsers. */
  isBusy?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ pressed: { opacity: 0.6 }, disabled: { opacity: 0.4 } });

const insets = (slop: number | Insets): Insets =>
  typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;

const beyond = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets): ViewStyle => ({
  position: 'absolute',
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
});

/** React's error boundaries don't see what a handler throws. */
const run = async (onPress?: () => unknown) => {
  try {
    await onPress?.();
  } catch (failure) {
    showFailure(failure);
  }
};

/** Anything that reacts to a press and isn't a `Button`. `hitSlop` works in the browser too. */
export const Touchable = ({ label, onPress, children, style, hitSlop, disabled, isBusy, ...props }: TouchableProps) => (
  <Pressable
    role="button"
    aria-label={label}
    {...props}
    disabled={disabled}
    aria-disabled={disabled || isBusy}
    aria-busy={isBusy}
    hitSlop={hitSlop}
    // Without the event, which a handler with an optional parameter would take for its own.
    onPress={isBusy ? undefined : () => void run(onPress)}
    style={({ pressed }) => [style, pressed && styles.pressed, disabled && styles.disabled]}
  >
    {isWeb && hitSlop ? <View style={beyond(insets(hitSlop))} /> : null}
    {children}
  </Pressable>
);
