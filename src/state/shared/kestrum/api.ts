import { getOrEmpty, post, requireData } from '@/core/api/http';
import type { KestrumCreditStatus } from '@/state/kestrumCredit';

/** `addressId` is the current entry of the address history. */
export type KestrumActivation = { addressId: string };

export const getKestrumCredit = () => getOrEmpty<KestrumCreditStatus>('/premium/kestrum-credit');
export const postKestrumCredit = (body: KestrumActivation) =>
  post<KestrumCreditStatus>('/premium/kestrum-credit', body).then(requireData);
