import type { Option } from '@/core/dateOptions';
import { useForm } from '@/core/forms/Form';
import { DateSelects } from '@/ui/forms/DateSelects';
import { DATE_FIELDS } from '../forms';

type Props = { testIDPrefix: string; title?: string; years?: Option[] };

/** A step's date, with the form-level error under it. */
export const DateFields = ({ testIDPrefix: prefix, ...props }: Props) => (
  <DateSelects
    {...props}
    names={DATE_FIELDS}
    testIDs={{ day: `${prefix}-day`, month: `${prefix}-month`, year: `${prefix}-year` }}
    error={useForm().error}
    errorTestID="age-notification-error"
  />
);
