import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const missedRent: FeatureRoute[] = [
  {
    path: [
      '/missing-rt/single-payment-list/dovrel-grow/:paymentId/:month',
      '/missing-rt/multi-payment-list/dovrel-grow/:paymentId/:month',
      '/missing-rt/single-payment-list/payment-list/:paymentId/:month',
      '/missing-rt/multi-payment-list/payment-list/:paymentId/:month',
    ],
    screen: screen('PaymentList'),
  },
  {
    path: [
      '/missing-rt/details/dovrel-grow/:paymentId',
      '/missing-rt/details/payment-list/:paymentId',
      '/missing-rt/details/payment-list/:paymentId/:rentFlag',
      '/missing-rt/details/payment-list/:paymentId/:rentFlag/:amount/:date/:fullDate',
    ],
    screen: screen('MissingRentPayment'),
  },
  { path: '/missing-rt/loading-page/:paymentId/:month/:option', screen: screen('LoadingScreen') },
];
