/** Job contract lengths. Like all lists here: in display order, keyed by the back end's value. */
export const contractLength = {
  UNDER_1_MONTH: 'Under 1 Month',
  MONTHS_2: '2 Months',
  MONTHS_3: '3 Months',
  MONTHS_4: '4 Months',
  MONTHS_5: '5 Months',
  MONTHS_6: '6 Months',
  MONTHS_7: '7 Months',
  MONTHS_8: '8 Months',
  MONTHS_9: '9 Months',
  MONTHS_10: '10 Months',
  MONTHS_11: '11 Months',
  MONTHS_12: '12 Months',
  OVER_12_MONTHS: 'Over 12 Months',
};

/** How often an income or a rent is paid. */
export const frequencyRadio = {
  label: 'Choose one',
  options: {
    WEEKLY: 'Weekly',
    TWO_WEEKLY: 'Every 2 weeks',
    MONTHLY: 'Monthly',
  },
};

/** Full-time or part-time work; the short form follows another label. */
export const fullAndPartTimeRadios = {
  options: {
    FULL_TIME: 'Full-time employed',
    PART_TIME: 'Part-time employed',
  },
  shortOptions: {
    FULL_TIME: 'Full-time',
    PART_TIME: 'Part-time',
  },
};

/** The kinds of a job contract. */
export const permanentOrContractRadios = {
  options: {
    PERMANENT: 'Permanent',
    CONTRACT: 'Contract',
    ZERO_HOUR_CONTRACT: 'Zero Hours Contract',
  },
};

/** The kinds of savings. */
export const savingTypesRadios = {
  options: {
    CURRENT_ACCOUNT: 'Current account',
    SAVINGS_ACCOUNT: 'Savings account',
    ISA: 'ISA',
    OTHER: 'Other',
  },
};

/** Options for a yes/no question, "No" first. */
export const chooseRadios = {
  options: {
    NO: 'No',
    YES: 'Yes',
  },
};
