/*
 * Derives from a quote what the renter is told and where they go next. `savingOf` feeds the title,
 * and the quote's type picks both the wording and the page.
 */
import { formatPaymentLegacy } from '@/core/formatters';
import type { RootState } from '@/core/store';
import type { TenancyAgreementWithQuote } from '@/state/types/tenancyRecords';
import { invitePath } from './paths';
import { quotaDetails as texts } from './quoteTexts';

export type Quote = NonNullable<TenancyAgreementWithQuote['quote']>;

/** The id of an agreement that the renter hasn't answered yet. */
export const newTenancyAgreementSelector = ({ services }: RootState) => {
  // A missing agreement, another status or an empty id all end as null.
  const agreement = services.quoteDetails?.tenancyAgreement;
  return (agreement?.tenantUser?.depositStatus === 'NEW' && agreement.tenancyId) || null;
};

/** Negative when the insurance costs more than the deposit. */
export const savingOf = ({ cashDepositAmount = 0, amount = 0 }: Quote) =>
  Number((cashDepositAmount - amount).toFixed(2));

export const generateTitle = ({ quoteType, quote }: TenancyAgreementWithQuote) => {
  if (!quote || !quoteType || quoteType === 'UNKNOWN') return '';
  const saving = savingOf(quote);
  // Without a saving to promise, the price is shown instead: 200 - 300 gives -100, so the title
  // names £300. Past this line the type must be a key of `savingTitles`.
  if (quoteType === 'REAL' || saving <= 0) return `${texts.titleWithRealQuota} ${formatPaymentLegacy(quote.amount)}`;
  return texts.savingTitles[quoteType](formatPaymentLegacy(saving, 'GBP', false, true));
};

export const nextPageOf = ({ quoteType, tenancyAgreement }: TenancyAgreementWithQuote) => {
  // A real quote without an agreement id can't open an invitation, so it falls through to the
  // general page.
  if (quoteType === 'REAL' && tenancyAgreement?.tenancyId) return invitePath(tenancyAgreement.tenancyId);
  return quoteType === 'DEFAULT'
    ? '/deposit-free/pre-qualified-for-deposit-free'
    : '/deposit-free/what-you-need-to-know';
};
