import type { RentTransaction } from '@/state/types/rentRecords';
import type { Payment, PaymentTestIDs } from '@/ui/forms/PaymentRadioLabel';

export const paymentTestIDs: PaymentTestIDs = {
  titleTestID: 'payment-date',
  subtitleTestID: 'payment-place',
  amountTestID: 'payment-amount',
};

export const paymentOf = ({ name, amount, timestamp, currency = 'GBP' }: RentTransaction): Payment => ({
  reference: name,
  amount,
  paymentDate: timestamp,
  currency,
});
