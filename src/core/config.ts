import { isWeb } from '@/platform/os';

/**
 * Every address and code that depends on who runs the app. The browser takes its own from the page; a phone is told
 * while the app is built: `EXPO_PUBLIC_WEB_APP=https://… npx expo export`. Metro replaces these names as they stand.
 */
export const webAppUrl =
  process.env.EXPO_PUBLIC_WEB_APP || (isWeb ? globalThis.location.origin : 'https://app.dovrel.example');

export const apiUrl = process.env.EXPO_PUBLIC_API || `${webAppUrl}/api`;

/** Where the pictures of the content system stand, each under its id. */
export const contentUrl = process.env.EXPO_PUBLIC_CONTENT || `${webAppUrl}/content`;

// Another back end has no sandbox beside it.
const sandboxUrl = process.env.EXPO_PUBLIC_API ? '' : `${webAppUrl}/sandbox`;
const inSandbox = (page: string) => sandboxUrl && `${sandboxUrl}/${page}`;

/** Values that switch features on and change their content. Without the address the app's own stand. */
export const remoteConfigUrl = process.env.EXPO_PUBLIC_REMOTE_CONFIG || inSandbox('config');
/** The survey service's script for the browser. Without it no survey shows there. */
export const surveyScriptUrl = process.env.EXPO_PUBLIC_SURVEY_SCRIPT || inSandbox('survey-script');
/** Where a reader sees what the outside services would have been told. */
export const outsideLogUrl = inSandbox('outside');

/** Who we are to the outside services. */
export const serviceKeys = {
  messagingSite: process.env.EXPO_PUBLIC_MESSAGING_SITE ?? '',
  messagingKey: process.env.EXPO_PUBLIC_MESSAGING_KEY ?? '',
  surveys: process.env.EXPO_PUBLIC_SURVEYS ?? '',
  surveysAlternative: process.env.EXPO_PUBLIC_SURVEYS_ALTERNATIVE ?? '',
};

// The sandbox plays our website too, under the other name of this machine: the app opens its own address inside itself.
const otherName: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };
const [, host = ''] = /^http:\/\/([^:/]+)/.exec(sandboxUrl) ?? [];
const siteInSandbox = otherName[host] && inSandbox('site').replace(host, otherName[host]);

/** Sites that the app links to. */
export const sites = {
  dovrel: siteInSandbox || 'https://www.dovrel.example',
  help: siteInSandbox || 'https://help.dovrel.example',
  energy: 'https://energy.dovrel.example',
  experian: 'https://www.experian.co.uk',
  equifax: 'https://www.equifax.co.uk',
  transUnion: 'https://www.transunion.co.uk',
  citizensAdvice: 'https://www.citizensadvice.org.uk',
  government: 'https://www.gov.uk',
  addressChanger: 'https://zozerorud.example',
  rentGuarantor: 'https://rentguarantor.example',
  cuvva: 'https://cuvva.example',
  laka: 'https://laka.example',
  pluto: 'https://pluto.example',
  boughtByMany: 'https://boughtbymany.example',
  commuterClub: 'https://commuterclub.example',
};

export const supportEmail = 'support@dovrel.example';

/** The guarantor partner is invited like any other guarantor, under this address. */
export const rentGuarantorEmail = 'applications@rentguarantor.example';

/** Our codes at partners, by which they know who sent a renter. */
export const partnerCodes = {
  rentGuarantor: 'dovrel',
  laka: 'dovrel',
  pluto: { tap_a: 'dovrel', tap_s: 'dovrel' },
  boughtByMany: { PID: 'dovrel', AID: 'dovrel' },
};

/** Whose e-mail address ends like this is staff, and may use the test settings. */
export const staffDomains: readonly string[] = (process.env.EXPO_PUBLIC_STAFF_DOMAINS || '@dovrel.example').split(',');
