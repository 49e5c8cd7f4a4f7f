/** The sections of the Leasecard, and the words that they share. */
export const sectionTitles = {
  income: 'Income',
  rent: 'Rent Payments',
  creditCheck: 'Credit check',
  rentalPreferences: 'Rental Profile',
  employerReference: 'Employer reference',
  landlordReference: 'Landlord reference',
  rightToRent: 'Right to Rent',
  identityVerification: 'ID Verification',
  guarantorRequest: 'Guarantor',
  guaranteedRenters: 'Guaranteed Renters',
  savings: 'Savings',
};

/** Section subtitles, by status. */
export const subTitles: { readonly [status: string]: string | undefined } = {
  PENDING: 'Being verified by our referencing team',
  FAIL: 'Not Verified - Action Required',
  NOT_FOUND: 'Credit profile not found',
  ERROR: 'Action Required',
  DISABLED: 'This has not been requested',
  HOMEOWNER: 'Homeowner',
  MANUAL_REVIEW: 'Being verified by our referencing team',
  VERIFICATION: 'Being verified',
  BLOCKED: 'Attention Needed',
};

/**
 * The keys mix camel case and snake case (`inProgress`, `can_not_provide`), so a look-up has to
 * use the exact key and can't derive it from a status by one rule.
 */
export const progressText = {
  begin: 'begin',
  inProgress: 'Continue',
  optional: 'optional',
  homeowner: 'not applicable',
  can_not_provide: "can't provide",
};

export const required = 'Required';

/**
 * Unlike `subTitles`, the labels have no index signature, so strict type checking rejects a key
 * outside these four instead of yielding `undefined`. A new progress status needs its label here
 * first.
 */
export const progressIndicator = {
  sections: 'Sections',
  labels: {
    NOT_STARTED: 'Not Started',
    IN_PROGRESS: 'In Progress',
    RENT_READY: 'Rent Ready',
    COMPLETE: 'Complete',
  },
};

export const sharing = { title: 'Sharing', connections: 'Landlords / Agents' };

export const report = { button: 'Your Screening Report', title: 'Screening Report' };

/**
 * `text` starts in mid-sentence with a verb, so whoever shows it has to put the name of the one
 * who asks in front.
 */
export const requirementsRequest = {
  title: 'Leasecard requirements',
  from: 'from',
  text: 'has added a requirement to your Leasecard, check them out.',
  primaryBtnText: 'View requirements',
  secondaryBtnText: 'Not now',
};

/**
 * Also a sentence without its subject, but with no button words of its own.
 */
export const rightToRentRequest = {
  title: 'Right To Rent',
  text: 'has requested that you complete your Right To Rent check.',
};

export const connectBankDialog = {
  title: 'Speed up your Leasecard',
  text: 'Connect your bank to be able to instantly verify sections of your Leasecard',
};

export const usefulTools = { title: 'Useful Tools' };

/**
 * `infoText` speaks of "the switch below", so it has to stand above the switch on the page.
 */
export const publicUrlSettings = {
  title: 'Public Leasecard',
  infoText:
    'While your link is on, anyone who has it can see the public version of your Leasecard. Use the switch below to turn it off.',
  yourPublicUrl: 'Your Public URL',
  copyNotificationText: 'Public URL Copied',
};
