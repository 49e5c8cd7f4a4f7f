export const texts = {
  title: 'Rent Tracking',
  setupNow: 'Setup Now',
  reconnectNow: 'Reconnect now',
  weCouldntFind: 'We couldn’t find your rent payment for this month’s rent.  Resolve the missing payment before the ',
  ofTheMonth: ' 14th of the month ',
  toReportThisPayment: 'to report this payment.',
  resolveNowTitle: 'Resolve Now',
  monthsTracked: 'Months tracked',
  totalTracked: 'Total tracked',
  proofPending: 'We’ll start reporting your rent once our team has checked it.',
  proofRejected:
    'We couldn’t accept your proof of tenancy, so your rent isn’t being reported. Please check your email.',
  sendAnother: 'Send another document',

  yourRent: 'Your rent payments',
  viewAll: 'View all',
  paidInfo:
    'Once your rent has been paid, we report it to all credit referencing agencies who give your score a little boost.',
  resolveTitle: 'Resolve',

  yourDetails: 'Your tenancy details',
  currentAddress: 'Current Address',
  present: ' - Present ',
  proofOfTenancy: 'Proof of tenancy',
  document: 'document',
  movingHouse: "I'm moving house",
  rentPayments: 'Rent payments',
  transaction: 'transaction',
  totalTrackedSuffix: 'total tracked',
  stopRentTracking: 'Stop Rent Tracking',
  startRentTracking: 'Start Rent Tracking',
  messageInfo:
    "Just so you know, if you choose to stop Rent Tracking and then resume again, it'll take 6 months before you see it on your credit history.",
  startRentMessageInfo: "You chose to stop Rent Tracking. If you'd like to start again, setup using the button below.",
  setupRent: 'Setup Rent Tracking',
  stopRentInfo: 'You can’t undo this and will need to complete the setup again if you choose to stop.',
  areYouSure: 'Are you sure?',
  popupMessage:
    'If you change your mind later on and resume Rent Tracking, it will take 6 months before you can see it on your credit report.',
  stopMyRent: 'Stop tracking my rent',

  makeYourRentWorkHarder: 'Make your rent work harder,',
  reportToEquifaxTransUnion: 'Report to Equifax and TransUnion',
  getAccessToYourProfile: 'Get access to your credit profile',
  upgrade: 'Upgrade',
  rentTrackingTips: 'Rent Tracking tips',
};

const reconnect = 'Every 90 days you need to reconnect your bank so we can send data to the credit reference agencies.';

export const states = {
  ACTIVE: { title: 'Active' },
  INACTIVE: {
    title: 'Rent Tracking paused',
    desc: 'You can setup your Rent Tracking at anytime and continue building your credit history.',
  },
  EXPIRED: { title: 'Bank disconnected', desc: reconnect },
  WARNING_7: { title: 'Bank disconnecting soon', desc: reconnect },
  WARNING_1: { title: 'Bank disconnecting tomorrow', desc: reconnect },
  MISSED: { title: 'Rent payment Missing' },
};

export const monthTitles = {
  tracked: 'Tracked',
  dueOn: 'Due on',
  missing: 'Missing',
  notTracked: 'Not tracked',
  searching: 'Searching',
  readyToTrack: 'Ready to track',
};

export const periods: Record<string, string | undefined> = {
  WEEKLY: 'per week',
  TWO_WEEKLY: 'per two week',
  MONTHLY: 'per month',
  YEARLY: 'per year',
};

export const rentPayment = {
  rentTracking: 'RENT TRACKING',
  rentPayments: 'Rent Payments',
  nextPaymentDue: 'Next payment due',
  previousRentalPayments: 'Previous rental payments',
};

export const rentDetailCardText = {
  zeroCard: {
    title: 'Set up direct debits',
    description: 'Pay your rent by direct debit. Paying on time, every time, is what improves your credit score.',
  },
  firstCard: {
    title: 'Consistent transaction names',
    description: 'Each month we find your rent by the transaction name you chose at setup, so keep it the same.',
  },
  secondCard: {
    title: 'Reconnect your open banking every 90 days',
    description: 'Your bank connection expires every 90 days. We’ll remind you when it’s time.',
  },
  thirdCard: {
    title: 'Turn your notifications on',
    description: 'We’ll send you an email and a push notification for each month that we track.',
  },
  fourthCard: {
    title: 'Check your tracked payments',
    description: 'Look in the app now and then, to make sure that what we have tracked is correct.',
  },
  fifthCard: {
    title: 'Identify missed payments',
    description: 'If we can’t find a month’s rent we’ll send you a message, so you can show us the payment.',
  },
  sixthCard: {
    title: 'Have a little patience',
    description: 'Building a score takes time, and so does updating your credit report.',
  },
  sevenCard: {
    title: 'Get in touch',
    description: 'If something doesn’t look right, contact our support team and we’ll sort it out.',
  },
};
