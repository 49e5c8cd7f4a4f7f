import type { IncomeSource } from '@/state/incomeDetails';

export const sources: Record<IncomeSource, string> = {
  EMPLOYED: 'Employed',
  SELF_EMPLOYED: 'Self-Employed',
  STUDENT: 'Student',
  RETIRED: 'Pensions',
  BENEFITS: 'Benefits',
  OTHER: 'Other',
};

export const overview = {
  back: 'Leasecard',
  title: 'Income',
  notStartedText: 'Add your incomes to show how you will pay  rent. Tap',
  notStartedLinkText: 'here',
  notStartedTextSecondPart: 'for more info.',
  messageNoIncome: 'To add savings or investments, use the Savings section later in the Leasecard.',
  doHaveIncome: 'Do you have an income?',
  noIncomeText:
    'If something has changed with your situation, you can still add an income. Pensions and benefits are counted as income.',
  addIncome: 'Add an income',
  chooseIncome: 'Choose your main income',
  chooseNoIncome: 'Choose no income',
  addAnotherIncome: 'Add another income',
  somethingChanged: 'Something changed / No longer employed?',
  dontHaveIncome: 'Don’t have an income?',
  letUsKnow: 'Tap below to confirm you have no income.',
  noIncomeModal: {
    title: 'Are you sure?',
    text: 'Choosing no income will delete all your verified incomes. You will need to resubmit income item for verification.',
  },
  perAnnum: 'per annum',
  noLoan: 'No maintenance loan',
  noGrants: 'No grants or bursaries',
  noBoth: 'No maintenance loan, grants or bursaries',
};

export const noIncome = {
  back: 'Income',
  title: 'No Income',
  text: 'To confirm you have no income tap ‘Save & Continue’ below, otherwise',
  chooseIncome: 'Choose an income',
  message:
    'If you are employed, receive a regular pension, student grant or benefits payments then these are incomes. Tap',
  messageLink: 'here',
  messageSecondPart: 'to find out more.',
};

export const addIncome = {
  titleAdd: 'Add Income',
  titleEdit: 'Edit Income',
  message: 'Not sure what income you should submit. For help and instructions checkout the',
  linkText: 'help centre',
  sourceLabel: 'Income Source',
  chooseIncomeType: 'Choose income type',
  sourcesText: 'Choose the income type below, which best describes this income.',
  employedMessage:
    'This must be your current ongoing employment. If you are working a notice period upload future employment details. Need help?',
  employedLinkText: 'Visit help centre',
  startDateFuture: 'Your start date is in the future',
};

export const descriptions: Record<IncomeSource, string> = {
  EMPLOYED: 'Full-time, Part-time employment - including Zero Hours Contracts.',
  SELF_EMPLOYED: 'Sole Traders and Company Directors',
  STUDENT: 'Full-time education',
  RETIRED: 'State pensions, private pensions.',
  BENEFITS: 'UK Government subsidies such as Universal Credit, Disability Living Allowance.',
  OTHER:
    'Incomes not listed above such as rental income.\nNote: lump sums like Investments or Savings can be shared in the Savings section (optional)',
};

export const fields = {
  company: 'Company name',
  incomeName: 'Income name',
  benefitName: 'Benefit name',
  jobTitle: 'Job title',
  employmentStatus: 'Employment status',
  employmentBasis: 'Employment basis',
  contractLength: 'How long is this contract',
  description: 'Description',
  startJob: 'Start Date?',
  startSelfEmployment: 'When did you start this self-employment?',
  startReceiving: 'When did you start receiving this?',
  school: 'School/University name',
  course: 'Course',
  qualification: 'Qualification e.g. BA Hons',
  courseStart: 'Course Start',
  courseEnd: 'Course End',
  loanTitle: 'Do you receive a maintenance loan?*',
  loanInfo:
    'For Student Loans, we accept the sum you receive from the government in relation to maintenance for living costs, excluding any tuition fee loans',
  startLoan: 'When did you start receiving this loan?',
  grantsTitle: 'Do you receive any grants or bursaries?*',
  startGrant: 'When did you start receiving this grant?',
};

export const details = {
  back: 'Income',
  since: 'Since',
  frequency: 'How often are you paid?',
  otherFrequency: 'Other',
  estimatedPay: (frequency: string) => `Estimated ${frequency} Pay (Before Tax)`,
  deductions: 'Before pay deductions - income tax, NI, pension',
  nothingToProve:
    'Thank you for confirming that you don’t receive student loans, grants, or bursaries. Please edit this submission if this is incorrect. For other forms of income, please add a new income source to your Leasecard.',
  verifyThisIncome: 'Verify this Income',
  status: { VERIFICATION: 'PENDING', AUTO_VERIFIED: 'COMPLETE', MANUALLY_VERIFIED: 'COMPLETE' },
  verifyWithOB: 'Verify with Open Banking',
  addBankAccount: 'Add bank account',
  bankTitle: 'Which account do you get paid into?',
};

const salary = { title: 'Annual Salary', label: 'Yearly salary amount (before tax)' };

export const amounts: Record<IncomeSource, { title: string; label: string; placeholder?: string }> = {
  EMPLOYED: salary,
  SELF_EMPLOYED: salary,
  STUDENT: {
    title: 'Annual Student Income',
    label: 'Annual student income amount (maintenance loans, grant and bursaries only)',
    placeholder: 'Type here',
  },
  RETIRED: { title: 'Annual Income', label: 'Annual retirement income amount' },
  BENEFITS: { title: 'Annual Income', label: 'Annual benefit income amount' },
  OTHER: { title: 'Annual Income', label: 'Annual income amount' },
};

export const notUsingOB = {
  title: 'Why can’t you show bank transactions of income payments?',
  dontHaveUKAccount: "I don't have a UK bank account",
  paidCash: 'My wages are paid to me in cash',
  dontWantConnect: "I don't want to connect my bank account",
  other: 'Other',
  descriptionLabel: 'Please explain why',
  placeholder: 'Type here...',
  btnText: 'Choose',
};

export const employmentSituation = {
  title: 'Are you currently employed?',
  explainText: 'If you are either self-employed, a sole trader or company director, please select "no"',
  jobsLabel: 'How many jobs do you have?',
  wagesPaidBankLabel: 'Are your wages paid into a UK bank account?',
};

export const detected = {
  title: 'Select an income',
  text: 'The following transactions appear to be your employment income.',
  select: 'Select',
  search: 'Search other transactions',
  transactionFound: 'Transaction Found',
  transactionsFound: 'Transactions Found',
  loading: { title: 'Analysing transactions', text: 'This may take a minute' },
};
