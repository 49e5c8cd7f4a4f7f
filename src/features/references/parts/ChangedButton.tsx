import type { ComponentProps } from 'react';
import { useForm } from '@/core/forms/Form';
import { SubmitButton } from '@/ui/forms/SubmitButton';

/** A submit button that waits for a change. */
export const ChangedButton = (props: ComponentProps<typeof SubmitButton>) => (
  <SubmitButton {...props} disabled={useForm().isPristine} />
);
