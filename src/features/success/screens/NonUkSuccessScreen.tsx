/*
 * Ends the credit check section with fixed texts and a picture. Only the loading flag varies, and
 * it comes from the statuses hook. No handlers are passed, so the shared screen decides where its
 * button leads.
 */
import picture from '@/assets/pictures/success-screens/references/not-supply.png';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { useKnownStatuses } from '../parts/statuses';
import { nonUk } from '../texts';

/** For renters without UK history, who have no credit profile to check. */
export default function NonUkSuccessScreen() {
  return (
    <SuccessImageScreen
      {...nonUk}
      isLoading={useKnownStatuses().isLoading}
      background={<Background source={picture} />}
      section="credit_check"
      buttonProps={{ text: CTA.continue }}
    />
  );
}
