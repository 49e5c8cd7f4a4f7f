import { Pressable, StyleSheet, View } from 'react-native';
import type { Insets, PressableProps, StyleProp, ViewStyle } from 'react-native';
import type { ReactNode } from 'react';
import { isWeb } from '@/platform/os';
import { useBusyLock } from './dialogs/busyLock';
import { linkProps } from './linkProps';
import { runHandler } from './runHandler';
import { useInertView } from './useInertView';

type Replaced = 'aria-label' | 'accessibilityLabel' | 'children' | 'style' | 'onPress';

export type TouchableProps = Omit<PressableProps, Replaced> & {
  /** The accessible name. */
  label: string;
  onPress?: () => unknown;
  /** Makes it a link to this path or URL, which opens after `onPress`. */
  href?: string;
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

/** Anything that reacts to a press and isn't a `Button`. `hitSlop` works in the browser too. */
export const Touchable = (props: TouchableProps) => {
  const { label, onPress, href, children, style, hitSlop, disabled, isBusy, ...pressable } = props;
  const { isLocked, isDimmed } = useBusyLock();
  const isActive = !disabled && !isBusy && !isLocked;
  const view = useInertView(!isActive, disabled);
  return (
    <Pressable
      ref={view}
      role={href ? 'link' : 'button'}
      aria-label={label}
      {...pressable}
      disabled={disabled}
      aria-disabled={!isActive || undefined}
      aria-busy={isBusy}
      hitSlop={hitSlop}
      // Without the event, which a handler with an optional parameter would take for its own.
      onPress={isActive ? () => void runHandler(onPress) : undefined}
      {...(href && !disabled ? linkProps({ href, onPress, isInert: !isActive }) : undefined)}
      style={({ pressed }) => [style, pressed && styles.pressed, (disabled || isDimmed) && styles.disabled]}
    >
      {isWeb && hitSlop ? <View style={beyond(insets(hitSlop))} /> : null}
      {children}
    </Pressable>
  );
};
