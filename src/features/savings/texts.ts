export const savingsList = {
  title: 'Savings',
  message: 'Got savings you want to use towards your rent? Let’s start by adding one.',
  card: { title: 'Your Savings or Investments', description: "You haven't added any yet" },
};

export const savingsDialog = {
  title: 'Saving',
  text: 'Tell us about your savings',
  warning: 'Warning: By changing the savings type we will remove all verification information associated with this.',
  name: 'Savings name',
  type: 'Savings type',
};

export const savingsDetails = {
  back: 'Savings',
  message:
    'Let your Landlord or Letting Agent know how much of your savings you would be willing to use towards paying your rent.',
  formTitle: 'Savings Amount',
  amount: 'Amount you would like to contribute towards rent',
};

export const savingsVerify = {
  title: 'Verification',
  status: { VERIFICATION: 'PENDING', AUTO_VERIFIED: 'VERIFIED', MANUALLY_VERIFIED: 'VERIFIED' },
  available: 'Available',
};

export const savingsBank = { title: 'Which account do you use for savings?' };

export const availableSavings = {
  back: 'Choose Account',
  title: 'Available savings',
  message: 'We verify savings that have been in your account for a minimum of 3 months.',
  notFound: 'We were unable to find any available savings in this account. Please try a different account.',
  balances: 'End of month balances',
  total: 'Available Savings',
  row: { info: 'Maximum amount you can use', error: 'Not enough account history to verify' },
};
