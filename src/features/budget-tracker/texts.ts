import type { Category } from './constants';

export const budgetCategories: Record<Category, string> = {
  RENT: 'Rent',
  HOUSEHOLD_BILLS: 'Household bills',
  TRANSPORT: 'Transport',
  INSURANCE: 'Insurance',
  SUBSCRIPTIONS: 'Subscriptions',
  GROCERIES: 'Groceries',
  GENERAL: 'General',
  INCOME: 'Income',
};

export const introTexts = {
  insights: {
    title: 'Rental Insights',
    description:
      'Don’t forget that your household expenditure is more than just rent. Regular costs like council tax, utility bills and groceries will make up a big portion of your monthly spend. We’ll offer insights to help you cut down these costs and save money.',
  },
  duration: 'Takes 8 mins',
  budgets: {
    title: 'Set budgets',
    description:
      'We’ll help you understand how much you are spending now, so you can start making small changes that will go a long way to putting more money in your pocket.',
  },
  howItWorks: 'How does it work?',
  steps: [
    {
      title: 'Connect your bank account',
      text: 'Connect your bank account to see all of your transactions in one place. We’ll group them into categories to make them easier to understand.',
    },
    {
      title: 'Set Budgets',
      text: 'We’ll show you how much you’re spending now, so you can set a target of how much you want to spend each month in future.',
    },
  ],
  connectTitle: 'Rental Insights and Budgets',
  connectText: 'Simply connect your bank to easily see where you are spending your money and set your budget.',
  connectButton: 'Connect Your Bank',
};

export const importTexts = {
  importTransactions: 'Importing your transactions',
  fewMoments: 'This might take a few moments',
  transactionsImportFailed: 'Transactions import failed',
  transactionsImportError: 'Something went wrong while we were importing your transactions. Would you like to .....',
  unconfirmed: {
    title: 'We couldn’t confirm the import',
    text: 'The import may still be running. Please check your connection and try again.',
  },
  energy: {
    title: 'Did you know that you could save up to at least £238 on your energy bills?*',
    note: '*51% of customers that applied to switch via MoneySuperMarket could save at least £238.25, August 2019.',
  },
  openBanking: {
    title:
      'Did you know that Open Banking can help consumers take better control of their finances, get better deals and improve access to a range of financial products, at better rates?',
    note: 'More money in your pocket means you get to live your best financial life.',
  },
};

export const bankTexts = {
  messageSingle: {
    title: 'Your bank has disconnected, please reconnect to continue using our products. ',
    button: 'Reconnect bank account',
  },
  messageMultiple: {
    title: ' of your banks have disconnected, please reconnect to continue using our products. ',
    button: 'Reconnect bank accounts',
  },
};

export const rankTexts = {
  LOWER: {
    label: 'Lower',
    lead: 'Woo! You’re in the  ',
    bold: 'lower 25% of spenders',
    suffix: '',
    description: 'You’re already doing great here, why not check out how you’re doing in other categories?',
  },
  AVERAGE: {
    label: 'Average',
    lead: "You're an ",
    bold: 'average spender',
    suffix: ' in this category',
    description: 'Most users spend a similar amount to you, but you could still make savings here by setting a budget.',
  },
  TOP: {
    label: 'Top',
    lead: 'You fall in the ',
    bold: 'top 25% of spenders',
    suffix: '',
    description: 'There’s room for improvement, why not set yourself a budget and see how much you save?',
  },
};

export const storyTexts = {
  yourMonthlyInsightReport: 'Your monthly insight report',
  cashFlow: 'Cash flow',
  checkItOutLastMonthsIncome: 'Check it out, last months income and outgoings',
  moreThanThePreviousMonth: 'More than the \nprevious month',
  lessThanThePreviousMonth: 'Less than the \nprevious month',
  noChange: 'No Change',
  yourTopCategories: 'Your top categories',
  whatYouSpentMost: 'What you spent most of your cash on last month',
};

export const texts = {
  budgetTracker: 'Budget Tracker',
  about: 'About the budget tracker',
  rewatchMonthlySpending: 'Rewatch your monthly spending insights',
  yourMonthlySpendingInsightsAreReady: 'Your monthly spending \ninsights are ready!',
  showMe: 'Show me',
  changePeriod: 'Change Month',
  insights: 'Insights',
  budgets: 'Budgets',

  income: 'Income',
  outgoings: 'Outgoings',
  inbound: 'Inbound',
  donut: (shares: string[]) => `Share of outgoings: ${shares.join(', ') || 'nothing spent'}`,
  allAccounts: 'All my Accounts',
  accountsSelected: (count: number) => `${count} Accounts Selected`,
  selectAccounts: 'Select Accounts',
  whichAccounts: 'Which linked accounts would you like to get insights for?',
  offerTitle: 'Want to improve your experience?',
  offerText:
    'Our AI has worked out that some of your transactions better fall under a different spending category. Are you happy to improve your experience?',
  updatingTransactions: 'Updating transactions...',

  yourActiveBudgets: 'Your active budgets',
  yourPastBudgets: 'Your past budgets',
  outOf: (budget: string) => `Out of ${budget} this month`,
  overBudget: (category: string) =>
    `You’ve gone over your ${category} budget this month. Take a look at our tips on how to spend less.`,
  closeToBudget: (category: string) => `You’re getting close to your ${category} budget.`,
  setBudgetInfo: 'Hit that budget and you’ll save…',
  youCanSave: 'You can save...',
  aMonth: 'A MONTH',
  aYear: 'A YEAR',
  fiveYear: '5 YEAR',
  prefix: '£',

  months: 'Months',
  totalSpent: 'Total Spent',
  transactionCount: (count: number) => `${count} ${count > 1 ? 'Transactions' : 'Transaction'}`,
  noTransactions: 'You have no transactions \n this month',
  transaction: 'Transaction',
  unnamed: 'Unnamed transaction',
  budgetOn: (isActive: boolean, category: string) => `${isActive ? 'Edit your budget' : 'Set a budget'} on ${category}`,
  averageSpend: 'Your average spend per',
  month: 'Month:',
  year: 'Year:',

  category: 'Category',
  recategorisation: 'Recategorisation',
  recategoriseAll: 'Would you like Dovrel to recategorise this transaction for past and future months?',
  selectTimePeriod: 'Select time period',

  setYourBudget: 'Set your budget',
  editYourBudget: 'Edit your budget',
  selectCategory: 'Select a Category',
  inCategory: (category: string) => `In ${category}`,
  average: (amount: string) => `Avg. ${amount}/month`,
  monthlyBudgetOf: 'Set a monthly budget of',
  invalidAmount: 'Invalid Amount',
  deleteBudget: 'Delete budget',
  saveChanges: 'Save changes',

  yourBudget: 'Your budget',
  editBudget: 'Edit budget',
  noBudget: (category: string) => `You have no ${category} budget this month`,
  savingTips: 'Saving Tips',
  lessLikeThis: 'Less like this',
  moreLikeThis: 'More like this',
  liked: 'Cool! we will show you more tips like this',
  disliked: "Ok! we won't show you more tips like this",

  whereCanSave: 'Where can you save?',
  skip: 'Skip',
  mostInCategories: 'You spent the most in these categories',
  otherCategories: 'Other Categories',
  lastMonth: 'last month',
  setBudget: 'Set a budget',
};
