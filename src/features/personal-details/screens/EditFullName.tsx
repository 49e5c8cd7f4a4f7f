import { CTA } from '@/core/texts/CTA';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { EditPage, useIsAccountPage, useLeave } from '../parts/EditPage';
import { NameForm } from '../shared/NameForm';
import { editFullName as texts } from '../texts';

const inputs = {
  firstName: { testID: 'credit-check-first-name' },
  middleName: { testID: 'credit-check-middle-name' },
  lastName: { testID: 'credit-check-last-name' },
};

export default function EditFullName() {
  const page = useGuardStatuses();
  const leave = useLeave();
  const notice = useIsAccountPage() ? undefined : texts.text;
  return (
    <NameForm
      isGuarded
      requiresChange
      inputs={inputs}
      warning={texts.warning}
      buttonText={CTA.confirm}
      buttonTestID="credit-check-confirm-name"
      onDone={leave}
    >
      {(form) => <EditPage {...form} title={texts.title} notice={notice} page={page} />}
    </NameForm>
  );
}
