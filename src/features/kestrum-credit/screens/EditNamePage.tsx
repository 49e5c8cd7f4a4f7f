/*
 * Corrects the renter's name within the setup, using the shared NameForm for the inputs and the
 * saving. The form's fields and button are placed in a flow page with an information message.
 * Finishing goes back to the confirmation, while closing leaves the setup.
 */
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { NameForm } from '@/features/personal-details/shared/NameForm';
import { validateEveryName } from '@/features/personal-details/shared/nameRules';
import { FlowPage } from '@/ui/page/FlowPage';
import { backToConfirm, closeSetup } from '../navigation';
import { name as texts } from '../texts';

/**
 * The first and last names set a placeholder, whereas the middle name sets its own label.
 */
const inputs = {
  firstName: { testID: 'kcFirstName', placeholder: texts.firstPlaceholder },
  middleName: { testID: 'kcMiddleName', label: texts.middleLabel },
  lastName: { testID: 'kcLastName', placeholder: texts.lastPlaceholder },
};

export default function EditNamePage() {
  const dispatch = useAppDispatch();
  return (
    <NameForm
      inputs={inputs}
      validate={validateEveryName}
      buttonText={CTA.continue}
      onDone={() => dispatch(backToConfirm())}
    >
      {({ fields, button }) => (
        <FlowPage
          title={texts.title}
          message={{ type: 'info', text: texts.info }}
          onClose={() => dispatch(closeSetup())}
          footer={button}
        >
          {fields}
        </FlowPage>
      )}
    </NameForm>
  );
}
