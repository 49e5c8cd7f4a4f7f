import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { EditPage, useLeave } from '../parts/EditPage';
import { BirthDateForm } from '../shared/BirthDateForm';
import { editDOB as texts } from '../texts';

const selects = {
  testIDs: { day: 'account-details-day', month: 'account-details-month', year: 'account-details-year' },
  placeholders: { day: texts.choose, month: texts.choose, year: texts.choose },
  requiredMessage: texts.isRequired,
};

export default function EditDOB() {
  const page = useGuardStatuses();
  const leave = useLeave();
  return (
    <BirthDateForm
      isGuarded
      requiresChange
      selects={selects}
      warning={texts.warning}
      buttonText={texts.footerButton}
      buttonTestID="credit-check-confirm-date"
      onDone={leave}
    >
      {(form) => <EditPage {...form} title={texts.title} page={page} />}
    </BirthDateForm>
  );
}
