import { useForm } from '@/core/forms/Form';
import { Error as ErrorLine } from '@/ui/Error';

/** The enclosing form's error, if it has one. */
export const FormError = () => {
  const { error } = useForm();
  return error ? <ErrorLine hasIcon text={error} /> : null;
};
