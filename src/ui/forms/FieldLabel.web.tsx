import { StyledText } from '@/ui/Text';
import type { FieldLabelProps } from './FieldLabel';

// Above the control, which reaches up behind it.
const above = { position: 'relative', zIndex: 1, alignSelf: 'flex-start' } as const;

/** A label as browsers know it: it names the control, and a click on it goes there. */
export const FieldLabel = ({ htmlFor, label, isRequired, style }: FieldLabelProps) => (
  <label htmlFor={htmlFor} style={above}>
    <StyledText style={style}>
      {`${label} `}
      {isRequired && <StyledText aria-hidden>*</StyledText>}
    </StyledText>
  </label>
);
