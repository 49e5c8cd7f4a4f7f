export const connecting = {
  title: 'Connect bank',
  waiting: 'Connecting and syncing your account. This may take a few minutes.',
  stageOne: 'Authenticating credentials',
  stageTwo: 'Organising transactions',
  doneTitle: 'All Done!',
  doneText: 'Your bank account has successfully been reconnected, and your Leasecard  remains valid.',
  startAgain: 'Start again',
  expired: 'Your bank connection has expired. Please reauthorise.',
  providerFailure: 'Unfortunately we can’t connect to your bank. Please try again or contact support. Error: ',
};

export const oauthReturn = {
  title: 'Nearly Done!',
  text: "Thanks for authorising your bank account. Now just tap 'Continue' below to finish connecting.",
  unfinishedTitle: 'Your bank isn’t connected',
  unfinishedText: 'The connection with your bank wasn’t finished. Please start again.',
};
