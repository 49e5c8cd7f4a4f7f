/** A fictional partner's offer: the source of tiles, adverts, checklist items and product pages. */
export type Offer = {
  key: string;
  partner: string;
  category: 'Utilities' | 'Insurance' | 'Moving' | 'Money' | 'Home';
  title: string;
  text: string;
  price?: string;
  /** Its group in the moving-in checklist, if listed there. */
  checklist?: {
    priority: 'HIGH_PRIORITY' | 'MEDIUM_PRIORITY' | 'ALSO_IMPORTANT';
    task: string;
    without?: 'logo' | 'link';
  };
  /** Its colour, flag and tagline, if shown as an advert. */
  advert?: { colour: string; flag: string; text: string };
  /** The partner's review score. The content store has a picture for each of these. */
  rating?: 4.3 | 4.6 | 4.8;
  emphasis: string;
  bullets: string[];
  button: string;
  /** Where the button leads, if not to the partner's site. */
  link?: string;
};

export const offers: Offer[] = [
  {
    key: 'brightwire-broadband',
    partner: 'Brightwire',
    category: 'Utilities',
    title: 'Broadband for renters',
    text: 'Fast broadband on a rolling contract, so it ends when your tenancy does.',
    price: '£24 a month',
    checklist: { priority: 'HIGH_PRIORITY', task: 'Set up broadband' },
    advert: { colour: '#2f2a6b', flag: 'No set-up fee', text: 'Ends when your tenancy does' },
    rating: 4.6,
    emphasis: 'Online from your first day',
    bullets: ['No contract longer than a month', 'Router posted before you move', 'Move it with you for free'],
    button: 'See broadband deals',
  },
  {
    key: 'fernhill-energy',
    partner: 'Fernhill Energy',
    category: 'Utilities',
    title: 'Gas and electricity',
    text: 'Tell one supplier that you have moved in, and pay only for what you use.',
    price: 'From £62 a month',
    checklist: { priority: 'HIGH_PRIORITY', task: 'Choose who supplies your energy' },
    emphasis: 'One less call on moving day',
    bullets: ['Renewable electricity', 'Send a photo of the meter, we do the rest', 'No exit fees'],
    button: 'Get a quote',
  },
  {
    key: 'nestwell-contents',
    partner: 'Nestwell',
    category: 'Insurance',
    title: 'Contents insurance',
    text: 'Cover for your belongings, even in a shared house. Change or cancel whenever you like.',
    price: 'From £5 a month',
    checklist: { priority: 'MEDIUM_PRIORITY', task: 'Insure your belongings' },
    advert: { colour: '#0f5f59', flag: 'First month free', text: 'Covers what is yours, wherever you live' },
    rating: 4.8,
    emphasis: 'Your things are not on your landlord’s policy',
    bullets: [
      'Cover from £5,000',
      'Accidental damage to your landlord’s furniture',
      'Bikes and laptops outside the home',
    ],
    button: 'Get covered',
  },
  {
    key: 'tandem-removals',
    partner: 'Tandem Removals',
    category: 'Moving',
    title: 'A van and two people',
    text: 'Book by the hour, and change the date up to two days before.',
    price: 'From £45 an hour',
    checklist: { priority: 'MEDIUM_PRIORITY', task: 'Book your move' },
    advert: { colour: '#7a3b12', flag: '10% off', text: 'Book by the hour, move in a day' },
    rating: 4.3,
    emphasis: 'Moving day, lighter',
    bullets: ['Boxes and blankets included', 'Insured up to £10,000', 'Free change of date'],
    button: 'Check dates',
  },
  {
    key: 'attic-storage',
    partner: 'Attic',
    category: 'Moving',
    title: 'Storage between two homes',
    text: 'They collect your boxes and bring them back when you have the keys.',
    price: '£1 a box a week',
    checklist: { priority: 'ALSO_IMPORTANT', task: 'Store what can’t come yet', without: 'link' },
    emphasis: 'For the week between two tenancies',
    bullets: ['Collected from your door', 'Photos of every box', 'No minimum stay'],
    button: 'Store my things',
  },
  {
    key: 'pennywise-savings',
    partner: 'Pennywise',
    category: 'Money',
    title: 'Save for your deposit',
    text: 'Puts your spare change aside, and pays interest on it.',
    advert: { colour: '#3a2f73', flag: '4% interest', text: 'Puts your spare change aside' },
    emphasis: 'Small change adds up',
    bullets: ['Take it out at any time', 'Protected up to £85,000', 'Set a date and an amount to aim for'],
    button: 'Start saving',
  },
  {
    key: 'second-nest-furniture',
    partner: 'Second Nest',
    category: 'Home',
    title: 'Furniture by the month',
    text: 'Rent a sofa or a whole flat’s worth, and give it back when you leave.',
    price: 'From £9 a month',
    checklist: { priority: 'ALSO_IMPORTANT', task: 'Furnish your new home', without: 'logo' },
    emphasis: 'A home that feels like one, today',
    bullets: ['Delivered and built for you', 'Swap a piece after three months', 'Collected for free'],
    button: 'Browse furniture',
  },
];

/** Product pages that no tile leads to. */
export const unlistedOffers: Offer[] = [
  {
    key: 'pillar',
    partner: 'Pillar',
    category: 'Money',
    title: 'A credit card for better scores',
    text: 'Small purchases, paid back on time, show lenders that they can rely on you.',
    price: 'With Premium',
    rating: 4.6,
    emphasis: 'Build a credit history from scratch',
    bullets: ['Checking won’t affect your score', 'A limit that starts low', 'A reminder before every payment'],
    button: 'See if I’m eligible',
  },
  {
    key: '_dovrelpremium',
    partner: 'Dovrel',
    category: 'Money',
    title: 'DovrelGrow Premium',
    text: 'Report your rent, and see your credit report as lenders do.',
    emphasis: 'Make your rent count',
    bullets: ['Rent reported to all three agencies', 'Your credit score and report', 'Tips to improve them'],
    button: 'See the plans',
    link: '/rent-track/rt-plan-list/RENT_TRACKING/UPGRADE/PREM',
  },
];

/** In pounds. */
export const ADDRESS_CHANGER_PRICE = 29.99;

/** Tiles that lead to a page built into the app. Without a path, the tile is of the HTML kind. */
const builtIn: [category: Offer['category'], title: string, text: string, path?: string, price?: string][] = [
  [
    'Moving',
    'Change your address',
    'Tell the council, HMRC and others in one go.',
    '/address-changer',
    `£${ADDRESS_CHANGER_PRICE}`,
  ],
  ['Moving', 'Rent without a deposit', 'See what insurance would cost instead.', '/services/dfi/insurance'],
  ['Insurance', 'Compare contents cover', 'Three quotes from Urban Jungle.', '/services/contents_insurance'],
  ['Insurance', 'Income protection', 'Quotes from Anorak, in case you can’t work.', '/services/income_protection'],
  ['Insurance', 'Bicycle insurance', 'Cover for your kit at home and on the go.', '/services/bicycle_insurance'],
  ['Insurance', 'Travel insurance', 'A quote in 30 seconds.', '/services/travel_insurance'],
  ['Insurance', 'Short-term car insurance', 'From 1 hour to 28 days.', '/services/short_term_car_insurance_'],
  ['Insurance', 'Pet insurance', 'Up to £15k of vet fees.', '/services/pet_insurance'],
  ['Utilities', 'Compare energy deals', 'Make sure you’re not overpaying.', '/services/energy'],
  ['Utilities', 'TV and broadband', 'Ask Sky to call you about a package.', '/services/sky', '£39 a month'],
  ['Money', 'Budget tracker', 'See where your money goes, and set budgets.', '/budget-tracker'],
  ['Money', 'What rent can you afford?', 'Weigh rent and bills against your income.', '/rent-affordability'],
  ['Money', 'Commuter Club', 'An annual season ticket, paid monthly.', '/services/commuter_club'],
  ['Money', 'Keep paying the rent', 'A monthly payment if illness stops you working.'],
];

export const builtInTiles = builtIn.map(([category, title, description, redirection, price = '']) => ({
  category,
  title,
  description,
  redirection,
  price,
  type: redirection ? 'NON-HTML' : 'HTML',
  jsonbody: redirection ? null : { contents: { id: 'income-protection' } },
  product_page: null,
}));

export const categories = ['All', 'Utilities', 'Insurance', 'Moving', 'Money', 'Home'].map((name) => ({
  id: name.toLowerCase(),
  name,
}));

const svg = 'image/svg+xml';
const picture = (id: string) => ({ id, type: svg });

/** The pictures of an offer in the content store. */
const logoOf = ({ key }: Offer) => picture(`logo-${key}.svg`);
const wordMarkOf = ({ key }: Offer) => picture(`wordmark-${key}.svg`);
const ratingOf = ({ rating }: Offer) => (rating ? picture(`rating-${rating * 10}.svg`) : null);
const pictureOf = ({ key }: Offer) => picture(`picture-${key}.svg`);
const headerOf = ({ key }: Offer) => picture(`header-${key}.svg`);
const wideHeaderOf = ({ key }: Offer) => picture(`header-${key}-wide.svg`);

const trackingOf = ({ key }: Offer) => ({ promo_id: `${key}-2026`, product: { name: key } });

export const tileOf = (offer: Offer) => ({
  title: offer.title,
  description: offer.text,
  redirection: `/services/common-service/${offer.key}`,
  price: offer.price ?? '',
  type: 'NON-HTML',
  jsonbody: null,
  product_page: { offer_identifier: offer.key, ...trackingOf(offer) },
  credit_rate: null,
  credit_label: null,
  logo_file: wordMarkOf(offer),
  trust_pilot_image: ratingOf(offer),
});

export const advertOf = (offer: Offer, index: number) => ({
  id: offer.key,
  priority: index + 1,
  text_header: offer.title,
  text_body: offer.advert?.text ?? offer.text,
  tag_title: offer.advert?.flag ?? '',
  background_color: offer.advert?.colour ?? '',
  logo: logoOf(offer),
  illustration: pictureOf(offer),
  redirection_url: `/services/common-service/${offer.key}`,
  product_id: offer.key,
  promo_id: `${offer.key}-2026`,
});

export const moverOfferOf = (offer: Offer, index: number) => ({
  id: offer.key,
  title: offer.title,
  text_body: offer.text,
  icon: pictureOf(offer),
  categoryIds: [offer.category.toLowerCase()],
  redirection_url: `/services/common-service/${offer.key}`,
  promo_id: `${offer.key}-2026`,
  product_id: offer.key,
  priority: index + 1,
});

export const checklistOfferOf = (offer: Offer, index: number) => ({
  id: offer.key,
  offer_key: offer.key,
  priority: offer.checklist?.priority,
  offer_position: index + 1,
  short_description: offer.checklist?.task,
  logo: offer.checklist?.without === 'logo' ? undefined : logoOf(offer),
  logo_caption: `with ${offer.partner}`,
  CTA_button_link: offer.checklist?.without === 'link' ? undefined : `/services/common-service/${offer.key}`,
  marked_as_completed_firebase_event: `checklist_${index + 1}_marked`,
  completed_item_firebase_event: `checklist_${index + 1}_completed`,
  more_info_firebase_event: `checklist_${index + 1}_more_info`,
  claim_offer_firebase_event: `checklist_${index + 1}_claimed`,
  offer_link: `/services/common-service/${offer.key}`,
  ...trackingOf(offer),
  title: offer.checklist?.task,
  subtitle: offer.text,
  bullet_title: offer.emphasis,
  bullets: offer.bullets,
  footer: `${offer.partner} is a partner of Dovrel. You are free to choose any other firm.`,
  image: wideHeaderOf(offer),
});

export const offerPageOf = (offer: Offer, site: string) => ({
  header: offer.title,
  sub_header: offer.text,
  illustration: headerOf(offer),
  illustration_web: wideHeaderOf(offer),
  price_label: offer.price && 'Price',
  price_value: offer.price,
  logo_label: 'Provided by',
  logo: picture(`name-${offer.key}.svg`),
  emphasis: offer.emphasis,
  body: `It takes a few minutes to get started with ${offer.partner}, and you see the full terms before you agree.`,
  bullets_title: 'What you get',
  bullets: offer.bullets,
  bullet_design: true,
  bullets_footer: '',
  tnc: `This is a made-up offer of a made-up firm: ${offer.partner} sells nothing.`,
  trust_pilot_image: ratingOf(offer),
  trust_pilot_redirection: site,
  cta: offer.button,
  link: offer.link ?? site,
  customer_io: offer.key,
  ...trackingOf(offer),
});
