/*
 * Ends a flow in which the renter's own statement was enough, for either the income or the rent
 * section. The navigation state supplies the section and the step, a refresh of the statuses
 * supplies the loading flag, and the shared image screen draws them all. The step also chooses
 * what the button does.
 */
import picture from '@/assets/pictures/success-screens/income/success.png';
import { useNavigationState } from '@/core/navigation/query';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { useIncomeRedirect } from '@/state/shared/income/useIncomeRedirect';
import { PrimaryTitle } from '@/ui/Text';
import { useRefreshedStatuses } from '../parts/statuses';
import { confirmation } from '../texts';

const large = { maxWidth: 300, fontSize: 40, lineHeight: 46 };

/** There is nothing to verify: the renter's word is enough. */
export default function ConfirmSuccessScreen() {
  const { isLoading } = useRefreshedStatuses();
  const { currentStep, section } = useNavigationState<{ currentStep: string; section: 'income' | 'rent_payments' }>();
  // Passed on for the step 'INCOME' alone; for other steps the shared screen gets undefined.
  const followRedirect = useIncomeRedirect();
  return (
    <SuccessImageScreen
      isLoading={isLoading}
      preTitle={confirmation.preTitle}
      customTitle={<PrimaryTitle style={large}>{confirmation.title}</PrimaryTitle>}
      background={<Background source={picture} />}
      section={section}
      currentStep={currentStep}
      goNextCustom={currentStep === 'INCOME' ? followRedirect : undefined}
      buttonProps={{ text: CTA.continue }}
    />
  );
}
