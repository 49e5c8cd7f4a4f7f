import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const addressChanger: FeatureRoute[] = [
  { path: '/address-changer', screen: screen('AddressChanger') },
  {
    screen: screen('RequestGate'),
    routes: [
      { path: '/address-changer/select-services/:mode', screen: screen('WhomToSelect') },
      { path: '/address-changer/address-list/:mode', screen: screen('AddressChangerAddressList') },
      { path: '/address-changer/where-old-home/:mode', screen: screen('WhereNewHome') },
      { path: '/address-changer/where-new-home/:mode', screen: screen('WhereNewHome') },
      {
        path: '/address-changer/address-auto-search/:addressTypeValue/:searchTypeValue/:mode',
        screen: screen('AddressChangerAutoSearch'),
      },
      { path: '/address-changer/when-you-moving/:mode', screen: screen('WhenYouMoving') },
      { path: '/address-changer/about-you/:mode', screen: screen('AboutYou') },
      { path: '/address-changer/confirm-your-details', screen: screen('ConfirmYourDetails') },
    ],
  },
  {
    path: ['/address-changer/redirect-to-payment/:token', '/address-changer/redirect-to-payment-web/:token'],
    screen: screen('RedirectToPayment'),
  },
  { path: '/address-changer/payment-processing', screen: screen('AddressChangerPaymentProcessing') },
  { path: '/address-changer/payment-success', screen: screen('PaymentResult') },
];
