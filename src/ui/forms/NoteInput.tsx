import { Input } from './Input';
import type { InputProps } from './Input';

/** A multi-line `Input` for a note of up to 255 characters. The return key leaves the field. */
export const NoteInput = (props: InputProps) => (
  <Input multiline numberOfLines={4} maxLength={255} submitBehavior="blurAndSubmit" {...props} />
);
