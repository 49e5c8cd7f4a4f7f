/**
 * Holds the wording of the pages that open from the Grow tab: their titles, the education slides,
 * the Premium offer and the frame of the monthly roundup. The screens read it directly, and the
 * slides spread their entries into props, so the key names there must match those props.
 */
export const pageTitles = { brand: 'DovrelGrow', article: 'Article', video: 'Video', quiz: 'Credit Quiz' };

/** The middle part of each title is highlighted. */
export const educationSlider = {
  first: {
    title: ['Boost your', ' credit score', ' with DovrelGrow'],
    subHeading: 'Better credit scores get you:',
    points: ['Cheaper interest rates', 'Cheaper mortgages'],
  },
  second: {
    title: ['Track your', ' rental payments', ' for a credit boost'],
    points: ['Automatic rent tracking', 'Report to the big 3 CRAs', 'Quick and easy to set up'],
  },
  third: {
    title: ['Turn your Plan payments', ' to points', ' with KestrumCredit'],
    points: ['Get more out of your subscription', 'No hard credit checks, no pre approval', 'Simple credit agreement'],
  },
  forth: {
    title: ['', 'Useful insights', ' to better understand your finances'],
    points: ['Access your credit score & report', 'Use our Credit Score Simulator', 'View personalised tips'],
  },
};

export const upsell = {
  premium: 'premium',
  pricePerMonth: 'Price per month',
  // The amount arrives already formatted with its currency, so none is added here.
  equivalent: (amount: string) => `Equivilent to ${amount} per month`,
  // Takes the bare number and adds the sign: 20 gives "Save 20 %".
  save: (percent: number) => `Save ${percent} %`,
  year: '/year',
  yourCreditEducation: "Your credit education doesn't need to stop there!",
  understandMore:
    'Understand more about your credit profile, personalised insights and finances. Also, benefit from our credit building tools such as KestrumCredit and Rent Tracking.',
  reportingTo: 'REPORTING TO',
  upgradeToPremium: 'Upgrade to Premium',
};

/** The cards' sentences are in roundup.ts, with their rules. */
export const roundup = {
  monthlyRoundup: 'Monthly Roundup',
  older: 'Previous month',
  newer: 'Next month',
  nothingToSee: 'Nothing to see here',
  goToGrow: 'Go to DovrelGrow',
};
