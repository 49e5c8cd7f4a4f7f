// What both setups say. Their own texts are in guidedTexts.ts and shortTexts.ts.

export const rentTracking = 'Rent Tracking';

export const terms = {
  pleaseReadAndAgree: 'Please read and agree to the below:',
  dovrelTermsConditions: 'Dovrel Terms & Conditions',
  iAgree: 'I agree to the above and confirm that I am currently renting and paying rent.',
  pleaseAgreeToTerms: 'Please agree to terms and conditions',
};

export const address = {
  selectPropertyTitle: 'Select the property at which you’ll be tracking rent',
  onlyCurrent:
    'We can only track the rent of your current address. If you live at multiple properties, make sure it is the address you primarily reside at.',
  whereIsTheProperty: 'Where is the property you’re renting?',
  whenDidYouMoveInto: 'When did you move into the property?',
};

export const tellUsRent = {
  title: 'Tell us about your rent payments',
  back: 'Move in date',
  amount: { label: 'Rental payment amount', placeholder: 'Enter payment amount' },
  frequency: { label: 'Payment frequency', placeholder: { label: 'Select frequency' } },
  date: { label: 'Payment date', placeholder: { label: 'Select date' } },
  name: { label: 'Who is it paid to?', placeholder: 'Type full name here' },
  dateNote:
    'If your payment date is weekly or bi-weekly, just put the date of the first payment - we’ll work it out from there.',
  errors: {
    amountRequired: 'This field is required',
    amountInvalid: 'Amount is not valid',
    amountFraction: 'Please round up or down to the nearest pound',
    frequency: 'Payment frequency is required',
    date: 'Payment date is required',
    name: 'Name is required',
  },
};

export const rentPayments = 'Rent payments';

export const bank = {
  addYourBankAccount: 'Add your bank account in order to find your rent',
  whichBankAccount: 'Which bank account do you pay rent out of?',
  addAnotherBank: 'Add another bank account',
};

export const selectYourMostRecent = 'Select your most recent rent payment';

export const celebration = {
  above: 'Woo! 1 months rent',
  title: 'already tracked',
  below: 'Your credit history is on the up!',
};
