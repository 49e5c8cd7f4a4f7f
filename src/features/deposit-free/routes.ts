/*
 * Maps the paths of the deposit-free feature to its screens. One group carries an agreement's id
 * through an invitation, its payment and the outcome; the others mostly explain the product or
 * show a quote. Other modules reach these pages by path, through the builders in `paths.ts` or as
 * literal strings, so a changed path must be changed there too.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits inside a function, so listing the routes doesn't load the screens by itself. The
 * names passed to `screen` refer to that module.
 */
const screen = screensOf(() => import('./screens'));

/**
 * The parameter must be called `agreementId`, because `useAgreementId` reads it under that name.
 */
export const depositFree: FeatureRoute[] = [
  { path: '/deposit-free/dfi-invite-to-rent/:agreementId', screen: screen('DfiInviteToRent') },
  { path: '/deposit-free/redirect-to-stripe', screen: screen('RedirectToStripe') },
  { path: '/deposit-free/:agreementId/processing', screen: screen('TraditionalDepositPaymentProcessing') },
  { path: '/deposit-free/:agreementId/canceled', screen: screen('TraditionalDepositPaymentCancel') },
  { path: '/deposit-free/declined/:agreementId', screen: screen('TraditionalDepositPaymentDeclined') },
  { path: '/deposit-free/still-processing/:agreementId', screen: screen('TraditionalDepositPaymentStillProcessing') },
  { path: '/deposit-free/review-accept-paid-invite/:agreementId', screen: screen('ReviewAcceptPaidInvite') },

  { path: '/deposit-free/what-is-deposit-free', screen: screen('WhatIsRedavavEvad') },
  { path: '/deposit-free/why-should-pay-trad-deposit', screen: screen('WhyShouldPayTraditionalDeposit') },
  { path: '/deposit-free/what-happens-accept-invite', screen: screen('WhatHappensAcceptInvite') },
  { path: '/deposit-free/no-pay-costly-deposit/:agreementId', screen: screen('NoPayCostlyDeposit') },
  { path: '/deposit-free/how-we-compare', screen: screen('HowWeCompare') },
  { path: '/deposit-free/what-you-need-to-know', screen: screen('WhatYouNeedToKnowRedavavEvad') },
  { path: '/deposit-free/pre-qualified-for-deposit-free', screen: screen('PreQualifiedForRedavavEvad') },

  { path: '/services/dfi/insurance', screen: screen('QuotaDetails') },
  { path: '/services/dfi/insurance/no-qualified', screen: screen('NoQualifiedForNuvaro') },
  { path: '/services/dfi/insurance/spend-idea', screen: screen('SpendIdeaSlider') },
];
