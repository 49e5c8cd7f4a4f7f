import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type ChoiceProps = {
  kind: 'checkbox' | 'radio';
  isChosen: boolean;
  onPress: () => void;
  /** What a screen reader calls it. Browsers take the words inside unless this is given. */
  label?: string;
  /** What the radios of one question have in common. */
  group?: string;
  disabled?: boolean;
  isBusy?: boolean;
  /** False where something inside is the real control. */
  accessible?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const ripple = { foreground: true };

/** Something that is chosen or not, with all that it consists of as the place to press. */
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
