import type { IncomeStatus } from '@/core/domain/statuses';
import { verificationTypes } from '@/core/domain/successPages';
import { checkAmount } from '@/core/validation/amountValidation';
import type { LivingSituation, RentItem } from '@/state/types/rentRecords';
import { livingSituation as texts } from './texts';

/** Only known once both questions are answered. */
export const summaryOf = ({ renter, homeowner }: LivingSituation) => {
  if (renter === null || homeowner === null) return undefined;
  return (renter ? texts.renting : texts.notRenting) + (homeowner ? `, ${texts.homeowner}` : '');
};

/** The dialog's initial answers. A renter who saved without answering gets a suggestion. */
export const initialAnswers = ({ renter, homeowner, isLivingSituationUpdated }: LivingSituation) => {
  if (!isLivingSituationUpdated) return { answers: { renter: null, homeowner: null }, isSuggestion: false };
  if (renter === null) return { answers: { renter: true, homeowner: false }, isSuggestion: true };
  return { answers: { renter, homeowner }, isSuggestion: false };
};

export const isLandlordInProgress = (status = 'NO') => !['NO', 'HOMEOWNER', 'NOT_RENT'].includes(status);

/** A certified rent counts as complete unless the whole Leasecard is self-certified. */
export const badgeStatus = (status: IncomeStatus | undefined, isSelfCertified: boolean) =>
  status === 'SELF_CERTIFIED' && !isSelfCertified ? 'SELF_CERTIFIED_COMPLETE' : status;

export type RentValues = { amount?: string; frequency?: RentItem['frequency'] };

/** What to save of the details form; nothing while it is incomplete or invalid. */
export const toDetails = ({ amount, frequency }: RentValues) =>
  frequency && !checkAmount(amount) ? { amount: Number(amount), frequency } : undefined;

export const verificationTypeOf = (status: IncomeStatus) => {
  if (status === 'SELF_CERTIFIED') return verificationTypes.SELF_CERTIFIED;
  return status === 'AUTO_VERIFIED' ? verificationTypes.BANK : verificationTypes.MANUAL;
};
