import { getOrEmpty } from '@/core/api/http';
import type { TenancyAgreementWithQuote } from '../../types/tenancyRecords';

/** The renter's current agreement, if there is one, and their insurance quote. */
export const getTenancyAgreementWithQuote = () =>
  getOrEmpty<TenancyAgreementWithQuote>('/tenancy-agreement/getTenancyAgreementWithQuoteByUser');
