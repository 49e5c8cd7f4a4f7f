import { named } from '../named';

/** The status of a guarantor, or of the renter's need for one. */
export const guarantorStatuses = named(
  'REQUIRED',
  'DONE',
  'LC_IN_PROGRESS',
  'PENDING',
  'INVITED',
  'ACCEPTED',
  'NO',
  'COMING_SOON',
  'DISABLED',
);
export const accountTypes = named('GUARANTOR', 'RENTER');
/** Kinds of guarantor: somebody invited by e-mail, or the company Housing Hand. */
export const types = named('PERSON', 'HOUSING_HAND');
