/*
 * Holds the user-facing copy of the credit report and its insights dashboard, one constant for
 * each screen or tab. Plain wording is stored as strings, while wording that depends on a number
 * is a function that the caller gives the count. The screens read these objects directly, so their
 * keys are part of the contract: `CreditDashBoard`, for instance, spreads a whole entry of
 * `groups` into a card, which ties `title` and `placeholder` to the card's prop names.
 */
import { counted } from '@/core/formatters';

export const common = { poweredBy: 'Powered by', gotIt: 'Got it' };

/**
 * The keys of `groups` are the letters that `groupInsights` gives its groups, so a new letter
 * needs an entry here. `summary(3, 5)` reads "3 of 5 in your favour".
 */
export const dashboard = {
  title: 'Your credit insights',
  summary: (good: number, all: number) => `${good} of ${all} in your favour`,
  summaryText: 'These are the things on your report that shape your score.',
  none: 'No insights yet',
  noneText: 'They appear here as your credit history with Equifax grows.',
  groups: {
    G: {
      title: 'What you’re doing right',
      placeholder: "Don't give up, below some advice how to improve you credit score.",
    },
    A: { title: 'What’s holding you back', placeholder: 'Keep up the good work, there’s nothing holding you back etc' },
    R: { title: 'What to watch', placeholder: 'Keep up the good work, there’s nothing watch etc' },
  },
};

/**
 * `whatIsMyCredit` serves twice in `CreditHistory`: as the label of the info icon and as the title
 * of the dialog it opens.
 */
export const report = {
  title: 'Your credit report',
  tabs: { history: 'History', personal: 'Personal', accounts: 'Accounts', searches: 'Searches' },
  whatIsMyCredit: 'What is my credit report?',
  usedByLenders:
    'Used by lenders to help determine whether you qualify for a particular credit card, loan, mortgage or service.',
  learnMore: 'Learn more',
};

export const history = {
  notice: 'Below you can see how your current credit score compared to last months.',
  scoreLastMonth: 'Score last month',
  scoreToday: 'Score today',
  nextCheck: 'Next check',
  // Only exactly one gives the singular. A missing count becomes NaN through `Number`, so it gives
  // 'DAYS', and so does 0.
  days: (count?: number) => (Number(count) === 1 ? 'DAY' : 'DAYS'),
  dash: '-',
};

export const personal = {
  notice: "Below, you'll find your personal information related to your credit report.",
  yourDetails: 'Your details',
  name: 'Name',
  dateOfBirth: 'Date of birth',
  phoneNumber: 'Phone number',
  currentAddress: 'Current address',
  updateTheseDetails: 'Update these details',
  yourPublicInformation: 'Your public information',
  wooThereAreNo: 'Woo! There are no issues on your report.',
  activeCCJs: 'Active CCJs',
  satisfiedCCJs: 'Satisfied CCJs',
  electoralRoll: 'Electoral roll',
  youHaveNoAddress: 'You are not on the electoral roll',
  youArePresently: 'You are presently shown on the electoral roll at your current address.',
  previousAddress: 'Previous address',
  present: 'Present',
};

export const accounts = {
  notice: "Below, you'll find all the accounts connected to your credit report.",
  accounts: 'Accounts',
  showClosedAccounts: 'Show closed accounts',
  noAccount: 'No bank connected',
  currentBalance: 'Current balance:',
  inactive: 'inactive',
  accountNumber: 'Account number',
  accountType: 'Account type',
  creditLimit: 'Credit Limit',
  lastUpdateDate: 'Last updated date',
};

export const searches = {
  notice: "Below, you'll find all the searches that have been made on your credit report.",
  hardSearch: 'Hard searches',
  softSearch: 'Soft searches',
  youHaveNoHard: 'You have no hard searches on your report',
  youHaveNoSoft: 'You have no soft searches on your report',
  // Both forms are passed because this plural adds "es", not a bare "s".
  searches: (count: number) => counted(count, 'search', 'searches'),
};
