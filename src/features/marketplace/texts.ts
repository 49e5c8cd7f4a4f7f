/**
 * Holds the wording of the product, partner, charity and community pages as plain objects. The
 * `service…` objects are more than dictionaries: the partner screens spread them into a page
 * component, so their keys act as prop names and the shape of `price`, `list` and `terms` matters.
 * A few extra keys are read by one screen by name. Apart from the insurers' disclaimer, nothing is
 * computed.
 */
export const productPage = {
  unavailable: 'This offer is not available right now.',
  upgradeToPremium: 'Upgrade to Premium',
};

/**
 * Written in capitals in the text itself, so it reads that way without a style.
 */
export const serviceCommon = { inPartnershipWith: 'IN PARTNERSHIP WITH' };

/**
 * Puts the partner's name into one shared sentence, so a change to it reaches each object that
 * calls this. The calls run while the module loads, which is why the function has to stand above
 * the objects that use it.
 */
const disclaimer = (partner: string) =>
  `This insurance is provided by ${partner}, whose terms, exclusions and eligibility rules apply. Dovrel only introduces you, gives no advice, and may receive a commission.`;

/**
 * The last two keys are for `LakaHome`, which reads them by name to build its promotion; the rest
 * describe the page itself.
 */
export const serviceLaka = {
  title: 'Bicycle insurance',
  subtitle: 'Get cover for your kit at home and on the go',
  price: { label: 'FROM', value: '£4 a month' },
  lead: 'Cover for your bike, wherever you lock it',
  body: 'Laka insures your bike and your cycling kit month by month, so that a theft or a crash doesn’t keep you off the road.',
  list: {
    title: 'What’s covered:',
    items: [
      'Theft, at home and on the go',
      'Damage, accidental and vandalism',
      'Loss, by third-parties like an airline or courier',
    ],
  },
  terms: { text: disclaimer('Laka') },
  creditToFollowOurLink: '£10 credit when you follow our link',
  termsDisclaimerLaka: '(terms and eligibility apply)',
};

/**
 * Here `label` and `value` form one sentence across two lines, "GET A QUOTE IN" and "30 seconds",
 * so they have to be edited together. The list has items but no title.
 */
export const servicePluto = {
  title: 'Travel insurance',
  subtitle: 'Get the best cover when going abroad',
  price: { label: 'GET A QUOTE IN', value: '30 seconds' },
  lead: 'Travel insurance that you can understand',
  body: 'Tell Pluto where you’re going and when, and choose the cover that suits your trip.',
  list: {
    items: [
      'Jargon-free policies with transparent pricing',
      'Cover for one trip or for a whole year',
      'Add only the extras that you need',
      'Manage your policy from your phone',
    ],
  },
  terms: { text: disclaimer('Pluto') },
};

/**
 * These terms have a title as well as a text. There is no list, so the description stands alone.
 */
export const serviceCuvva = {
  title: 'Short-term car insurance',
  subtitle: 'Get cover for only when you need it',
  price: { label: 'COVER LENGTH', value: '1 hour to 28 days' },
  lead: 'Borrowing a car for moving day?',
  body: 'Cuvva insures you on someone else’s car for an hour, a weekend or a few weeks. Get a quote on your phone and choose when the cover starts.',
  terms: { title: 'Terms and Conditions', text: disclaimer('Cuvva') },
};

/**
 * `button` is a plain string here, unlike the object that `PartnerPage` takes for its button, so
 * this object can't be spread into `PartnerPage` directly.
 */
export const serviceEnergy = {
  title: 'Energy',
  subtitle: 'Switch & save to make sure you’re not overpaying.',
  price: { label: 'SAVE AN AVERAGE', value: '£300 /per year' },
  lead: 'If you pay the bills, you can usually choose the supplier',
  body: 'A new tenancy often starts on the supplier’s standard tariff. Compare gas and electricity deals with MoneySuperMarket to see whether you could pay less.',
  button: 'Browse deals',
};

/**
 * `BoughtHome` spreads this object and pairs it with the key `boughtByMany`; the three spellings
 * differ, so a search for one of them misses the others.
 */
export const serviceBoughBy = {
  title: 'Pet insurance',
  subtitle: 'Award-winning pet insurance that owners love',
  price: { label: 'COVER UP TO', value: '£15k vet fees' },
  lead: 'Look after the smallest member of the household',
  body: 'Bought By Many has a range of policies for cats and dogs, so that an unexpected visit to the vet needn’t come out of the rent.',
  list: {
    title: 'Choose cover that offers:',
    items: [
      'Vet fees for accidents and illness',
      'A yearly limit that suits your budget',
      'Options for pre-existing conditions',
      'Cover for more than one pet',
      'Claims that you can make online',
    ],
  },
};

/**
 * `lead` and `commuterClubDescWithSpace` say the same, but the second breaks the line after the
 * question mark. `CommuterClubHome` chooses between them by window width, so a change of wording
 * has to be made in both.
 */
export const serviceCommuterClub = {
  title: 'Commuter Club',
  subtitle: 'Save £100’s on your commute',
  price: { label: 'SAVE OVER', value: '£300 a year' },
  lead: 'Want a better value commute? Join the club.',
  commuterClubDescWithSpace: 'Want a better value commute?\nJoin the club.',
  body: 'An annual season ticket costs less than twelve monthly ones. Commuter Club lets you have the annual ticket and pay for it month by month.',
  list: {
    title: 'Getting a Commuter Club ticket is easy:',
    items: [
      'Quick online sign up',
      'Delivered to your door',
      'Cancel or change route anytime',
      'No nonsense 5* service',
      'Pay monthly by direct debit',
    ],
  },
  button: 'Get Signed Up',
};

/**
 * `itWorkLikeThis` and `steps` are read by name in `CustomService`, which numbers the steps in the
 * order of this array. They belong to its children, not to the `list` key that other partners use.
 */
export const serviceAnorak = {
  title: 'Income Protection',
  subtitle: 'Monthly payment if you can’t work due to illness.',
  price: { label: 'FROM', value: '£5 a month', hasAsterisk: true },
  lead: 'Ever thought about what would happen if a long-term illness stopped you from being able to work?',
  body: 'Most people’s savings would not pay the rent for long. Income protection pays you a monthly amount while illness or injury keeps you from working.',
  itWorkLikeThis: 'It works like this:',
  steps: [
    'Find out what you need to protect',
    'Choose what cover you want to buy',
    'Get personalised quotes',
    'Apply online in minutes',
  ],
};

export const comingSoon = 'Coming soon';

/**
 * The paragraphs are separate keys, not one text with line breaks, so each can be rendered as its
 * own element.
 */
export const charity = {
  pageTitle: 'Charity',
  cardTitle: 'Causes we care about',
  content: {
    paragraph1:
      'We believe that everyone should have a safe roof over their head and a chance to build a better life. That’s why we pledge 3% of our profits to charitable causes that help alleviate homelessness.',
    paragraph2: 'We’ll share more soon on how you can help with this cause and others.',
  },
};

/**
 * Has the same shape as `charity`: two titles and a `content` of two paragraphs.
 */
export const community = {
  pageTitle: 'Community',
  cardTitle: 'Shape the future of Dovrel',
  content: {
    paragraph1:
      'We want landlords and renters to succeed together, so we’re building a community based on trust and mutual understanding.',
    paragraph2: 'More information will follow on how Dovrel will make that happen.',
  },
};
