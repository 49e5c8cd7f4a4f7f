import { daysBetween, formatDate, DATE_FORMAT } from '@/core/dates';
import { formatPayment } from '@/core/formatters';
import type { CreditFindings } from '@/core/texts/creditCheck';
import type {
  CreditFigures,
  GuaranteedRenter,
  GuarantorRequest,
  PassportStatuses,
  ShownCreditFigures,
  Status,
} from '@/state/types/passportStatuses';

const insolvencyOf = ({ insolvency, bankruptcy }: CreditFigures, texts: Partial<CreditFindings>) => {
  if (typeof insolvency === 'boolean' || typeof bankruptcy === 'boolean') {
    return insolvency || bankruptcy ? texts.yes : texts.none;
  }
  return [texts.none, texts.iva, texts.bankruptcy, texts.both][insolvency ?? -1] ?? '-';
};

/** "2: £1500" for two judgements. */
const judgements = (count?: number | null, value?: number | null) =>
  value ? `${count ?? 0}: ${formatPayment(value)}` : 0;

/** Formats a credit check's figures for display. */
export const formatCreditCheck = <Figures extends CreditFigures>(
  sent?: Figures | null,
  texts: Partial<CreditFindings> = {},
): Omit<Figures, keyof ShownCreditFigures> & ShownCreditFigures => {
  const figures = sent ?? ({} as Figures);
  const lastCheck = figures.lastCheck ?? new Date();
  const days = daysBetween(lastCheck, figures.nextCheck ?? new Date());
  return {
    ...figures,
    lastCheck: formatDate(lastCheck, DATE_FORMAT),
    nextCheck: `${days} ${days > 1 ? 'days' : 'day'}`,
    insolvency: insolvencyOf(figures, texts),
    satisfiedCCJ: judgements(figures.satisfiedCCJ, figures.satisfiedCCJValue),
    activeCCJ: judgements(figures.activeCCJ, figures.activeCCJValue),
  };
};

type WithCredit<Figures> = Pick<PassportStatuses<Figures>, 'creditCheckState'>;

export const formatCreditScoreForLC = <Sent extends WithCredit<CreditFigures>>(
  record: Sent,
  texts: CreditFindings,
) => ({
  ...record,
  creditCheckState: {
    ...record.creditCheckState,
    creditScore: formatCreditCheck(record.creditCheckState.creditScore, texts),
  },
});

type Sections = Pick<PassportStatuses, 'rentAndIncomeState' | 'rentalPreferences'> & WithCredit<unknown>;

const isCompleted = ({ rentAndIncomeState: rent, creditCheckState: credit, rentalPreferences }: Sections) =>
  rent.rentStatus === 'DONE' &&
  rent.incomeStatus === 'DONE' &&
  ['AUTO_VERIFIED', 'MANUALLY_VERIFIED'].includes(credit.status ?? '') &&
  rentalPreferences.status === 'DONE';

export const addLeasecardCompletedFlag = <Record extends Sections>(record: Record) => ({
  ...record,
  leasecardCompleted: isCompleted(record) ? ('DONE' as const) : ('NO' as const),
});

export const filterGuarantorRequests = (requests: GuarantorRequest[], id: string) =>
  requests.filter((request) => request.id !== id);

/** The whole list, with the one renter marked as seen. */
export const filterConnectionRequests = (renters: GuaranteedRenter[], id: string) =>
  renters.map((renter) => (renter.id === id ? { ...renter, wasViewed: true } : renter));

/** The first renter whom the guarantor hasn't seen yet, under the id of their link. */
export const formatNotViewedRenters = (renters: GuaranteedRenter[] = []) => {
  const renter = renters.find(({ wasViewed }) => wasViewed === false);
  return renter && { ...renter.user, id: renter.id };
};

/** Rent counts as done for a renter with no rent to verify. */
export const setRentAndIncomeStatus = (status?: Status): Status | undefined =>
  status === 'NOT_RENT' || status === 'HOMEOWNER' ? 'DONE' : status;

/** Without full referencing, the section only applies to guarantors. */
export const setLikeOptional = (
  status: Status | undefined,
  guaranteedRenters: Status | undefined,
  fullReferencing: boolean,
): Status | undefined => {
  const isAsked = fullReferencing || guaranteedRenters === 'PENDING' || guaranteedRenters === 'NO';
  return status === 'NO' && !isAsked ? 'OPTIONAL' : status;
};

/** A guarantor's account has no rental profile. The back end makes it a renter's as soon as an agent asks for one. */
export const setRentalPreferencesStatus = (status: Status | undefined, isGuarantor: boolean) =>
  isGuarantor && status !== 'DONE' ? 'OPTIONAL' : status;
