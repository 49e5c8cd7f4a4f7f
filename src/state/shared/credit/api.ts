import { get, post } from '@/core/api/http';
import type { CreditFigures, PassportStatuses } from '@/state/types/passportStatuses';

export type CreditCheckBody = { retryReason: string; testDatabase?: 'A' };
type Details = Pick<PassportStatuses['creditCheckState'], 'status'> & { details?: CreditFigures | null };

export const getCreditCheck = () => get<Details>('/credit-check/details');
export const getCreditCheckLimits = () => get<{ isLimitReached: boolean }>('/renter/credit-check/attempts-limit');
/** How long the agency may take. */
export const CHECK_TIMEOUT_MS = 5 * 60_000;

export const creditCheckSubmit = (body: CreditCheckBody) => post('/user/credit-check', body, CHECK_TIMEOUT_MS);
export const creditCheckNoCreditHistory = () => post('/user/credit-check/no-credit-history', {});
