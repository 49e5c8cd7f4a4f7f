import { counted } from '@/core/formatters';
import type { PlanCode } from '@/state/types/subscriptionRecords';

export const planNames: Record<PlanCode, string> = { STD: 'Standard', PLUS: 'Plus', PREM: 'Premium', TEST: 'Test' };

export const frequencies = {
  MONTHLY: { per: 'a month', every: 'every month', billed: 'Billed monthly' },
  ANUALLY: { per: 'a year', every: 'every year', billed: 'Billed yearly' },
};

export const plan = {
  brand: 'DovrelGrow',
  free: 'Free',
  noCard: 'No card needed',
  was: (price: string) => `Was ${price}`,
  trial: (days: number) => `${counted(days, 'day')} free`,
  reportingTo: 'Reporting to',
  aboutPoint: (heading: string) => `More about: ${heading}`,
  learnMore: 'Learn more',
  gotIt: 'Got it',
  /** Used without remote texts. Standard has the first three, Plus the first four. */
  points: [
    'Maximise your credit score with Rent Tracking',
    'Utilise affordability and budgeting tools',
    'Connect with credit reference bureau Experian',
    'Connect with Equifax and TransUnion as well',
    'Access to full credit insights and score simulator',
    'Leverage our Financial Health Indicator feature',
  ],
};

export const chooser = {
  title: 'Choose your plan',
  planTitle: 'What you get',
  choose: (name: string) => `Choose ${name}`,
  per: { MONTHLY: 'mo', ANUALLY: 'yr' },
  highestTitle: 'You’re on our highest plan',
  highestText: 'Everything that DovrelGrow offers is already yours.',
  manage: 'Manage subscription',
  standardTitle: 'Standard is free',
  included: 'Included',
  notIncluded: 'Not included',
  takeStandard: 'Continue with Standard',
  reviewPaid: 'Review Plus and Premium',
};

const unchanged = 'Your plan hasn’t changed. You can try again.';

export const bill = {
  title: 'Your order',
  savingOnOffer: (percent: number) => `Save ${percent}% by paying yearly`,
  saving: (percent: number, price: string) => `You save ${percent}%: that’s ${price} a month`,
  today: 'Due today',
  afterwards: 'Then',
  firstCharge: 'First charge',
  terms: 'Your plan renews automatically. You can cancel it at any time in your account.',
  continue: 'Continue to payment',
  payWith: (price: string, card: string) => `Pay ${price} with ${card}`,
  trialWith: (card: string) => `Start free trial with ${card}`,
  declined: (card: string) => `${card} was declined. ${unchanged}`,
  noticeTitle: 'Next: secure payment',
  noticeText: 'Our payment provider’s page will open. You enter your card there, and come back here afterwards.',
  noticeYes: 'Continue',
  abandonTitle: 'Leave the rent tracking setup?',
  abandonText: 'What you have entered in the setup will be deleted.',
  abandonYes: 'Leave and delete',
  abandonNo: 'Stay',
};

export const processing = {
  order: {
    waiting: { title: 'Confirming your payment', text: 'This usually takes a few seconds.' },
    unconfirmed: {
      title: 'Your payment isn’t confirmed yet',
      text: 'Please don’t pay again. Your plan starts as soon as the payment is confirmed.',
    },
    failed: { title: 'Your payment didn’t go through', text: unchanged },
  },
  card: {
    waiting: { title: 'Confirming your card', text: 'This usually takes a few seconds.' },
    unconfirmed: {
      title: 'Your new card isn’t confirmed yet',
      text: 'There’s no need to enter it again. We switch to it as soon as it is confirmed.',
    },
    failed: { title: 'Your card wasn’t changed', text: 'You can try again from your subscription.' },
  },
  checkAgain: 'Check again',
  choosePlan: 'Choose a plan',
  toSubscription: 'Go to my subscription',
};

export const pendingOrder =
  'Your payment isn’t confirmed yet. If you have paid, please don’t pay again: your plan starts as soon as the payment is confirmed.';

export const success = {
  title: (name: string) => `You’re on ${name}`,
  text: 'Your plan has started. You can manage it in your account.',
  cardTitle: 'Your card is updated',
  cardText: 'Future payments will be taken from your new card.',
  button: 'Continue',
};

export const subscription = {
  title: 'Subscription',
  noPlan: 'You don’t have a plan yet',
  noPlanText: 'With DovrelGrow, the rent you already pay builds your credit history. Standard is free.',
  started: 'Started on',
  dates: { ends: 'Ends on', trialEnds: 'Free trial ends on', renews: 'Renews on' },
  card: 'Card',
  cardExpires: 'Card expires',
  cancelled: (date: string) => `You cancelled your plan. It stays until ${date}, and nothing more will be charged.`,
  resume: 'Withdraw cancellation',
  resumed: 'Your plan will renew as before',
  choosePlan: 'Choose a plan',
  upgrade: 'Upgrade',
  rentTracking: 'Rent tracking',
  trackingFailed: 'Couldn’t be loaded. Tap to try again.',
  changeCard: 'Change card',
  paymentHistory: 'Payment history',
  cancelPlan: 'Cancel plan',
};

export const cancellation = {
  title: (name: string) => `Cancel ${name}?`,
  text: (name: string, date: string) => `You keep ${name} until ${date}. Nothing more will be charged.`,
  keepPlan: 'Keep plan',
};

export const payments = { noneTitle: 'No payments yet', noneText: 'What you pay for your plan will be listed here.' };

export const interest = {
  title: 'What would you pay?',
  text: 'Tell us what these would be worth to you each month. Fill in at least one. You aren’t buying anything.',
  amounts: {
    rentTrackAmount: 'Rent tracking',
    financialFitnessAmount: 'Financial fitness',
    lockKeyAmount: 'Lock and key cover',
    tenantLiabilityAmount: 'Tenant liability cover',
    wholePackageAmount: 'All of them together',
  },
  register: 'Register my interest',
  thanks: 'Thanks for telling us',
};
