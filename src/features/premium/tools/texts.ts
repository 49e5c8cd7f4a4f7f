/*
 * Holds the wording of the education pages, the finance score and the simulator. Most entries are
 * fixed strings; the functions build a phrase from numbers, handing `counted` the number with a
 * singular noun. Some strings are fragments that begin or end with a space because other text
 * adjoins them.
 */
import { counted } from '@/core/formatters';

/**
 * The three sections share `title`, `subTitle`, `time`, `what` and `why`. Beyond these, `more` is
 * missing from `simulator`, and only `credit` has `steps` with the line that leads into them. Code
 * that handles the sections alike can count on the shared keys alone.
 */
export const education = {
  getStarted: 'Get Started',
  upgradeToPremium: 'Upgrade to Premium',
  whatIsIt: 'What is it?',
  whyItsUseful: 'Why it’s useful',
  credit: {
    title: 'Credit Report',
    subTitle: 'A deep-dive into your credit score.',
    time: 'Takes 5 mins',
    what: 'Your credit report is the record that Equifax keeps of how you borrow and repay. Lenders and landlords may check it before they say yes. Looking at it yourself never affects your score.',
    why: 'See the accounts, searches and addresses attached to your name, learn what helps your score and what holds it back, and spot mistakes before a lender does.',
    justConfirmYour: 'Just confirm your:',
    steps: ['Complete ID verification', 'Connect bank', 'Complete a credit check'],
    more: 'For more information about Credit Profile ',
  },
  finance: {
    title: 'Finance Score',
    subTitle: 'Discover your Finance Score (out of 9) which is brought to you by Equifax.',
    time: 'Takes 2 mins',
    what: 'Your finance score shows how healthy your day-to-day money looks. It comes from the income and spending in the bank accounts that you connect, so it needs no history of borrowing.',
    why: 'It makes clear which of your habits are likely to reassure a lender and which may worry one, so you know where to start.',
    more: 'For more information about Finance Score ',
  },
  simulator: {
    title: 'Score Simulator',
    subTitle: 'Visualise how small adjustments can help maximise your credit score.',
    time: 'Takes 1 min',
    what: 'The simulator starts from your own credit report and estimates how your score could move if something changed, such as how much of your card limit you use.',
    why: 'Try out a change before you make it, and plan around the steps that could count the most. Nothing you try here touches your real score.',
  },
};

/**
 * The scale of 9 is written into `outOf9`, `basedOnYourTransaction` and the subtitle in
 * `education.finance`, so they have to change together. `sinceLastWeek` opens with a space to
 * follow a phrase such as `noChange`, and the line break in `insufficentTransactions` splits it
 * over two lines.
 */
export const finance = {
  title: 'Finance Score',
  loadingTransactions: 'Loading transactions',
  wereFindingYourFinancial: 'We’re finding your financial score',
  thisMayTakeAFewMinutes:
    'This may take a few minutes as we are processing your transactions to find your financial score and insights.',
  bankDisconnected: 'Bank disconnected',
  yourBankIsDisconnected: 'Your bank is disconnected. Reconnect your bank to get your financial score',
  bankSetting: 'Bank settings',
  insufficentTransactions: 'Insufficent \nTransactions',
  connectMoreAccount: 'Connect more accounts',
  addBankAccounts: 'Add Bank Accounts',
  outOf9: 'out of 9',
  noChange: 'No change',
  // The direction is in the word, so `up` and `down` both expect a positive number. Neither drops
  // a minus sign, unlike `change` in `simulator`.
  up: (points: number) => `Up ${counted(points, 'point')}`,
  down: (points: number) => `Down ${counted(points, 'point')}`,
  sinceLastWeek: ' since last week',
  viewYourConnected: 'View your connected accounts',
  updated: 'Updated',
  today: 'Today',
  // Doesn't turn 0 into `today`, which is a string of its own for the caller to choose.
  daysAgo: (days: number) => `${counted(days, 'day')} ago`,
  yourFinancialInsights: 'Your financial insights',
  whatYouAreDoingRight: 'What you’re doing right',
  whatToWatch: 'What to watch',
  aboutYourFinancial: 'About your financial score',
  basedOnYourTransaction:
    'Based on your transaction data, we give you a score out of 9 to identify the likelihood of you paying credit back.',
  learnMoreAbout: 'Learn more about how your score is calculated',
  dataPowerBy: 'Data provided by',
  connectAllAccounts: 'Connect all accounts for most accurate financial score.',
  yourConnectedBank: 'Your connected bank accounts',
  // Leaves out the second part when nothing has expired: 3 and 0 give '3 connected', 3 and 1 give
  // '3 connected, 1 expired'. The first number is printed as it comes, without taking the expired
  // ones off.
  bankCount: (count: number, expired: number) => `${count} connected${expired ? `, ${expired} expired` : ''}`,
};

/**
 * `current` is the caption under the marker in `CreditScoreGraph`, set in small type in a box 80
 * wide, so a longer word may not fit on its line.
 */
export const simulator = {
  reset: 'Reset',
  title: 'Credit score simulator',
  introduction:
    'See how your score can improve over time. The scales are set based on current data from your credit report. Simply move the slides to see how your credit score will change.',
  current: 'CURRENT',
  disclaimer:
    'Please note: Your credit report is made of hundreds of individual pieces of data, any of which could have an impact on your credit score, so this tool only provides and indication of what may happen and may not be 100% accurate.',
  notAvailable:
    'Score Simulator is not available as there is no insight data at your current address. Please check any credit agreements you may have at previous address and update to current address to get access to Score Simulator.',
  gotIt: 'Got it',
  // Has no full stop, because `Outcome` adds one before it appends the change.
  simulated: (score: number, grade: string) => `Simulated score ${score}, ${grade}`,
  // Takes a signed difference and puts the sign into words: -15 becomes 'Down' with a count of 15.
  // Zero has to be caught first, or it would count as 'Down'.
  change: (points: number) => {
    if (points === 0) return 'No change';
    return `${points > 0 ? 'Up' : 'Down'} ${counted(Math.abs(points), 'point')}`;
  },
};
