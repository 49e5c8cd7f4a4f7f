/*
 * Corrects the date of birth within the setup by placing the shared BirthDateForm in a flow page.
 * The form passes its fields and button to the child function, which puts them in the body and the
 * footer. Finishing returns to the confirmation, while closing leaves the setup.
 */
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { BirthDateForm } from '@/features/personal-details/shared/BirthDateForm';
import { FlowPage } from '@/ui/page/FlowPage';
import { backToConfirm, closeSetup } from '../navigation';
import { confirmation as texts } from '../texts';

/**
 * Defined outside the component, so the form receives the same object on every render.
 */
const selects = {
  testIDs: { day: 'dob-day', month: 'dob-month', year: 'dob-year' },
  placeholders: { day: 'Date', month: 'Month', year: 'Year' },
};

export default function DobScreen() {
  const dispatch = useAppDispatch();
  return (
    <BirthDateForm
      selects={selects}
      buttonText={CTA.continue}
      buttonTestID="continue-btn"
      onDone={() => dispatch(backToConfirm())}
    >
      {({ fields, button }) => (
        <FlowPage
          title={texts.dateOfBirth}
          onClose={() => dispatch(closeSetup())}
          closeTestID="x-close-btn"
          footer={button}
        >
          {fields}
        </FlowPage>
      )}
    </BirthDateForm>
  );
}
