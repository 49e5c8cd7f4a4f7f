import { StyledText } from '@/ui/Text';
import type { FieldLabelProps } from './FieldLabel';

// On top of the control, which extends behind it.
const above = { display: 'flex', position: 'relative', zIndex: 1, alignSelf: 'flex-start' } as const;

/** A real `<label>`: it names the control and focuses it on click. */
export const FieldLabel = ({ htmlFor, label, isRequired, style }: FieldLabelProps) => (
  <label htmlFor={htmlFor} style={above}>
    <StyledText style={style}>
      {`${label} `}
      {isRequired && <StyledText aria-hidden>*</StyledText>}
    </StyledText>
  </label>
);
