import { named } from '../named';

/** The values that flows pass to the success pages. */

/** The step just finished, in the navigation state of "/success/confirm". */
export const sections = named(
  'INCOME',
  'RENT',
  'CREDIT_CHECK',
  'RENTAL_PREFERENCES',
  'LANDLORD_REFERENCE',
  'EMPLOYER_REFERENCE',
);
/**
 * The `verificationType` query parameter: "BANK" if verified by a bank connection, "SELF_CERTIFIED" if declared by the
 * renter.
 */
export const verificationTypes = named('NOT_RENT', 'HOMEOWNER', 'MANUAL', 'BANK', 'SELF_CERTIFIED');
/** The `type` query parameter after a reference: it was requested, or the renter can't supply one. */
export const referencesSuccessFlowTypes = named('NOT_SUPPLY', 'DONE');
