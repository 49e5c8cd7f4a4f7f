import { useQuery } from '@/core/navigation/query';
import { CTA } from '@/core/texts/CTA';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { EditPage, useLeave } from '../parts/EditPage';
import { PhoneForm } from '../shared/PhoneForm';
import { editPhoneNumber as texts } from '../texts';

export default function EditPhone() {
  const page = useGuardStatuses();
  const leave = useLeave();
  const { redirectTo } = useQuery();
  return (
    <PhoneForm
      isGuarded
      suggestsAgentPhone
      inputTestID="credit-check-phone-number"
      warning={texts.warning}
      buttonText={redirectTo === 'moveInDetails' ? CTA.save : texts.footerButton}
      buttonTestID="credit-check-confirm-phone"
      onDone={leave}
    >
      {(form) => <EditPage {...form} title={redirectTo ? texts.title : texts.pageTitle} page={page} />}
    </PhoneForm>
  );
}
