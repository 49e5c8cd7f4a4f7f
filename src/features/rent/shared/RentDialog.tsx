import { formName } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { ItemDialog, NameField } from '@/features/evidence/shared/ItemDialog';
import { manageRentItem } from '@/state/shared/rent/actions';
import type { RentName } from '@/state/shared/rent/actions';
import type { LivingSituation } from '@/state/types/rentRecords';
import { detailsPath } from '../paths';
import { rentDialog as texts } from '../texts';

type Props = {
  isVisible: boolean;
  /** Hides the dialog. */
  toggleModal: () => void;
  type?: 'add' | 'edit';
  /** With the item's `id`, to edit it. */
  initialValues: RentName;
  /** Where a new item's page returns to. */
  callbackUrl?: string;
  /** A living situation to save before the item. */
  livingValues?: LivingSituation;
};

const form = formName<RentName>('rentDetails');

/** Names a rent. A new one then opens its page. */
export const RentDialog = ({
  isVisible,
  toggleModal,
  type = 'add',
  initialValues,
  callbackUrl,
  livingValues,
}: Props) => {
  const dispatch = useAppDispatch();
  return (
    <ItemDialog
      title={`${CTA[type]} ${texts.title}`}
      text={texts.text}
      isVisible={isVisible}
      onClose={toggleModal}
      saveTestID="rent_save_button"
      form={{
        name: form,
        initial: initialValues,
        onSubmit: (values: RentName) => dispatch(manageRentItem(values, livingValues)),
        onSuccess: (id) => {
          toggleModal();
          if (type === 'add') dispatch(push(detailsPath(id, callbackUrl)));
        },
      }}
    >
      <NameField name="name" label={texts.name} testID="rent_name" />
      <NameField name="payee" label={texts.payee} testID="rent_payee" />
    </ItemDialog>
  );
};
