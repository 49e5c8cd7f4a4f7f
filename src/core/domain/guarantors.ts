import { named } from '../named';

/** How far a guarantor has come, or the one whom the renter needs. */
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
