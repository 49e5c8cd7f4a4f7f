import { StyledText } from '@/ui/Text';
import type { FieldLabelProps } from './FieldLabel';

/** A label as browsers know it: it names the control, and a click on it goes there. */
export const FieldLabel = ({ htmlFor, label, isRequired, style }: FieldLabelProps) => (
  <label htmlFor={htmlFor}>
    <StyledText style={style}>
      {`${label} `}
      {isRequired && <StyledText aria-hidden>*</StyledText>}
    </StyledText>
  </label>
);
