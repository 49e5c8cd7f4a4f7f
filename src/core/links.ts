import { contentUrl, partnerCodes, sites, webAppUrl } from './config';

/** There is one environment: per-environment settings use their first value. */
export const getEnv = <Value>(production: Value, _other?: unknown) => production;

/** URLs with this prefix open inside the app. */
export const currentWebAppUrl = webAppUrl;
/** An image's URL is this, "/" and its id. */
export const directusAssetsUrl = contentUrl;

/** Paths of the app to which hosted checkout pages return. */
export const stripePaymentURL = '/address-changer/redirect-to-payment-web'; // not a route, but the start of one
export const redirectToStripeURL = '/deposit-free/redirect-to-stripe';

const help = `${sites.help}/hc/en-gb`;
const article = (name: string) => `${help}/articles/${name}`;

export const addBankLearnMore = help;
export const educationUrls = {
  dataUrl: article('Privacy-Policy'),
  openBankUrl: `${help}/sections/FAQs`,
  manualVerificationUrl: article('Verifying-different-income-sources'),
  leasecard: article('What-is-a-Leasecard-'),
  selfCertification: article('I-cannot-verify-my-rent-payments-with-Open-Banking-'),
  manualVerificationSavings: article('What-type-of-Savings-we-accept'),
  selfCertified: article('What-is-Self-Certification-'),
  openBankEducation: article('Open-banking-explained'),
};
export const LEARN_MORE_RT_LINK = article('FAQs-Rent-tracking-');
export const LEARN_MORE_RA_LINK = article('What-is-rental-affordability-');
export const RTR_FAQ_LINK = article('FAQs-Right-to-Rent');
export const RTR_VALID_DOCUMENTS_LINK = article('Generating-your-Right-to-Rent-share-code');
export const IDV_VALID_DOCUMENTS = article('Documents-for-identity-verification');
export const INCOME_HELP_LINK = `${help}/sections/Income`;

/** Sign-up help. */
export const REGISTRATION_HELP_LINK = article('Registering-on-Dovrel');
export const HELP_CENTRE_LINK = help;

export const PRIVACY_POLICY = `${sites.dovrel}/legal/privacy-policy`;
export const TERMS_AND_CONDITIONS = `${sites.dovrel}/legal/terms-of-service`;
export const DOVREL_TC_LINK = TERMS_AND_CONDITIONS;
export const DOVREL_RENT_CONTACT_US = `${sites.dovrel}/contact-us`;

/** How credit reference agencies use personal data. */
export const DOVREL_REFERENCING_TC_LINK = `${sites.experian}/legal/crain/`;
export const EQUIFAX_TC_LINK = `${sites.equifax}/crain/`;
export const TRANSUNION_TC_LINK = `${sites.transUnion}/legal/privacy-centre?#pc-credit-reference`;
export const DOVREL_DEALING_WITH_RENT_ARREARS_LINK = `${sites.citizensAdvice}/housing/renting-privately/during-your-tenancy/dealing-with-rent-arrears/`;
export const GOW_UK_PROVE_IMMIGRATION_STATUS = `${sites.government}/view-prove-immigration-status`;
export const DEPOSIT_CHECKER_LINK = `${sites.myDeposits}/tenants/deposit-checker/`;
export const addressChangerTermsAndCondition = `${sites.addressChanger}/terms-and-conditions/`;

const { boughtByMany, laka, pluto, rentGuarantor } = partnerCodes;

/** Offers of partners in the marketplace. */
export const ServicesURL = {
  anorak: `${sites.anorak}/product/income-protection?partner=dovrel&utm_source=dovrel&utm_campaign=offers&utm_medium=app`,
  cuvva: `${sites.cuvva}/`,
  energy: `${sites.energy}/`,
  laka: `${sites.laka}/business?rfsn=${laka}`,
  pluto: `${sites.pluto}/cover?utm_source=prtnr&utm_medium=dovrel&utm_campaign=marketplace&tap_a=${pluto.tap_a}&tap_s=${pluto.tap_s}`,
  boughtByMany: `${sites.boughtByMany}/?PID=${boughtByMany.PID}&AID=${boughtByMany.AID}`,
  commuterClub: `${sites.commuterClub}/dovrel`,
};

/** The guarantor partner's site, with the referral parameters. */
export const getRentGuarantorRedirectLink = ({ userId }: { userId: number | string }) =>
  `${sites.rentGuarantor}?userId=${userId}&ref=${rentGuarantor}`;
