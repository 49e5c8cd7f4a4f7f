/** The sections of the Leasecard that an agent can ask of a renter or a guarantor. */
export const requirementsDetails = {
  CREDIT_CHECK: 'Credit Check',
  EMPLOYER_REFERENCE: 'Employer Reference',
  GUARANTEED_RENTER: 'Guaranteed Renter',
  GUARANTOR: 'Guarantor',
  ID_VERIFICATION: 'ID Verification',
  INCOME: 'Verify Income',
  LANDLORD_REFERENCE: 'Landlord Reference',
  RENT: 'Verify Rent',
  RENTAL_PROFILE: 'Rental Profile',
  RIGHT_TO_RENT: 'Right to Rent',
};

export type RequirementName = keyof typeof requirementsDetails;
