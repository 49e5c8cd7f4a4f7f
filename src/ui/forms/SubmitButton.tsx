import { useForm } from '@/core/forms/Form';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';

/** Submits the enclosing form. Disabled while the form is invalid, and busy while it is being sent. */
export const SubmitButton = ({ disabled, ...props }: Omit<ButtonProps, 'onPress' | 'loading'>) => {
  const { isValid, isSubmitting, submit } = useForm();
  return <Button {...props} disabled={disabled || !isValid} loading={isSubmitting} onPress={submit} />;
};
