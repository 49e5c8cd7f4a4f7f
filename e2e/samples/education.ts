/*
 * Gives the education pages one sample each, naming just the text expected there. No entry sets an
 * account, params or preparation, so a new page of this kind needs only its path and its text.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/education/credit-check': { shows: 'Start Credit Check' },
  '/education/employer-references': { shows: 'Get an Employment Reference' },
  '/education/identity-verification': { shows: 'Start Identity Check' },
  '/education/income': { shows: 'Verify your income' },
  '/education/landlord-references': { shows: 'Get a Landlord Reference' },
  '/education/rent': { shows: 'Verify your Rent' },
  '/education/leasecard': { shows: 'Create your Leasecard™' },
  '/education/rental-preferences': { shows: 'Lets Go!' },
  '/education/right-to-rent': { shows: 'Start Right To Rent Check' },
  '/education/savings': { shows: 'Verify your savings' },
};
