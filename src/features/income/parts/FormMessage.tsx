import { useForm } from '@/core/forms/Form';
import { Message } from '@/ui/Message';

/** The error of the enclosing form as a whole. */
export const FormMessage = () => <Message type="error" text={useForm().error} />;
