import { noQualifiedEmploymentStatuses, statuses } from '@/core/domain/statuses';
import type { PassportStatuses, Status } from '@/state/types/passportStatuses';

type AnyStatus = Status | keyof typeof noQualifiedEmploymentStatuses;
type Row = { [Key in AnyStatus]?: string };

/** The same route for all these statuses. */
const to = (route: string, ...names: AnyStatus[]): Row => Object.fromEntries(names.map((name) => [name, route]));
const always = (route: string) => to(route, ...(Object.keys(statuses) as Status[]));

/** Each section's route, by status. Unlisted statuses have none. */
export const redirectByStatus = {
  creditCheck: {
    ...always('/education/credit-check'),
    DRAFT: '/account-details/confirm',
    EXPIRED: '/credit-check/expired',
    ...to('/credit-check/overview', 'AUTO_VERIFIED', 'MANUALLY_VERIFIED', 'SUBMITTED', 'MANUAL_REVIEW'),
    ...to('/credit-check/overview', 'SELF_CERTIFIED', 'NOT_LIVED_IN_UK'),
    ...to('/credit-check/submit?withoutExperianLoader=true', 'ERROR', 'AUTO_REJECTED', 'REJECTED'),
  },
  employerReference: {
    ...always('/employer-reference'),
    NO: '/education/employer-references',
    ...to('/references/employer/new-reference', ...Object.values(noQualifiedEmploymentStatuses)),
  },
  guaranteedRenters: always('/connections/renters/list'),
  guarantorRequest: always('/connections/guarantor/list'),
  identityVerification: {
    ...always('/identity-verification/overview'),
    ...to('/education/identity-verification', 'NO', 'REQUIRED'),
  },
  income: { ...always('/income'), NO: '/education/income' },
  landlordReference: {
    ...always('/references/landlord'),
    ...to('/education/landlord-references', 'NO', 'OPTIONAL'),
    NOT_RENT: '/references/landlord/where-did-you-live',
    // A homeowner has no landlord to ask.
    HOMEOWNER: undefined,
  },
  partners: always('/partners/list'),
  rent: { ...always('/rent'), NO: '/education/rent' },
  rentalPreferences: { ...always('/change-rental-preferences'), NO: '/education/rental-preferences' },
  savings: { ...always('/savings'), OPTIONAL: '/education/savings' },
} satisfies Record<string, Row>;

type RightToRent = Pick<PassportStatuses, 'rightToRentPendingRequests' | 'rightToRentVerificationStatus'>;

/** Right to rent opens at a pending agent request, if there is one. */
export const rightToRentRoute = ({ rightToRentVerificationStatus: status, ...record }: RightToRent) => {
  if (status === 'NOT_STARTED') return '/education/right-to-rent';
  if (record.rightToRentPendingRequests.length > 0) return '/right-to-rent/allow-access';
  // It offers a photo ID that has passed though the way back was lost, and leads on if there is none.
  return status === 'IN_PROGRESS' ? '/right-to-rent/choose-id-verification' : '/right-to-rent/overview';
};
