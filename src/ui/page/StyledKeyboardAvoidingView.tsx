import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { isIos } from '@/platform/os';

type Props = {
  children: ReactNode;
  /** How to make room: by padding, height or position. The default depends on the platform. */
  behavior?: 'height' | 'position' | 'padding';
  enabled?: boolean;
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
  const { mt = 0, mr = 0, mb = 0, ml = 0, minH = 0, style } = props;
  const margins = { marginTop: mt, marginRight: mr, marginBottom: mb, marginLeft: ml, minHeight: minH };
  return (
    <KeyboardAvoidingView behavior={behavior} enabled={enabled} style={[margins, withFlex && { flex }, style]}>
      {children}
    </KeyboardAvoidingView>
  );
};
