import { StyledText } from '@/ui/Text';
import type { StyleProp, TextStyle } from 'react-native';

export type FieldLabelProps = {
  /** The id of the control that it names. */
  htmlFor: string;
  label: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
};

/** The words over a control. A screen reader hears them from the control itself. */
export const FieldLabel = ({ label, isRequired, style }: FieldLabelProps) => (
  <StyledText accessible={false} importantForAccessibility="no" style={style}>
    {`${label} ${isRequired ? '*' : ''}`}
  </StyledText>
);
