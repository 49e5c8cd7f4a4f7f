import { isWeb } from '@/platform/os';

/** Paths are appended to the URL, each with its own slash. */
const withoutSlash = (url?: string) => url?.replace(/\/+$/, '');
/** An id is appended to the URL, which may want it in its query or hash. */
const withSlash = (url?: string) => (url && !/[?#]|\/$/.test(url) ? `${url}/` : url);

/**
 * URLs and codes that depend on the deployment. The web build uses the page's origin; phone builds get it at build
 * time: `EXPO_PUBLIC_WEB_APP=https://… npx expo export`. Metro inlines these variables, so spell them out in full.
 */
export const webAppUrl =
  withoutSlash(process.env.EXPO_PUBLIC_WEB_APP) || (isWeb ? globalThis.location.origin : 'https://app.dovrel.example');

export const apiUrl = withoutSlash(process.env.EXPO_PUBLIC_API) || `${webAppUrl}/api`;

/** Base URL of the content system's images. */
export const contentUrl = withoutSlash(process.env.EXPO_PUBLIC_CONTENT) || `${webAppUrl}/content`;

// There is no sandbox when a different back end is configured.
const sandboxUrl = process.env.EXPO_PUBLIC_API ? '' : `${webAppUrl}/sandbox`;
/** Whether stand-ins for third-party services may act. The sandbox listens on loopback only. */
export const isSandboxBackEnd = /^http:\/\/(localhost|127\.0\.0\.1)[:/]/.test(sandboxUrl);
const inSandbox = (page: string) => sandboxUrl && `${sandboxUrl}/${page}`;

/** The remote config endpoint. Without it the defaults apply. */
export const remoteConfigUrl = process.env.EXPO_PUBLIC_REMOTE_CONFIG || inSandbox('config');
/** The bank-link widget's page. */
export const bankLinkUrl = process.env.EXPO_PUBLIC_BANK_LINK || inSandbox('bank');
/** As in app.json. Banks return to the Android app by this name. */
export const androidPackageName = 'com.dovrel.vosta';
/** The help desk's hosted chat page. It is given a random `conversation` id, and nothing about the renter. */
export const chatUrl = process.env.EXPO_PUBLIC_CHAT || (isSandboxBackEnd ? inSandbox('chat') : '');
/** The survey service's web script. Without it the browser shows no surveys. */
export const surveyScriptUrl = process.env.EXPO_PUBLIC_SURVEY_SCRIPT || inSandbox('survey-script');
/** The hosted checkout and the identity vendor's page. A session's id is appended. */
export const stripeUrl =
  withSlash(process.env.EXPO_PUBLIC_CHECKOUT) || inSandbox('checkout/') || 'https://checkout.example/';
export const identityVendorUrl =
  withSlash(process.env.EXPO_PUBLIC_IDENTITY) || inSandbox('identity/') || 'https://identity.example/';
/** The sandbox endpoint that logs calls to third-party services. */
export const outsideLogUrl = isSandboxBackEnd ? inSandbox('outside') : '';

/** Our ids at third-party services. */
export const serviceKeys = {
  messagingSite: process.env.EXPO_PUBLIC_MESSAGING_SITE ?? '',
  messagingKey: process.env.EXPO_PUBLIC_MESSAGING_KEY ?? '',
  chatAndroid: process.env.EXPO_PUBLIC_CHAT_ANDROID ?? '',
  chatIos: process.env.EXPO_PUBLIC_CHAT_IOS ?? '',
  surveys: process.env.EXPO_PUBLIC_SURVEYS ?? '',
  surveysAlternative: process.env.EXPO_PUBLIC_SURVEYS_ALTERNATIVE ?? '',
};

// The sandbox also serves our website, under this machine's other host name, because links to the app's own origin open
// in-app.
const otherName: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };
const [, host = ''] = /^http:\/\/([^:/]+)/.exec(sandboxUrl) ?? [];
const siteInSandbox = otherName[host] && inSandbox('site').replace(host, otherName[host]);

const partnerSite = (name: string, url: string) => (siteInSandbox ? `${siteInSandbox}/partners/${name}` : url);

/** Sites that the app links to. */
export const sites = {
  dovrel: siteInSandbox || 'https://www.dovrel.example',
  help: siteInSandbox || 'https://help.dovrel.example',
  energy: partnerSite('Energy-deals', 'https://energy.dovrel.example'),
  experian: 'https://www.experian.co.uk',
  equifax: 'https://www.equifax.co.uk',
  transUnion: 'https://www.transunion.co.uk',
  citizensAdvice: 'https://www.citizensadvice.org.uk',
  government: 'https://www.gov.uk',
  addressChanger: partnerSite('Address-changer', 'https://zozerorud.example'),
  myDeposits: partnerSite('mydeposits', 'https://mydeposits.example'),
  rentGuarantor: partnerSite('RentGuarantor', 'https://rentguarantor.example'),
  anorak: partnerSite('Anorak', 'https://anorak.example'),
  pillar: partnerSite('Pillar', 'https://pillar.example'),
  urbanJungleReviews: partnerSite('Reviews', 'https://reviews.example/urban-jungle'),
  cuvva: partnerSite('Cuvva', 'https://cuvva.example'),
  laka: partnerSite('Laka', 'https://laka.example'),
  pluto: partnerSite('Pluto', 'https://pluto.example'),
  boughtByMany: partnerSite('Bought-By-Many', 'https://boughtbymany.example'),
  commuterClub: partnerSite('Commuter-Club', 'https://commuterclub.example'),
};

export const supportEmail = 'support@dovrel.example';
export const supportPhone = '020 7946 0300';

/** The guarantor partner is invited like any other guarantor, at this e-mail address. */
export const rentGuarantorEmail = 'applications@rentguarantor.example';

/** Our referral codes at partners. */
export const partnerCodes = {
  rentGuarantor: 'dovrel',
  laka: 'dovrel',
  pluto: { tap_a: 'dovrel', tap_s: 'dovrel' },
  boughtByMany: { PID: 'dovrel', AID: 'dovrel' },
};

/** Users with these e-mail domains are staff and may use the test settings. Every address ends with an empty one. */
export const staffDomains: readonly string[] = (process.env.EXPO_PUBLIC_STAFF_DOMAINS || '@dovrel.example')
  .split(',')
  .map((domain) => domain.trim())
  .filter(Boolean);
