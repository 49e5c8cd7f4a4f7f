import { render, screen } from '@testing-library/react-native';
import { webAppUrl } from '@/core/config';
import { push } from '@/core/navigation/actions';
import AddressChangerCheckout from '@/features/address-changer/screens/RedirectToPayment';
import PlanCheckout from '@/features/plans/screens/RedirectToPayment';
import { inStore } from '@/ui/testing/inStore';
import { webView } from '@/ui/testing/webView';

test.each([
  ['/address-changer/confirm-your-details', '/address-changer/redirect-to-payment/cs_1', AddressChangerCheckout],
  ['/account/subscription', '/rent-track/redirect-to-payment/cs_1', PlanCheckout],
])(
  'on a phone, a checkout that is left returns to %s without a second history entry',
  async (page, route, Checkout) => {
    const { dispatch, getState, wrapper } = inStore();
    dispatch(push(page));
    const { paths } = getState().router;
    dispatch(push(route));
    await render(<Checkout />, { wrapper });
    await screen.findByTestId('web-view');
    await webView.navigate(webAppUrl + page);
    expect(getState().router.paths).toEqual(paths);
  },
);
