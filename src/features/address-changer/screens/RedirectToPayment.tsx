import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { HostedPage } from '@/features/checkout/shared/HostedPage';
import { checkoutUrl } from '@/features/checkout/shared/openCheckout';
import { isWeb } from '@/platform/os';
import { Redirect, useMatch } from '@/ui/Routes';
import { Loadable } from '@/ui/loading/Loadable';
import { paymentAction } from '../order';
import { paymentCanceledUrl, paymentSuccessUrl } from '../paths';

const RETURN_PATHS = [paymentSuccessUrl, paymentCanceledUrl];

/** Leaves for the checkout. The load only ends if the renter comes back with the browser's back button. */
const PaymentWeb = ({ token }: { token: string }) => (
  <Loadable {...useLoad(paymentAction, token)}>
    <Redirect to={paymentCanceledUrl} />
  </Loadable>
);

/** Opens the hosted checkout of a session id. */
export default function RedirectToPayment() {
  const dispatch = useAppDispatch();
  const token = decode(useMatch().params.token);
  if (isWeb) return <PaymentWeb token={token} />;
  return (
    <HostedPage
      url={checkoutUrl(token)}
      returnPaths={RETURN_PATHS}
      onReturn={(path) => dispatch(backTo(path))}
      onClose={() => dispatch(backTo(paymentCanceledUrl))}
    />
  );
}
