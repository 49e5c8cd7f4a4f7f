/*
 * Keeps the wording of the set-up together, one object for each page or group of pages. Components
 * look up many entries by a key from elsewhere, such as a step, a `StepState` or an `ErrorReason`,
 * so those keys are part of the contract and not just labels. The functions take values that the
 * caller has already worked out. `hub` has to stay above `confirmation`, which reads from it when
 * the module loads.
 */
import type { ErrorReason } from '@/state/shared/premium/constants';

/**
 * `StepRow` reads `steps` by `Step` and `states` by `StepState`, so a key renamed here must be
 * renamed in the rules too. `PassedDialog` also uses the two `see…` texts, as its button label.
 */
export const hub = {
  title: 'Your credit profile',
  pitch: 'Get to know your credit',
  pitchText: 'Your Equifax score, your report and what shapes them, refreshed every month.',
  ready: 'Your profile is ready',
  readyText: 'See what is helping your score, and what is holding it back.',
  // The total is written out, so it has to change together with `STEPS`, which has three entries.
  // With two done it reads "2 of 3 steps done".
  progress: (done: number) => `${done} of 3 steps done`,
  seeInsights: 'See your credit insights',
  seeFinanceScore: 'See your finance score',
  steps: {
    idVerification: { title: 'Confirm your identity', text: 'So that only you see your report.' },
    bankConnection: { title: 'Connect your bank', text: 'Only your finance score needs it.' },
    creditCheck: { title: 'Run your credit check', text: 'It won’t affect your score.' },
  },
  states: {
    open: 'To do',
    started: 'Continue',
    pending: 'Being checked',
    done: 'Done',
    failed: 'Try again',
    blocked: "We couldn't confirm your identity",
    locked: 'Confirm your identity first',
  },
  checkAgain: 'Check again',
  getHelp: 'Get help',
};

/**
 * Wording for the preparation before the ID check: the documents to have at hand, a tip on the
 * photos and the button that starts it.
 */
export const guide = {
  title: 'Confirm your identity',
  text: 'Have one of these ready. It must be the original, and in date.',
  passport: 'Passport',
  drivingLicence: 'Driving licence',
  idCard: 'ID card',
  residencePermit: 'Residence permit',
  tip: 'You’ll take a photo of it and one of yourself, so find somewhere with good light.',
  validDocuments: 'Which documents are accepted?',
  start: 'Start the ID check',
};

/**
 * One title and message for each outcome of the ID check. The blocked title is taken from the hub,
 * so that the row and this page say the same.
 */
export const confirmation = {
  title: 'Your ID check',
  confirmed: { title: 'Your identity is confirmed', message: 'Thank you. That step is done.' },
  pending: { title: 'Your ID is being checked', message: 'This can take up to 4 hours. You don’t need to wait here.' },
  failed: { title: 'We couldn’t verify your ID', message: 'This is often down to a blurred photo. You can try again.' },
  blocked: { title: hub.states.blocked, message: 'Please get in touch, and we’ll look into it with you.' },
  unfinished: { title: 'Your ID check isn’t finished', message: 'You can go back to it whenever you’re ready.' },
};

/**
 * The keys of `states` are raw values in capitals, unlike the lower-case states of the hub.
 * `unnamed` is worded to stand in for a bank's name.
 */
export const bank = {
  title: 'Connect your bank',
  text: 'Your finance score is worked out from your transactions. We can read them, but never move your money.',
  connect: 'Connect a bank',
  addAnother: 'Add another bank',
  howItWorks: 'How open banking works',
  unnamed: 'Your bank',
  states: {
    ACTIVE: 'Connected',
    INITIAL: 'Connecting',
    EXPIRED: 'Expired: reconnect it',
    ERROR: 'Needs your attention',
  },
};

/**
 * `useCreditCheck` shows `unanswered` only when a check was sent and the failure carries no
 * status. Other failures get their message from `failureMessage`. The `choose…` texts and `passed`
 * belong to the dialogs.
 */
export const check = {
  title: 'Check your details',
  text: 'Equifax uses these to find your credit report.',
  aboutYou: 'About you',
  missing: 'Missing: add it to continue',
  addresses: 'Your addresses',
  // The date is inserted as it comes, so the caller has to format it first.
  since: (date: string) => `Since ${date}`,
  addAddress: 'Add your current address',
  addAnother: 'Add another address',
  shortHistory: 'Three years of addresses help Equifax find your whole report. You can go on with fewer.',
  consent: 'These details are right, and I agree to a credit check by Equifax.',
  terms: 'How Equifax uses your data',
  run: 'Run my credit check',
  waiting: 'Finding your credit report',
  waitingText: 'This usually takes a few seconds.',
  noMatch: 'Equifax couldn’t find your current address. Please check that it is right.',
  editAddress: 'Edit address',
  unanswered: 'We didn’t get the result of your check. Please check your connection and try again.',
  chooseTitle: 'Which address is yours?',
  chooseText: 'Equifax has more than one that matches.',
  confirmAddress: 'Use this address',
  passed: 'Your credit score is in',
};

/**
 * `satisfies` makes a missing or an unknown reason a compile error, while the object keeps its own
 * exact keys.
 */
export const reject = {
  title: 'We couldn’t get your credit report',
  advice: {
    ADDRESS_CHANGE: 'Your address doesn’t match the one we checked. Make sure it is right, then run the check again.',
    SURNAME_OR_DOB_CHANGE: 'Make sure that your name and date of birth match your ID, then run the check again.',
    INSIGHT_NOT_FOUND: 'Equifax holds too little about you for a score. Adding earlier addresses may help.',
    ISSUE_ACCESSING_CREDIT_SCORE: 'This may be temporary. Make sure your details are right, then run the check again.',
  } satisfies Record<ErrorReason, string>,
  faq: 'Read the FAQ',
  checkDetails: 'Check your details',
};
