import { useOnMount } from '@/core/useOnMount';
import { postPathToApp } from '@/features/checkout/shared/handOff';
import { Redirect } from '@/ui/Routes';
import { useAgreementId } from '../parts/useAgreementId';
import { invitePath } from '../paths';

/** The checkout returns here when the renter leaves it without paying. */
export default function TraditionalDepositPaymentCancel() {
  const invitation = invitePath(useAgreementId());
  useOnMount(() => postPathToApp(invitation));
  return <Redirect to={invitation} />;
}
