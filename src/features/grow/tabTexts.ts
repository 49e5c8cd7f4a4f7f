/*
 * Holds the wording of the Grow tab, grouped by the card or part that shows it. Most entries are
 * plain strings, while those that depend on a number are functions that leave the phrase to one
 * shared formatter. Sentences with a highlighted part are split into pieces, to be joined in order
 * by whatever renders them.
 */
import { counted } from '@/core/formatters';

export const tab = {
  additionalTools: 'Additional credit building tools available when you upgrade to DovrelGrow Premium',
  couldNotLoad: 'We couldn’t load this just now.',
  readMore: 'Read more',
  previous: 'Previous articles',
  next: 'Next articles',
  yourMonthly: 'Your Monthly Roundup',
  creditQuiz: 'Credit Quiz',
  pillarCard: 'Pillar Card',
};

/**
 * Shared by the cards: toolCards.ts picks from these by plan and setup state, so a change of
 * wording here shows on more than one card.
 */
export const buttons = {
  view: 'View',
  upgrade: 'Upgrade',
  getSetup: 'Get setup',
  continueSetUp: 'Continue setup',
  resolveIssue: 'Resolve issue',
  resolveNow: 'Resolve now',
  letsGo: "Let's go",
};

export const upgradeCard = {
  title: 'Upgrade your plan',
  text: 'Turn on more ways to inspect and  improve your credit score now',
  button: 'Upgrade Now',
};

export const creditProfileCard = {
  title: 'Credit score',
  nextStep: 'Next step',
  bankDisconnected: 'Bank disconnected',
  reconnectYourBankTo: 'Reconnect your bank to continue with using DovrelGrow',
  reconnectBank: 'Reconnect bank',
  setUpKestrumCredit: 'Set up KestrumCredit',
  setUpRenting: 'Setup Rent Tracking',
  connectToYourCredit: 'Connect to your credit profile',
  connectToYourFinance: 'Connect to your finance score',
  txt1000: '/1000',
  points: (count: number) => counted(count, 'point'),
  up: 'Up',
  down: 'Down',
  report: 'Report',
  insightsTxt: 'Insights',
  creditScoreUnknown: 'Credit score unknown',
  accessCreditScore: 'Access credit score',
};

/**
 * The per and unit tables have the same four keys, so a new payment frequency needs an entry in
 * both. In the missed texts, the spaces at the inner ends of the left and right pieces separate
 * them from the middle one; trimming them would run the words together.
 */
export const rentCard = {
  title: 'Rent Tracking',
  lastPayment: 'Last Payment',
  nextPayment: 'Next Payment',
  progress: 'Time until the next payment',
  rent: 'Rent',
  tracked: 'Tracked',
  total: 'Total',
  moveInDate: 'Move-in date',
  edit: 'Edit',
  couldNotFind: 'Could not find',
  reminder: 'We will remind you once you’ve moved in to complete your Rent Tracking setup.',
  per: { WEEKLY: 'per week', TWO_WEEKLY: 'per two weeks', MONTHLY: 'per month', OTHER: '' },
  unit: { WEEKLY: 'week', TWO_WEEKLY: 'two weeks', MONTHLY: 'month', OTHER: '' },
  missed: {
    title: 'You have a missing rent payment',
    contentLeft: 'We couldn’t find your rent payment for this month’s rent.  Resolve the missing payment before the ',
    contentMid: '14th of the month',
    contentRight: ' to report this payment.',
  },
  disconnected: {
    title: 'Bank disconnected',
    contentLeft: 'Every 90 days you need to reconnect your bank so we can send data to the credit reference agencies.',
  },
};

export const toolCards = {
  creditReport: 'Credit Score & Report',
  financeScore: 'Finance Score',
  doingRight: 'What you’re doing right',
  holdingBack: 'What’s holding you back',
  toWatch: 'What to watch',
  // A missing count gives a dash, but 0 is a real result and goes through the formatter like any
  // other number.
  results: (count?: number) => (count === undefined ? '-' : counted(count, 'result')),
  scoreSimulator: 'Score Simulator',
  simulate: 'Simulate your credit progress',
  visualise: 'Visualise how small adjustments can help maximise your credit score.',
  kestrumCredit: 'KestrumCredit',
  nextSubmission: 'Next submission',
  reactivate: 'Upgrade to reactivate',
  tracked: 'Tracked',
  // Unlike the results above, a missing or null count is shown as 0 here, not as a dash.
  days: (count?: number | null) => counted(count ?? 0, 'day'),
  months: (count?: number | null) => counted(count ?? 0, 'month'),
};

/**
 * The first two texts form one sentence, which is why the second starts in lower case; they have
 * to stay together and in this order.
 */
export const missingRentPayment = {
  oops: 'Oops,',
  yourRentCouldntBeTracked: 'your rent couldn’t be tracked.',
  weCouldntFindYourRentPaymentFor:
    'We couldn’t find your rent payment for this month, so couldn’t tell the credit reference agencies to boost your credit history.',
  ifYouHaventBeenAbleToMake:
    'If you haven’t been able to make the payment, you must let us know within 7 days so that we can continue to accurately report your rent payments to the credit reference agencies.',
  resolveMissingPayment: 'Resolve missing payment',
  wahoo: 'Wahoo!',
  yourMissingRentPaymentHasBeen: 'Your missing rent payment has been found and has been tracked.',
  goToRentTracking: 'Go to Rent Tracking',
};
