import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type ChoiceProps = {
  kind: 'checkbox' | 'radio';
  isChosen: boolean;
  onPress: () => void;
  /** The accessible name. Browsers default to the text content. */
  label?: string;
  /** The name shared by the radios of one group. */
  group?: string;
  disabled?: boolean;
  isBusy?: boolean;
  /** False when a child is the real control. */
  accessible?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const ripple = { foreground: true };

/** The base of checkboxes and radios: the whole content is the touch target. */
export const Choice = ({ kind, isChosen, isBusy, label, group: _group, ...props }: ChoiceProps) => (
  <Pressable
    role={kind}
    aria-checked={isChosen}
    aria-busy={isBusy}
    aria-label={label}
    aria-disabled={props.disabled}
    android_ripple={ripple}
    {...props}
  />
);
