import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import type { KeyboardAvoidingViewInstance, LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { isIos, isWeb } from '@/platform/os';

type Props = {
  children: ReactNode;
  /** How to make room: by padding, height or position. The default depends on the platform. */
  behavior?: 'height' | 'position' | 'padding';
  enabled?: boolean;
  /** How far down the window its parent begins, if that can't be measured because the parent is still moving. */
  offset?: number;
  /** Fills the free space, weighted by `flex`. */
  withFlex?: boolean;
  flex?: number;
  mt?: number;
  mr?: number;
  mb?: number;
  ml?: number;
  minH?: number;
  style?: StyleProp<ViewStyle>;
};

/** Keeps its content clear of the on-screen keyboard. */
export const StyledKeyboardAvoidingView = (props: Props) => {
  const { children, behavior = isIos ? 'padding' : 'height', enabled = true, withFlex = true, flex = 1 } = props;
  const { mt = 0, mr = 0, mb = 0, ml = 0, minH = 0, offset, style } = props;
  const view = useRef<KeyboardAvoidingViewInstance>(null);
  const [measured, setMeasured] = useState(0);
  // React Native compares a position within the parent with the keyboard's in the window.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    view.current?.viewRef.current?.measureInWindow((_x, y) => setMeasured(y - layout.y));
  const margins = { marginTop: mt, marginRight: mr, marginBottom: mb, marginLeft: ml, minHeight: minH };
  return (
    <KeyboardAvoidingView
      ref={view}
      behavior={behavior}
      enabled={enabled}
      keyboardVerticalOffset={offset ?? measured}
      onLayout={isWeb ? undefined : measure}
      style={[margins, withFlex && { flex }, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
};
