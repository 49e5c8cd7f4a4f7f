import type { Frequency } from '@/core/domain/rentTracking';

export const pageTitle = 'Rent Tracking';

const learnMore = 'Learn more about Rent Tracking';
const needs = ['A current renting address', 'Pre-existing rent payments verified using open banking'];

/** After an amount: "£850 / month". */
export const periods: Record<Frequency, string> = {
  WEEKLY: 'week',
  TWO_WEEKLY: 'two weeks',
  MONTHLY: 'month',
  OTHER: 'other',
};

export const overview = {
  total: 'Total rent tracked',
  trackedPayments: 'Tracked Payments',
  viewAll: 'View all',
  stopped: 'You have stopped Rent Tracking',
  active: 'Active Tracking Settings',
  previous: 'Previously tracked',
  newTenancy: 'Start new tenancy',
  noTracking: 'You are currently not tracked any rent',
  startTracking: 'Start tracking rent',
};

export const education = {
  title: 'How does tracking my rent help me?',
  text: 'Rent Tracking allows your rent to be tracked and contribute to your Experian Credit Report.',
  learnMore,
  needsTitle: 'What you need to be able to track rent',
  needs,
  time: 'Estimated 5 mins to complete',
};

export const notEligible = {
  header: 'Sorry, we can’t track your rent.',
  subHeader: 'In order for us to track your rent, you need…',
  needs: ['To have lived in the UK', ...needs],
  learnMore,
  dontWorry: "Don't worry",
  comeBack: '-if you’re situation changes, you can update your information and start Rent Tracking.',
  button: 'Update my information',
};

export const selectAddress = {
  title: 'Your current address',
  text: 'Confirm the address selected below is your current address, if not then add your current address',
  current: 'Current Address',
  since: (date: string) => `Since ${date}`,
  emptyTitle: "You don't have any addresses yet",
  emptyText: 'We need your current address to start tracking rent',
  add: 'Add Address',
};

export const selectPayment = {
  title: 'Select rent payment',
  text: 'Please select the payment that corresponds this tenancy you wish to track.',
  card: 'Verified rent',
};

export const created = {
  subTitle: 'Already tracked!',
  withoutTotal: 'Your rent is being tracked',
  text: 'Periodically we will need you to confirm payments are correct. If you fail to do so within 5 days of notification then rent tracking will pause.',
};

export const tenancy = {
  title: 'Tenancy details',
  text: 'Fill in the specifics of your tenancy, this is a legal requirement for us to be able to report your rent to Experian.',
  startDate: 'Start date',
  proofTitle: 'Proof of tenancy',
  proofText:
    'Please upload your proof of tenancy document for our referencing team to check all details provided are correct.',
  skipTitle: 'You can skip this step for now',
  skipText:
    'You will need to complete this within 3 months for your tracked rent to be applied to your credit profile.',
};

export const details = {
  activeTitle: 'Active Rent Tracking Settings',
  previousTitle: 'Rent Tracking Settings',
  tenancy: 'Tenancy details',
  address: 'Address',
  startDate: 'Start Date',
  endDate: 'End Date',
  payment: 'Rent payment details',
  stop: 'Stop tracking',
  stopTitle: 'Are you sure you want to stop tracking your rent?',
  stopText: 'This will mean that we stop sending your tracking data to Experian.',
  stopConfirm: 'Yes, Stop Tracking',
  noProof: 'No proof of tenancy',
  proofRequired: 'This is required for tracked rent to be submitted to Experian',
  change: 'Change tenancy details',
  complete: 'Complete tenancy details',
};

export const payments = {
  title: 'Rent Tracking Payments',
  expected: 'Next payment expected',
  previous: 'Previous rental payments',
  empty: 'No rent has been tracked yet.',
};

const notFound =
  'We were unable to find your payment for this month. Please try to find your payment in your banking transactions.';

export const paymentOutcomes: Record<string, { title: string; text?: string; hasNotice?: boolean } | undefined> = {
  PENDING: {
    title: 'Payment not due yet',
    text: 'Everything is setup correctly. Your payment should show up here as soon as it is paid.',
  },
  PAID: { title: 'Payment successful' },
  LATE: { title: 'Payment is late', text: notFound, hasNotice: true },
  MISSED: { title: 'Payment not found', text: notFound, hasNotice: true },
};

export const frequencyLabels: Record<string, string | undefined> = {
  WEEKLY: 'Weekly',
  TWO_WEEKLY: 'Every 2 weeks',
  MONTHLY: 'Monthly',
  OTHER: 'Other',
};

export const payment = {
  noticeTitle: 'Already made this payment?',
  noticeText: 'If you are certain that you made this payment then please log an issue with the help team.',
  details: 'Payment details',
  payee: 'Payments to',
  frequency: 'Frequency',
  amount: 'Payment amount',
  paid: 'Date paid',
};
