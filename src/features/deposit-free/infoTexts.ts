export const noPayCostlyDeposit = {
  header: 'Invite to rent',
  title: 'No need to pay a costly deposit before you move in, anymore!',
  description: (deposit: string) =>
    `Before moving in to this property, you would traditionally pay ${deposit} as a cash deposit.`,
  chartText: ['Your required', 'deposit'],
  chartCostText: 'With Nuvaro™, you pay just',
  underChartText: 'The insurance policy covers your landlord for damage and unpaid rent at the end of your tenancy.',
  subTitle: 'After the end of your tenancy',
  think1:
    'Just as with a cash deposit, you remain responsible for any damage and unpaid rent, up to the amount of the deposit.',
  think2: 'If nothing is due to your landlord, there is nothing more to do.',
  questionsText: 'Frequently asked questions',
};

export const whatHappensAcceptInvite = {
  header: 'Accepting an invite',
  title: 'What happens when I accept this invite?',
  listText: [
    'You buy your Nuvaro™ policy.',
    'Your agent or landlord provides your tenancy documents.',
    'You move in, and can start tracking your rent payments to improve your credit indicator.',
  ],
  questionsText: 'View our help pages',
};

export const whatIsRedavavEvad = {
  topbarText: 'Nuvaro™ – learn more',
  pageTitle: 'Move home for less with Nuvaro™',
  subTitle: 'A Nuvaro™ policy lowers the upfront cost of moving.',
  renewalsTitle: 'Free renewals with Nuvaro™',
  renewalsText: 'If you renew your tenancy, we’ll renew your policy for free, as long as you:',
  payRent: { title: 'Pay your rent', item: 'Pay in full and on time throughout your tenancy.' },
  trackRent: { title: 'Track your rent', item: 'Track your rent payments with Dovrel.' },
  cleaning: { title: 'Get professional cleaning', item: 'Have the property professionally cleaned when you leave.' },
  renewalsDescription:
    'Moving on? Settle any claims with your landlord, and you’ll get a discount on the policy for your next property.',
  coveredTitle: 'What you’re covered for',
  coveredText:
    'Your rent payments are covered for life events such as losing your job, reduced hours or pay, illness or injury.',
  coveredHoweverTitle: 'However…',
  coveredHoweverText: 'You remain liable for any claims at the end of your tenancy, such as for damage.',
  qualifyingList: {
    title: 'Qualifying criteria',
    items: [
      'You have lived in the UK for at least 6 months.',
      'Your Experian credit indicator is above 560.',
      'You have no county court judgements, individual voluntary arrangements, bankruptcies or insolvencies.',
      'Your landlord agrees to a Nuvaro™ policy.',
    ],
  },
  notCoveredList: {
    title: 'What is not covered',
    items: [
      'Your own liability for damage to the property.',
      'Rent that you leave unpaid for a reason that the policy doesn’t cover.',
    ],
  },
  coveredList: {
    title: 'What is covered',
    items: ['Losing your job.', 'A cut in your working hours.', 'A cut in your pay.', 'Serious illness.', 'Injury.'],
  },
  restrictionsList: {
    title: 'Restrictions on cover',
    items: ['Cover is limited to 8 weeks’ rent.', 'Unpaid rent is covered only if:'],
  },
  restrictionsSubSecondList: [
    'it results from one of the events above, and',
    'that event happens while your policy is in force.',
  ],
  furtherPointsList: {
    title: 'Further points',
    items: [
      'The policy is a one-off payment. Unlike a cash deposit, it isn’t returned when you move out.',
      'It doesn’t replace your tenancy agreement.',
      'This page is a summary: please read the full terms and conditions.',
    ],
  },
  linkText: 'View Full Terms & Conditions',
};

export const whyShouldPayTraditionalDeposit = {
  header: 'Traditional deposit',
  title: 'Paying a cash deposit',
  description: 'Dovrel has partnered with a deposit protection scheme to take traditional deposits.',
  firstText: 'Through Dovrel, your agent or landlord protects your deposit in a government-regulated scheme.',
  subTitle: 'How it works',
  listText: [
    'Accept the invite to rent from your agent or landlord.',
    'Pay your deposit with Dovrel.',
    'Your money goes to the scheme, which registers the deposit. You, your agent and your landlord get a reference number to track it.',
  ],
  text: 'The scheme is authorised by the UK Government to protect tenancy deposits.',
};

const closingSteps = [
  'They consent to replacing your cash deposit with Nuvaro™.',
  'They can sign up with Dovrel for free.',
  'Share your Leasecard with the estate agent or landlord (if renting directly from them).',
  'They invite you to accept a Nuvaro™ policy.',
  'You go Nuvaro™!',
];

export const nextSteps = {
  title: 'Next steps',
  requirements:
    "You'll need your landlord's approval to switch to a Nuvaro™ policy (we'll send them all the details). You'll also need to have lived in the UK for 6 months, so we can find your Experian credit indicator.",
  moving: [
    'Complete your Leasecard for a instant quote.',
    'Find your new home.',
    'Contact your landlord or estate agent (if an agent will manage your rental property).',
    ...closingSteps,
  ],
  alreadyPaidTitle: "You've already paid a deposit",
  alreadyPaid: [
    'Complete your Leasecard for an instant quote.',
    'Contact your estate agent or landlord (if renting directly from them).',
    ...closingSteps,
  ],
};

export const whatYouNeedToKnow = {
  header: 'How do I go Nuvaro™?',
  movingTitle: 'Moving into a new rental property',
  buttonText: 'Complete your Leasecard now',
};

export const preQualified = {
  header: "You've pre-qualified for Nuvaro™. These are your next steps.",
  movingTitle: 'Moving into a new home',
  formTitle: 'Invite your landlord or estate agent to join Dovrel',
  email: { label: 'Their email', placeholder: 'Type email here' },
  notNow: 'Not Now',
  modalText:
    "We've let your landlord or estate agent know that you'd like to use Nuvaro™. We'll be in touch when we hear back.",
};
