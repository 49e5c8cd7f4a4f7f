import { CTA } from '@/core/texts/CTA';

export const walkthrough = {
  improveYourCreditHistory: 'Improve your credit history by simply tracking your rent payments.',
  wellReportYourCreditTo: 'We’ll report your credit to',
  whatSoGreatAboutIt: 'What’s so great about it?',
  benefits: [
    'Builds your credit history',
    'Good credit helps towards buying a house, or to get a loan or credit card.',
    '100% FREE',
  ],
  howDoesItWork: 'How does it work?',
  steps: [
    {
      heading: 'STEP 1',
      subHeading: 'Tell us about your tenancy',
      content: 'The address, how much rent you pay and who to.',
    },
    {
      heading: 'STEP 2',
      subHeading: 'Show us your rent payments',
      content: 'Using Open Banking, this way we know you’re paying rent. Don’t worry - it’s 100% secure.',
    },
    {
      heading: 'STEP 3',
      subHeading:
        'You’ll get a credit history boost each month from the main two credit reference agencies for every positive rent payment.',
      isHighlighted: true,
    },
    {
      heading: 'STEP 4',
      subHeading: 'Keep your bank connected',
      content:
        'Every 90 days your bank will automatically disconnect from us, this is so that you are entirely in control of your banking data. We will remind you to ensure your Rent Tracking doesn’t stop.',
    },
  ],
  frequentlyAskedQuestions: 'Frequently asked questions',
  faqDataList: [
    {
      heading: 'What does credit history mean?',
      content:
        'Your credit history is the record of how you have paid your bills and repaid what you borrowed. Credit reference agencies keep it, and lenders look at it when you apply.',
    },
    {
      heading: 'Can Rent Tracking harm my credit score?',
      content:
        'Rent that you pay on time only helps. Like any other payment on your credit file, rent that is late or missed can count against you.\n\nIf you are struggling to pay, here is what Citizens Advice recommends:',
      hasAdviceLink: true,
    },
    {
      heading: 'Why does a good credit score matter?',
      content:
        'It makes you more likely to be accepted for a mortgage, a loan, a credit card or a phone contract, and often at a better rate.',
    },
    {
      heading: 'How does Rent Tracking work?',
      content:
        'You tell us where you live, how much rent you pay and who to, and give us read-only access to your bank through Open Banking.\n\nEach month we look for the payment and report it to Experian and Equifax.\n\nIf we can’t find a month’s rent, we’ll tell you, so that you can show us the payment.',
    },
  ],
};

export const terms = {
  back: 'EDUCATION',
  oneLastThing: 'One last thing...',
  youNeedToTrack:
    'You need to track rent for at least 3 months before we can report it to credit reference agencies and for you to see it on your credit file.',
  notice: 'This is just so we know we’re reporting legitimate rent and not one-off payments.',
  creditReferencingTermsConditions: 'Credit Referencing Terms & Conditions',
};

export const address = { addAnotherAddress: 'Add another address', searchForYourAddress: 'Search for your address' };

export const rent = {
  rentPaymentListTitle: "Select the rent payment you'd like to track rent",
  connectedPayments: 'Connected Rent Payments',
  addAnotherPayment: 'Add another rent payment',
  thisNeedsToBeAsAccurate: 'This needs to be as accurate as possible in order to find the rent payment and track it.',
};

export const paymentFrequencyList = { weekly: 'Weekly', every2week: 'Every 2 weeks', monthly: 'Monthly' };

export const addBank = {
  notice: 'We use Open Banking to see your rent payments being paid each month.',
  question: 'Why do I have to use Open Banking?',
  answer:
    'Open Banking opens the door to financial health. Without your transactions we can’t show you where you’re going wrong, or how to improve your financial wellness.',
  button: CTA.connectBankAccount,
};

export const yourSafetyIsOurPriority = 'Your safety is our priority';

export const matches = { paymentsFound: 'Payments found', totalKeyword: 'Total' };

export const popup = [
  {
    title: 'So what next?',
    text: 'After 3 months of tracking we report your rent to the two main credit reference agencies. We wait so that only regular payments are reported, and all 3 months stay tracked.',
  },
  {
    title: 'Reconnecting your bank',
    text: 'Your bank disconnects itself every 90 days, to keep you in control. We’ll remind you, so that your Rent Tracking doesn’t stop.',
  },
];
