import { useLoad } from '@/core/api/useLoad';
import { currentWebAppUrl, redirectToStripeURL } from '@/core/links';
import { backTo, goBack } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { HostedPage } from '@/features/checkout/shared/HostedPage';
import { isInAppWebView } from '@/platform/appWebView';
import { isWeb } from '@/platform/os';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable, LoadFailure } from '@/ui/loading/Loadable';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { Page } from '@/ui/page/Page';
import { SERVICES_PATH } from '../paths';
import { stripeCheckout, tokenToStore } from '../payment';
import { payment as texts, paymentErrors } from '../texts';

const leave = () => goBack(1, SERVICES_PATH);

/** In the browser: opens the checkout, once. The phone app brings its own header. */
const OpenCheckout = () => {
  const paymentType = useAppSelector((state) => state.dfiInviteToRent.selectedPaymentType);
  const page = useLoad(stripeCheckout, paymentType);
  return (
    <>
      {!isInAppWebView() && <ConnectedDialogHeader title={texts.securePayment} options={{ onClose: leave }} />}
      <Page whiteBackground>
        <Loadable {...page}>
          <LoadFailure error={paymentErrors.notOpened} onRetry={page.onRetry} />
        </Loadable>
      </Page>
    </>
  );
};

/** On phones: runs the web app's page of the same path in a web view, with this session, until it posts an outcome. */
const HandOff = () => {
  const dispatch = useAppDispatch();
  const session = useLoad(tokenToStore);
  const { token, expires, success } = useAppSelector((state) => state.stripe);
  const paymentType = useAppSelector((state) => state.dfiInviteToRent.selectedPaymentType);

  const query = makeQuery({ token: token ?? '', expires: expires ?? '', success, paymentType: paymentType ?? '' });
  return (
    <LoadablePage
      {...session}
      customHeader={<ConnectedDialogHeader title={texts.securePayment} options={{ onClose: leave }} />}
      whiteBackground
    >
      <HostedPage
        url={currentWebAppUrl + redirectToStripeURL + query}
        // Takes this page out of the history, or Back would open a new checkout.
        onReturn={(outcome) => dispatch(backTo(outcome))}
        onClose={() => dispatch(leave())}
      />
    </LoadablePage>
  );
};

export default function RedirectToStripe() {
  return isWeb ? <OpenCheckout /> : <HandOff />;
}
