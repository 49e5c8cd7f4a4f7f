import { replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { isInAppWebView } from '@/platform/appWebView';
import { selectPaymentType } from '@/state/dfiInviteToRent';
import { stripeAuth } from '@/state/shared/session/actions';
import type { DepositType } from '@/state/types/tenancyRecords';
import { useMatch } from '@/ui/Routes';

/** How the payment page in the browser takes over the session of the phone that opened it. */
type PaymentReturnState = { to: string; expires: string; success: string; paymentType: DepositType };

/** Signs in by the session that a payment page carries, and goes on to that page. */
export default function SignInWithToken() {
  const dispatch = useAppDispatch();
  const token = decode(useMatch().params.token);
  const { to, expires = '', success = '', paymentType } = useNavigationState<PaymentReturnState>();

  useOnMount(() => {
    const enter = async () => {
      // Only the payment page leads here. A link must not sign anybody in as somebody else.
      if (!to || !isInAppWebView()) {
        dispatch(replace('/home'));
        return;
      }
      await dispatch(stripeAuth({ token, expires, success }));
      if (paymentType) dispatch(selectPaymentType(paymentType));
      dispatch(replace(to));
    };
    void enter();
  });
  return null;
}
