/*
 * Checks the choice of the next step, its subtitle and its route together, from one table. Each
 * row overrides parts of the initial passport record, and the step found for it is passed on to
 * the other two functions, just as the code's callers combine them. Rows with several open
 * sections pin down the order of urgency.
 */
import type { PassportStatuses, Status } from '@/state/types/passportStatuses';
import { initialState } from '@/state/statuses';
import { generateSubTitle, getCurrentStep, pageOfStep } from './nextStep';
import type { StepName } from './nextStep';

/**
 * Builds the four core statuses in the order income, rent, credit check, rental preferences. The
 * result is spread into a record, where it replaces these sections whole.
 */
const sections = (
  income: Status,
  rent: Status,
  status: 'AUTO_VERIFIED' | 'DRAFT' | 'EXPIRED' | 'NO',
  profile: Status,
) =>
  ({
    rentAndIncomeState: { incomeStatus: income, rentStatus: rent },
    creditCheckState: { status },
    rentalPreferences: { status: profile },
  }) as const;

/**
 * Leaves no core section open, so a row that adds one more field tests that field alone.
 */
const done = sections('DONE', 'DONE', 'AUTO_VERIFIED', 'DONE');
/**
 * All four are `NO`, which is what makes a renter count as new.
 */
const untouched = sections('NO', 'NO', 'NO', 'NO');
const request = { id: '1', companyName: 'Keys & Co', isReviewed: false };
/**
 * Adds the flag without which the right to rent is never a next step, as the row that sets it back
 * to false shows.
 */
const checking = { ...done, rightToRent: true } as const;

// The columns are the record's overrides, the facts from outside the record, and the expected
// step, subtitle and page. Some rows show precedence: income `FAIL` with credit check `DRAFT`
// gives the credit check, because open work comes before failed work. With the credit check
// verified, the same failed income is next. Others show a condition at work: an employer reference
// of `NO` yields nothing without `fullReferencing`, and a guarantor whose preferences are `DONE`
// still counts as new, since that section is left out for guarantors.
test.each<
  [Partial<PassportStatuses>, Parameters<typeof getCurrentStep>[1], StepName?, subTitle?: string, page?: string]
>([
  [{}, {}, undefined, undefined, undefined],
  [done, {}, undefined, undefined, undefined],
  [{ ...untouched, pendingConnections: 3 }, {}, 'PENDING_INVITE_CONNECTION', '3 Requests Pending', '/connections/list'],
  [{ ...done, pendingConnections: 1 }, {}, 'PENDING_INVITE_CONNECTION', '1 Request Pending', '/connections/list'],
  [untouched, { hasPartnersRequest: true }, 'PARTNERS_REQUEST', 'Request Pending', '/partners/list'],
  [
    { ...untouched, guarantorsState: { status: 'REQUIRED' } },
    {},
    'CONTINUE_GUARANTOR',
    'Next step',
    '/connections/guarantor/list',
  ],
  [untouched, {}, 'NEW', 'Next step', '/education/income'],
  [{ ...sections('NO', 'NO', 'NO', 'DONE'), isGuarantor: true }, {}, 'NEW', 'Next step', '/education/income'],
  [sections('IN_PROGRESS', 'NO', 'NO', 'NO'), {}, 'CONTINUE_VERIFY_INCOME', 'Continue', '/income'],
  [sections('DONE', 'NO', 'NO', 'NO'), {}, 'CONTINUE_VERIFY_RENT', 'Next step', '/education/rent'],
  [
    sections('DONE', 'NO', 'NO', 'NO'),
    { selfCertified: true },
    'CONTINUE_CREDIT_CHECK',
    'Next step',
    '/education/credit-check',
  ],
  [sections('FAIL', 'DONE', 'DRAFT', 'NO'), {}, 'CONTINUE_CREDIT_CHECK', 'Continue', '/account-details/confirm'],
  [sections('DONE', 'DONE', 'EXPIRED', 'NO'), {}, 'CONTINUE_CREDIT_CHECK', 'Continue', '/credit-check/expired'],
  [sections('FAIL', 'DONE', 'AUTO_VERIFIED', 'NO'), {}, 'CONTINUE_VERIFY_INCOME', 'Continue', '/income'],
  [{ ...done, employerReferenceState: { status: 'NO' } }, {}, undefined, undefined, undefined],
  [
    { ...done, fullReferencing: true, landlordReferenceState: { status: 'FAIL' } },
    {},
    'CONTINUE_LANDLORD_REFERENCE',
    'Continue',
    '/references/landlord',
  ],
  [
    { ...done, isGuarantor: true, guaranteedRentersState: { status: 'PENDING' } },
    {},
    'NEW_WITH_GUARANTEED_RENTER_INVITE',
    'Guarantor screening',
    '/connections/renters/list',
  ],
  [
    { ...done, guarantorsState: { status: 'LC_IN_PROGRESS' } },
    {},
    'GUARANTOR_LC_IN_PROGRESS',
    'Almost There',
    '/connections/guarantor/list',
  ],
  [
    { ...checking, rightToRent: false, rightToRentVerificationStatus: 'READY_TO_VERIFY' },
    {},
    undefined,
    undefined,
    undefined,
  ],
  [
    { ...checking, rightToRentVerificationStatus: 'READY_TO_VERIFY' },
    {},
    'CONTINUE_RIGHT_TO_RENT',
    'Attention Needed',
    '/right-to-rent/overview',
  ],
  [
    { ...checking, rightToRentVerificationStatus: 'NOT_STARTED', rightToRentPendingRequests: [request] },
    {},
    'CONTINUE_RIGHT_TO_RENT',
    'Continue',
    '/education/right-to-rent',
  ],
  [
    { ...done, identityVerificationStatus: 'BLOCKED' },
    {},
    'CONTINUE_IDENTITY_VERIFICATION',
    'Continue',
    '/identity-verification/overview',
  ],
  [
    { ...done, rentalPreferences: { status: 'IN_PROGRESS' } },
    {},
    'CONTINUE_RENTAL_PREFERENCES',
    'Continue',
    '/change-rental-preferences',
  ],
])('%j with %j: %s', (given, around, step, subTitle, page) => {
  // The overrides replace whole top-level fields; nested objects aren't merged with the initial
  // ones.
  const record = { ...initialState.passport, ...given };
  const current = getCurrentStep(record, around);
  expect(current.step).toBe(step);
  // Without a step the subtitle isn't asked for, as the function would fall back to "Continue".
  // `true` selects the variant with an image, so a required guarantor reads "Next step".
  expect(step && generateSubTitle(current, true)).toBe(subTitle);
  // Called for rows without a step too, where the page has to be undefined.
  expect(pageOfStep(record, current)).toBe(page);
});
