export const serviceCommon = {
  yourPersonalDetails: 'Your personal details',
  ifYouGivePermission:
    'If you give permission we can use the data you have already provided us with to complete part of your form.',
  chooseOne: 'Choose One',
};

const sharingNotice = (partner: string) =>
  `By continuing you give Dovrel permission to share the information above with ${partner}. We will only share your information with ${partner} once you have finished.`;

const tncForOffer = "T&C'S FOR THE OFFER:";

export const serviceAnorak = {
  getCoverInCaseOfIllnessOrInjury: 'Get cover in case of illness or injury',
  everThoughtAboutWhatWould:
    'Ever thought about what would happen if a long-term illness stopped you from being able to work?',
  /** Each has a plain and a bold part. */
  bullets: [
    ['Find out', ' what you need'],
    ['Choose from', ' personalised cover options'],
    ['Get a quotes in minutes,', ' from £5/month'],
  ],
  seeFullTermsConditions: 'See full Terms & Conditions',
  tacSectionAnorak: [
    {
      title: tncForOffer,
      subTitle: [
        'Quotes are provided by Anorak. By using its website and services you agree to Anorak’s terms of use and privacy policy, which you can read there before you apply.',
        'A quote is based on the information that you give. It is not an offer of insurance: the price and the cover depend on your circumstances, and on the insurer accepting your application.',
        'Please answer every question fully and truthfully, or a claim may be refused. Cover starts only once the insurer has confirmed it.',
        'Dovrel only introduces you to Anorak, gives no advice, and may receive a commission.',
      ].join('\n\n'),
    },
  ],
  permissionAnorak: ['Your first and last name', 'Your email', 'Your date of birth'],
  byContinuingYouGiveDovrelPermission: sharingNotice('Anorak'),
  whatIsYourDateOfBirth: 'What is your date of birth? *',
  whatIsYourEmploymentType: 'What is your employment type?',
  whatYourMainOccupation: 'What’s your main occupation? Start typing and choose the closest match for now.  *',
  occupation: 'Main occupation',
  search: 'Search',
  whatIsYourGender: 'What is your gender?',
  quotesAreReady: 'Your details are with Anorak. If its page didn’t open, ',
  openQuotes: 'continue to Anorak',
  EMPLOYMENT_TYPE_LIST_TEXT: {
    EMPLOYED_FULLTIME: 'Employed Full-Time',
    EMPLOYED_PARTTIME_LESS16HR: 'Employed part time less than 16 hours per week',
    EMPLOYED_PARTTIME_MORE16HR: 'Employed part time more than 16 hours per week',
    RETIRED: 'Retired',
    SELF_EMPLOYED_LIMITED_COMPANY: 'Self employed Ltd company',
    SELF_EMPLOYED_PARTNERSHIP: 'Employed as partnership',
    SELF_EMPLOYED_SOLE_TRADER: 'Self employed sole trader',
    UNEMPLOYED: 'Unemployed',
  },
  GENDER_LIST_TEXT: { MALE: 'Male', FEMALE: 'Female' },
};

const thisCreditCanBeUsedTowards =
  'The £20 credit can be used towards the premiums of a new Urban Jungle contents policy, and can’t be exchanged for cash. Urban Jungle is authorised and regulated by the Financial Conduct Authority. Dovrel is not associated with Urban Jungle, and may receive a commission for introducing you.';

export const serviceUrbanJungle = {
  contentInsurance: 'Contents insurance',
  designedForRenters: 'Designed for renters',
  from: 'FROM',
  inPartnershipWith: 'IN PARTNERSHIP WITH',
  pricePerMonth: '£5 a month',
  getFlexiblePayDescription: 'Get a flexible, pay-monthly policy that is designed for renters',
  urbanJungleCoverProtexts: 'Urban Jungle protects your things at home and anywhere in the world, all on one plan.',
  simpleJargonFreeProcess: 'Simple jargon-free process.\nGet a quote in only',
  simpleJargonFreeProcessWeb: 'Simple jargon-free process. Get a quote in only',
  fiveQuestions: ' 5 questions.',
  aFlexibleMonthlyPolicy: 'A flexible monthly policy with',
  noFees: ' no fees',
  forMaking: ' for making changes.',
  tncForOffer,
  thisCreditCanBeUsedTowards,
  tacSectionUrbanJungle: [
    { title: tncForOffer, subTitle: thisCreditCanBeUsedTowards },
    {
      title: '*ELIGIBILITY FOR £5 PER MONTH POLICY',
      subTitle:
        'The advertised price is for the basic policy, for one adult. Your own price depends on where you live, who you cover and the cover that you choose.',
    },
  ],
  permissionUrbanJungle: ['Your first and last name', 'Your email', 'Your DOB', 'Your phone number', 'Your address'],
  byContinuingYouGiveDovrelPermissionUj: sharingNotice('Urban Jungle'),

  enterYourPostalCode: 'Please enter your postcode',
  postalCodeHint: 'Eg M1 1HP',
  enterTheNumberAndStreetName: 'Enter the number and street name of the address to be insured',
  streetHint: 'Your street',
  enterTheTownOrCity: 'Enter the Town or City of the address to be insured',
  cityHint: 'Your town or city',
  areYouRentingOrOwningThisHouse: 'Are you renting or owning this house?',
  areYouRentingOrOwningThisHouseList: { Rented: 'Renting', Owned: 'Owning' },
  howManyOtherAdultsDoYouLiveWith: 'How many other adults (+18) do you live with?',
  numberOfAdults: 'Number of adults',
  adultCounts: { 0: 'None', 1: '1 Adult', 2: '2 Adults', 3: '3 Adults', 4: '4 Adults', 5: '5 Adults' },
  numbersName: { 1: 'one', 2: 'two', 3: 'three', 4: 'four', 5: 'five' },
  howDoYouKnowAdult: 'How do you know adult',
  relationWithAdult: 'Relation with adult',
  relationWithAdultOneList: {
    family: 'Family',
    partner: 'Partner',
    spouse: 'Spouse',
    workFriend: 'WorkFriend',
    schoolUniFriend: 'SchoolUniFriend',
    other: 'Other',
  },
  whoDoYouWantToCoverOnThePolicy: 'Who do you want to cover on the policy?',
  adultsToCover: 'Adults to cover',
  adultsToCoverList: { everyone: 'Everyone', justMe: 'Just Me' },

  theseAreThePoliciesWeSelectedForYouUj: 'These are the policies we selected for you',
  noQuotes: 'There are no quotes to show. Go back to ask for new ones.',
  policyTypes: { good: 'BASIC POLICY', better: 'ESSENTIAL POLICY', best: 'DELUXE POLICY' },
  perMonth: '/per month',
  headMonthlyCover: 'Home contents cover',
  headTerm: 'Tenants liability cover',
  headType: 'Out of home cover',
  headWaiting: 'Excess',
  selectPolicy: 'Select policy',
  glossary: 'Glossary',
  glossaryEntries: [
    {
      title: 'OUT OF HOME COVE',
      text: 'Out of home cover protects the things that you take out of the house, such as phones, laptops, bikes and jewellery.',
    },
    { title: 'TENANTS LIABILITY COVER', text: "Cover for accidental damage to your landlord's property" },
    {
      title: 'EXCESS',
      text: 'Your excess is the amount that you pay towards a claim. If you claim £1000 and your excess is £100, you receive £900. You can choose from a range of excesses, and change yours after choosing your cover.',
    },
  ],
};
