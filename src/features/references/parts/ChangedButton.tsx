import type { ComponentProps } from 'react';
import { useForm } from '@/core/forms/Form';
import { SubmitButton } from '@/ui/forms/SubmitButton';

type Props = ComponentProps<typeof SubmitButton> & {
  /** Our team has declined the reference, so it can be sent again as it is. */
  isDeclined?: boolean;
};

/** A submit button that waits for a change. */
export const ChangedButton = ({ isDeclined = false, ...props }: Props) => {
  const { isPristine } = useForm();
  return <SubmitButton {...props} disabled={isPristine && !isDeclined} />;
};
