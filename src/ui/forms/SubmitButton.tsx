import { useForm, useSubmitByEnter } from '@/core/forms/Form';
import type { FormName } from '@/core/forms/forms';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { useBusyLock } from '@/ui/dialogs/busyLock';

type Props = Omit<ButtonProps, 'onPress'> & {
  /** The form that it submits, if that isn't the enclosing one. */
  form?: FormName;
  /** Stays enabled while the form is invalid, so that a press shows the errors. */
  canSubmitInvalid?: boolean;
  /** Replaces submitting, for example to ask something first. */
  onPress?: () => unknown;
};

/** Submits a form. Disabled while the form is invalid, and busy while it is being sent. */
export const SubmitButton = (props: Props) => {
  const { disabled = false, loading = false, form, canSubmitInvalid, onPress, ...look } = props;
  const { isValid, isSubmitting, submit } = useForm(form);
  const press = onPress ?? submit;
  useSubmitByEnter(press, disabled || loading, form);
  useBusyLock(isSubmitting);
  return (
    <Button
      {...look}
      disabled={disabled || (!isValid && !canSubmitInvalid)}
      loading={isSubmitting || loading}
      onPress={press}
    />
  );
};

/** The fixed-size one of step forms. */
export const StepSubmitButton = (props: Props) => <SubmitButton {...props} fontSize={14} height="medium" />;
