export const details = {
  rentTracked: 'Rent Tracked',
  rentIsLate: 'Rent is late',
  rentNotDueYet: 'Rent not due yet',
  searchingForTrans: 'Searching For Transactions',
  missingPayment: 'Missing Payment',
  readyToTrack: 'Ready to Track',
  rentNotTracked: 'Rent Not Tracked',
  paymentNotTracked: 'Payment not tracked',
  paymentNotDueYet: 'Not due yet',
  lateDue: 'Late - Due ',
  nothingToResolve: 'Nothing to resolve',
  noLongerMissing: 'This payment is no longer listed as missing.',
};

export const panels = {
  paymentDetails: 'Payment details',
  paymentsTo: 'Payments to',
  frequency: 'Frequency',
  paymentAmount: 'Payment amount',
  datePaid: 'Date paid',
  paymentFrequencyList: { weekly: 'Weekly', every2week: 'Every 2 weeks', monthly: 'Monthly' },
  oopsLooksLikeYourRent:
    'Oops, looks like your rent is late this month. We’ll keep looking for the payment for 5 days from the due date. If it’s still missing after 5 days, we’ll help you resolve it.',
  haveWeGotThisWrong: 'Have we got this wrong?',
  ifYouAreCertainThat: 'If you are certain that you made this payment then please log an issue with the help team.',
  sorryWeCouldn:
    "Sorry, we couldn’t find your rent payment for this month. It's too late to resolve as the data for this month has already been sent to the credit reference agencies.",
  ifYouMissed: 'If you missed your rent payment due to rent arrears, you should read the following advice',
  adviceForRentAppears: 'Advice for rent appears',
  everythingIsSetupCorrectly: 'Everything is setup correctly. Your payment should show up here as soon as it is paid.',
  everythingIsSetup: 'Everything is setup correctly. Your payment should show up here as soon as it’s been identified',
  weHaveIdentified: 'We have identified a possible rent transaction',
  weWillContinue:
    'We will continue to look for more accurate Rent Transaction throughout the rest of the month, then confirmed your reported Rent Transaction',
};

export const YES = 'Yes';
export const NO = 'No';
export const yesNoArray = [YES, NO];

export const reasons = {
  movedHouse: 'Moved house',
  couldNotAfford: "Couldn't afford rent",
  payingLater: 'Paying it at a later date',
};

export const questions = {
  ohNoWeCouldntFindYour: 'Oh no! We couldn’t find your rent payment for this month, let’s try and resolve it.',
  rentPaymentQus: 'Do you think you made the rent payment?',
  doYouPayRent: 'Do you pay rent out of these banks? Here are your banks:',
  bankNeedsAttention: 'Needs attention',
  youNeedToConnect: 'You need to connect your new account',
  inOrderForUs:
    'In order for us to track your rent we need to see your rent payments being paid to your landlord, connect your new account to continue.',
  addNewAccount: 'Add new account',
  whenMakeRentPaymentQus: 'Why didn’t you make the rent payment?',
  noWorryYourCreditText:
    "A missed or late payment might appear on your credit report. Tell us why you haven't made the payment otherwise Rent Tracking will stop.",
  areYouRentingNewQus: 'Are you renting your new home?',
  editYouTenancyText: 'Create a new tenancy',
  editYouTenancyDesc:
    'In order for us to track your rent you need to set up a new tenancy, so that we can see your rent payments being paid to your new landlord.',
  sorryToHearThatQus: 'Sorry to hear that, do you want to continue Rent Tracking?',
  rentTrackingWillContinue:
    'Your Rent Tracking will continue. If we find the payment later, it will be marked as late. If we don’t, it will be marked as missing and may appear on your credit file.',
  weHaveTurnedOff: 'We have turned off Rent Tracking. You’re welcome to come back and set it up again at any time.',
  thanksForLettingUsKnowText:
    'Ok thanks for letting us know, your Rent Tracking will continue and we will keep looking for your payment in the background.',
  newHousePopupText: 'Sorry, you need to be renting to Rent Track',
  newHousePopupDesc:
    'We’ll turn off Rent Tracking for now. If your situation changes and you start renting again, feel free to come back and set it up again.',
  turnOffRentTracking: 'Ok turn off Rent Tracking',
};

export const advice = {
  havingIssuesPaying: 'Having issues paying your rent?',
  ifYoureStruggling: 'If you’re struggling to pay, you’re not alone, and acting early gives you the most options.',
  talkToYourLandlordText: 'Talk to your landlord',
  talkToYourLandlordDesc:
    'Explain what has changed and what you can afford. Many landlords will agree to more time or a repayment plan. Ask for any agreement in writing.',
  doNotIgnoreTheSituationText: 'Do not ignore the situation',
  doNotIgnoreTheSituationDesc1: 'Rent arrears can put your home at risk, so treat them as a priority:',
  doNotIgnoreTheSituationDesc2: 'Pay what you can, even if it isn’t the full amount',
  doNotIgnoreTheSituationDesc3: 'Check whether you can get benefits or help from your council',
  doNotIgnoreTheSituationDesc4: 'Open and keep every letter about your rent',
  doNotIgnoreTheSituationDesc5: 'Citizens Advice and Shelter give free, confidential advice.',
};

export const list = {
  rentPayment: 'RENT PAYMENT',
  selectTheMissingPayment: 'Select the missing payments from the list',
  noTransactions: 'No transactions',
  cantSeeYourMissing: 'Can’t see your missing payment?',
  confirmYourRent: 'Confirm your Rent Tracking transaction name',
  currentRent: 'Current Rent Tracking transaction',
  newRent: 'New Rent Tracking transaction',
  yourRentTracking:
    'Your Rent Tracking transaction is used to track future rent transactions. If you do update the transaction above, this transaction will be used to track all future rents. If not, we will continue to look for your current Rent Tracking transaction.',
  noKeepTheSame: 'No, keep the same',
  wahoo: 'Wahoo!',
  yourMissingRentPaymentHasBeen: 'Your missing rent payment has been found and has been tracked.',
  goToRentTracking: 'Go to Rent Tracking',
  notQuite: 'Not quite',
  thatRentPaymentDoesNotMatch: 'That rent payment doesn’t match the information you’ve given us.',
};

export const waiting = {
  wontBeA: 'Won’t be a mo…',
  thanksForReconnecting: 'Thanks for reconnecting, we’re just\nlooking for your missing rent payment.',
  waitTime: 'This can take upto 30 seconds.',
};
