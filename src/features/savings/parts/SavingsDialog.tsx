import { fieldOf } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { savingTypesRadios } from '@/core/texts/options';
import { isRequired } from '@/core/validation/fieldValidators';
import { ItemDialog, NameField } from '@/features/evidence/shared/ItemDialog';
import { Select } from '@/ui/forms/Select';
import { Message } from '@/ui/Message';
import { manageSavingsItem } from '../actions';
import type { SavingsName } from '../actions';
import { savingsDialog as texts } from '../texts';

type Props = {
  type?: 'add' | 'edit';
  isVisible: boolean;
  /** Hides the dialog. */
  toggleModal: () => void;
  /** With the item's `id`, to edit it. */
  initialValues: SavingsName;
  hasWarning?: boolean;
  onSaved: (id: string) => unknown;
};

const form = formName<SavingsName>('SavingsDetails');
const Field = fieldOf<SavingsName>();
const types = getRadioOptions(savingTypesRadios.options);
const required = [isRequired];

export const SavingsDialog = ({ type = 'add', isVisible, toggleModal, initialValues, hasWarning, onSaved }: Props) => {
  const dispatch = useAppDispatch();
  return (
    <ItemDialog
      title={`${CTA[type]} ${texts.title}`}
      text={texts.text}
      isVisible={isVisible}
      onClose={toggleModal}
      saveTestID="source_save_button"
      form={{
        name: form,
        initial: initialValues,
        onSubmit: (values: SavingsName) => dispatch(manageSavingsItem(values)),
        onSuccess: (id) => {
          toggleModal();
          return onSaved(id);
        },
      }}
    >
      {hasWarning && <Message type="warn" text={texts.warning} mt={0} mb={20} />}
      <NameField name="name" label={texts.name} testID="source_name" />
      <Field
        name="type"
        control={Select}
        label={texts.type}
        items={types}
        isRequired
        isTouchedOnEdit
        checks={required}
        testID="source_type"
      />
    </ItemDialog>
  );
};
