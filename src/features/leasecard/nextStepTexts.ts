import type { steps } from '@/core/domain/statuses';

type Texts = {
  title: string;
  btnText?: string;
  /** The longer button text on the home card. */
  homeBtnText?: string;
};

const letsGo = "Let's go";

/** The banner's texts for each step. */
export const stepTexts: Record<keyof typeof steps, Texts> = {
  PENDING_INVITE_CONNECTION: {
    title: 'Agent Connection',
    btnText: 'View Now',
    homeBtnText: 'Connect with Agent',
  },
  // The partner's name comes before the title and after the home card's button text.
  PARTNERS_REQUEST: { title: 'Connection', btnText: 'View Now', homeBtnText: 'Connect to' },
  CONTINUE_GUARANTOR: { title: 'Request a Guarantor', btnText: letsGo },
  NEW: { title: 'Verify Income', btnText: letsGo },
  CONTINUE_VERIFY_INCOME: { title: 'Verify Income', btnText: letsGo },
  CONTINUE_VERIFY_RENT: { title: 'Verify Rent', btnText: letsGo },
  CONTINUE_CREDIT_CHECK: { title: 'Credit Check', btnText: letsGo },
  CONTINUE_EMPLOYER_REFERENCE: { title: 'Employment Reference', btnText: letsGo },
  CONTINUE_LANDLORD_REFERENCE: { title: 'Landlord Reference', btnText: letsGo },
  NEW_WITH_GUARANTEED_RENTER_INVITE: { title: 'Become a guarantor' },
  NEW_WITH_GUARANTOR_INVITE: { title: 'Guarantor Invite Pending' },
  GUARANTOR_LC_IN_PROGRESS: { title: 'Guarantor Leasecard in Progress' },
  CONTINUE_RIGHT_TO_RENT: { title: 'Right To Rent Check', btnText: letsGo },
  CONTINUE_IDENTITY_VERIFICATION: { title: 'ID Verification', btnText: letsGo },
  CONTINUE_RENTAL_PREFERENCES: { title: 'Rental Profile', btnText: letsGo },
};

export const subTitleTexts = {
  continue: 'Continue',
  nextStep: 'Next step',
  request: 'Request Pending',
  requests: 'Requests Pending',
  requestGuarantor: 'Request a Guarantor',
  guarantorScreening: 'Guarantor screening',
  almostThere: 'Almost There',
  attentionNeeded: 'Attention Needed',
};
