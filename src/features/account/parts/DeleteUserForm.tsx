import { Form, fieldOf } from '@/core/forms/Form';
import { getRadioOptions } from '@/core/radioOptions';
import { Input } from '@/ui/forms/Input';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { DELETE_REASONS, deleteForm, validate } from '../deleteForm';
import type { DeleteReason, DeleteValues } from '../deleteForm';
import { deleteDetails as texts } from '../texts';

const Field = fieldOf<DeleteValues>();

export const DeleteUserForm = ({ reason }: { reason?: DeleteReason }) => {
  const note = reason === DELETE_REASONS.OTHER && (
    <Field
      name="note"
      control={Input}
      testID="delete-user-note"
      aria-label={texts.noteLabel}
      multiline
      numberOfLines={3}
    />
  );
  const options = getRadioOptions<DeleteReason>(texts.reasons).map((option) =>
    option.value === DELETE_REASONS.OTHER ? { ...option, children: note } : option,
  );
  return (
    <Form name={deleteForm} isKept validate={validate}>
      <Field name="reason" control={RadioGroup} label={texts.reasonLabel} withoutTitle options={options} />
    </Form>
  );
};
