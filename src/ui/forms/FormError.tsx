import type { ComponentProps } from 'react';
import { useForm } from '@/core/forms/Form';
import { Error } from '@/ui/Error';

/** The enclosing form's error, if it has one. */
export const FormError = (props: Omit<ComponentProps<typeof Error>, 'text'>) => {
  const { error } = useForm();
  return error ? <Error {...props} text={error} /> : null;
};
