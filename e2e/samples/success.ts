import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/success/confirm': { shows: 'Thanks for confirming' },
  '/success/credit-check': { shows: 'verified your credit score' },
  '/success/employer': { query: { type: 'NOT_SUPPLY' }, shows: 'supply an employment reference' },
  '/success/housing-hand/:guarantorId': { params: { guarantorId: '1' }, shows: 'Thank you for applying' },
  '/success/housing-hand-approved': { shows: 'Your application has been approved' },
  '/success/housing-hand-declined/:guarantorId': {
    params: { guarantorId: '1' },
    shows: 'Your application has been rejected',
  },
  '/success/income': { query: { verificationType: 'BANK' }, shows: '£1,150.00' },
  '/success/landlord': { query: { type: 'NOT_SUPPLY' }, shows: 'supply a landlord reference' },
  '/success/non-uk': { shows: 'No problem' },
  '/success/rent': { query: { verificationType: 'MANUAL' }, shows: 'verify your rent payments' },
  '/success/rental-preferences': { shows: 'Your rental preferences are all done.' },
  '/success/savings': { query: { verificationType: 'MANUAL' }, shows: 'review your savings' },
};
