import { history } from '@/core/navigation/history';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { initialState, updatePassportState } from '@/state/statuses';
import { inStore } from '@/ui/testing/inStore';
import { openSection } from './actions';
import type { SectionName } from './shared/sections';

const request = { id: 'r1', companyName: 'Marlow Lettings', isReviewed: true };

const cases: [SectionName, Partial<PassportStatuses>, string][] = [
  ['income', { rentAndIncomeState: { incomeStatus: 'NO' } }, '/education/income'],
  ['income', { rentAndIncomeState: { incomeStatus: 'PENDING' } }, '/income'],
  ['rent', { rentAndIncomeState: { rentStatus: 'NOT_RENT' } }, '/rent'],
  ['creditCheck', { creditCheckState: { status: 'NO' } }, '/education/credit-check'],
  ['creditCheck', { creditCheckState: { status: 'DRAFT' } }, '/account-details/confirm'],
  ['creditCheck', { creditCheckState: { status: 'EXPIRED' } }, '/credit-check/expired'],
  ['creditCheck', { creditCheckState: { status: 'ERROR' } }, '/credit-check/submit'],
  ['creditCheck', { creditCheckState: { status: 'MANUAL_REVIEW' } }, '/credit-check/overview'],
  ['rentalPreferences', { rentalPreferences: { status: 'DONE' } }, '/change-rental-preferences'],
  ['employerReference', { employerReferenceState: { status: 'STUDENT' } }, '/references/employer/new-reference'],
  ['employerReference', { employerReferenceState: { status: 'PENDING' } }, '/employer-reference'],
  ['landlordReference', { landlordReferenceState: { status: 'NO' } }, '/education/landlord-references'],
  ['landlordReference', { landlordReferenceState: { status: 'HOMEOWNER' } }, '/'],
  ['landlordReference', {}, '/'],
  ['savings', { savingsState: { status: 'NO' } }, '/education/savings'],
  ['savings', { savingsState: { status: 'DONE' } }, '/savings'],
  ['identityVerification', { identityVerificationStatus: 'REQUIRED' }, '/education/identity-verification'],
  ['guarantorRequest', { guarantorsState: { status: 'DONE' } }, '/connections/guarantor/list'],
  [
    'rightToRent',
    { rightToRentVerificationStatus: 'NOT_STARTED', rightToRentPendingRequests: [request] },
    '/education/right-to-rent',
  ],
  [
    'rightToRent',
    { rightToRentVerificationStatus: 'IN_PROGRESS', rightToRentPendingRequests: [request] },
    '/right-to-rent/allow-access',
  ],
  ['rightToRent', { rightToRentVerificationStatus: 'IN_PROGRESS' }, '/right-to-rent/choose-id-verification'],
  ['rightToRent', { rightToRentVerificationStatus: 'NO' }, '/right-to-rent/overview'],
];

test.each(cases)('%s with %j opens %s', (section, record, path) => {
  history.replace('/');
  const store = inStore();
  store.dispatch(updatePassportState({ ...initialState.passport, ...record }));
  store.dispatch(openSection(section));
  expect(history.location.pathname).toBe(path);
});
