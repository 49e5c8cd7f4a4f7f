import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { isIos } from '@/platform/os';

type Props = {
  children: ReactNode;
  /** How room is made: by an inset, by a lower container, or by moving it. Without one the platform's usual way. */
  behavior?: 'height' | 'position' | 'padding';
  enabled?: boolean;
  /** Takes the free space, in the ratio `flex`. */
  withFlex?: boolean;
  flex?: number;
  mt?: number;
  mr?: number;
  mb?: number;
  ml?: number;
  minH?: number;
  style?: StyleProp<ViewStyle>;
};

/** Moves its content out of the way of the keyboard on screen. */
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
