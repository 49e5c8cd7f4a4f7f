/** The titles of the main tabs. */
export const tabPages = {
  home: { pageTitle: 'Dashboard' },
  myPassport: { pageTitle: 'Leasecard' },
  dovrelGrow: { pageTitle: 'DovrelGrow' },
  services: { pageTitle: 'Your Offers' },
};

/** Why the renter joined. */
export const joinDovrelBlock = {
  whyJoin: 'Why did you join Dovrel?',
  selectOption: 'Select an option',
  failed: 'We couldn’t load why you joined Dovrel.',
  answers: {
    MOVING_IN_PROGRESS: 'Moving Home',
    MOVING_IN_PROGRESS_NO_DATE: 'Moving Home',
    ALREADY_MOVED: 'Build Credit',
    GUARANTOR: 'Guarantor',
    OTHER: 'Other',
  } as Readonly<Record<string, string | undefined>>,
};

/** The cards of the home screen. */
export const cards = {
  passport: {
    badge: 'Leasecard',
    title: 'Get referenced and ready to move',
    text: 'Moving home? Want to be rent ready?',
    tap: 'Tap to get started.',
    guarantor: {
      title: 'Get referenced to qualify as a  Guarantor',
      text: 'Complete your Leasecard',
      letsGo: "Let's go",
    },
  },
  passportCard: { lc: 'Leasecard', ra: 'Rent Affordability', cc: 'Credit Rating' },
  offers: {
    badge: 'Offers',
    title: 'Exclusive offers to help your move',
    text: 'Save on broadband, energy and insurance. All picked for renters.',
    tap: 'Tap to see.',
  },
  moveInChecklistCard: {
    getReadyToMove: 'Get ready to move with our checklist.',
    dismiss: 'Dismiss',
    start: 'Start',
    movingChecklist: 'Moving checklist',
    letMakeStart: 'Let’s make a start on the list.',
    goodStart: 'Good start, lets tick a few things off.',
    greatProgress: "Great progress, what's next?",
    youreAlmostThere: "You're almost there! Finish it off.",
    stepsLeft: 'Steps left',
    moveIn: 'Move in:',
    dontKnow: "Don't know",
    day: 'day',
    days: 'days',
    go: 'Go',
    youAreReady: 'You’re ready to move.',
    view: 'View',
  },
  dovrelGrow: {
    dovrelGrow: 'DovrelGrow',
    yourSubscription: 'Your subscription',
    reportingTo: 'Reporting to',
    nextStep: 'Next step',
    attentionRequired: 'Attention required',
    letsGo: "Let's Go",
    dot3: '...',
    statusTxt: {
      notStarted: 'Not started',
      continueSetup: 'Continue Setup',
      inActive: 'Inactive',
      Active: 'Active',
    },
    nextStepTxt: {
      reconnectOpenBank: 'Reconnect Open Banking',
      setKestrumCredit: 'Setup KestrumCredit',
      setRentTracking: 'Setup Rent Tracking',
      creditProfileFHI: 'Credit profile & Finance score',
    },
  },
  expiringPlus: {
    yourFreePlusSubscription: 'Your free Plus subscription is due to expire',
    yourPlanWillExpireOn: 'Your plan will expire on ',
    enterPaymentDetails: '. Enter payment details to continue to report your rent.',
    renewDovrelPlus: 'Renew DovrelGrow Plus',
  },
};

/** Leasecard progress labels. */
export const progress = { inProgress: 'In Progress', complete: 'Complete', rentReady: 'Rent Ready' };

/** A credit rating in words. */
export const creditScoreStatus: Readonly<Record<string, string | undefined>> = {
  VERY_POOR: 'Very Poor',
  POOR: 'Poor',
  FAIR: 'Fair',
  GOOD: 'Good',
  EXCELLENT: 'Excellent',
  DEFAULT: 'Action Required',
  NOT_LIVED_IN_UK: 'Non-UK Resident',
};

/**
 * Names no particular detail, so the one sentence fits whichever update failed. It speaks of what
 * is still on the screen, so it suits a failed refresh of data already shown and not a screen that
 * has nothing to show yet.
 */
export const outdatedNotice = 'We couldn’t update your details, so what you see may be out of date.';
