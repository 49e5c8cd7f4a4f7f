import { named } from '../named';

/* What flows tell the success pages at their end. */

/** The step just finished, in the navigation state of "/success/confirm". */
export const sections = named(
  'INCOME',
  'RENT',
  'CREDIT_CHECK',
  'RENTAL_PREFERENCES',
  'LANDLORD_REFERENCE',
  'EMPLOYER_REFERENCE',
);
/** The query `verificationType`: "BANK" for what a bank connection proved, "SELF_CERTIFIED" for the renter's own word. */
export const verificationTypes = named('NOT_RENT', 'HOMEOWNER', 'MANUAL', 'BANK', 'SELF_CERTIFIED');
/** The query `type` after a reference: it was asked for, or the renter can't supply one. */
export const referencesSuccessFlowTypes = named('NOT_SUPPLY', 'DONE');
