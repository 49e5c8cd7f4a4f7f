import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const plans: FeatureRoute[] = [
  { path: '/rent-track/rt-plan-list/:startNav/:flowType/:catSelect', screen: screen('PlanList') },
  {
    path: [
      '/rent-track/rt-probill/:startNav/:flowType/:planName',
      '/rent-track/rt-probill/:startNav/:flowType/:planName/:from',
    ],
    screen: screen('ProBill'),
  },
  { path: '/rent-track/redirect-to-payment/:token', screen: screen('RedirectToPayment') },
  {
    path: [
      '/rent-track/payment-processing/:flowType/:subscriptionCode/:frequency',
      '/rent-track/payment-processing/:flowType/:subscriptionCode/:frequency/:subscriptionOrderId',
    ],
    screen: screen('PaymentProcessing'),
  },
  {
    path: '/rent-track/subscription-success/:flowType/:subscriptionCode/:frequency',
    screen: screen('SubscriptionSuccess'),
  },
  { path: '/account/subscription', screen: screen('SettingSubscription') },
  { path: '/account/subscription-cancel', screen: screen('DowngradePage') },
  { path: '/account/payment-history', screen: screen('SubPaymentHistory') },
  { path: '/dovrel-prem/education/:subscriptionCode', screen: screen('PlanEducation') },
  { path: '/dovrel-plus/*', screen: screen('DovrelPlusNavigator') },
];
