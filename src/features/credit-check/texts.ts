export const introduction = {
  pageTitle: 'Credit check',
  title: 'Your credit indicator',
  text: 'Your credit indicator can help estate agents and landlords understand your eligibility as a renter.',
  subtitle: 'What do I need to know?',
  items: [
    "It'll take about 5 minutes.",
    "The check won't affect your credit indicator.",
    "You'll need 3+ years of addresses.",
  ],
};

export const expired = {
  title: 'Redo your credit check',
  selfCertified:
    'Please check that all of your information is correct or try again when you get a reference request format Landlord / Agent.',
  note: 'You’ve changed some information that impacts your credit check. We need to redo your credit check to ensure your credit profile is correct.',
  skip: 'Skip credit check for now',
};

export const nonUK = {
  title: 'Your UK residence',
  back: 'Address History',
  rule: (months: number) =>
    `To find a credit profile you need to have lived in the UK for at least ${months} months in the last 3 years.`,
  text: "Please either confirm that you haven't lived in the UK for enough time, or go back and edit your addresses.",
  edit: 'Go back and edit addresses',
};

export const submit = {
  waitingTitle: "We're finding your credit profile.",
  waitingText: 'This may take a few minutes.',
  resultFailed: 'We sent your credit check, but couldn’t load the result. Trying again won’t use up an attempt.',
  unconfirmed: {
    primaryMessage: 'We don’t have your result yet',
    secondaryMessage:
      'Your credit check may still be running. Please look again later, as a retry may use up an attempt.',
  },
  badScore: 'Your landlord or agent may ask for a guarantor or rent paid in advance.',
  found: "Great! We've found your credit profile.",
  foundGuarantor: 'Great! We’ve found your credit profile.',
  looksDifferent: 'Looks different from your consumer score?',
  dontWorry: 'Don’t worry. ',
  clickHere: 'Click here',
  errorCodeTitle: 'Code:',
  errorCodeDefault: 'Experian Unavailable',
};

const unavailable = {
  primaryMessage: 'Oops, can’t connect to Experian',
  secondaryMessage: 'Sorry we are unable to do a credit check at this time. Please try again later.',
};

/** By the agency's error code, or the back end's error type. */
export const submitErrors = {
  DSPV99: unavailable,
  DSAV19: {
    primaryMessage: 'A UK address is required',
    secondaryMessage: 'You must have lived in the UK in the last three years to do a credit check.',
  },
  DSAV08: {
    primaryMessage: 'More addresses needed',
    secondaryMessage: 'Experian needs more addresses to do a credit check for you. Please go back and add them.',
  },
  DSPV: {
    primaryMessage: 'Cannot complete credit check',
    secondaryMessage: 'Sorry we are unable to do a credit check for you at this time. Please check your details.',
  },
  ResourceExhaustedError: {
    primaryMessage: 'Cannot complete credit check',
    secondaryMessage: 'You have exceeded the limit on credit checks. Please contact our support team for help',
  },
  default: unavailable,
};

export const failed = {
  notFoundTitle: "We couldn't find your credit profile.",
  limitsTitle: 'You have reached your credit check limit',
  note: 'Note: This does not mean that your tenancy application will be rejected. Your agent or landlord will evaluate multiple sources of information when making a decision',
  why: 'Why was my credit profile not found?',
  reasons: [
    'You have never had a credit card, loan, phone contract or bill in your own name.',
    'You have recently moved to the UK, or to a new address.',
    'Your name or date of birth differs from what your bank holds.',
    'Your accounts are registered at an address that you haven’t given us.',
    'You are not on the electoral register.',
  ],
  how: 'How can I build my credit profile?',
  advice:
    'Register to vote at your current address, open a UK bank account, and put a bill or two in your own name. Paying them on time builds your profile within a few months, and so does reporting your rent with Dovrel.',
  mistake:
    'If you believe there has been a mistake, please check that all of your information is correct and try again.',
  contact: 'Please contact support if you have queries or need support',
  getHelp: 'Get Help',
};

export const whyDifferent = {
  title: 'Why is my score different?',
  text: 'We use Experian’s Delphi credit check, which is made for businesses. It weighs your history in its own way, so its result can differ from Experian’s consumer credit score.',
  message: 'Don’t worry, this should not stop you renting. However your Agent may ask for additional info.',
  support: 'Our support team are unable to change scores and cannot accept consumer credit reports as evidence.',
};

export const overview = {
  title: 'Credit check',
  back: 'Leasecard',
  status: 'Credit Check Status',
  complete: 'Complete',
  submitted: 'Submitted',
  submittedNote:
    'You have confirmed all your credit check info, you will be notified if any additional information is required.',
  details: 'Details',
  results: 'Results',
  activeCCJ: 'Active CCJs',
  satisfiedCCJ: 'Satisfied CCJs',
  lastCheck: 'Latest Check',
  insolvency: 'Insolvency',
};

export const notInUK = {
  title: "We couldn't find your credit profile, as you have not lived in the UK for long enough.",
  text: 'If your situation has changed, please update your information and try again.',
  note: 'As you have lived in the UK for less than 6 months, please skip the credit check. Please note this does not mean that your tenancy application will be rejected. Your agent or landlord will evaluate multiple sources of information when making a decision.',
  skip: 'Skip Credit Check',
  retry: 'Update information and retry',
};
