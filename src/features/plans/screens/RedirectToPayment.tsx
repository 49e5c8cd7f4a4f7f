import { backTo, goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { HostedPage } from '@/features/checkout/shared/HostedPage';
import { checkoutUrl } from '@/features/checkout/shared/openCheckout';
import { isWeb } from '@/platform/os';
import * as paths from '@/state/shared/plans/paths';
import { Redirect } from '@/ui/Routes';
import { useParams } from '../parts/useParams';

const RETURN_PATHS = [
  `${paths.paymentSuccessUrl}/*`,
  `${paths.upgradePaymentSuccessUrl}/*`,
  `${paths.updatePaymentDetailSuccessUrl}/*`,
  paths.paymentCanceledUrl,
  paths.paymentFromSettingsCanceledUrl,
  paths.updatePaymentDetailCanceledUrl,
];

/** The hosted checkout on phones. */
export default function RedirectToPayment() {
  const dispatch = useAppDispatch();
  const { token } = useParams();
  if (isWeb) return <Redirect to="/account/subscription" />;
  return (
    <HostedPage
      url={checkoutUrl(token)}
      returnPaths={RETURN_PATHS}
      // The page that a left checkout returns to is often the one that opened it.
      onReturn={(path) => dispatch(backTo(path))}
      onClose={() => dispatch(goBack(1, '/account/subscription'))}
    />
  );
}
