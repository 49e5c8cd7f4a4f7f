/**
 * Holds the wording of the success pages as plain objects. Several of them are spread straight
 * into the shared image screen, so keys such as title, preTitle and description must match that
 * screen's prop names. Others are read key by key where they are shown.
 */
export const rentalPreferences = { title: 'Awesome!', smallDescription: 'Your rental preferences are all done.' };

/** Shared by all flows that end in "Great!". */
export const allDone = 'All done!';
/**
 * The title for manually verified rent, and the line above the main title for income verified by
 * hand or by a bank.
 */
export const greatAllDone = 'Great! All done.';

/**
 * The keys are the values of verificationType in the query. The rent screen looks them up as they
 * stand, so a type without an entry here gets a page without texts.
 */
export const rent = {
  NOT_RENT: {
    title: allDone,
    bigDescription:
      "As you have not rented in the last 12 months, that's all we need to know, as there is no rent to verify.",
  },
  HOMEOWNER: {
    title: allDone,
    bigDescription: "As you are a homeowner, there is no rent to verify. That's all we need to know.",
  },
  MANUAL: { title: greatAllDone, bigDescription: "We'll verify your rent payments in the next 48 hours." },
  BANK: { title: 'Great!', bigDescription: 'We’ve verified your past rent payments' },
  SELF_CERTIFIED: { title: 'Great!', bigDescription: 'Thanks for letting us know about your past Rent Payments' },
};

/**
 * Read one by one rather than spread. For a bank result the texts run on around the figure: the
 * pre-title, the amount, "/month", then the description.
 */
export const income = {
  manualTextSavings: "We'll review your savings and reach out if we require anything further",
  manualTextIncome: 'We’ll review your income and reach out if we require anything further',
  manualGuarantorDescription: 'We’ll send you an email once complete, or if our team has any follow ups.',
  bankGuarantorPreTitle: 'Thanks! You can afford to guarantee',
  bankPreTitle: 'Great! You can afford',
  bankDescription: 'Now you know how much you can comfortably spend on rent.',
  manualTextSC: 'Thanks for confirming',
  manualDescriptionSC: 'Your information will be reviewed once requested by an agent or landlord.',
  addAnotherIncome: 'Add another income',
  frequency: '/month',
};

/**
 * The screen wraps this title in a larger text style of its own, so the object isn't spread.
 */
export const confirmation = { preTitle: 'Great!', title: 'Thanks for confirming' };

/**
 * One entry for each ending of the credit check screen, which spreads the chosen one whole.
 */
export const creditCheck = {
  verified: { title: 'Finished!', description: "Great! We've verified your credit score." },
  review: {
    preTitle: 'Nearly there.',
    secondaryTitle: 'We will review your information to verify your credit profile',
  },
  selfCertified: {
    secondaryTitle: 'Thanks for confirming',
    description: 'Your information will be reviewed once requested by an agent or landlord.',
  },
};

export const nonUk = {
  title: 'No problem',
  description: 'Your landlord or estate agent might ask you for some extra information instead.',
};

/**
 * The keys landlord and employer equal the kinds that the two reference screens pass, and both
 * hold the same fields. Keep them alike.
 */
export const reference = {
  emailSentTo: 'Reference request email sent to',
  landlord: {
    sentTo: 'We’ve sent a request for a landlord reference to',
    edit: 'Edit landlord reference details',
    notSupplied: 'Thank you for lettings us know why you can’t supply a landlord reference.',
  },
  employer: {
    sentTo: 'We’ve sent a request for an employer reference to',
    edit: 'Edit employer reference details',
    notSupplied: 'Thank you for lettings us know why you can’t supply an employment reference.',
  },
};

/**
 * Each state has the same three fields. On the page for a sent application, the button opens the
 * service's site and "cancel" withdraws.
 */
export const housingHand = {
  cancel: 'Cancel Application',
  sent: {
    title: 'Thank you for applying',
    body: 'Your agent will be reviewing your RentGuarantor application outside Dovrel',
    button: 'Continue Application',
  },
  approved: {
    title: 'Your application has been approved',
    body: 'Guarantor request is complete',
    button: 'View Application',
  },
  declined: {
    title: 'Your application has been rejected',
    body: 'You can still re-apply for the guarantor replacement services with RentGuarantor',
    button: 'Apply Again',
  },
};
