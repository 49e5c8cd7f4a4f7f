/**
 * Holds the wording of the insurance quote, of the page for renters who don't qualify and of the
 * spending ideas. Some keys are part of the logic: `generateTitle` picks from `savingTitles` by
 * the quote's type, so those names must stay equal to the type's values. The saving titles end in
 * an asterisk, which the two notifications pick up with their own.
 */
export const quotaDetails = {
  savingTitles: {
    // The saving arrives as formatted text with its currency sign, so "£1019.50" gives "You could
    // save £1019.50 on your deposit*".
    STATIC: (saving: string) => `You could save ${saving} on your deposit*`,
    DEFAULT: (saving: string) => `You're prequalified! Save ${saving} on your deposit*`,
  },
  titleWithRealQuota: 'Your instant Nuvaro™ quote is',
  pageSubTitle:
    'Nuvaro™ replaces large deposits with a simple, small insurance policy that also covers your rent in emergencies.',
  pageNotificationWithLeasecard: '*This is based on your affordability',
  pageNotificationWithoutLeasecard: '*This is based on the average deposit in the UK',
  pageDataTitle: 'With Nuvaro™',
  chartMainTitle: 'Average deposit',
  youPay: 'You pay',
  yourSavings: 'Your savings',
  total: {
    premiumValue: 'Insurance premium',
    tax: 'Insurance premium tax',
    dovrelFee: 'Dovrel admin fees',
    cost: 'Total cost',
  },
  howWeCompareText: 'See how we compare',
  benefitsTitle: 'How is Nuvaro™ different?',
  benefits: [
    {
      title: 'Pay less',
      text: 'On average you pay less than a week’s rent for your deposit. Already moved in? Get your deposit back.',
    },
    {
      title: 'A safety net',
      text: 'Your rent is covered for up to 8 weeks in emergencies, such as losing your job or a serious illness.',
    },
  ],
  linkText: 'Learn more about Nuvaro™',
  buttonText: 'Get Nuvaro™ insurance now',
};

/**
 * The limit of 560 and the other conditions are only wording here. Nothing in this module decides
 * who qualifies, so a changed rule has to be changed in this text as well.
 */
export const noQualifiedForNuvaro = {
  pageTitle: "Sorry – you didn't qualify for Nuvaro™",
  subTitle: "This is because of your Experian credit indicator. But don't worry, we can help boost it.",
  reasonTitle: "Why didn't I qualify?",
  reasonText:
    'To qualify, you need a credit indicator above 560, and no county court judgements, individual voluntary arrangements, bankruptcies or insolvencies.',
  opportunitiesTitle: 'How to improve your credit indicator',
  opportunitiesSubTitle: 'Sign up to rent tracking',
  opportunitiesText:
    'Give us read-only open banking access to the account that pays your rent, and we’ll confirm your payments to Experian. Over time, this improves your credit indicator.',
  btnText: 'Learn more about rent tracking',
};

/**
 * Plain strings with no placeholders, so each idea reads the same whatever the renter's deposit
 * is.
 */
export const spendIdeaSlider = {
  title: 'How could you spend your deposit?',
  holiday: 'Discover the breathtaking views that Thailand has to offer',
  car: 'Put it towards a deposit on a new Volkswagen Golf',
};
