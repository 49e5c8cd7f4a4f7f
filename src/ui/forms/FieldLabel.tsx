import { StyledText } from '@/ui/Text';
import type { StyleProp, TextStyle } from 'react-native';

export type FieldLabelProps = {
  /** The id of the labelled control. */
  htmlFor: string;
  label: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
};

/** A control's visible label. Screen readers get it from the control itself. */
export const FieldLabel = ({ label, isRequired, style }: FieldLabelProps) => (
  <StyledText accessible={false} importantForAccessibility="no" style={style}>
    {`${label} ${isRequired ? '*' : ''}`}
  </StyledText>
);
