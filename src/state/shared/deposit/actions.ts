import { load } from '@/core/api/requests';
import { tenancyAgreementWithQuote } from '../../services';
import { getTenancyAgreementWithQuote } from './api';

/** Loads `services.quoteDetails`. `isQuiet` is for a page that shows the failure itself. */
export const fetchTenancyAgreementWithQuote = ({ isQuiet = false } = {}) =>
  load({ ...tenancyAgreementWithQuote, isQuiet }, getTenancyAgreementWithQuote);
