import { leasecardRouteTextForModals as sentences } from '@/core/texts/nextStep';
import type { PassportStatuses, Status } from '@/state/types/passportStatuses';
import { initialState } from '@/state/statuses';
import { getRedirectPathAndModalTranslations } from './nextStep';

type Sections = {
  income?: Status;
  rent?: Status;
  credit?: PassportStatuses['creditCheckState']['status'];
  profile?: Status;
  employer?: Status;
  landlord?: Status;
  guarantors?: Status;
  identity?: Status;
  isGuarantor?: boolean;
};

/** A record with all sections done but those given; full referencing applies as soon as a reference is named. */
const recordOf = (sections: Sections): PassportStatuses => ({
  ...initialState.passport,
  rentAndIncomeState: { incomeStatus: sections.income ?? 'DONE', rentStatus: sections.rent ?? 'DONE' },
  creditCheckState: { status: sections.credit ?? 'AUTO_VERIFIED' },
  rentalPreferences: { status: sections.profile ?? 'DONE' },
  fullReferencing: Boolean(sections.employer || sections.landlord),
  employerReferenceState: { status: sections.employer ?? 'DONE' },
  landlordReferenceState: { status: sections.landlord ?? 'DONE' },
  guarantorsState: { status: sections.guarantors ?? 'NO' },
  identityVerificationStatus: sections.identity ?? 'NO',
  isGuarantor: sections.isGuarantor ?? false,
});

const nothing: Sections = { income: 'NO', rent: 'NO', credit: 'NO', profile: 'NO' };
const modal = { title: "That's done!", successTitle: 'All complete', text: 'Well done.' };
const home = '/home/my-passport';
const same = 'same';

const textsWith = (says: keyof typeof sentences | 'same' | 'nothing') => {
  if (says === 'same') return modal;
  if (says === 'nothing') return {};
  const routeTexts = sentences[says];
  return { ...modal, routeTexts, text: `Well done.\n${routeTexts}` };
};

type Place = { currentStep?: string; currentPath?: string; selfCertified?: boolean };

test.each<[Sections, Place, path: string, says: Parameters<typeof textsWith>[0]]>([
  [nothing, {}, '/education/income', 'redirectToIncome'],
  [nothing, { currentStep: 'INCOME' }, '/education/rent', 'redirectToRent'],
  [{ rent: 'NO', credit: 'NO' }, { selfCertified: true }, '/education/credit-check', 'redirectToCreditCheck'],
  [{ credit: 'DRAFT' }, {}, '/education/credit-check', 'redirectToCreditCheck'],
  [{ credit: 'EXPIRED' }, {}, '/credit-check/expired', 'redirectToCreditCheck'],
  [{ credit: 'EXPIRED' }, { currentPath: '/credit-check/submit' }, home, same],
  [{ profile: 'NO' }, {}, '/education/rental-preferences', 'redirectToRentPref'],
  [{ profile: 'NO', isGuarantor: true }, {}, home, same],
  [{ employer: 'NO' }, {}, '/education/employer-references', 'redirectToEmployerRef'],
  [{ employer: 'IN_PROGRESS' }, {}, '/employer-reference', 'redirectToEmployerRef'],
  [{ employer: 'NO', landlord: 'NO' }, { currentStep: 'employer-references' }, home, same],
  [{ landlord: 'NO' }, {}, '/education/landlord-references', 'redirectToLandlordRef'],
  [{ landlord: 'FAIL' }, {}, '/references/landlord', 'redirectToLandlordRef'],
  [{ landlord: 'NO', rent: 'HOMEOWNER' }, {}, home, same],
  [{ guarantors: 'REQUIRED' }, {}, home, same],
  [{ guarantors: 'REQUIRED', identity: 'IN_PROGRESS' }, {}, '/connections/guarantor/list', 'redirectToGuarantor'],
  [{ identity: 'REQUIRED' }, {}, '/education/identity-verification', 'nothing'],
  [{ identity: 'ERROR' }, {}, '/identity-verification/overview', 'nothing'],
  [{ employer: 'DONE' }, {}, home, same],
])('after %j, at %j, the renter goes to %s', (sections, place, path, says) => {
  const next = getRedirectPathAndModalTranslations({ statuses: { passport: recordOf(sections) }, modal, ...place });
  expect(next.path).toBe(path);
  expect(next.isPassportComplete).toBeUndefined();
  expect(next.modalTranslations).toEqual(textsWith(says));
});

test('the last step of a full screening completes the Leasecard, and the result is memoised', () => {
  const statuses = { passport: recordOf({ employer: 'DONE', profile: 'NO' }) };
  const ask = () => getRedirectPathAndModalTranslations({ statuses, modal, currentStep: 'rental-preferences' });
  expect(ask()).toMatchObject({ path: home, isPassportComplete: true, modalTranslations: { title: 'All complete' } });
  expect(ask()).toBe(ask());
});
