import { formatDateToISOString } from '@/core/dates';
import type { DayMonthYear } from '@/core/dates';
import { formName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { checkBirthDate } from '@/core/validation/birthDateValidation';
import { editUser } from '@/state/shared/session/actions';
import { DateSelects } from '@/ui/forms/DateSelects';
import type { DateSelectsProps } from '@/ui/forms/DateSelects';
import { DetailForm } from './DetailForm';
import type { DetailFormProps } from './DetailForm';

type Props = DetailFormProps & { selects?: Pick<DateSelectsProps, 'testIDs' | 'placeholders' | 'requiredMessage'> };

const form = formName<DayMonthYear>('EditDOB');

const validate = (values: DayMonthYear) => ({ _error: checkBirthDate(values) });
const save = (values: DayMonthYear) => editUser({ dob: formatDateToISOString(values) });

/** The selects hold text, so a part that is changed and changed back compares equal. A missing part is NaN. */
const toOption = (part?: number | string) => (part ? `${part}` : undefined);

/** Edits the account's date of birth. */
export const BirthDateForm = ({ selects, ...props }: Props) => {
  const { date, month, year } = useAppSelector((state) => state.auth.user.dateOfBirth);
  return (
    <DetailForm
      {...props}
      name={form}
      initial={{ date: toOption(date), month: toOption(month), year: toOption(year) }}
      validate={validate}
      save={save}
      fields={<DateSelects {...selects} />}
      errorTestID="age-notification-error"
    />
  );
};
