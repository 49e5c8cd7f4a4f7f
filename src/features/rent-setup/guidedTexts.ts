export const abandon = {
  title: 'Leave the Rent Tracking setup?',
  text: 'The answers you have given so far will be deleted.',
  yes: 'Leave and delete',
  no: 'Keep going',
};

export const education = {
  improveYourCredit: 'Improve your credit health by simply tracking your rent payments.',
  whatIsIt: {
    title: 'What is it?',
    text: 'Depending on your plan, Rent Tracking will  improve your payment history or your credit score.',
  },
  whyItsUseful: {
    title: 'Why it’s useful',
    text: 'Good credit helps towards buying a house, getting a loan or credit card. The more Credit Reference Agencies we send your data to, the better the chances are of getting that house, loan or credit card.',
  },
  forMoreInformation: 'For more information about Rent Tracking ',
  whatDoIneed: {
    title: 'What do I need to do to get set up?',
    items: ['Enter tenancy details', 'Select latest rent transactions', 'Supply tenancy documents'],
  },
  faq: 'Rent Tracking FAQ',
};

export const terms = {
  title: 'Terms & Conditions',
  youNeedToTrack:
    'You need to track rent for at least 3 months before we can report it to the CRA’s and for you to see it on your credit file. This is just so we know we’re reporting legitamate rent and not one-off payments.',
  notice:
    'We would love to track all of your past rent transactions as well, but the CRAs currently don’t accept them.',
  experianTerms: 'Experian Terms & Conditions',
  equifaxTerms: 'Equifax Terms & Conditions',
  transUnionTerms: 'TransUnion Terms & Conditions',
};

export const addAddress = 'Add address';

export const moveIn = {
  back: 'Address',
  justGiveUsRoughDate:
    'Just give us a rough date. If you haven’t moved into your property yet, come back later to set up Rent Tracking.',
  invalidDateError: 'Please enter valid date',
  dateCanNotBeInFuture:
    'Oops, that looks like it’s in the future. Please come back once you’ve moved in so we can track your rent.',
};

export const paymentFrequencyList = { WEEKLY: 'per week', TWO_WEEKLY: 'per two weeks', MONTHLY: 'per month' };

export const ifYouPayWeeklyOrBiweekly =
  'If you pay weekly or biweekly, we will combine the payments to make it a monthly payment. We are working on improving this.';

export const addBank = {
  notice: 'If you pay your rent from more than one account you’ll need to add multiple bank accounts.',
  question: 'Why do I need to connect to my online banking?',
  answer:
    "We use online banking to see your rent payments are being paid each month. Online banking also opens the door to good finances. Without it, we can't offer you ways to improve your financial wellness.",
  button: 'Connect to bank account',
};

export const thereAreNoTransactions =
  'There are no transactions. To start rent tracking you need to select a transaction from within the last 6 weeks. Please go back to the previous screen and check you entered your amount correctly.';

export const deposit = {
  back: 'Select transaction',
  title: 'Your selected rent transaction',
  change: 'Select another transaction',
  notices: {
    amount: "This transaction you've selected doesn't appear to be a valid rent payment.",
    month:
      "The transaction you've selected is close to the end of the month. Please confirm what month this transaction is intended for.",
    date: "The date of the transaction you've selected doesn't match the rental payment date you previously specified.",
  },
  doesThisTransaction: 'Does this transaction include your deposit?',
  thisDoesntLookLike:
    'This doesn’t look like your rent transaction based on the rent amount you entered, select another transaction.',
  whichMonthShould: 'Which month should this rent be tracked for?',
  whichDateShould: 'Which date should we use moving forward to track your rent?',
  notRentPayment: 'Not a rent payment',
  thisTransactionDoesnt:
    "This transaction doesn't appear to be a valid rent payment. Make sure you've selected the correct transaction, or amend the amount specified.",
};

export const upload = {
  title: 'Upload proof of tenancy',
  ourReferencingTeam:
    "Upload your tenancy document. You'll have been given this when you moved in. Our referencing team will check the details provided and contact you if there are any issue.",
  uploadDocuments: 'Upload documents',
};

export const review = {
  title: 'Review your details',
  weMayAskYouToShare:
    'Our referencing team will check the details provided and will contact you if we require any further details',
  yourAddress: 'Your address',
  moveInDateText: 'Move-in date',
  proofOfTenancy: 'Proof of tenancy',
  documents: (count: number) => `x${count} document uploaded`,
  dateOfBirth: 'Date of birth',
  noDateOfBirth: 'DD/MM/YYYY',
  phoneNumber: 'Phone number',
  yourPhone: 'Your phone number',
  iConfirmThat:
    'I confirm that the details provided are accurate and show rental payments, as per the tenancy agreement.',
  confirmAndContinue: 'Confirm and continue',
  unfinished: 'A step of your setup is still open. Please finish it before you confirm.',
  finish: 'Finish this step',
  detailsMissing: (names: string[]) => `Please add your ${names.join(' and ').toLowerCase()} before you confirm.`,
};

export const upgrade = {
  lastChanceToReport: 'Last chance to report this month’s rent to',
  equifaxTransUnion: ' Equifax & TransUnion',
  asWell: ' as well…',
  boostYourCredit: ' boost your credit score further',
  byReportingTo: ' by reporting to all 3 credit referencing agencies as opposed to just one',
  upgradeToReport: 'Upgrade to report to all 3 CRAs',
  reportToExperian: 'Report to Experian only',
};

export const personalDetails = {
  reviewScreen: 'Review your Details',
  phoneRequired: 'Phone number is required',
  dontWorry: 'Don’t worry, this is just to find you. We won’t sell it or spam you with you anything.',
};

export const tips = {
  title: 'Rent Tracking tips',
  hereAreFewTips: 'Here are a few tips to help you make your Rent Tracking experience easier.',
  poweredBy: 'Powered by',
  goToRentTracking: 'Go to Rent Tracking Overview',
  setUpRentTracking: 'Set up Rent Tracking',
  tipsData: [
    { title: 'Connect every account', subTitle: 'If you pay rent from more than one account, connect them all.' },
    { title: 'Pay by direct debit', subTitle: 'The same amount on the same day is the easiest payment to find.' },
    { title: 'Keep the name the same', subTitle: 'We recognise your rent by its name on your bank statement.' },
    { title: 'Reconnect every 90 days', subTitle: 'Open Banking asks you to renew your consent. We’ll remind you.' },
    { title: 'Keep notifications on', subTitle: 'That way you’ll know straight away if something needs you.' },
    { title: 'Check your payments', subTitle: 'Take a look each month to see that your rent has been tracked.' },
    {
      title: 'Act on missed payments',
      subTitle: 'If we can’t find your rent, show us the payment as soon as you can.',
    },
    { title: 'Be patient', subTitle: 'It takes at least 3 months for your rent to appear on your credit file.' },
    { title: 'We’re here to help', subTitle: 'If anything looks wrong, contact our support team.' },
  ],
};

const numbered = (steps: string[]) => steps.map((subHeading, index) => ({ heading: `STEP ${index + 1}`, subHeading }));

export const success = {
  greatYouveSelected: 'Great! You’ve selected',
  premium: 'premium',
  rtSubName: new Map([
    ['STD', 'Dovrel Standard'],
    ['PLUS', 'Dovrel Plus'],
    ['PREM', 'Dovrel Premium'],
    ['TEST', 'Test Subscription'],
  ]),
  nextStep: 'Next step:',
  setUpKestrumCredit: 'Set-up KestrumCredit',
  firstThingsFirstYou: 'First things first, you need to set up Rent Tracking',
  setUpKestrumBtn: 'Setup KestrumCredit',
  setupRentTracking: 'Setup Rent Tracking',
  subSuccessStdData: numbered([
    'Enter your tenancy details',
    'Connect your bank',
    'Upload your tenancy document',
    'Confirm your details',
    'Check your rent is tracked each month',
    'Reconnect your bank every 90 days',
  ]),
  subSuccessPremKestrumCreditData: numbered([
    'Enter your date of birth',
    'Enter your current address',
    'Confirm your details',
    'Activate KestrumCredit and then we will report your subscription payments to Equifax and Experian',
  ]),
};
