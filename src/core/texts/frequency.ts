/** Labels keyed by the back end's payment frequency: £900 "per month". */
export const frequency = {
  WEEKLY: 'per week',
  TWO_WEEKLY: 'per 2 weeks',
  MONTHLY: 'per month',
};

/** Labels for amounts whose period the app chose. */
export const paymentPeriod = {
  perWeek: 'per week',
  perYear: 'per year',
  perMonth: 'per month',
  perTwoWeeks: 'per two weeks',
};

/** The texts before and after a payment day: "Monthly on" the 1st "of the month". */
export const paymentFrequency = {
  start: {
    weekly: 'Weekly on',
    fortnightly: 'Fortnightly on',
    four_weekly: '4 Weekly on',
    monthly: 'Monthly on',
    yearly: 'Yearly on',
  },
  end: {
    monthly: 'of the month',
    weekly: 'of the week',
    yearly: 'of the year',
  },
};
