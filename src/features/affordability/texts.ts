export const gate = {
  title: 'Rent Affordability',
  subHeader: 'Understand how much you can afford to spend on rent.',
  learnMore: 'Learn more',
  requirements: 'Leasecard Requirements',
  completeSections:
    'You need to complete the following sections of your Leasecard before you can see your Rent affordability',
  verifyIncome: 'Verify Income',
  required: 'Required',
};

export const intro = {
  title: 'Affordability',
  description: 'Check how much you can afford to spend on rent.',
  duration: 'Takes 5 minutes',
  howMuch: 'How much rent can you afford to pay?',
  weCalculate: 'We calculate what can you afford by looking at your monthly income and your outgoings.',
  rule: 'Typically, renting must cost less than 30% of gross annual income for it to be considered affordable.',
  findOutMore: 'Find out more',
  salary: 'Tenant Annual Income',
  rent: 'Max. Monthly Affordability',
  estimate: 'Estimate the cost of your rent plus bills',
  otherBills:
    'Renting a home involves more than just being able to pay your rent. Add other bills to estimate total cost of renting a property.',
  begin: 'Check your affordability',
};

export const bills = {
  title: 'Other monthly bills affecting how much rent you can afford?',
  instructions: 'Use the sliders below to tell us how much you spend. You can come back and change these at any time.',
  chooseValue: 'Choose a value',
  add: 'Add bills',
  update: 'Update bills',
  edit: 'Edit bills',
  yourBills: 'Your Bills',
  why: 'Add your bills and other monthly expenses to better understand what you can afford to rent.',
  exceedsIncome:
    'When calculating your total bills and your rental affordability this figure exceeds your total income. Please review your bills or rental affordability.',
};

export const calculator = {
  title: 'Affordability',
  about: 'About affordability',
  instructions: 'Use the slider below to see how much rent you can afford',
  monthlyRent: 'Monthly rent',
  realSpend: 'Real spend',
  income: 'Income',
  rentInWords: (rent: string, share: string) => `${rent} a month, ${share} of your income`,
  annualCost: 'Rental cost - annual',
  difference: 'Difference',
  aYear: 'A YEAR',
  calculation: 'Rental cost calculation',
  calculationText:
    'We calculate your annual rental cost by multiplying your rental affordability plus your bills by 12.',
};

export const discovery = {
  title: 'What would you do with more?',
  open: 'Discover it now',
  hide: 'Hide',
  firstQuestion: 'What matters more to you?',
  finance: 'Save more today for a better life tomorrow',
  lifestyle: 'Exploring lifestyle or experiences',
  categoryFinance: 'FINANCE',
  categoryLifestyle: 'LIFESTYLE',
  or: 'or',
  thanks: 'Thanks for your answers',
  promise: 'We will use this info to help you save in the future',
} as const;
